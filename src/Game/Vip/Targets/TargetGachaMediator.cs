namespace Game.Vip.Targets;

/// <summary>Lets the player mark a card of an offer, and hands it to the screen that has the offer.</summary>
[StartupMediator(95, ApplicationFacade.MODULE_TARGET_GACHA)]
public sealed class TargetGachaMediator(TargetGachaView view) : GameModuleMediator("TargetGachaMediator", view)
{
    private const string Lesson = "fte_command_first_target_gacha";

    private TargetGachaVO? tgvo;

    public override string GetModuleName() => ApplicationFacade.MODULE_TARGET_GACHA;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case TargetGachaView.TG_CONFIRM:
                Mark(data as DeckItemVO);
                ClearMarkedCard();
                Pop();
                break;
            case TargetGachaView.TG_CLEAR:
                Mark(null);
                break;
            case TargetGachaView.TG_CLOSE:
                ClearMarkedCard();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        view.ShowSelectedCard();
    }

    [Hears(ApplicationFacade.MODULE_TARGET_GACHA)]
    private void Load(GachaItemVO offer) => ProxyManager.GetProxy<GachaProxy>()?.GetTargetGacha(offer);

    [Hears(ApplicationFacade.MODULE_TARGET_GACHA_RET)]
    private void Open(TargetGachaVO pool)
    {
        Push();
        tgvo = pool;
        view.setContent(pool);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, Lesson);
    }

    [Hears(ApplicationFacade.MENU_OPTION_TARGET_GACHA_BACK)]
    private void Leave()
    {
        ClearMarkedCard();
        Pop();
    }

    [Hears(ApplicationFacade.MODULE_HELP_TARGET_GACHA)]
    private void RepeatLesson() => SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Lesson);

    private void Mark(DeckItemVO? card) => SendNotification(
        tgvo is { isInVipGacha: true }
            ? ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD_VIP
            : ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD,
        new TargetGachaMarkedVO(tgvo?.gachaID, card));

    private void ClearMarkedCard()
    {
        tgvo?.Clear();
        view.Reset();
    }
}
