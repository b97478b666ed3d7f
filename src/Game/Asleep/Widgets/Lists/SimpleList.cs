namespace Game.Asleep.Widgets.Lists;

/// <summary>
/// Shows data by a few items that it uses again: in columns that scroll up and down, or in one row that scrolls
/// sideways. An item's place is the top left corner of its cell.
/// </summary>
public class SimpleList : DScrollList
{
    public ListItem itemTemplate = null!;

    /// <summary>Sizes the cells. The list places its items itself, so that the grid is switched off.</summary>
    [SetByCode] public Grid grid = null!;

    private readonly List<object> mEditedData = [];
    private readonly List<ListItem> items = [];
    private readonly Queue<ListItem> swapQueue = [];
    private IReadOnlyList<object>? listData;
    private Dictionary<string, EventHandler<ItemEventArgs>>? eventHandlers;
    private int startIndex;
    private bool bEnd;
    private bool bEditMod;

    public event EventHandler<DListItem.ItemEventArgs>? clickItemHandler;

    /// <summary>The end of the list came into view.</summary>
    public event EventHandler? onEndHandler;

    [SetByCode, NotCopied]
    public IReadOnlyList<object>? Data
    {
        get => listData;
        set
        {
            listData = value;
            dragPanel.bounds = ContentBox();
            dragPanel.RestrictWithinBounds(instant: true);
            UpdateData();
        }
    }

    [NotCopied] public float CellWidth { get => grid.CellWidth; set => grid.CellWidth = value; }

    [NotCopied] public float CellHeight { get => grid.CellHeight; set => grid.CellHeight = value; }

    [NotCopied] public Arrangement arrangement { set => grid.Arrangement = value; }

    public bool IsEditMode => bEditMod;

    /// <summary>The elements checked in edit mode.</summary>
    public IReadOnlyList<object> EditedData => mEditedData;

    public IReadOnlyList<ListItem> VisibleItems => items;

    private bool IsVertical => grid.Arrangement == Arrangement.Vertical;

    /// <summary>Items in a line across the way that the list scrolls.</summary>
    private int PerLine => IsVertical ? Math.Max(grid.MaxPerLine, 1) : 1;

    private Box2 Window => dragPanel.ClipBox.Moved(-new Vector2(grid.LocalPosition.X, grid.LocalPosition.Y));

    public virtual int DataCount() => listData?.Count ?? 0;

    /// <summary>Fills the items in the window from the data.</summary>
    public virtual void UpdateData()
    {
        ReleaseItems(0, items.Count);
        ShowWindow();
    }

    public virtual void ClearList() => RemoveAll();

    public virtual void ItemPressed(object sender, DListItem.ItemEventArgs arguments) => clickItemHandler?.Invoke(this, arguments);

    public void MoveRelative(Vector3 step) => dragPanel.MoveRelative(step);

    public void EnterEditMode() => SetEditMode(true);

    public void QuitEditMode() => SetEditMode(false);

    /// <summary>Handlers for the items that are made from now on.</summary>
    public void SetHandlers(Dictionary<string, EventHandler<ItemEventArgs>> handlers) => eventHandlers = handlers;

    public override void AddItem(ViewObject item) => InsertItem(items.Count, item.Get<ListItem>()!);

    public void InsertItem(int index, ListItem item)
    {
        items.Insert(index, item);
        item.Object.SetParent(grid.Object);
    }

    public void RemoveItem(ViewObject item, bool destroy)
    {
        items.RemoveAll(view => view.Object == item);
        if (destroy)
            item.DestroyNow();
    }

    public override void ResetPosition()
    {
        base.ResetPosition();
        ShowWindow();
    }

    /// <summary>Asks for a layout of what else hangs below the grid.</summary>
    public override void ItemsAutoLayout() => grid.repositionNow = true;

    protected override void Created()
    {
        base.Created();
        if (!grid.IsAlive())
        {
            grid = GetInChildren<Grid>(hiddenToo: true) ?? MakeGrid();
            grid.Arrangement = Arrangement.Vertical;
        }

        grid.Object.SetParent(dragPanel.Object);
        grid.CellWidth = MathF.Max(grid.CellWidth, itemTemplate.Width);
        grid.CellHeight = MathF.Max(grid.CellHeight, itemTemplate.Height);
        grid.On = false;
        dragPanel.movingHandler += (_, _) => SwapItems();
    }

