using LocalServer.World;

namespace LocalServer.Shop.Auctions;

/// <summary>
/// What a player has paid for cards won at auctions, and the rewards taken for it. Bids that come back count for nothing, or
/// gems would earn goods without being spent. After the last reward the count begins anew.
/// </summary>
public sealed class Patronage
{
    public static IReadOnlyList<Tier> Tiers { get; } =
        [.. DataRow.Read(DataFiles.PathOf("Shop", "auctionTiers.table")).Select(row => new Tier(row.Number("gems"), Goods.List(row["goods"])))];

    public int Paid { get; set; }

    public int Claimed { get; set; }

    public Goods[] Claim()
    {
        var tier = Tiers[Claimed];
        Refusal.Unless(tier.Gems <= Paid, ShopError.TierNotReached);
        Claimed++;
        if (Claimed == Tiers.Count)
            (Paid, Claimed) = (Paid - tier.Gems, 0);
        return tier.Goods;
    }

    /// <param name="Gems">What a player has to pay in all.</param>
    public sealed record Tier(int Gems, Goods[] Goods);
}
