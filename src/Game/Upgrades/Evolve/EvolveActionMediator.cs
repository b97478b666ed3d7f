namespace Game.Upgrades.Evolve;

[StartupMediator(39, ApplicationFacade.MODULE_EVOLVE_EVOLVE)]
public sealed class EvolveActionMediator(CardEvolveView actionView) : WorkshopMediator(NAME, actionView)
{
    public const string NAME = "evolve_action_mediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_EVOLVE;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        GreyOut("evolve");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_evolve");
    }

    [Hears(ApplicationFacade.EVOLVE_EVOLVE_GET_DECK_OK)]
    private void ShowCards() => Fill(() =>
    {
        actionView.Clear();
        Open();
        actionView.SetContent();
    });

    [Hears(ApplicationFacade.EVOLVE_AC_EVOLVE)]
    private void Evolve() => actionView.SaveContent();

    [Hears(ApplicationFacade.EVOLVE_ACTION_REPLY)]
    private void TakeEvolved(EvolveResultVO reply)
    {
        if (reply.success)
            actionView.OnEvolveFinishedReply(reply);
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtCards(string hint)
    {
        if (isActive)
            actionView.PongHintedCards(hint);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string tag)
    {
        if (isActive && World.FindByTag(tag) is { } found)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
    }
}
