namespace Game.Guild.Gifts;

/// <summary>A chest that has just been collected, with what was in it.</summary>
public class GuildChestGiftView : Component
{
    public RewardStrip contents = null!;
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
        contents.SetRewards(RewardEntries.Of(reply.guildChest?.chest?.Select(thing => thing.ToReward())));
    }

    private void OnOKClicked()
    {
        onOKClick?.Invoke();
        SetActive(false);
    }
}
