namespace Game.Home.Help;

/// <summary>The help screen.</summary>
[StartupMediator(58, ApplicationFacade.MODULE_HELP)]
public class HelpMediator(HelpView view) : ModuleMediator("HelpMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_HELP;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_HELP, ApplicationFacade.MODULE_HELP_UPDATE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_HELP, _):
                Push();
                view.SetContent();
                break;
            case (ApplicationFacade.MODULE_HELP_UPDATE, int topic):
                view.UpdateContent(topic);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Bg/bg_deck");
    }
}
