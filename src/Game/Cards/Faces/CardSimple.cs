namespace Game.Cards.Faces;

/// <summary>A card's art at its full size, with frame and clan emblem.</summary>
public class CardSimple : Component, IContentById, IHasUITexture
{
    public OTA_Texture image = null!;

    /// <summary>The emblem of the card's clan.</summary>
    public Sprite? faction;

    public Sprite? border;

    public void SetContent(DeckItemVO? data)
    {
        if (data == null)
            return;

        string id = Utils.IntToString(data.imgID);
        image.SetCardRes(
            id, Card.CardSizeT.SIZE_640_960, GDSProxy.Instance.GetOTAResVersion(id, OTAResType.Card), AssetPoolId.CARD_640, bFio: data.IsFoil);
        if (border != null)
            border.SpriteName = BorderSpriteName.getSpriteByBorderType2(data.borderType);
        ShowEmblem(faction, data.clan);
    }

    /// <summary>Shows flat art here, and layered art on the other widget.</summary>
    public void SetContent(DeckItemVO data, CardMultiLayer layers)
    {
        SetActive(!data.IsLayered);
        layers.SetActive(data.IsLayered);
        if (data.IsLayered)
            layers.SetContent(data);
        else
            SetContent(data);
    }

    /// <summary>Shows the card of this id on its first level; an id without a card changes nothing.</summary>
    public virtual void SetContent(int id) => SetContent(GDSProxy.Instance.GetCardDeckItemVO(id));

    public virtual Picture? GetUITexture() => image.texture;

    /// <summary>Cards of no clan leave the emblem as it is.</summary>
    internal static void ShowEmblem(Sprite? sprite, int clan)
    {
        if (sprite == null || clan is < ClanType.VALMOOR or > ClanType.DEMON)
            return;
        sprite.SpriteName = CardBorderComplex.Emblem(clan);
        sprite.MakePixelPerfect();
    }
}
