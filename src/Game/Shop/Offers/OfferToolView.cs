namespace Game.Shop.Offers;

/// <summary>Special offers, one to a page. The panel flies out of the home screen's button, and back into it.</summary>
[StartupView(82, ApplicationFacade.MODULE_OFFERTOOL, KeepsDepth = true)]
public sealed class OfferToolView : Component
{
    public const string AC_BUY = "";
    public const string AC_CLOSE = "ot_close";
    public const string AC_VIEW = "ot_view";
    public const string AC_FLOWN_IN = "animEnd";
    public const string AC_FLOWN_OUT = "animReverseEnd";

    private const int MostEntries = 8;
    private const float FlyInSeconds = 0.5f;
    private const float GrowSeconds = 0.7f;
    private const float FlyOutSeconds = 0.4f;
    private const float DimAlpha = 0.6f;

    // The screen is dimmed while the panel's size lies between these and 1.
    private const float DimsFromInward = 0.9f;
    private const float DimsFromOutward = 0.5f;

    private static readonly Vector3 StartScale = new(0.01f);

    // The middle, width and height of the text. It fills the place of the rewards when there are none.
    private static readonly Vector4 SmallRange = new(0, 0, 360, 220);
    private static readonly Vector4 LargeRange = new(0, -78, 360, 376);

    public Sprite dim = null!;
    public ViewObject flyer = null!;
    public OTA_Texture picture = null!;
    public Label title = null!;
    public ScrollPanel textPanel = null!;
    public Label contents = null!;
    public RewardStrip cells = null!;
    public Label purchaseTimes = null!;
    public CountDownLabel countDown = null!;
    public Label price = null!;
    public Label getNow = null!;
    public Label pageNumber = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>The offer to show first; 0 for none in particular.</summary>
    [SetByCode] public int showId;

    [SetByCode] public OfferToolVONew? currentOffer;

    private List<OfferToolVONew> offers = [];
    private int currentPage = 1;

    public static OfferPanelState State { get; private set; }

    public static bool IsInAnimation => State is OfferPanelState.FlyingIn or OfferPanelState.FlyingOut;

    public Payout? currentPayout { get; private set; }

    public ZPayProduct? currentProduct { get; private set; }

    /// <summary>The home screen's button, in the panel's space.</summary>
    private Vector3 HomePlace =>
        ApplicationFacade.Instance.RetrieveMediator(nameof(HomePanelMediator)) is HomePanelMediator home
            ? flyer.Parent!.ToLocalPoint(home.GetOfferFlyFromPos()) with { Z = 0 }
            : Vector3.Zero;

    /// <summary>The values, then the cards, then the items, as far as there is room.</summary>
    public static List<QuestRewardNewVO> EntriesOf(OfferToolReward reward) =>
    [
        .. OfferContents.Values(
            (PLAYER_SUBTYPE.ST_CUR_AP, reward.AP), (PLAYER_SUBTYPE.ST_CUR_BP, reward.BP), (PLAYER_SUBTYPE.ST_EXP, reward.EXP),
            (PLAYER_SUBTYPE.ST_GOLD, reward.gold), (PLAYER_SUBTYPE.ST_FRIEND_POINT, reward.friendPoint), (PLAYER_SUBTYPE.ST_GEMS, reward.gems),
            (PLAYER_SUBTYPE.ST_WORLD_GEMS, reward.worldgems)).Concat(OfferContents.Things(reward)).Take(MostEntries),
    ];

    public void setContent(List<OfferToolVONew> running)
    {
        offers = running;
        if (offers.Count > 0)
            ShowPage(Math.Max(offers.FindIndex(offer => offer == currentOffer), 0) + 1);
    }

