namespace Game.Cards.Profiles;

/// <summary>One card's art, flat or in layers. A tap anywhere closes it.</summary>
[StartupView(43, ApplicationFacade.MODULE_CARD_DETAIL)]
public sealed class CardDetailView : Component
{
    /// <summary>What the art hangs under.</summary>
    public ViewObject imageRoot = null!;

    public Sprite border = null!;

    /// <summary>Shown while layered art is on its way, and when it can't be had.</summary>
    public Picture defaultImage = null!;

    private readonly EffectCardHelper m_effectHelper = new();
    private ViewObject? imageIns;
    private string imgID = "";
    private bool isFoil;

    public event Action? closeHandler;

    public void SetContent(DeckItemVO card)
    {
        Clear();
        isFoil = card.IsFoil;
        imgID = Utils.IntToString(card.imgID);
        border.SpriteName = BorderSpriteName.getSpriteByBorderType3(card.borderType);
        defaultImage.SetActive(card.IsLayered);
        if (card.IsLayered)
        {
            m_effectHelper.Url = CardMultiLayer.GetCardMultiLayerURL(imgID, Card.CardSizeT.SIZE_640_960);
            m_effectHelper.Request();
            return;
        }

        var art = new ViewObject("Art") { Layer = imageRoot.Layer };
        art.SetParent(imageRoot);
        art.LocalPosition = Vector3.Zero;
        art.Add<Picture>().LocalScale = new Vector3(640, 960, 1);
        art.Add<OTA_Texture>().SetCardRes(imgID, Card.CardSizeT.SIZE_640_960, GDSProxy.Instance.GetOTAResVersion(imgID, OTAResType.Card),
            AssetPoolId.CARD_640, bFio: isFoil);
        imageIns = art;
    }

    protected override void Created()
    {
        m_effectHelper.RequestSuccess += (_, _) => ShowLayers();
        defaultImage.Texture = OTA_Texture.default_card_s4;
    }

    protected override void Disabled() => Clear();

    private void ShowLayers()
    {
        if (m_effectHelper.MakeArt(imgID, imageRoot) is not { } art)
            return;
        imageIns = art;
        art.Add<CardLayers>().InvertAcc = true;
        defaultImage.SetActive(false);
        if (isFoil)
            FoilCoverEffect.AddFoilCoverEffect(imageRoot);
    }

    private void Clear()
    {
        FoilCoverEffect.DeleteFoilCoverEffect(imageRoot);
        if (imageIns.IsAlive())
            imageIns.DestroyNow();
        imageIns = null;
        m_effectHelper.Release(unload: true);
    }

    private void OnClick() => closeHandler?.Invoke();
}
