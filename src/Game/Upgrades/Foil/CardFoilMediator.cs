namespace Game.Upgrades.Foil;

[StartupMediator(42, ApplicationFacade.MODULE_CARD_FOIL)]
public sealed class CardFoilMediator(CardFoilView view) : WorkshopMediator(NAME, view)
{
    public const string NAME = "CardFoilMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_FOIL;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        GreyOut("foil");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_foil");
    }

    [Hears(ApplicationFacade.EVOLVE_FOIL_GET_DECK_OK)]
    private void ShowCards() => Fill(() =>
    {
        view.Clear();
        view.ResetData();
        Open();
        view.SetContent();
    });

    [Hears(ApplicationFacade.FOIL_CARD_REPLY)]
    private void TakeFoiled(EvolveResultVO reply)
    {
        if (reply.success)
            view.OnFoilReply(reply);
    }

    /// <param name="mode">"false" where the lesson is about recasting.</param>
    [Hears(ApplicationFacade.MODULE_FOIL_FTE)]
    private void ShowMaterials(object? mode) => view.ShowFTEDialog(mode is "true");

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (hint == "fte_hint_foil_button")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.EvolveTrigger.Object);
        else if (hint == "fte_hint_foil_value_bonus")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK, view.valueFactorLabel.Object);
        else if (hint == "fte_hint_foil_double_item")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.checkDoubleItem.Object);
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtDragged(string hint)
    {
        if (!isActive)
            return;
        if (hint == "fte_hint_foil_progress_common")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.foilProgress.slider.Object);
        else if (hint == "fte_hint_foil_progress_rare")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, view.foilProgressRare.slider.Object);
        else
            view.PongHintedCards(hint);
    }
}