    public void UpdatePrice()
    {
        if (currentOffer == null)
            return;
        var fitting =
            PaymentProxy.payoutResponse?.result?.packages?.FindAll(package => package.currency == currentOffer.package?.FirstOrDefault()) ?? [];
        if (fitting.Count > 1)
            Log.Warning($"Several packages have the gems by which the offer {currentOffer.offerId} finds its own");
        currentProduct = fitting.Count > 0 ? PaymentProxy.FindProduct(fitting[0].itunes_productid) : null;
        currentPayout = currentProduct != null ? fitting[0] : null;
        price.Text =
            currentProduct != null ? DataStr.getString("Offer.price", currentProduct.formattedPrice) : DataStr.getString("payment.unavailable");
    }

    public void BeginAnimation()
    {
        Enter(OfferPanelState.FlyingIn);
        flyer.LocalScale = StartScale;
        flyer.LocalPosition = HomePlace;
        dim.Alpha = 0;
        Tween.Move(flyer, Vector3.Zero, FlyInSeconds);
        Tween.Scale(flyer, Vector3.One, GrowSeconds).OnDone(() => EndFlight(OfferPanelState.Open, AC_FLOWN_IN));
    }

    public void BeginReverseAnimation()
    {
        (showId, currentOffer, currentPayout, currentProduct) = (0, null, null, null);
        Enter(OfferPanelState.FlyingOut);
        Tween.Scale(flyer, StartScale, FlyOutSeconds);
        Tween.Move(flyer, HomePlace, FlyOutSeconds).OnDone(() => EndFlight(OfferPanelState.Hidden, AC_FLOWN_OUT));
    }

    protected override void Enabled() => Enter(OfferPanelState.Open);

    protected override void Frame()
    {
        if (!IsInAnimation)
            return;
        float from = State == OfferPanelState.FlyingIn ? DimsFromInward : DimsFromOutward;
        dim.Alpha = DimAlpha * Math.Clamp((flyer.LocalScale.X - from) / (1 - from), 0, 1);
    }

    protected override void Disabled()
    {
        // Covered in mid-flight, it must be whole when it is seen again.
        Enter(OfferPanelState.Hidden);
        Tween.StopAll(flyer);
        (flyer.LocalPosition, flyer.LocalScale, dim.Alpha) = (Vector3.Zero, Vector3.One, DimAlpha);
    }

    /// <summary>The player can touch nothing while the panel flies.</summary>
    private void Enter(OfferPanelState state)
    {
        State = state;
        MainContainer.DisableTouch(IsInAnimation, owner: this);
    }

    private void EndFlight(OfferPanelState state, string action)
    {
        Frame();
        Enter(state);
        actionHandler?.handleAction(action, null, this);
    }

    private void ShowPage(int page)
    {
        currentPage = page;
        var offer = currentOffer = offers[page - 1];
        var entries = EntriesOf(offer.reward ?? new OfferToolReward());
        pageNumber.Text = $"{Utils.IntToString(page)}/{Utils.IntToString(offers.Count)}";
        picture.SetManualReleaseMiscRes(offer.bgName);
        title.Text = offer.title;
        contents.Text = offer.desc + OfferContents.List(entries);
        textPanel.ResetPosition(entries.Count > 0 ? SmallRange : LargeRange);
        cells.SetRewards(entries);
        purchaseTimes.SetActive(offer.showPurchaseTimes);
        purchaseTimes.Text = DataStr.getString(
            "Offer.limit",
            offer.purchaseTotalTimes == 0 ? "1/1" : $"{Utils.IntToString(offer.purchaseLeftTimes)}/{Utils.IntToString(offer.purchaseTotalTimes)}");
        UpdatePrice();
        countDown.SetActive(offer.showCountdown);
        price.SetActive(offer.showCurrency);
        getNow.SetActive(!offer.showCurrency);
        actionHandler?.handleAction(AC_VIEW, offer.offerId, this);
    }

    private void PageLeft() => TurnTo(currentPage - 1);

    private void PageRight() => TurnTo(currentPage + 1);

    private void TurnTo(int page)
    {
        if (page >= 1 && page <= offers.Count)
            ShowPage(page);
    }

    private void onBuy() => actionHandler?.handleAction(AC_BUY, null, this);

    private void onClose() => actionHandler?.handleAction(AC_CLOSE, null, this);
}
