namespace Game.Platform.Billing;

/// <summary>
/// The bridge to the store that takes the player's money. Every request ends in a call of the observer, even when there is
/// no store or it stays silent, for the player waits behind an overlay until then.
/// </summary>
public sealed class ZPayMgr : Component
{
    public const string Receiver = "lab.ZPayment";

    /// <summary>Seconds after which the store counts as silent. What it says later is still heard.</summary>
    public const float Patience = 15;

    private const string Silent = "The store doesn't answer";

    private static IZPayObserver? payObserver;
    private static ZPayMgr? _instance;
    private static IZPayMgr? _paySender;

    public static ZPayMgr? getInstance() => _instance.OrNone();

    /// <summary>The first observer stays for as long as the manager's object lives.</summary>
    public static void InitWithObserver(IZPayObserver observer, bool dontDestroyOnLoad)
    {
        if (!_instance.IsAlive())
        {
            _instance = ZBaseMgr.createInstance<ZPayMgr>(Receiver);
            payObserver = observer;
            if (dontDestroyOnLoad)
                Scenes.Keep(_instance.Object);
        }

        _paySender = ZPlat.curPlat == ZPlat.Amazon ? new ZPayAmazon() : new ZPayGoogle();
        _paySender.InitWithObserver(observer, dontDestroyOnLoad);
    }

    public static void DestroyAll()
    {
        if (getInstance() is not { } manager)
            return;
        _paySender?.Destroy();
        (payObserver, _instance) = (null, null);
        manager.Object.Destroy();
    }

    public static void RequestProducts(IReadOnlyList<string> ids)
    {
        if (getInstance() is { } manager)
            manager.Ask(nameof(RequestProducts), store => store.RequestProducts(ids), manager.ProductsAreLate, manager.productsRequestDidFail);
    }

    public static void AddPayment(string productid, int quantity, string externalTrkid, string payoutid)
    {
        if (getInstance() is { } manager)
        {
            manager.Ask(
                nameof(AddPayment), store => store.AddPayment(productid, quantity, externalTrkid, payoutid), manager.PurchaseIsLate,
                manager.productPurchaseFailedError);
        }
    }

    /// <summary>Tells the store that the goods are delivered. Until then it keeps the purchase, and reports it again.</summary>
    public static void FinishTransaction(string? transactionId) => _paySender?.FinishTransaction(transactionId);

    // The store's messages.
    public void productsReceived(string json) => Receive(ZPayProduct.productsFromJson(json));

    public void productsRequestDidFail(string? error) => End(ProductsAreLate)?.productListRequestFailed(error);

    public void productPurchaseAwaitingConfirmation(string record)
    {
        if (ZPayTransaction.transactionFromJson(record) is { } transaction)
            Receive(transaction);
        else
            productPurchaseFailedError("The store's record can't be read");
    }

    public void productPurchaseFailed(string json) => End(PurchaseIsLate)?.purchaseFailed(Json.Read<ZPayTransaction>(json) ?? new());

    public void purchaseCanceled(string json) => End(PurchaseIsLate)?.purchaseCanceled(Json.Read<ZPayTransaction>(json) ?? new());

    public void productPurchaseFailedError(string? error) => End(PurchaseIsLate)?.purchaseFailedError(error);

    public void storeUserIdReceived(string id) => payObserver?.storeUserIdReceived(id);

    internal void Receive(ZPayProduct[] products) => End(ProductsAreLate)?.productListReceived(products);

    internal void Receive(ZPayTransaction transaction) => End(PurchaseIsLate)?.productPurchaseAwaitingConfirmation(transaction);

    private void Ask(string what, Action<IZPayMgr> request, Action late, Action<string> failed)
    {
        CancelCall(late);
        CallLater(late, Patience);
        try
        {
            request(_paySender!);
        }
        catch (Exception exception)
        {
            Log.Warning($"Payment android {what} exception {exception.Message}");
            failed(exception.Message);
        }
    }

    private IZPayObserver? End(Action wait)
    {
        CancelCall(wait);
        return payObserver;
    }

    private void ProductsAreLate() => productsRequestDidFail(Silent);

    private void PurchaseIsLate() => productPurchaseFailedError(Silent);
}
