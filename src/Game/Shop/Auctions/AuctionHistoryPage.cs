namespace Game.Shop.Auctions;

public sealed class AuctionHistoryPage : Component
{
    public const int MAX_COUNT = 5;

    public List<AuctionHistoryItem> rows = [];

    public void SetContent(AuctionHistoryItemVO[] records)
    {
        foreach ((int place, var row) in rows.Index())
        {
            row.SetActive(place < records.Length);
            if (place < records.Length)
                row.SetContent(records[place]);
        }
    }
}
