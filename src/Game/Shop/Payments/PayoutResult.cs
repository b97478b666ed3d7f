namespace Game.Shop.Payments;

public sealed class PayoutResult
{
    public int startTime;
    public int endTime;
    public List<Payout>? packages;
    public List<Payout>? packagesCoupon;

    /// <summary>Travels with every purchase that starts from this list.</summary>
    public string? externalTrkid;
}
