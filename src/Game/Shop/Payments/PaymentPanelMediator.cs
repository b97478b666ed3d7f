namespace Game.Shop.Payments;

/// <summary>Starts purchases. The billboard registers it with its tab; it is never on the module stack itself.</summary>
public partial class PaymentPanelMediator(PaymentPanelView view) : ModuleMediator("PaymentPanelMediator", view)
{
    public override string GetModuleName() => "module_payment";
}
