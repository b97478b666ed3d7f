namespace Game.Shop.Auctions;

/// <summary>A reward for bidding, and how far the player has come towards it.</summary>
public sealed class AuctionReward
{
    public const int Claimable = 1;
    public const int Claimed = 2;

    public int curBid;
    public int tarBid;
    public int status;
    public List<QuestRewardNewVO> items = [];
}
