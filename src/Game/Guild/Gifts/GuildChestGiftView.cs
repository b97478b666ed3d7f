namespace Game.Guild.Gifts;

/// <summary>A chest that has just been collected, with a row for each thing in it.</summary>
public class GuildChestGiftView : Component
{
    private const float RowHeight = 80;

    public ChestGiftItem chestGiftItemPrefab = null!;
    public ViewObject scrollParent = null!;
    public ScrollPanel scrollPanel = null!;
    public Label InfoLabel = null!;
    public OTA_Texture icon = null!;
    [SetByCode] public Action? onOKClick;

    public void SetContent(GuildChestItemsVO reply)
    {
        SetActive(true);
        SoundHelper.PlaySFX("ui_giftopen");
        GDS_GuildChest chest = GDS_GuildChest.OfLevel(reply.level);
        InfoLabel.Text = chest.Name;
        if (chest.icon != null)
            icon.SetMiscRes(chest.icon);

        scrollParent.DestroyChildren();
        foreach ((int i, GiftBoxItemVO thing) in (reply.guildChest?.chest ?? []).Index())
            chestGiftItemPrefab.Copy(scrollParent, new Vector3(0, -i * RowHeight, 0)).SetContent(thing);
        scrollPanel.ResetPosition();
    }

    private void OnOKClicked()
    {
        onOKClick?.Invoke();
        SetActive(false);
    }
}
