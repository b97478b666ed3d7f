namespace Game.Shop.Offers;

/// <summary>Fetches the special offers. The player can touch nothing meanwhile, so the wait is short and always ends.</summary>
[StartupModel(38)]
public sealed class OfferToolProxy() : BaseProxy(NAME)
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
        Dictionary<string, string?> form = GenDic("UserService.getNewOfferInfo", ApplicationProxy.PathOr("api/user/getofferinfo.php"));
        form["ignoreRetry"] = "true";
        form["offerId"] = Utils.IntToString(offerId);
        Post<MultiOfferToolVO>(form, GetOfferToolCompleteHandler, _ =>
        {
            SetAsking(false);
            return true;
        }, noAnswer: () => SetAsking(false), timeLimit: Patience);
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
