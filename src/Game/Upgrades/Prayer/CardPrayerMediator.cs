namespace Game.Upgrades.Prayer;

[StartupMediator(153, ApplicationFacade.MODULE_PRAYER)]
public sealed class CardPrayerMediator(CardPrayerView view) : ModuleMediator(ApplicationFacade.MODULE_PRAYER, view)
{
    private const int SecondsBetweenLooks = 20;

    private int secondsSinceLook;

    private static CardPrayerProxy Prayer => ProxyManager.GetProxy<CardPrayerProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_PRAYER;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        ShowStopButton();
    }

    public override void OnModuleReturned(string lastModuleName) => Prayer.GetCardPrayerData();

    public override void OnModulePopup() => Prayer.Release();

    protected override void LoadAgain() => Prayer.LookAgain();

    [Hears(ApplicationFacade.MODULE_PRAYER_ENTER)]
    private void Open()
    {
        Push();
        view.ResetView();
        Prayer.GetCardPrayerData();
    }

    /// <summary>Guild mates light their candles while the player waits for them.</summary>
    [Hears(ApplicationFacade.GAME_TICK)]
    private void LookForCandles()
    {
        if (!isPeek || !Prayer.prayerDataVo.IsPraying() || Prayer.prayerDataVo.candleCur >= Prayer.prayerDataVo.candleMax)
            return;
        if (++secondsSinceLook < SecondsBetweenLooks)
            return;
        secondsSinceLook = 0;
        Miss(Change.Time);
    }

    [Hears(ApplicationFacade.MODULE_PRAYER_GET_DATA)]
    private void Show(PrayerDataVo? prayer, string? refresh)
    {
        view.SetContent(prayer, refresh == bool.TrueString);
        ShowStopButton();
    }

    /// <summary>Without the cards it is a request for them.</summary>
    [Hears(ApplicationFacade.MODULE_PRAYER_GET_CARDS)]
    private void OfferCards(PrayCardsVo? cards)
    {
        if (cards == null)
            Prayer.GetPrayerCards();
        else
            view.ShowSecondView(cards);
    }

    [Hears(ApplicationFacade.MODULE_PRAYER_CHOOSE_CARD)]
    private void PrayFor(PrayCardItemVo card) => Prayer.SendChooseCard(card);

    [Hears(ApplicationFacade.MODULE_PRAYER_COLLECT_CARD)]
    private void Collect() => Prayer.GetReward();

    /// <summary>Without the members it is a request for them.</summary>
    [Hears(ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST)]
    private void ShowMembers(InviteMembersVo? members)
    {
        if (members == null)
            Prayer.GetInviteList();
        else
            view.ShowSecondView(members);
    }

    [Hears(ApplicationFacade.MODULE_PRAYER_SEND_INVITE)]
    private void Invite(PrayerMembers member) => Prayer.SendInviteInfo(member);

    [Hears(ApplicationFacade.MODULE_PRAYER_PRAYER_FOR_OTHER)]
    private void LightCandle(int inviteId) => Prayer.SendPrayerForOther(inviteId);

    [Hears(ApplicationFacade.MODULE_PRAYER_STOP_PRAYER)]
    private void AskToStop()
    {
        if (Prayer.prayerDataVo.IsPraying())
            ConfirmationExtension.GetConfirmationVO("pray.tips.stop").SetOkClickHandler(Prayer.StopPrayer).ShowConfirmView();
    }

    [Hears(ApplicationFacade.MODULE_HELP_PRAYER)]
    private void Explain() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.CardPrayer);

    private static void ShowStopButton() => ToolBarPanelHelper.ShowButton("stop", Prayer.prayerDataVo.IsPraying());
}
