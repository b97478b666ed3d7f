namespace Game.Upgrades.Prayer;

[StartupMediator(153, ApplicationFacade.MODULE_PRAYER)]
public sealed class CardPrayerMediator(CardPrayerView view) : ModuleMediator(ApplicationFacade.MODULE_PRAYER, view)
{
    private const string StopTag = "stop";

    private static CardPrayerProxy Prayer => ProxyManager.GetProxy<CardPrayerProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_PRAYER;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_PRAYER_ENTER, ApplicationFacade.MODULE_PRAYER_GET_DATA, ApplicationFacade.MODULE_PRAYER_GET_CARDS,
        ApplicationFacade.MODULE_PRAYER_CHOOSE_CARD, ApplicationFacade.MODULE_PRAYER_COLLECT_CARD, ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST,
        ApplicationFacade.MODULE_PRAYER_SEND_INVITE, ApplicationFacade.MODULE_PRAYER_PRAYER_FOR_OTHER, ApplicationFacade.MODULE_PRAYER_STOP_PRAYER,
        ApplicationFacade.MODULE_HELP_PRAYER,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_PRAYER_ENTER, _):
                Push();
                view.ResetView();
                Prayer.GetCardPrayerData();
                break;
            case (ApplicationFacade.MODULE_PRAYER_GET_DATA, var prayer):
                view.SetContent(prayer as PrayerDataVo, refresh: notification.Type == bool.TrueString);
                ToolBarPanelHelper.ShowButton(StopTag, Prayer.prayerDataVo.IsPraying());
                break;
            case (ApplicationFacade.MODULE_PRAYER_GET_CARDS, PrayCardsVo cards):
                view.ShowSecondView(cards);
                break;
            case (ApplicationFacade.MODULE_PRAYER_GET_CARDS, _):
                Prayer.GetPrayerCards();
                break;
            case (ApplicationFacade.MODULE_PRAYER_CHOOSE_CARD, PrayCardItemVo card):
                Prayer.SendChooseCard(card);
                break;
            case (ApplicationFacade.MODULE_PRAYER_COLLECT_CARD, _):
                Prayer.GetReward();
                break;
            case (ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST, InviteMembersVo members):
                view.ShowSecondView(members);
                break;
            case (ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST, _):
                Prayer.GetInviteList();
                break;
            case (ApplicationFacade.MODULE_PRAYER_SEND_INVITE, PrayerMembers member):
                Prayer.SendInviteInfo(member);
                break;
            case (ApplicationFacade.MODULE_PRAYER_PRAYER_FOR_OTHER, int inviteId):
                Prayer.SendPrayerForOther(inviteId);
                break;
            case (ApplicationFacade.MODULE_PRAYER_STOP_PRAYER, _) when Prayer.prayerDataVo.IsPraying():
                ConfirmationExtension.GetConfirmationVO("pray.tips.stop").SetOkClickHandler(Prayer.StopPrayer).ShowConfirmView();
                break;
            case (ApplicationFacade.MODULE_HELP_PRAYER, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.CardPrayer);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_chapel");

    public override void OnModuleReturned(string lastModuleName) => Prayer.GetCardPrayerData();

    public override void OnModulePopup() => Prayer.Release();
}
