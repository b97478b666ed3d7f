namespace Game.Shop.Payments;

/// <summary>A package in the gem shop.</summary>
public class PaymentItem : Component
{
    [SetByCode] public Payout? payoutData;
}
