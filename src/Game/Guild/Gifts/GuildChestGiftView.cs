namespace Game.Guild.Gifts;

/// <summary>A chest that has just been collected, with what was in it.</summary>
public sealed class GuildChestGiftView : Component
{
    public ChestRewardsItem chestGiftItemPrefab = null!;
    public Table scrollParent = null!;
    public Label InfoLabel = null!;
    public OTA_Texture icon = null!;
    [SetByCode] public Action? onOKClick;

    public void SetContent(GuildChestItemsVO reply)
    {
        SetActive(true);
        var chest = GDS_GuildChest.OfLevel(reply.level);
        InfoLabel.Text = chest.Name;
        if (chest.icon != null)
            icon.SetMiscRes(chest.icon);
        chestGiftItemPrefab.FillList(scrollParent, (reply.guildChest?.chest ?? []).Select(thing => thing.ToReward()));
    }

    private void OnOKClicked()
    {
        onOKClick?.Invoke();
        SetActive(false);
    }
}
