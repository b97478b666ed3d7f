namespace Game.Ui.Gallery;

/// <summary>Fills the tables.</summary>
public sealed class TablesSample : Component
{
    private const int Levels = 15;

    private static readonly string[] Perks =
    [
        "Stamina", "Gifts each day", "Shop discount", "Extra decks", "Auto battle", "Faster march", "Second builder",
        "Guild bonus", "Card storage", "Arena entries", "Tower keys", "Free summons",
    ];

    public CollapsibleTable? table;
    public DataForm? form;
    public DGrid? ruled;
    public Label? cellTemplate;
    public SimpleStorageTableView? storage;
    public RowOptimizedTable? column;
    public ScrollPanel? columnPanel;
    public ViewObject? rowTemplate;

    protected override void FirstShown()
    {
        table?.SetContent(Privileges());
        form?.CreateFrom(
            [
                "common.name", "sidebar.menu.quest", "sidebar.menu.arena", "sidebar.menu.guild", "sidebar.menu.shop",
                "common.faction1.name", "√", "√", "", "√", "loadingscreen.tip.0", "√", "√", "√", "", "common.faction2.name", "√",
            ],
            5);
        ruled?.FillDGrid(4, 90, 4, 44, [.. Enumerable.Range(1, 16).Select(MakeCell)]);
        ruled?.Reposition();
        storage?.SetContent([3, 1, 4, 1, 5, 9], 0);
        FillColumn();
    }

    private static CollapsibleTableConfiguration Privileges() => new()
    {
        FieldsConfigurations = [.. Enumerable.Range(0, (Perks.Length + 1) * (Levels + 1)).Select(i => Cell(i / (Levels + 1), i % (Levels + 1)))],
        RecordsNum = Perks.Length + 1,
        FieldsNumOfRecord = Levels + 1,
        ConstantFieldsNum = 1,
        ConstantRowNum = 1,
        RowHeight = 50,
        CellWidth = [210, .. Enumerable.Repeat(80f, Levels)],
        Padding = new Vector2(1, 2),
    };

    private static FieldCellConfiguration Cell(int row, int column)
    {
        bool isPicture = row > 0 && column > 0 && row % 4 == 0;
        string text = (row, column) switch
        {
            (0, 0) => "Privilege",
            (0, _) => $"VIP {column}",
            (_, 0) => Perks[row - 1],
            _ => $"+{row * column}",
        };
        return new FieldCellConfiguration
        {
            Type = isPicture ? ERecordFieldCellContentType.ContentType_Sprite : ERecordFieldCellContentType.ContentType_Text,
            TextKeyOrSpriteName = isPicture ? "icon_star" : text,
            SpriteSize = new Vector2(28),
            BGSpriteName = row == 0 ? "panel_inner" : "row",
            TextColor = column > 0 && column <= 5 ? 0xFFB005 : 0xFFFFFF,
            IsHighlighted = row == 0 && column <= 5,
        };
    }

    private ViewObject MakeCell(int number)
    {
        var cell = cellTemplate!.CopyInPlace(null);
        cell.Text = $"{number}";
        return cell.Object;
    }

    private void FillColumn()
    {
        if (column == null)
            return;
        column.SetContent(Enumerable.Range(1, 100).Select(i =>
        {
            var row = rowTemplate!.Copy(null);
            row.Find("title")!.Get<Label>()!.Text = $"Row {i}";
            return row;
        }));
        // Hidden rows count as content too.
        columnPanel!.bounds = Box2.Around(new Vector2(0, columnPanel.ClipBox.Top - column.CurrentY / 2), new Vector2(366, column.CurrentY));
        columnPanel.OnMovingEvent += _ => ShowSeenRows();
        ShowSeenRows();
    }

    private void ShowSeenRows()
    {
        float top = columnPanel!.LocalPosition.Y;
        column!.SetActiveRows(top, top + columnPanel.ClipSize.Y);
    }
}
