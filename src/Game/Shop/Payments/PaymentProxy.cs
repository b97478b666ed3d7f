namespace Game.Shop.Payments;

/// <summary>Gems and offers for money.</summary>
[StartupModel(14)]
public partial class PaymentProxy() : Proxy(NAME)
{
    public const string NAME = "PaymentProxy";
}
