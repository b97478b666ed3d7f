namespace Game.Quests.CityEvents;

public sealed partial class CityEventCityDetailsView : IQuestGuest<AreaListVO>
{
    private const int ListedGuilds = 100;

    public Label Description = null!;
    public CityEventScoreView standing = null!;
    public ItemIcon GuildHaveIconOTATex = null!;
    public Label lb_guildPoints = null!;
    public Label lb_guildRank = null!;
    public Label countdown = null!;
    public DownCounting go_timer = null!;

    private AreaListVO? data;

    public int CurrentRank => data?.extraCityDetails?.rank ?? 0;

    public static void SetItemIcon(ItemIcon icon, int itemId)
    {
        if (itemId > 0)
            icon.ShowItem(itemId);
    }

    public void SetContent(AreaListVO areas)
    {
        data = areas;
        var details = areas.extraCityDetails ?? new();
        Description.Text = details.des ?? "";
        standing.SetContent(new(details.scoreId, details.score, details.rank, details.nextRewardScore, details.nextReward?.FirstOrDefault()));

        SetItemIcon(GuildHaveIconOTATex, details.scoreId);
        Utils.SetLabel(lb_guildPoints, details.guildScore);
        lb_guildRank.Text = details.guildRank > ListedGuilds ? $">{ListedGuilds}" : Utils.IntToString(details.guildRank);
        go_timer.timeSecs = details.hideCountdown;
    }

    protected override void Created() => go_timer.updateHandler += (_, _) =>
        countdown.Text = Utils.FormatDowncount(Math.Max(0, go_timer.timeSecs - (data?.extraCityDetails?.hideDuration ?? 0)), withSeconds: true);

    private void OnShowRewards() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST, data?.id);
}
