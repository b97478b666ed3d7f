using System.Text.Json.Serialization;

namespace LocalServer.MiniGames.ScratchCards;

/// <summary>A player's series of scratch cards. Each is rarer than the one before.</summary>
public sealed class ScratchSeries
{
    public const int Width = 3;
    public const int Cells = 12;

    private static readonly string[] CardTables = ["cards.4", "cards.5", "cards.6"];

    public long Edition { get; set; } = -1;

    /// <summary>Until then a finished card can be claimed.</summary>
    public long ClosesAt { get; set; }

    public int Claimed { get; set; }

    public int CardId { get; set; }

    public HashSet<int> Scratched { get; set; } = [];

    [JsonIgnore]
    public int CardsLeft => CardTables.Length - Claimed;

    [JsonIgnore]
    public bool IsDone => Scratched.Count == Cells;

    /// <summary>Tickets lie in it, so it waits for the next edition, which goes on from there.</summary>
    [JsonIgnore]
    public bool IsBegun => !IsDone && (Claimed > 0 || Scratched.Count > 0);

    [JsonIgnore]
    public bool CanBeClaimed => IsDone && CardsLeft > 0;

    public void Begin(Random luck)
    {
        Claimed = 0;
        Deal(luck);
    }

    /// <summary>Lays out a covered card, never the same one again.</summary>
    public void Deal(Random luck)
    {
        int last = CardId;
        while (CardId == last)
            CardId = Loot.Roll(CardTables[Claimed], luck)[0].Id;
        Scratched = [];
    }

    /// <summary>Hands out the finished card and goes on to the next. The last one stays uncovered.</summary>
    public Goods Take(Random luck)
    {
        var card = Goods.Card(CardId);
        Claimed++;
        if (CardsLeft > 0)
            Deal(luck);
        return card;
    }
}
