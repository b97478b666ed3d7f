namespace Game.Quests.Dragons;

[StartupMediator(147, ApplicationFacade.MODULE_DRAGON_NEST_RESULT)]
public sealed class DragonNestResultMediator(DragonNestResultView view) : GameModuleMediator("DragonNestResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_DRAGON_NEST_RESULT;

    public override void OnRegister() => view.Closed += () => Pop();

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    [Hears(ApplicationFacade.MODULE_DRAGON_NEST_RESULT)]
    private void Open(PVEInfoVO reply)
    {
        view.SetContent(reply);
        Push();
    }
}
