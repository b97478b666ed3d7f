namespace Game.Shop.Offers;

/// <summary>Fetches the special offers. The player can touch nothing meanwhile, so the wait is short and always ends.</summary>
[StartupModel(38)]
public sealed class OfferToolProxy() : Proxy(NAME)
{
    public const string NAME = "offertool_proxy";
    public const float Patience = 5;

    private bool isAsking;

    /// <param name="offerId">0 for all that run.</param>
    public void GetNewOfferToolInfo(int offerId)
    {
        if (isAsking)
            return;
        SetAsking(true);
        Ask<MultiOfferToolVO>(
            "UserService.getNewOfferInfo",
            new() { ["offerId"] = Utils.IntToString(offerId) },
            GetOfferToolCompleteHandler,
            () => SetAsking(false),
            timeLimit: Patience,
            inBackground: true);
    }

    private void GetOfferToolCompleteHandler(MultiOfferToolVO reply)
    {
        SetAsking(false);
        SendNotification(ApplicationFacade.MODULE_OFFERTOOL, reply);
    }

    private void SetAsking(bool value)
    {
        isAsking = value;
        MainContainer.DisableTouch(value, owner: this);
    }
}
