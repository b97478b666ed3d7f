namespace Game.Cards.Faces;

// The card's picture.
public partial class Card
{
    private const string UnknownCard = "UI/unknow";
    private const int FoilDelay = 200;

    /// <summary>Gets the art when it is in place.</summary>
    [SetByCode] public Action<Texture?>? OnCardLoadComplete;

    /// <summary>The pool that keeps the art; by default the size decides. Widgets of long lists need one with room for all that are shown.</summary>
    public AssetPoolId mPoolId = AssetPoolId.MAXID;

    private (int Id, bool IsFoil)? art;

    [SetByCode]
    public AssetPoolId AssetPoolId
    {
        set => mPoolId = value;
    }

    // Art alone, by its id, in one of the sizes.
    [SetByCode]
    public int CardId
    {
        set => ShowArt(CardSizeT.SIZE_195_293, value, false);
    }

    [SetByCode]
    public int MiddleCardId
    {
        set => ShowArt(CardSizeT.SIZE_360_540, value, false);
    }

    [SetByCode]
    public int BigCardId
    {
        set => ShowArt(CardSizeT.SIZE_640_960, value, false);
    }

    [SetByCode]
    public int AdCardId
    {
        set => ShowArt(CardSizeT.SIZE_784_164, value, false);
    }

    private AssetPoolId Pool => mPoolId != AssetPoolId.MAXID ? mPoolId : mSize switch
    {
        CardSizeT.SIZE_126_126 => AssetPoolId.CARD_126,
        CardSizeT.SIZE_195_293 => AssetPoolId.CARD_195,
        CardSizeT.SIZE_640_960 => AssetPoolId.CARD_640,
        _ => AssetPoolId.DEFAULT,
    };

    private void ShowArt(CardSizeT size, int artId, bool isFoil)
    {
        mSize = size;
        _SetCardResource(artId, isFoil);
    }

    private void _SetCardResource(int artId, bool isFoil)
    {
        if (image == null)
            return;

        art = (artId, isFoil);
        var loader = image.Get<OTA_Texture>() ?? image.Add<OTA_Texture>();
        string id = Utils.IntToString(artId);
        int version = GDSProxy.Instance.GetOTAResVersion(id, OTAResType.Card);
        if (artId == 0)
        {
            loader.SetLocalTexture(UnknownCard);
            FoilCoverEffect.DeleteFoilCoverEffect(Object);
        }
        else if (mSize == CardSizeT.SIZE_784_164)
        {
            loader.SetAdCardRes(id, version, Pool, bGray, OnCardLoadComplete);
        }
        else
        {
            loader.SetCardRes(id, mSize, version, Pool, bGray, OnCardLoadComplete, isFoil, FoilDelay);
        }
    }

    /// <summary>Large art is asked for again whenever the widget appears.</summary>
    private void ReloadLargeArt()
    {
        if (art is not var (id, isFoil) || mSize != CardSizeT.SIZE_640_960)
            return;
        if (!enableCallBack)
            OnCardLoadComplete = null;
        _SetCardResource(id, isFoil);
    }
}
