using System.Text.Json.Serialization;

namespace LocalServer.MiniGames.Bingo;

/// <summary>A player's board of one edition: five rows of five cards.</summary>
public sealed class BingoBoard() : ExpiringSection(Line, after: ShownAfterEnd)
{
    public const string Line = "bingo";
    public const int Side = 5;
    public const int ShownAfterEnd = Calendar.Hour;

    /// <summary>The id of the card that each cell asks for.</summary>
    public List<int> Cells { get; set; } = [];

    public SortedSet<int> Captured { get; set; } = [];
    public int LinePrize { get; set; }
    public int SlashPrize { get; set; }

    /// <summary>The ids of the cards that are won and not claimed yet.</summary>
    public List<int> Due { get; set; } = [];

    [JsonIgnore]
    public override IEnumerable<Goods> Owed => Due.Select(id => Goods.Card(id));

    /// <summary>Planned by earlier versions.</summary>
    [OnAgenda("bingo.close")]
    public static void Close(Turn turn, AgendaEntry entry) => turn.FindOther(entry.Id)?.EndIfOver(typeof(BingoBoard));

    [TakesOver("BingoBoard.LastFreeDay")]
    public static void TakeOver(EarlierDay day) => day.CountGift<BingoBoard>(Line, "LastFreeDay");

    /// <summary>Captures a cell and says whether that has filled a line.</summary>
    public bool Capture(int cell)
    {
        Captured.Add(cell);
        int before = Due.Count;
        (int row, int column) = Math.DivRem(cell, Side);
        if (IsFull(first: row * Side, step: 1))
            Due.Add(LinePrize);
        if (IsFull(first: column, step: Side))
            Due.Add(LinePrize);
        if (row == column && IsFull(first: 0, step: Side + 1))
            Due.Add(SlashPrize);
        if (row + column == Side - 1 && IsFull(first: Side - 1, step: Side - 1))
            Due.Add(SlashPrize);
        return Due.Count > before;
    }

    public Goods[] TakeDue()
    {
        var prizes = Goods.Sum(Owed);
        Due.Clear();
        return prizes;
    }

    private bool IsFull(int first, int step) => Enumerable.Range(0, Side).All(i => Captured.Contains(first + i * step));
}
