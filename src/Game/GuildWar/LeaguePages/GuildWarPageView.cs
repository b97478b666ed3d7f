namespace Game.GuildWar.LeaguePages;

/// <summary>The ways into the guild's base and onto the battleground, above a leaderboard.</summary>
public sealed class GuildWarPageView : Component
{
    public const string OTA_TEX_BASE_ENTRANCE_PREVIEW_NAME = "GuildWarBaseEntrancePreview";
    public const string OTA_TEX_BATTLE_GROUND_ENTRANCE_PREVIEW_NAME = "GuildwarBattleGroundEntrancePreview";

    public ViewObject InfoRoot = null!;
    public GuildWarInfoSlider InfoSliderPrefab = null!;
    public ViewObject SelectTimeRoot = null!;
    public GvGSelectTimeView GvGSelectTimePrefab = null!;
    public OTA_Texture BasePreview = null!;
    public OTA_Texture BattleGroundPreview = null!;

    private GvGSelectTimeView? SelectTimeView;

    public bool IsShowingTimeView => SelectTimeView != null;

    public GuildWarInfoSlider? InfoSlider { get; private set; }

    public void SetContent(GuildWarEntrancePageVO? page)
    {
        if (page == null)
            return;
        InfoSlider ??= InfoSliderPrefab.Copy(InfoRoot);
        BasePreview.SetMiscRes(OTA_TEX_BASE_ENTRANCE_PREVIEW_NAME);
        BattleGroundPreview.SetMiscRes(OTA_TEX_BATTLE_GROUND_ENTRANCE_PREVIEW_NAME);
    }

    public void ShowGvGTimeView(GvGGetTimeVO times)
    {
        if (IsShowingTimeView)
            return;
        SelectTimeView = GvGSelectTimePrefab.Copy(SelectTimeRoot);
        SelectTimeView.SetActive(true);
        SelectTimeView.popFinishHandler += CloseGvGTimeView;
        SelectTimeView.SetContent(times);
        SelectTimeView.startDrop();
    }

    private void CloseGvGTimeView(DropDownItem dialog)
    {
        dialog.Object.Destroy();
        SelectTimeView = null;
    }

    private void OnBaseEntranceClick() => GvGProxy.Instance?.EnterGvGBase();

    private void OnBattleGroundEntranceClick()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattleground_enter");
        GvGProxy.Instance?.GetBattleGroundData(1);
    }
}
