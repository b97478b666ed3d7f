namespace Game.Shop.Payments;

/// <summary>Something extra that comes with certain packages for a while.</summary>
public sealed class Offer
{
    public int offerId;
    public int gems;
    public int worldgems;

    /// <summary>Seconds from the reply on.</summary>
    public int leftTime;

    /// <summary>-1 for any number.</summary>
    public int purchaseLeftTimes;

    public List<OfferRewardItem>? rewards;
    public string? title;
    public string? desc;

    /// <summary>The <see cref="Payout.gemsId"/>s that it is sold with.</summary>
    public List<int>? package;
}
