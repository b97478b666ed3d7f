namespace Game.Upgrades.Workshops;

[StartupMediator(37, ApplicationFacade.MODULE_EVOLVE_HOME)]
public sealed class EvolveHomeMediator(EvolveHomeView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "evolve_home_mediator";

    /// <summary>The prayer's button on the home screen.</summary>
    private const string Prayer = "Prayer";

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_HOME;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        LoadInfoVO? home = ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO;
        view.SetContent(PlayerInfoProxy.GetPlayerInfo(), home);
        LeaveOut(home?.laterWays ?? []);
    }

    /// <summary>The prayer comes here when it comes at home, and the move to another realm once nothing in this one is new any more.</summary>
    private static void LeaveOut(List<string> laterWays)
    {
        if (laterWays.Contains(Prayer))
            ToolBarPanelHelper.ShowButton("prayer", false);
        if (laterWays.Count > 0)
            ToolBarPanelHelper.ShowButton("migration", false);
    }
}
