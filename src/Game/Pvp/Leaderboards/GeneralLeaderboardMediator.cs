namespace Game.Pvp.Leaderboards;

/// <summary>Opens the leaderboards once their first list is there. The view lives only while they are open.</summary>
[StartupMediator(103)]
public sealed class GeneralLeaderboardMediator() : GameModuleMediator("GeneralLeaderboardMediator")
{
    private const string ViewPath = "Prefabs/GeneralLeaderboard";

    private GeneralLeaderboard? View => (ViewComponent as GeneralLeaderboard).OrNone();

    public override string GetModuleName() => ApplicationFacade.MODULE_GENERAL_LEADERBOARD;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
    }

    public override void OnModulePopup() => DestroyView();

    public void OnClose()
    {
        DestroyView();
        Pop();
    }

    protected override Change LoadsAgainAfter => Change.Means;

    /// <summary>The player's own profile, opened from their row, can bring a new name or VIP level.</summary>
    protected override void LoadAgain()
    {
        if (View?.TabsContainer.CurrentTabItem is FoldableTab tab)
            ProxyManager.GetProxy<GeneralLeaderboardProxy>()?.GetLeaderboard(tab.MyType);
    }

    [Hears(ApplicationFacade.MODULE_GENERAL_LEADERBOARD)]
    private void Load() => ProxyManager.GetProxy<GeneralLeaderboardProxy>()?.GetDefaultLeaderboard();

    [Hears(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_RESPONSE)]
    private void Open(DefaultLeaderboardVO first)
    {
        var view = View ?? InitView();
        if (!isPeek)
            Push();
        view.SetDefaultContent(first);
    }

    [Hears(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SORT_RESPONSE)]
    private void ShowList(LeaderboardUserVO list)
    {
        if (isPeek)
            View?.SetList(list);
    }

    [Hears(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SET_SHOW_MY_DETAILS_RESPONSE)]
    private void ShowDetails(SetShowMyDetailsVO details) => View?.SetShowMyDetails(details.canShowNow);

    private GeneralLeaderboard InitView()
    {
        var template = Resources.Template<GeneralLeaderboard>(ViewPath)!;
        var view = template.Copy(MainContainerUtils.GetRootPanel()!, new Vector3(0, 0, template.LocalPosition.Z));
        view.Closed += OnClose;
        ViewComponent = view;
        return view;
    }

    private void DestroyView() => View?.Object.Destroy();
}
