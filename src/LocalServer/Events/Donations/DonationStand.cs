using System.Text.Json.Serialization;

namespace LocalServer.Events.Donations;

/// <summary>
/// The cards that the player has put up. At the event's end they get those that are finished, and the donations to the others back.
/// </summary>
public sealed class DonationStand() : ExpiringSection(DonationActions.Line)
{
    public const int Slots = 3;

    /// <summary>How many cards with this many stars an edition offers, and what a donation to one costs.</summary>
    private static readonly (int Stars, int Count, int Gems)[] Selection = [(7, 1, 90), (6, 3, 40), (5, 4, 20)];

    /// <summary>By the slot's position.</summary>
    public Dictionary<int, DonatedCard> Cards { get; set; } = [];

    [JsonIgnore]
    public override IEnumerable<Goods> Owed =>
        [.. Finished.Select(card => Goods.Card(card.CardId)), .. Cards.Values.SelectMany(card => card.Refund(Until))];

    private IEnumerable<DonatedCard> Finished => Cards.Values.Where(card => card.State == DonatedCard.Outcome.Open && card.IsFinishedAt(Until));

    internal override void End(Player player)
    {
        base.End(player);
        player.CountSpent(Finished.SelectMany(card => card.Paid));
    }

    /// <summary>Nobody could keep the cards, so all donations go back.</summary>
    internal override void BreakOff(Player player) =>
        Mail.Send(player, DonationActions.Line, Cards.Values.Where(card => card.State == DonatedCard.Outcome.Open).SelectMany(card => card.PutIn));

    /// <summary>Planned by earlier versions.</summary>
    [OnAgenda("donation.close")]
    public static void Close(Turn turn, AgendaEntry entry) => turn.FindOther(entry.Id)?.EndIfOver(typeof(DonationStand));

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
