namespace Game.Player.Avatars;

/// <summary>An avatar to choose, grey while it is locked. A place without one can't be touched.</summary>
public sealed class PhotoItem : Component
{
    public OTA_Texture otaIcon = null!;
    public Sprite border = null!;
    public ViewObject? highlight;
    public Sprite? spriteStatus;

    public PhotoInfo? data { get; private set; }

    public void SetContent(PhotoInfo? photo)
    {
        data = photo;
        var card = photo == null ? null : GDSProxy.Instance.gds_GetCard(photo.cardId);
        Get<TouchBox>()?.On = card != null;
        otaIcon.SetActive(card != null);
        border.SetActive(card != null);
        spriteStatus?.SetActive(card != null);
        if (photo == null || card == null)
            return;
        otaIcon.SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126, bGary: !photo.status);
        border.SpriteName = BorderSpriteName.getSpriteByBorderType2(card.borderType);
        spriteStatus?.SpriteName = photo.status ? "common_icon_true" : "common_icon_false";
    }

    public void UpdateHighlight(PhotoInfo? selected) => highlight?.Active = data != null && data == selected;

    private void OnClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PHOTO_CLICK, data);
}
