namespace Game.Cards;

/// <summary>A card's art at its full size, with frame and clan emblem.</summary>
public partial class CardSimple : Component, IContentById, IHasUITexture
{
    public OTA_Texture image = null!;
    public Sprite? faction;
    public EXT_TiledSprite? border;

    public void SetContent(DeckItemVO? data) { }

    public virtual void SetContent(int id) => SetContent(GDSProxy.Instance.GetCardDeckItemVO(id));

    public virtual Picture? GetUITexture() => image.texture;
}
