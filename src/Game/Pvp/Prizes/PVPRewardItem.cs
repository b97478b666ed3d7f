namespace Game.Pvp.Prizes;

/// <summary>A tier of a reward table, for a number of points or for a range of ranks.</summary>
public sealed class PVPRewardItem : PVPBaseItem
{
    private const float OutOfReach = 0.2f;

    private static readonly Vector3 TooltipOffset = new(25, 0, 0);

    public RewardTierRow tier = null!;

    public ViewObject go_might = null!;

    /// <summary>What the points of a tier are: might or battles.</summary>
    public Sprite unit = null!;
    public Label lb_might_num = null!;
    public Label lb_giftbox_tip = null!;
    public PictureButton btn_giftbox = null!;

    public ViewObject go_help = null!;

    /// <summary>The text that rank tiers explain themselves with; empty for none.</summary>
    public string helpStringKey = "";

    public override void updateContents(object? record)
    {
        if (record is not ArenaRewardVO reward)
            return;

        reward.fixData();
        bool isForPoints = reward.points > 0;
        string title = isForPoints ? reward.ratingName ?? "" : RewardTierRow.RangeOfRanks(reward.lowRank, reward.highRank);
        tier.SetContent(title, RewardEntries.Of(reward.card, [.. reward.extra ?? [], .. reward.equipment ?? []]), !isForPoints && reward.bRankHere);
        go_might.Active = isForPoints;
        ShowHelp(!isForPoints && !reward.bRankHere && helpStringKey.Length > 0);
        if (isForPoints)
            ShowGiftBox(reward);
    }

    public void ShowHelp(bool isShown) => go_help.Active = isShown;

    private void ShowGiftBox(ArenaRewardVO reward)
    {
        string? tip = reward.bCollected ? "Arena.deliver" : reward.keyMoreTip;
        Utils.SetLabel(lb_might_num, reward.points);
        lb_giftbox_tip.Text = string.IsNullOrEmpty(tip) ? "" : DataStr.getString(tip);
        btn_giftbox.isEnabled = reward.bCollected;
        btn_giftbox.target!.Alpha = reward.bCollected ? 1 : OutOfReach;
    }

    private void OnGiftBoxClick()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.PVP_CLOSE_REWARD_DIALOG);
        CommonProxyProvider.ItemProxy?.OpenInventory(InventoryChoice.Backpack);
    }

    private void OnHelpClick() => MainContainer.ShowTooltip(DataStr.getString(helpStringKey), go_help, TooltipOffset);
}
