namespace Game.Guild.Gifts;

/// <summary>A chest with its button. A tap on the chest tells what it may hold.</summary>
public sealed class GuildGiftItem : Component
{
    public Label giftChestName = null!;
    public Label giftPointLabel = null!;
    public Label giftLeftTimes = null!;
    public Label collectBtnLabel = null!;
    public PictureButton collectBtn = null!;
    public OTA_Texture icon = null!;
    public ViewObject readyGlow = null!;

    private int points;

    public event Action? Collecting;

    public GuildGiftItemVO ivo { get; private set; } = new();

    public void SetContent(GuildGiftItemVO gift, int curPoints)
    {
        (ivo, points) = (gift, curPoints);
        var kind = GDS_GuildChest.OfKind(gift.chestid);
        giftChestName.Text = gift.repeat ? $"({DataStr.getString("guild.guildgift.repeat")}) {kind.Name}" : kind.Name;
        if (kind.icon != null)
            icon.SetMiscRes(kind.icon);
        ShowState();
    }

    /// <summary>The chest has been collected.</summary>
    public void Refresh()
    {
        if (ivo.repeat)
            ivo.giftLeftTimes--;
        else
            ivo.state = GuildGiftItemVO.Collected;
        ShowState();
    }

    private void ShowState()
    {
        bool isCollected = ivo is { repeat: false, state: GuildGiftItemVO.Collected };
        readyGlow.Active = collectBtn.isEnabled = ivo.repeat ? ivo.giftLeftTimes > 0 : ivo.state == GuildGiftItemVO.Ready;
        collectBtnLabel.Text = DataStr.getString(isCollected ? "giftbox.collected" : "giftbox.collect");
        giftLeftTimes.Text = ivo.repeat ? DataStr.getString("guild.guildgift.leftTimes", ivo.giftLeftTimes) : "";
        giftPointLabel.Text = ivo.repeat ? PointsForNextRound() : PointsToUnlock();
    }

    private string PointsForNextRound()
    {
        int round = GDS_GuildChest.OfLevel(ivo.id).points;
        return DataStr.getString("guild.gift.loopNeedPoints", round - (round == 0 ? points : points % round));
    }

    private string PointsToUnlock()
    {
        int missing = GDS_GuildChest.OfLevel(ivo.id - 1).points - points;
        return ivo.state == GuildGiftItemVO.Locked && missing >= 1 ? DataStr.getString("guild.gift.needPoints", missing) : "";
    }

    private void OnCollectClicked() => Collecting?.Invoke();

    private void OnIconClicked() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_GUILD_GIFT_CHECK, ivo);
}
