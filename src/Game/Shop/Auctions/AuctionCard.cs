namespace Game.Shop.Auctions;

/// <summary>A card under the hammer.</summary>
public sealed class AuctionCard
{
    /// <summary>Names it in this auction.</summary>
    public int id;

    public int cardId;
    public int cardLevel;

    /// <summary>Bids that the player has left on it.</summary>
    public int bidChances;

    public List<int> myBids = [];
    public int maxBid;

    /// <summary>How many bids everybody has made on it.</summary>
    public int allBids;

    /// <summary>A card as it is shown; null when the static data lacks it.</summary>
    public static DeckItemVO? RecordOf(int cardId, int level, int gid = 0)
    {
        if (GDSProxy.Instance.gds_GetDeckItemVO(cardId) is not { } card)
            return null;
        (card.gid, card.level) = (gid, level);
        return card;
    }
}
