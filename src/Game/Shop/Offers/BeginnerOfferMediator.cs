namespace Game.Shop.Offers;

/// <summary>Opens the beginner offer by itself, once a run and thrice a day at most. The first purchase or the clock ends it.</summary>
[StartupMediator(27, ApplicationFacade.MODULE_BEGINNER_OFFER)]
public sealed class BeginnerOfferMediator(BeginnerOfferView boView) : GameModuleMediator(NAME, boView)
{
    public const string NAME = "beginner_offer_mediator";

    private const int MostADay = 3;

    private BeginnerHomeWidget? boWidget;
    private bool autoShowed;

    private static HomeProxy? homeProxy => ProxyManager.GetProxy<HomeProxy>();

    public override string GetModuleName() => ApplicationFacade.MODULE_BEGINNER_OFFER;

    public override void OnRegister()
    {
        base.OnRegister();
        boView.actionHandler = this;
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case BeginnerHomeWidget.AC_CLICK when LoadingScene.GetDeepLink() == "":
                autoShowed = true;
                Push();
                MainContainer.HideSideBar();
                break;
            case BeginnerOfferView.AC_BUY:
                paymentProxy?.Payouts();
                break;
            case BeginnerOfferView.AC_CLOSE:
                closeView();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        if (homeProxy?.beginnerVO is not { } offer)
        {
            closeView();
            return;
        }

        MainContainer.SetBackground("Bg/bg_deck");
        boView.setContent(offer);
        hanldeTick(ApplicationProxy.GameTime);
    }

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);

    [Hears(ApplicationFacade.GAME_TICK)]
    private void Tick() => hanldeTick(ApplicationProxy.GameTime);

    [Hears(ApplicationFacade.LOAD_INFO_OK, ApplicationFacade.CHECK_BEGIGINER_OFFER)]
    private void Offer()
    {
        if (TutorialState.IsOnScreen)
            return;
        ShowEntry();
        if (!autoShowed && homeProxy?.beginnerVO != null)
            PopUpQueue.Add(PopUp.BeginnerOffer, doCheck);
    }

    private void ShowEntry()
    {
        bool isOpen = homeProxy?.beginnerVO != null;
        if (isOpen)
            boWidget = boWidget.OrNone()
                ?? MainContainer.GetViewByName(ApplicationFacade.MODULE_HOME)?.GetInChildren<BeginnerHomeWidget>(hiddenToo: true);
        boWidget?.actionHandler = this;
        boWidget?.SetActive(isOpen);
        hanldeTick(ApplicationProxy.GameTime);
    }

    private void doCheck()
    {
        if (autoShowed || homeProxy?.beginnerVO == null || playerProxy is not { beginnerOfferTodayCount: < MostADay } settings)
            return;
        settings.beginnerOfferTodayCount++;
        handleAction(BeginnerHomeWidget.AC_CLICK);
    }

    private void hanldeTick(long now)
    {
        if (homeProxy?.beginnerVO is not { } offer)
            return;
        long left = offer.endTime - now;
        if (left <= 0)
        {
            End();
            return;
        }

        boWidget?.time.Text = Utils.ts2HM(left);
        if (isActive)
            boView.countDown.setTime(Utils.ts2HSMWithUnit(left, ",", fixzero: false));
    }

    [Hears(ApplicationFacade.PAYMENT_UPDATE_GEMS)]
    private void End()
    {
        homeProxy?.beginnerVO = null;
        boWidget?.SetActive(false);
        closeView();
    }

    /// <summary>Under the gem shop it waits until it is seen again: a pop would take the shop away, not the offer.</summary>
    private void closeView()
    {
        if (isActive && isPeek)
            Pop();
    }
}
