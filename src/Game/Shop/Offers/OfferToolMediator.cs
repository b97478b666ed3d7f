namespace Game.Shop.Offers;

/// <summary>Lets special offers pop up over the home screen, and takes them away when they end.</summary>
[StartupMediator(86, ApplicationFacade.MODULE_OFFERTOOL)]
public sealed class OfferToolMediator(OfferToolView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "offer_tool_mediator";

    /// <summary>For each offer that was announced, whether the player has yet to see it.</summary>
    private readonly Dictionary<int, bool> offerClickState = [];

    private MultiOfferToolVO? otVO;

    private bool firstLoadInitProducts = true;
    private bool canGetOfferInfo;

    public bool HasOfferUnread() => offerClickState.ContainsValue(true);

    public override string GetModuleName() => ApplicationFacade.MODULE_OFFERTOOL;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override void OnModuleSwitchedIn()
    {
        if (otVO?.offers is not { } offers)
        {
            // Another screen came while the panel was leaving.
            closeView();
            return;
        }

        view.setContent(offers);
        handleTick(ApplicationProxy.GameTime);
    }

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case OfferToolView.AC_CLOSE:
                closeView();
                SendNotification(ChatConstants.SHOW_CHAT, true);
                break;
            case OfferToolView.AC_FLOWN_IN:
                SendNotification(ChatConstants.SHOW_CHAT, false);
                break;
            case OfferToolView.AC_FLOWN_OUT:
                Pop(bShowNext: false);
                AssetPool.Instance.ManualRelease();
                break;
            case OfferToolView.AC_VIEW when data is int id:
                offerClickState[id] = false;
                break;
            case OfferToolView.AC_BUY when view.currentProduct != null:
                PaymentPanelMediator.OnBuyByPayout(view.currentPayout);
                break;
        }
    }

    private static void Ask(int id) => ProxyManager.GetProxy<OfferToolProxy>()?.GetNewOfferToolInfo(id);

    /// <summary>It is asked for only when its turn has come, for the server then counts it as seen.</summary>
    /// <param name="id">0 for none.</param>
    [Hears(ApplicationFacade.NOTIFICATION_UPDATE_SEED_USEROFFER)]
    private void LetWait(int id)
    {
        if (id == 0)
        {
            PopUpQueue.Remove(PopUp.SpecialOffer);
            return;
        }

        PopUpQueue.Add(PopUp.SpecialOffer, () =>
        {
            view.showId = id;
            Ask(id);
        });
    }

    [Hears(ApplicationFacade.NOTIFICATION_UPDATE_OFFER)]
    private void AskForAll() => Ask(0);

    [Hears(ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER)]
    private void OpenFromHome()
    {
        if (canGetOfferInfo)
            AskForAll();
        else
            ConfirmationExtension.Tell("offer.none");
    }

    [Hears(ApplicationFacade.NOTIFICATION_OFFER_SHOW_ID)]
    private void Prefer(int id) => view.showId = id;

    [Hears(ApplicationFacade.NOTIFICATION_OFFER_UPDATE_PRICE)]
    private void ShowPrices() => view.UpdatePrice();

    [Hears(ApplicationFacade.GAME_TICK)]
    private void CountDown()
    {
        if (OfferToolView.State != OfferPanelState.Hidden)
            handleTick(ApplicationProxy.GameTime);
    }

    [Hears(ApplicationFacade.NOTIFICATION_ADD_UNREAD_OFFER)]
    private void AddOfferUnread(IReadOnlyCollection<int>? ids)
    {
        canGetOfferInfo = ids is { Count: > 0 };
        foreach (int id in ids ?? [])
            offerClickState.TryAdd(id, true);
    }

    [Hears(ApplicationFacade.MODULE_OFFERTOOL)]
    private void Take(MultiOfferToolVO? reply)
    {
        canGetOfferInfo = reply?.offers is { Count: > 0 };
        if (OfferToolView.State != OfferPanelState.Open && !PopUpQueue.CanOpenAtHome)
            return;
        otVO = reply;
        if (reply?.offers is not { Count: > 0 } offers)
        {
            closeView();
            return;
        }

        view.currentOffer = offers.FindLast(offer => offer.offerId == view.showId) ?? offers[0];
        if (OfferToolView.State == OfferPanelState.Open)
            view.setContent(offers);
        else if (handleTick(ApplicationProxy.GameTime))
            Open();
    }

    private void Open()
    {
        Push(needBottom: true);
        view.BeginAnimation();
        if (!firstLoadInitProducts)
            return;
        firstLoadInitProducts = false;
        paymentProxy?.Payouts(PaymentProxy.InitProducts);
    }

    /// <summary>Whether the offer in front still runs.</summary>
    private bool handleTick(long now)
    {
        if (otVO?.offers is not { Count: > 0 } offers || view.currentOffer is not { } current)
            return false;
        if (now < current.endTime)
        {
            view.countDown.setTime(Utils.ts2HSMWithUnit(current.endTime - now, ",", fixzero: false));
            return true;
        }

        if (offers.Exists(offer => offer.endTime > now))
            Ask(0);
        else
            closeView();
        return false;
    }

    private void closeView()
    {
        if (OfferToolView.State != OfferPanelState.Open)
            return;
        otVO = null;
        PopUpQueue.Remove(PopUp.SpecialOffer);
        view.BeginReverseAnimation();
    }
}
