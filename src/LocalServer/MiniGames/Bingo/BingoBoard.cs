namespace LocalServer.MiniGames.Bingo;

/// <summary>A player's board of one edition: five rows of five cards.</summary>
public sealed class BingoBoard
{
    public const int Side = 5;

    public long Ends { get; set; }

    /// <summary>The id of the card that each cell asks for.</summary>
    public List<int> Cells { get; set; } = [];

    public SortedSet<int> Captured { get; set; } = [];
    public int LinePrize { get; set; }
    public int SlashPrize { get; set; }

    /// <summary>The ids of the cards that are won and not claimed yet.</summary>
    public List<int> Due { get; set; } = [];

    public long LastFreeDay { get; set; }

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
        Goods[] prizes = Goods.Sum(Due.Select(id => Goods.Card(id)));
        Due.Clear();
        return prizes;
    }

    private bool IsFull(int first, int step) => Enumerable.Range(0, Side).All(i => Captured.Contains(first + i * step));
}
