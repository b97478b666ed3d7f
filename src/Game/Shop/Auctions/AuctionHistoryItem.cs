namespace Game.Shop.Auctions;

/// <summary>A card, its winner and the winning bid.</summary>
public sealed class AuctionHistoryItem : Component
{
    public Card card = null!;
    public Label winner = null!;
    public Label gems = null!;

    public void SetContent(AuctionHistoryItemVO record)
    {
        card.SetDecorator(AuctionCard.RecordOf(record.cardId, record.cardLevel));
        card.TouchToOpenCardProfile = true;
        winner.Text = record.winner;
        gems.Text = Utils.IntToString(record.gems);
    }
}
