namespace Game.Shop.Payments;

/// <summary>Gems and offers for money. Whoever finds the player short of gems calls <see cref="Payouts"/>.</summary>
[StartupModel(14)]
public partial class PaymentProxy() : BaseProxy(NAME)
{
    public const string NAME = "PaymentProxy";

    /// <summary>Requests go to a path of their own, else to the gateway.</summary>
    public static bool PAY_SERVICE_POST = true;

    /// <summary>The last list of packages. It outlives restarts, as purchases under way do.</summary>
    public static PayoutVO? payoutResponse;

    /// <summary>The row that the gem shop selects when it opens next: "BuyGems_" and a package's id.</summary>
    public static string focusId = "";

    /// <summary>The module that the player came from.</summary>
    public static string peekModule = "";

    /// <summary>Asks for the packages; without a callback the gem shop opens with them.</summary>
    public void Payouts(CompleteCallBack<PayoutVO>? callback = null)
    {
        peekModule = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() ?? "";
        Dictionary<string, string?> form = GenDic("PayService.payouts", PAY_SERVICE_POST ? "api/pay/payouts.php" : RequestConsts.Gateway);
        form["source"] = peekModule;
        Post(form, callback ?? PayOutCallBack);
    }

    public void PayOutCallBack(PayoutVO reply)
    {
        payoutResponse = reply;
        SendNotification(ApplicationFacade.PAYMENT_MANIFEST, reply);
    }
}
