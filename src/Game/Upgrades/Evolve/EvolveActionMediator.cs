namespace Game.Upgrades.Evolve;

[StartupMediator(39, ApplicationFacade.MODULE_EVOLVE_EVOLVE)]
public sealed class EvolveActionMediator(CardEvolveView actionView) : WorkshopMediator(NAME, actionView)
{
    public const string NAME = "evolve_action_mediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_EVOLVE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.EVOLVE_EVOLVE_GET_DECK_OK, ApplicationFacade.EVOLVE_AC_EVOLVE, ApplicationFacade.EVOLVE_ACTION_REPLY,
        ApplicationFacade.FTE_PING_DRAG_OBJECT, ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.EVOLVE_EVOLVE_GET_DECK_OK, _):
                actionView.Clear();
                Open();
                actionView.SetContent();
                break;
            case (ApplicationFacade.EVOLVE_AC_EVOLVE, _):
                actionView.SaveContent();
                break;
            case (ApplicationFacade.EVOLVE_ACTION_REPLY, EvolveResultVO { success: true } reply):
                actionView.OnEvolveFinishedReply(reply);
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string hint) when isActive:
                actionView.PongHintedCards(hint);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string tag) when isActive && World.FindByTag(tag) is { } found:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        GreyOut("evolve");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_evolve");
    }
}
