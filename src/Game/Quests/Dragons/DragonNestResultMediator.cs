namespace Game.Quests.Dragons;

[StartupMediator(147, ApplicationFacade.MODULE_DRAGON_NEST_RESULT)]
public class DragonNestResultMediator(DragonNestResultView view) : GameModuleMediator("DragonNestResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_DRAGON_NEST_RESULT;

    public override void OnRegister() => view.Closed += () => Pop();

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_DRAGON_NEST_RESULT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_DRAGON_NEST_RESULT, Body: PVEInfoVO reply })
            return;
        view.SetContent(reply);
        Push();
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");
}
