namespace Game.Vip.Targets;

/// <summary>Lets the player mark a card of an offer, and hands it to the screen that has the offer.</summary>
[StartupMediator(95, ApplicationFacade.MODULE_TARGET_GACHA)]
public class TargetGachaMediator(TargetGachaView view) : GameModuleMediator("TargetGachaMediator", view)
{
    private const string Lesson = "fte_command_first_target_gacha";

    private TargetGachaVO? tgvo;

    public override string GetModuleName() => ApplicationFacade.MODULE_TARGET_GACHA;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_TARGET_GACHA,
        ApplicationFacade.MODULE_TARGET_GACHA_RET,
        ApplicationFacade.MENU_OPTION_TARGET_GACHA_BACK,
        ApplicationFacade.MODULE_HELP_TARGET_GACHA,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_TARGET_GACHA, GachaItemVO offer):
                ProxyManager.GetProxy<GachaProxy>()?.GetTargetGacha(offer);
                break;
            case (ApplicationFacade.MODULE_TARGET_GACHA_RET, TargetGachaVO pool):
                Push();
                tgvo = pool;
                view.setContent(pool);
                SendNotification(ApplicationFacade.FTE_COMMAND_MSG, Lesson);
                break;
            case (ApplicationFacade.MENU_OPTION_TARGET_GACHA_BACK, _):
                ClearMarkedCard();
                Pop();
                break;
            case (ApplicationFacade.MODULE_HELP_TARGET_GACHA, _):
                SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Lesson);
                break;
        }
    }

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