    private Grid MakeGrid()
    {
        var made = new ViewObject("Grid", dragPanel.Object) { LocalPosition = new Vector3(Start, 0) }.Add<Grid>();
        made.CellWidth = made.CellHeight = 0;
        return made;
    }

    private void SwapItems()
    {
        ShowWindow();
        CheckEnd();
    }

    /// <summary>Lets go of the items that left the window, and fills others where elements came in.</summary>
    private void ShowWindow()
    {
        (int first, int end) = Seen();
        int last = startIndex + items.Count;
        if (first >= last || end <= startIndex)
            ReleaseItems(0, items.Count);
        if (items.Count == 0)
            startIndex = last = first;
        ReleaseItems(end - startIndex, last - end);
        ReleaseItems(0, first - startIndex);
        startIndex = Math.Max(startIndex, first);
        while (startIndex > first)
            Fill(--startIndex, 0);
        for (int i = startIndex + items.Count; i < end; i++)
            Fill(i, items.Count);
    }

    /// <summary>The elements that the window shows, from the first to the one after the last.</summary>
    private (int First, int End) Seen()
    {
        float before = IsVertical ? -Window.Top / CellHeight : Window.Left / CellWidth;
        float after = IsVertical ? -Window.Bottom / CellHeight : Window.Right / CellWidth;
        int count = DataCount();
        int first = Math.Clamp((int)MathF.Floor(before) * PerLine, 0, Math.Max(0, (count - 1) / PerLine * PerLine));
        return (first, Math.Clamp((int)MathF.Ceiling(after) * PerLine, Math.Min(first, count), count));
    }

    private void Fill(int element, int index)
    {
        var item = swapQueue.Count > 0 ? swapQueue.Dequeue() : MakeItem();
        item.Visible = true;
        InsertItem(index, item);
        item.LocalPosition = new Vector3(
            IsVertical ? element % PerLine * CellWidth : element * CellWidth,
            IsVertical ? -(element / PerLine) * CellHeight : item.LocalPosition.Y,
            item.LocalPosition.Z);
        item.Data = listData![element];
        item.ItemIndex = index;
        item.ItemList = listData;
        item.UpdateContent();
    }

    private ListItem MakeItem()
    {
        var item = itemTemplate.Copy(grid.Object);
        DragsPanel.AddTo(item.Object);
        item.checkHandler += OnCheck;
        item.SetHandlers(eventHandlers);
        item.List = this;
        if (bEditMod)
            item.EnterEditMode();
        return item;
    }

    private void ReleaseItems(int index, int count)
    {
        for (int i = index + count - 1; i >= index; i--)
        {
            items[i].Visible = false;
            swapQueue.Enqueue(items[i]);
            items.RemoveAt(i);
        }
    }

    private Box2 ContentBox()
    {
        int count = DataCount();
        var size = IsVertical
            ? new Vector2(CellWidth * PerLine, MathF.Max(MathF.Ceiling(CellHeight * ((count + PerLine - 1) / PerLine)), dragPanel.ClipSize.Y))
            : new Vector2(CellWidth * count, CellHeight);
        return new Box2(0, -size.Y, size.X, 0).Moved(new Vector2(grid.LocalPosition.X, grid.LocalPosition.Y));
    }

    // Tells once, and again only after the end has left the window.
    private void CheckEnd()
    {
        if (items.Count == 0 || !IsVertical)
            return;
        bool isEnd = startIndex + items.Count == DataCount() && Window.Bottom <= items[^1].LocalPosition.Y - CellHeight + 0.5f;
        if (isEnd && !bEnd)
            onEndHandler?.Invoke(this, EventArgs.Empty);
        bEnd = isEnd;
    }

    private void SetEditMode(bool on)
    {
        mEditedData.Clear();
        bEditMod = on;
        foreach (var item in items.Concat(swapQueue))
        {
            if (on)
                item.EnterEditMode();
            else
                item.QuitEditMode();
        }
    }

    private void OnCheck(object? sender, ItemEventArgs arguments)
    {
        if (sender is not ListItem { Data: { } element } item)
            return;
        if (item.IsChecked)
            mEditedData.Add(element);
        else
            mEditedData.Remove(element);
    }
}
