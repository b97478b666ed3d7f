namespace Game.Home.Help;

/// <summary>The help screen.</summary>
[StartupMediator(58, ApplicationFacade.MODULE_HELP)]
public sealed class HelpMediator(HelpView view) : ModuleMediator("HelpMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_HELP;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Bg/bg_deck");
    }

    [Hears(ApplicationFacade.MODULE_HELP)]
    private void Open()
    {
        Push();
        view.SetContent();
    }

    [Hears(ApplicationFacade.MODULE_HELP_UPDATE)]
    private void ShowTopic(int topic) => view.UpdateContent(topic);
}
