namespace Game.Shop.Payments;

/// <summary>Opens the gem shop.</summary>
[CommandFor(20, ApplicationFacade.MODULE_BUY_GEMS)]
public sealed class BuyGemsCommand : SimpleCommand
{
    public override void Execute(INotification notification) => ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
}
