using System.Text.Json.Serialization;

namespace LocalServer.MiniGames.Harvest;

/// <summary>What a player has drawn and paid for, but neither kept nor discarded yet.</summary>
public sealed class HarvestBasket() : ExpiringSection(Line, after: Calendar.Hour)
{
    public const string Line = "harvest";
    public const int Ticket = 12;

    /// <summary>The goods of each draw, as text.</summary>
    public List<string> Draws { get; set; } = [];

    [JsonIgnore]
    public override IEnumerable<Goods> Owed => Draws.SelectMany(Goods.List);

    /// <summary>Planned by earlier versions.</summary>
    [OnAgenda("harvest.close")]
    public static void Close(Turn turn, AgendaEntry entry) => turn.FindOther(entry.Id)?.EndIfOver(typeof(HarvestBasket));

    [TakesOver("HarvestBasket.LastFreeDay")]
    public static void TakeOver(EarlierDay day) => day.CountGift<HarvestBasket>(Line, "LastFreeDay");

    /// <summary>Gives the draws that are kept, and a ticket for each of the others.</summary>
    public void Empty(Player player, Func<int, bool> isKept)
    {
        for (int i = 0; i < Draws.Count; i++)
            player.Give(isKept(i) ? Goods.List(Draws[i]) : [Goods.Item(Ticket)]);
        Draws.Clear();
    }
}
