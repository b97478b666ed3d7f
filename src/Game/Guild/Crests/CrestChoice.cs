namespace Game.Guild.Crests;

/// <summary>A list of styles, emblems or colours, of which one at most is marked.</summary>
public class CrestChoice : Component
{
    public CrestItemCommonBase cellPrefab = null!;
    public Table grid = null!;
    public ScrollPanel draggablePanel = null!;

    private readonly List<CrestItemCommonBase> cells = [];

    /// <summary>The player has picked the entry of this id.</summary>
    public event Action<int>? Picked;

    public void Fill<TCell, TEntry>(IEnumerable<TEntry> entries, Action<TCell, TEntry> show, bool canDrag)
        where TCell : CrestItemCommonBase
    {
        Clear();
        foreach (var entry in entries)
        {
            var cell = (TCell)cellPrefab.Copy(grid.Object);
            show(cell, entry);
            TouchEvents.Of(cell).Click = _ => Picked?.Invoke(cell.Id);
            cells.Add(cell);
        }

        grid.Reposition();
        draggablePanel.ResetPosition();
        draggablePanel.enableDrag = canDrag;
    }

    public void Mark(int id) => cells.ForEach(cell => cell.BeChosen = cell.Id == id);

    /// <summary>Picks any entry, unless there is none.</summary>
    public void PickAny()
    {
        if (cells.Count > 0)
            Picked?.Invoke(cells[Dice.Shared.Next(cells.Count)].Id);
    }

    public void Clear()
    {
        grid.Object.DestroyChildren();
        cells.Clear();
    }
}
