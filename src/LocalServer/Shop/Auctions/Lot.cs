namespace LocalServer.Shop.Auctions;

/// <summary>A card of one auction. The cards, and what inhabitants bid on them, follow from the seed.</summary>
/// <param name="Id">Begins with the edition, so that a bid can't land in the next auction.</param>
public sealed record Lot(int Id, long Edition, int CardId, int MaxBid)
{
    private const int IdsPerEdition = 100;
    private const int FewestRivals = 4;
    private const int MostRivals = 14;

    /// <summary>Stars, how many such cards there are, and the highest bid on each.</summary>
    private static readonly (int Stars, int Count, int MaxBid)[] Kinds = [(9, 1, 6000), (8, 2, 3000), (7, 3, 1400), (6, 4, 600), (5, 6, 250)];

    public static IReadOnlyList<Lot> Of(Turn turn, long edition)
    {
        var luck = turn.Server.Luck("auction.lots", edition);
        var lots = new List<Lot>();
        foreach (var (stars, count, maxBid) in Kinds)
        {
            int[] cards = [.. Loot.Preview($"cards.{stars}").Select(chance => chance.Goods.Id)];
            luck.Shuffle(cards);
            foreach (int card in cards.Take(count))
                lots.Add(new Lot(checked((int)edition * IdsPerEdition + lots.Count), edition, card, maxBid));
        }

        return lots;
    }

    /// <summary>All that inhabitants bid until the auction ends. They stay below the highest bid, so a card can always be won.</summary>
    public List<Bid> RivalBids(Turn turn, IReadOnlyList<Inhabitant> bidders)
    {
        var luck = turn.Server.Luck("auction.bids", turn.Realm, Id);
        return [.. Enumerable.Range(0, luck.Next(FewestRivals, MostRivals)).Select(_ =>
        {
            var bidder = bidders[luck.Next(bidders.Count)];
            return new Bid(Id, bidder.Uid, bidder.Name, luck.Next(MaxBid / 4, MaxBid * 9 / 10));
        })];
    }
}
