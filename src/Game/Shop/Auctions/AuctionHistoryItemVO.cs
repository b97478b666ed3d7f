namespace Game.Shop.Auctions;

/// <summary>A card of an earlier auction, and who won it for how much.</summary>
public sealed class AuctionHistoryItemVO
{
    public int cardId;
    public int cardLevel;
    public string? winner;
    public int gems;
}
