namespace LocalServer.Events.Donations;

/// <summary>The cards that the player has put up. When the event closes the stand is cleared, and what is owed comes by mail.</summary>
public sealed class DonationStand
{
    public const int Slots = 3;

    internal const string Closing = "donation.close";

    /// <summary>How many cards of so many stars an edition offers, and what a donation to one costs.</summary>
    private static readonly (int Stars, int Count, int Gems)[] Selection = [(7, 1, 90), (6, 3, 40), (5, 4, 20)];

    /// <summary>By the slot's position.</summary>
    public Dictionary<int, DonatedCard> Cards { get; set; } = [];

    [OnAgenda(Closing)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        if (turn.FindOther(entry.Id) is not { } player)
            return;
        var stand = player.Section<DonationStand>();
        var open = stand.Cards.Values.Where(card => card.State == DonatedCard.Outcome.Open).ToLookup(card => card.IsFinishedAt(turn.Now));
        Mail.Send(player, "donation", [.. open[true].Select(card => Goods.Card(card.CardId)), .. open[false].SelectMany(card => card.Refund(turn.Now))]);
        player.CountSpent(open[true].SelectMany(card => card.Paid));
        stand.Cards = [];
    }

    internal static List<(int CardId, int Gems)> Offers(GameServer server, long edition)
    {
        var luck = server.Luck("donation.offers", edition);
        return [.. Selection.SelectMany(tier =>
        {
            int[] ids = CardTables.IdsOf(tier.Stars);
            luck.Shuffle(ids);
            return ids.Take(tier.Count).Select(id => (id, tier.Gems));
        })];
    }

    /// <summary>The card of this id, unless it was claimed or refunded.</summary>
    internal DonatedCard OpenCard(int cardId)
    {
        var card = Cards.Values.FirstOrDefault(card => card.CardId == cardId) ?? throw new Refusal(EventError.NoCardPlaced);
        Refusal.Unless(card.State != DonatedCard.Outcome.Claimed, ErrorCode.AlreadyClaimed);
        Refusal.Unless(card.State != DonatedCard.Outcome.Refunded, EventError.DonationRefunded);
        return card;
    }
}
