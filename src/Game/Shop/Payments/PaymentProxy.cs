namespace Game.Shop.Payments;

/// <summary>Gems and offers for money. Whoever finds the player short of gems calls <see cref="Payouts"/>.</summary>
[StartupModel(14)]
public sealed partial class PaymentProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "PaymentProxy";

    /// <summary>Requests go to a path of their own, else to the gateway.</summary>
    public static bool PAY_SERVICE_POST = true;

    /// <summary>The last list of packages. It outlives restarts, as purchases under way do.</summary>
    public static PayoutVO? payoutResponse;

    /// <summary>What the store sells, as of the last time that it was asked.</summary>
    public static List<ZPayProduct>? allProducts;

    private bool isBootOver;

    /// <summary>The row that the gem shop selects when it opens next: "BuyGems_" and a package's id.</summary>
    public static string focusId = "";

    /// <summary>The module that the player came from.</summary>
    public static string peekModule = "";

    /// <summary>Whether a paid purchase can be checked: somebody is signed in, and the tutorial doesn't answer in the server's place.</summary>
    public bool CanDeliver => isBootOver && !TutorialState.AnswersForServer;

    /// <summary>Opens the gem shop with a row selected; see <see cref="focusId"/>.</summary>
    public static void OpenShopAt(string row)
    {
        focusId = row;
        ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
    }

    /// <summary>The player can't pay: only gems are for sale, of all else they just have too little.</summary>
    public static void TellShortOf(ItemCost? currency)
    {
        if (currency is { IsCostTagPayment: true })
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
        else
            ConfirmationExtension.Tell("error.10335");
    }

    /// <summary>Asks for the packages; without a callback the gem shop opens with them.</summary>
    /// <param name="failed">The server refused or didn't answer.</param>
    public void Payouts(CompleteCallBack<PayoutVO>? callback = null, Action? failed = null)
    {
        peekModule = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() ?? "";
        Ask("PayService.payouts", new() { ["source"] = peekModule }, callback ?? PayOutCallBack, failed);
    }

    public void PayOutCallBack(PayoutVO reply)
    {
        payoutResponse = reply;
        SendNotification(ApplicationFacade.PAYMENT_MANIFEST, reply);
        InitProducts(reply);
    }

    /// <summary>Asks the store for the packages' prices. <see cref="StoreKitListener"/> hears the answer and ends the wait.</summary>
    public static void InitProducts(PayoutVO reply)
    {
        payoutResponse = reply;
        MainContainer.ShowConnecting(true);
        ZPayMgr.RequestProducts(reply.ProductIds);
    }

    public static void SetProducts(ZPayProduct[]? products) => allProducts = [.. products ?? []];

    public static ZPayProduct? FindProduct(string? productId) => allProducts?.Find(product => product.productIdentifier == productId);

    /// <summary>Has the server check a paid purchase. It goes by the receipt, so it needs no product.</summary>
    /// <param name="unsettled">There is no verdict: the server refused or didn't answer.</param>
    public void VerifyReceipt(ZPayTransaction transaction, ZPayProduct? product, CompleteCallBack<PayResultVO> answered, Action unsettled) => Ask(
        "PayService.verifyReceipt",
        new()
        {
            ["cents"] = product?.localCents ?? "0",
            ["currency"] = product?.currencyCode ?? "",
            ["response-data"] = transaction.purchaseData,
            ["response-signature"] = transaction.dataSignature,
            ["externalTrkid"] = transaction.externalTrkid,
            ["payoutid"] = transaction.payoutid,
            ["productid"] = transaction.productIdentifier,
        },
        answered,
        unsettled);

    void IBootModel.BootFinished(UserVO player) => isBootOver = true;
}
