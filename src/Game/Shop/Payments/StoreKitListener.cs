using System.Globalization;

namespace Game.Shop.Payments;

/// <summary>
/// Hears the store. A paid purchase goes to the game server, and is finished at the store only after the server's verdict:
/// until then it is sent again after a while, with each list of products and at the next start.
/// </summary>
public sealed class StoreKitListener : Component, IZPayObserver
{
    private const string ListFailed = "1000";
    private const string PaidBeforeList = "1001";
    private const string Canceled = "2000";
    private const string Failed = "3000";

    /// <summary>The share of a price that the store leaves to the maker.</summary>
    private const decimal NetShare = 0.63m;

    private static readonly Dictionary<string, decimal> Dollars = new()
    {
        [".tier3.tier5"] = 2.99m,
        [".tier5"] = 4.99m,
        [".tier10"] = 9.99m,
        [".tier20"] = 19.99m,
        [".tier30"] = 29.99m,
        [".tier50"] = 49.99m,
        [".tier60"] = 99.99m,
    };

    /// <summary>Paid purchases that haven't been sent yet.</summary>
    private readonly Queue<ZPayTransaction> paid = new();

    /// <summary>The tokens of those that wait, are under way or have their verdict.</summary>
    private readonly HashSet<string?> taken = [];

    /// <summary>Seconds until a purchase that the server refused is sent again. They double, for the player is told of each refusal.</summary>
    private float pause = 60;

    private ListState list;

    /// <summary>Of the list of products that is fetched for a purchase whose product isn't known.</summary>
    private enum ListState { NotAsked, Asked, Answered }

    private static PaymentProxy? Payments => ProxyManager.GetProxy<PaymentProxy>();

    /// <summary>A product's worth in US dollars, as the attribution service is told.</summary>
    public static string GetAdReportProductValue(string? productId, bool isNet = false, bool isCents = false)
    {
        decimal value = Dollars.FirstOrDefault(tier => Payout.PRODUCT_PREFIX + tier.Key == productId).Value;
        return (value * (isNet ? NetShare : 1) * (isCents ? 100 : 1)).ToString("0.####", CultureInfo.InvariantCulture);
    }

    public void RegisterCallback() => ZPayMgr.InitWithObserver(this, dontDestroyOnLoad: false);

    public void productListReceived(ZPayProduct[] products)
    {
        PaymentProxy.SetProducts(products);
        foreach (var package in PaymentProxy.payoutResponse?.result?.packages ?? [])
            package.price = PaymentProxy.FindProduct(package.itunes_productid)?.formattedPrice ?? package.price;
        if (PaymentProxy.peekModule != ApplicationFacade.MODULE_OFFERTOOL)
            Send(ApplicationFacade.MODULE_PAYMENT, PaymentProxy.allProducts);
        Send(ApplicationFacade.NOTIFICATION_OFFER_UPDATE_PRICE);
        EndWaitForList();
    }

    public void productListRequestFailed(string? error)
    {
        EndWaitForList();
        Report("<ProductListRequestFailed>" + error, ListFailed);
    }

    public void productPurchaseAwaitingConfirmation(ZPayTransaction transaction)
    {
        EventAnalyticsAPI.Instance?.Purchase = true;
        MainContainer.ShowConnecting(false);
        Take(transaction);
    }

    public void purchaseFailed(ZPayTransaction transaction)
    {
        MainContainer.ShowConnecting(false);
        Report($"<PayFailed> ErrorCode: {Utils.IntToString(transaction.error_code)}, {transaction}", Failed);
        if (PaymentProxy.FindProduct(transaction.productIdentifier) is { } product)
            ReportOrder(transaction, product, PLUV.OrderFailed);
    }

    public void purchaseCanceled(ZPayTransaction transaction)
    {
        MainContainer.ShowConnecting(false);
        Report($"<PayCanceled> ErrorCode: {Utils.IntToString(transaction.error_code)}, {transaction}", Canceled);
    }

    public void purchaseFailedError(string? error) => MainContainer.ShowConnecting(false);

    public void storeUserIdReceived(string param) { }

    protected override void Enabled() => RegisterCallback();

    protected override void Frame()
    {
        // A purchase of the last run is reported before anybody is signed in.
        if (!paid.TryPeek(out var transaction) || list == ListState.Asked || Payments is not { CanDeliver: true })
            return;
        var product = PaymentProxy.FindProduct(transaction.productIdentifier);
        if (product == null && list == ListState.NotAsked)
        {
            FetchList();
            return;
        }

        paid.Dequeue();
        Payments?.VerifyReceipt(transaction, product, reply => Settle(transaction, product, reply), () => TakeLater(transaction));
    }

    private static string? TokenOf(ZPayTransaction transaction) => transaction.transactionIdentifier ?? transaction.base64EncodedTransactionReceipt;

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    private static void Report(string message, string type) => ServerProxy.ReportClientError(message, type, bNeedRestart: false);

    private static void ReportOrder(ZPayTransaction transaction, ZPayProduct? product, int status) => PLUV.OnRecharge(
        transaction.biTransactionId, transaction.productIdentifier, product?.localPrice, product?.currencyCode, ZPlat.curPlatStr, status);

    private static void Announce(ZPayTransaction transaction, ZPayProduct? product, PayResultVO reply)
    {
        if (reply.couponReward != null)
            Send(ApplicationFacade.PAYMENT_SHOW_COUPON_REWARDS, reply.couponReward);
        ZPayMgr.FinishTransaction(transaction.transactionIdentifier);
        Send(ApplicationFacade.PAYMENT_UPDATE_GEMS, reply.gems);
        Send(ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED, transaction.productIdentifier);
        Send(ApplicationFacade.NOTIFICATION_UPDATE_OFFER);

        Attribution.SendInstallEvent("Sale", GetAdReportProductValue(transaction.productIdentifier), "USD");
        ZADS.LogAttributedPurchase(product?.localPrice, product?.currencyCode, transaction.quantity);
        ReportOrder(transaction, product, PLUV.OrderPaid);
        EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS(
            "CreateOrUpdateIap", new()
            {
                ["transaction"] = transaction, ["product"] = product, ["update"] = true, ["state"] = EventAnalyticsAPI.Verified,
            });
    }

    private void Take(ZPayTransaction transaction)
    {
        if (taken.Add(TokenOf(transaction)))
            paid.Enqueue(transaction);
    }

    private void TakeLater(ZPayTransaction transaction)
    {
        taken.Remove(TokenOf(transaction));
        CallLater(() => Take(transaction), pause);
        pause *= 2;
    }

    private void FetchList()
    {
        if (PaymentProxy.allProducts == null)
            Report("productPurchaseAwaitingConfirmationEvent failed:  PaymentProxy.allProducts is null", PaidBeforeList);
        list = ListState.Asked;
        // The purchase goes to the server without the list, too.
        Payments?.Payouts(PaymentProxy.InitProducts, EndWaitForList);
    }

    private void EndWaitForList()
    {
        MainContainer.ShowConnecting(false);
        if (list == ListState.Asked)
            list = ListState.Answered;
    }

    private void Settle(ZPayTransaction transaction, ZPayProduct? product, PayResultVO reply)
    {
        switch (reply.result?.GetValueOrDefault("success"))
        {
            case "true" or "alreadyactivated":
                Announce(transaction, product, reply);
                break;
            case "false":
                ZPayMgr.FinishTransaction(transaction.transactionIdentifier);
                break;
            default:
                taken.Remove(TokenOf(transaction));
                break;
        }
    }
}
