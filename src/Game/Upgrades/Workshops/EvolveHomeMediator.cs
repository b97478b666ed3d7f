namespace Game.Upgrades.Workshops;

[StartupMediator(37, ApplicationFacade.MODULE_EVOLVE_HOME)]
public sealed class EvolveHomeMediator(EvolveHomeView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "evolve_home_mediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_HOME;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        view.SetContent(PlayerInfoProxy.GetPlayerInfo(), ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO);
    }
}
