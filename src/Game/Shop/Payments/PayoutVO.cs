namespace Game.Shop.Payments;

/// <summary>The gems and offers for money. Answers "PayService.payouts".</summary>
public sealed class PayoutVO : BaseVO
{
    public PayoutResult? result;

    /// <summary>What is sold together with packages for a while.</summary>
    public List<Offer>? offers;

    /// <summary>What the store is asked about: the products of all packages, then those of the coupons.</summary>
    public List<string> ProductIds =>
        [.. (result?.packages ?? []).Concat(result?.packagesCoupon ?? []).Select(package => package.itunes_productid).OfType<string>()];

    public Payout? PayoutByProductId(string? productId) => result?.packages?.Find(package => package.itunes_productid == productId);
}
