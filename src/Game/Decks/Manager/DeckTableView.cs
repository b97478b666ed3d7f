namespace Game.Decks.Manager;

/// <summary>Three squads of four slots. The player reorders them by dragging; the owner reads the slots and writes the party.</summary>
public sealed class DeckTableView : Component
{
    private const float SwapSeconds = 0.1f;

    /// <summary>How near to its neighbour a squad has to come, as a part of the spacing.</summary>
    private const float SwapDistance = 0.25f;

    public DeckColumnView columnTemplate = null!;
    public float spacing = 175;

    /// <summary>How the squads follow each other; their slots run the other way.</summary>
    public Direction direction = Direction.Vertical;

    /// <summary>In the order that the player sees.</summary>
    private readonly List<DeckColumnView> mColumns = [];

    /// <summary>With the slot.</summary>
    public event EventHandler<SimpleEventArgs>? clickHandler;

    public event EventHandler<SimpleEventArgs>? doubleClickHandler;

    /// <summary>A squad was let go.</summary>
    public event EventHandler? switchHandler;

    public enum Direction
    {
        Horizontal = 0,
        Vertical = 1,
    }

    /// <summary>From one squad to the next.</summary>
    private Vector3 Axis => AxisOf(direction);

    public static Vector3 AxisOf(Direction way) => way == Direction.Horizontal ? Vector3.UnitX : -Vector3.UnitY;

    /// <summary>All slots in the order that the player sees.</summary>
    public IReadOnlyList<DeckColumnItemView> GetSlots() => [.. mColumns.SelectMany(column => column.GetItems())];

    /// <summary>Fades and pins the squads after this one.</summary>
    public void SetUnlock(int lastOpenSquad)
    {
        foreach (var column in mColumns)
        {
            column.isDragable = column.mIndex <= lastOpenSquad;
            column.SetAlpha(!column.isDragable);
        }
    }

    protected override void Created()
    {
        for (int squad = 0; squad < DeckProxy.nSquad; squad++)
        {
            var column = columnTemplate.Copy(Object, PlaceOf(squad));
            column.mIndex = squad;
            column.direction = direction == Direction.Horizontal ? Direction.Vertical : Direction.Horizontal;
            column.DragAxis = Axis;
            column.Reposition();
            column.dragHandler += (_, _) => SwapIfNear(column);
            column.dropHandler += (_, _) => Drop(column);
            column.clickHandler += (sender, slot) => clickHandler?.Invoke(sender, slot);
            column.dbClickHandler += (sender, slot) => doubleClickHandler?.Invoke(sender, slot);
            mColumns.Add(column);
        }
    }

    private Vector3 PlaceOf(int squad) => Axis * spacing * squad;

    private void SwapIfNear(DeckColumnView column)
    {
        int from = column.mIndex;
        int step = Vector3.Dot(new Vector3(column.mLastDelat, 0), Axis) < 0 ? -1 : 1;
        if (mColumns.ElementAtOrDefault(from + step) is not { isDragable: true } neighbour)
            return;

        // Signed, so that a quick hand that has passed the neighbour between two frames swaps too.
        float wayLeft = Vector3.Dot(PlaceOf(from + step) - column.LocalPosition, Axis) * step;
        if (wayLeft >= spacing * SwapDistance)
            return;
        (column.mIndex, neighbour.mIndex) = (neighbour.mIndex, from);
        (mColumns[from], mColumns[from + step]) = (neighbour, column);
        Tween.Move(neighbour.Object, PlaceOf(from), SwapSeconds);
    }

    private void Drop(DeckColumnView column)
    {
        column.LocalPosition = PlaceOf(column.mIndex);
        switchHandler?.Invoke(this, EventArgs.Empty);
    }
}
