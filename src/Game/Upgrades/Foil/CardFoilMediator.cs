namespace Game.Upgrades.Foil;

[StartupMediator(42, ApplicationFacade.MODULE_CARD_FOIL)]
public sealed class CardFoilMediator(CardFoilView view) : WorkshopMediator(NAME, view)
{
    public const string NAME = "CardFoilMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_FOIL;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.EVOLVE_FOIL_GET_DECK_OK, ApplicationFacade.FOIL_CARD_REPLY, ApplicationFacade.MODULE_FOIL_FTE,
        ApplicationFacade.FTE_PING_DRAG_OBJECT, ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.EVOLVE_FOIL_GET_DECK_OK, _):
                view.Clear();
                view.ResetData();
                Open();
                view.SetContent();
                break;
            case (ApplicationFacade.FOIL_CARD_REPLY, EvolveResultVO { success: true } reply):
                view.OnFoilReply(reply);
                break;
            case (ApplicationFacade.MODULE_FOIL_FTE, var mode):
                view.ShowFTEDialog(mode is "true");
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string hint) when isActive:
                PongDragged(hint);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_foil_button"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.EvolveTrigger.Object);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_foil_value_bonus"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK, view.valueFactorLabel.Object);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_foil_double_item"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.checkDoubleItem.Object);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        GreyOut("foil");
    }

    private void PongDragged(string hint)
    {
        if (hint == "fte_hint_foil_progress_common")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.foilProgress.slider.Object);
        else if (hint == "fte_hint_foil_progress_rare")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.foilProgressRare.slider.Object);
        else
            view.PongHintedCards(hint);
    }
}
