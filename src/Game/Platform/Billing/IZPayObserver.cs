namespace Game.Platform.Billing;

/// <summary>Hears all that the store reports.</summary>
public interface IZPayObserver
{
    /// <summary>A purchase is paid and waits for the game server.</summary>
    void productPurchaseAwaitingConfirmation(ZPayTransaction transaction);

    void purchaseFailed(ZPayTransaction transaction);

    void purchaseFailedError(string? error);

    void purchaseCanceled(ZPayTransaction transaction);

    void productListRequestFailed(string? error);

    void productListReceived(ZPayProduct[] products);

    void storeUserIdReceived(string param);
}
