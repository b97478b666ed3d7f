namespace Game.Inventory.Cells;

/// <summary>Reward cells side by side, in several lines if need be. Cells are used again when the strip is filled anew.</summary>
public class RewardStrip : Component
{
    public CommonReward itemPrefab = null!;

    /// <summary>From the middle of one cell to the next, sideways and downwards.</summary>
    public Vector2 step = new(110, 110);

    /// <summary>0 for one line of any length.</summary>
    public int perLine;

    /// <summary>Rewards beyond this many aren't shown; 0 for all.</summary>
    public int most;

    /// <summary>What stands at the strip's own place: the middle of a line, or its first or last cell.</summary>
    public HorizontalAlign align = HorizontalAlign.CENTER;

    /// <summary>The lines stand around the strip's place, not from there downwards.</summary>
    public bool centresLines;

    public bool showsNames;

    public bool showsDescriptions;

    /// <summary>Names stand under all but cards.</summary>
    public bool namesItems;

    private readonly List<CommonReward> cells = [];
    private int shown;

    /// <summary>The cells that show something, in the order of the rewards.</summary>
    public IReadOnlyList<CommonReward> Cells => cells.GetRange(0, shown);

    public int Lines => perLine > 0 ? (shown + perLine - 1) / perLine : Math.Min(shown, 1);

    /// <summary>Shows these rewards; <see cref="RewardEntries"/> makes them out of any other shape.</summary>
    public void SetRewards(IEnumerable<QuestRewardNewVO>? rewards)
    {
        List<QuestRewardNewVO> entries = [.. (rewards ?? []).Take(most > 0 ? most : int.MaxValue)];
        shown = entries.Count;
        Utils.SetListContent(itemPrefab, Object, cells, entries, (_, cell, entry) =>
            cell.SetContentCustomly(entry, showName: showsNames || (namesItems && entry.card == null), showDesc: showsDescriptions));
        SetPosition();
    }

    public void Clear() => SetRewards(null);

    /// <summary>Puts every cell at its place.</summary>
    public void SetPosition()
    {
        for (int i = 0; i < shown; i++)
            cells[i].LocalPosition = GetPosition(i);
    }

    public Vector3 GetPosition(int cell)
    {
        int width = perLine > 0 ? perLine : Math.Max(shown, 1);
        (int line, int column) = Math.DivRem(cell, width);
        int last = Math.Min(width, shown - line * width) - 1;
        float origin = align switch
        {
            HorizontalAlign.LEFT => 0,
            HorizontalAlign.RIGHT => last,
            _ => last / 2f,
        };
        float top = centresLines ? (Lines - 1) / 2f : 0;
        return new Vector3((column - origin) * step.X, (top - line) * step.Y, -1);
    }
}
