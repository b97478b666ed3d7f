namespace Game.Inventory.Equipment;

/// <summary>Pieces on pages of slots, as many in a row as there is room for. The owner says what dragging one out does.</summary>
public sealed class EquipmentPage : Component
{
    private const int PagesWithViews = 3;
    private const float FlingSpeed = 1000;

    public int rowCount = 5;
    public int xSpace = 110;
    public int ySpace = 118;

    /// <summary>The template of a page.</summary>
    public StorageTable storageTable = null!;

    public UIDraggablePages pages = null!;
    public Panel panel = null!;
    public SortSelector sortSelector = null!;

    /// <summary>Whether a slot may be dragged; those that may not are grey.</summary>
    [SetByCode] public Func<StorageItem, bool>? CheckCanDragHandler;

    /// <summary>Whether a release takes the piece off the page.</summary>
    [SetByCode] public Func<UIClicker, bool>? DragOutDetectHandler;

    private readonly List<StorageTable> pageList = [];
    private List<EquipmentData> data = [];
    private EquipmentSortKey[] currentKeys = [EquipmentSortKey.ESK_Star, EquipmentSortKey.ESK_Level];
    private EquipmentSortKey priorityPart = EquipmentSortKey.ESK_Helmet;
    private bool isAsc = true;

    /// <summary>A piece has left its slot. The list still holds it.</summary>
    public event Action<EquipmentData>? DragOutHandler;

    /// <summary>For the tutorial to point at.</summary>
    public ViewObject? FirstSlot => pageList.FirstOrDefault()?.GetSlot(0)?.Object;

    /// <summary>Whether the slot was flung to the left.</summary>
    public static bool IsFastDragging(UIClicker clicker) => clicker.IsFastDraggingMomentum() && clicker.GetDraggingMomentum().X < -FlingSpeed;

    /// <summary>Lets a tap on a table's pieces show their tooltip, and tells of each piece that leaves it.</summary>
    public static void Connect(StorageTable table, Func<UIClicker, bool> leaves, Action<EquipmentData> left)
    {
        table.DragOutDetectHandler = leaves;
        table.DragOutHandler += (_, args) =>
        {
            if (args.data is List<object> and [_, EquipmentData piece])
                left(piece);
        };
        foreach (var slot in table.slotList)
            slot.singleClickHandler += (_, _) => EquipmentPreview.ShowBeside(slot);
    }

    /// <param name="keys">They count after the class and the part that the player has put first; none keeps the present ones.</param>
    public void SetSortParam(bool ascending, params EquipmentSortKey[] keys)
    {
        isAsc = ascending;
        if (keys.Length > 0)
            currentKeys = keys;
    }

    public void Sort(bool ascending, params EquipmentSortKey[] keys)
    {
        SetSortParam(ascending, keys);
        SetContent(data);
    }

    /// <summary>Sorts the list in place and lays it out.</summary>
    /// <param name="currentPage">Negative to stay on the page that is shown.</param>
    public void SetContent(List<EquipmentData> list, int currentPage = -1)
    {
        data = list;
        PlayersEquipmentsVO.Sort(isAsc, data, [EquipmentSortKey.ESK_Class, priorityPart, .. currentKeys]);
        int page = currentPage < 0 ? pages.CurrentPage : currentPage;
        int pageCount = Math.Max(1, (data.Count + storageTable.slotCount - 1) / storageTable.slotCount);
        pageList.Clear();
        pages.InitPage(pageCount, panel.ClipSize, PagesWithViews, MakePage, FillPage, null);
        pages.SetCurrentPage(page);
    }

    protected override void FirstShown()
    {
        int colCount = (int)panel.ClipSize.X / xSpace;
        (storageTable.maxRows, storageTable.maxColumns) = (rowCount, colCount);
        (storageTable.spacing, storageTable.verticalSpace) = (xSpace, ySpace);
        (storageTable.xOffset, storageTable.yOffset) = ((1 - colCount) * xSpace / 2f, (rowCount - 1) * ySpace / 2f);
        sortSelector.optionSlectedHandler += (_, args) => PutFirst(args.data as SortOptionCfg);
    }

    /// <summary>A drag that the screen's closing cut short never told of its end.</summary>
    protected override void Enabled() => pages.On = true;

    private bool MakePage(int page, out ViewObject? view)
    {
        var table = storageTable.Copy(pages.Object);
        table.SetActive(true);
        table.slotList.ForEach(slot => slot.checkCanDragHandler = CheckCanDragHandler);
        // The pages rest while a piece is dragged; a drag that turns them takes nothing out.
        table.SetDragEvent(_ => pages.On = false, _ => pages.On = true);
        Connect(table, slot => !pages.On && DragOutDetectHandler?.Invoke(slot) == true, piece => DragOutHandler?.Invoke(piece));
        pageList.Add(table);
        view = table.Object;
        return true;
    }

    private void FillPage(int page, ref ViewObject view, bool isCurrent)
    {
        var slots = view.Get<StorageTable>()!.slotList;
        for (int i = 0; i < slots.Count; i++)
            slots[i].SetContent(data.ElementAtOrDefault(page * slots.Count + i));
    }

    private void PutFirst(SortOptionCfg? option)
    {
        if (!Enum.TryParse(option?.prop, out EquipmentSortKey part))
            return;
        priorityPart = part;
        SetContent(data, 0);
    }
}
