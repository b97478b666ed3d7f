namespace Game.Shop.Auctions;

/// <summary>Lists what bidding brings, by the number of gems.</summary>
public sealed class AuctionRewardsView : Component
{
    public RewardTierRow itemPrefab = null!;
    public Table itemRoot = null!;
    public ScrollPanel dragPanel = null!;

    public void SetContent(AuctionRewardsVO tiers)
    {
        SetActive(true);
        itemRoot.Object.DestroyChildren();
        foreach (var tier in tiers.rewards)
        {
            var row = itemPrefab.Copy(itemRoot.Object);
            row.SetActive(true);
            row.SetContent(Utils.IntToString(tier.tarBid), tier.items);
        }

        itemRoot.Reposition();
        dragPanel.ResetPosition();
    }

    public void OnClickClose() => SetActive(false);
}
