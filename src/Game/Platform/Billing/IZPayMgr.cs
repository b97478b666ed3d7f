namespace Game.Platform.Billing;

/// <summary>Speaks to one store.</summary>
public interface IZPayMgr
{
    void InitWithObserver(IZPayObserver observer, bool dontDestroyOnLoad);

    void Destroy();

    void RequestProducts(IReadOnlyList<string> ids);

    void AddPayment(string productid, int quantity, string externalTrkid, string payoutid);

    void FinishTransaction(string? transactionId);
}
