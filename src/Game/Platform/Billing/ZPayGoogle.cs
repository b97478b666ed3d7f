namespace Game.Platform.Billing;

/// <summary>The store that is reached through the maker's payment class. It answers by messages to the manager's object.</summary>
public sealed class ZPayGoogle : IZPayMgr
{
    public const string ClassName = "com.zenfold.lab.pay.ZPayment";

    private INativeObject? payment;

    private INativeObject Store => payment ?? throw new InvalidOperationException("This device has no store");

    public void InitWithObserver(IZPayObserver observer, bool dontDestroyOnLoad) =>
        payment ??= ZAndroidTool.callStatic<INativeObject>(ClassName, ZBaseMgr.GET_INSTANCE);

    public void Destroy() => payment = null;

    public void RequestProducts(IReadOnlyList<string> ids) => Store.Call("getSkuDetails", string.Join(',', ids));

    public void AddPayment(string productid, int quantity, string externalTrkid, string payoutid) =>
        Store.Call("getBuyIntent", string.Join(ZPayTransaction.PayloadSeparator, externalTrkid, payoutid, productid));

    public void FinishTransaction(string? transactionId) => payment?.Call("consumePurchase", transactionId);
}
