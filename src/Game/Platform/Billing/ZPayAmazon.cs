namespace Game.Platform.Billing;

/// <summary>The second store, reached through its plugin. The plugin is given this listener and calls it with records of its own.</summary>
public sealed class ZPayAmazon : IZPayMgr
{
    public const string ClassName = "lab.pay.StorePlugin";

    private static INativeObject Plugin => NativeLayer.Find(ClassName) ?? throw new InvalidOperationException("This device has no store");

    private static ZPayMgr? Manager => ZPayMgr.getInstance();

    public void InitWithObserver(IZPayObserver observer, bool dontDestroyOnLoad) => ZAndroidTool.callStatic(ClassName, "subscribe", this);

    public void Destroy() => ZAndroidTool.callStatic(ClassName, "unsubscribe", this);

    public void RequestProducts(IReadOnlyList<string> ids) => Plugin.Call("initiateItemDataRequest", ids);

    public void AddPayment(string productid, int quantity, string externalTrkid, string payoutid) =>
        Plugin.Call("initiatePurchaseRequest", productid);

    /// <summary>This store keeps no purchases open.</summary>
    public void FinishTransaction(string? transactionId) { }

    public void ItemDataRequestFailed() => Manager?.productsRequestDidFail(null);

    public void ItemDataRequestFinished(IEnumerable<Item> items) => Manager?.Receive([.. items.Select(item => item.toZPayProduct())]);

    public void PurchaseFailed(string reason) => Manager?.productPurchaseFailedError(reason);

    public void PurchaseSuccessful(Receipt receipt) => Manager?.Receive(receipt.toZPayTransaction());

    public void PurchaseUpdatesRequestFailed() => Manager?.productPurchaseFailedError(null);

    public void PurchaseUpdatesRequestSuccessful(IEnumerable<Receipt> receipts)
    {
        foreach (var receipt in receipts)
            PurchaseSuccessful(receipt);
    }

    public void UserIdReceived(string id) => Manager?.storeUserIdReceived(id);

    public sealed record Item(string Sku, string Title, string Price, string Description, string Type)
    {
        public ZPayProduct toZPayProduct() =>
            new() { productIdentifier = Sku, title = Title, price = Price, formattedPrice = Price, description = Description, type = Type };
    }

    public sealed record Receipt(string Sku, string Type, string Token, string? StartDate = null, string? EndDate = null)
    {
        public ZPayTransaction toZPayTransaction() =>
            new() { productIdentifier = Sku, type = Type, startDate = StartDate, endDate = EndDate, base64EncodedTransactionReceipt = Token };
    }
}
