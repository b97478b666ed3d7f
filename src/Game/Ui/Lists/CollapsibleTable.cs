using System.Collections;

namespace Game.Ui.Lists;

/// <summary>
/// A table whose first rows and columns stay in place while the rest scrolls. Its four areas scroll in step, whoever
/// moves one of them.
/// </summary>
public sealed class CollapsibleTable : Component
{
    public const int PartNum = 4;

    private const float SecondsBeforeFocus = 0.15f;
    private const float SecondsPerFocusStep = 0.05f;
    private const float FocusStep = 10f;

    public CollapsibleArea CollapsibleAreaPrefab = null!;

    /// <summary>The largest size; a smaller content makes the table smaller for good.</summary>
    public Vector2 TableSize;

    public PictureButton? CloseButton;

    /// <summary>By <see cref="ETablePart"/>. Missing ones are made.</summary>
    public CollapsibleArea?[] PartAreas = new CollapsibleArea?[PartNum];

    private float[] ColumnsWidth = [];
    private Vector2 Padding;
    private int ConstantFieldsNum;
    private bool isLinked;

    public enum ETablePart
    {
        TopLeft = 0,
        TopRight = 1,
        BottomLeft = 2,
        BottomRight = 3,
    }

    private CollapsibleArea Body => PartAreas[(int)ETablePart.BottomRight]!;

    /// <summary>Replaces the content, then scrolls until the column of the player's VIP level is seen.</summary>
    public void SetContent(CollapsibleTableConfiguration configuration)
    {
        var c = configuration;
        var frozen = new Vector2(
            c.CellWidth.Take(c.ConstantFieldsNum).Sum() + c.Padding.X * c.ConstantFieldsNum * 2,
            (c.Padding.Y * 2 + c.RowHeight) * c.ConstantRowNum);
        TableSize = Vector2.Min(TableSize, CalcMaxTableSize(c));
        for (int part = 0; part < PartNum; part++)
        {
            var area = PartAreas[part] ??= CollapsibleAreaPrefab.Copy(Object, new Vector3(0, 0, -1));
            area.SetActive(true);
            area.Clear();
            area.SetArea(Vector2.Zero, TableSize, frozen, (ETablePart)part);
        }

        LinkAreas();
        ColumnsWidth = c.CellWidth;
        Padding = c.Padding;
        ConstantFieldsNum = c.ConstantFieldsNum;
        for (int i = 0; i < c.RecordsNum; i++)
        {
            bool isTop = i < c.ConstantRowNum;
            int first = i * c.FieldsNumOfRecord;
            AreaOf(isTop ? ETablePart.TopLeft : ETablePart.BottomLeft)
                .AddRecord(c.FieldsConfigurations, first, c.ConstantFieldsNum, c.RowHeight, c.CellWidth, 0, c.Padding);
            AreaOf(isTop ? ETablePart.TopRight : ETablePart.BottomRight).AddRecord(
                c.FieldsConfigurations, first + c.ConstantFieldsNum, c.FieldsNumOfRecord - c.ConstantFieldsNum,
                c.RowHeight, c.CellWidth, c.ConstantFieldsNum, c.Padding);
        }

        foreach (var area in PartAreas)
            area!.Reposition();
        StopRoutines();
        StartRoutine(FocusOnLevel());
    }

    /// <summary>The size of the whole content, with the space at its sides but not between its columns.</summary>
    public static Vector2 CalcMaxTableSize(CollapsibleTableConfiguration configuration) => new(
        configuration.CellWidth.Take(configuration.FieldsNumOfRecord).Sum() + 2 * configuration.Padding.X,
        (configuration.RowHeight + 2 * configuration.Padding.Y) * configuration.RecordsNum);

    /// <summary>Whether a column of an area is seen, wholly or in part.</summary>
    public bool IsColumnVisible(ETablePart part, int column, bool bTestInside) =>
        PartAreas[(int)part]?.IsColumnVisible(column, bTestInside) ?? false;

    /// <summary>The offset of the start of the column that a sideways offset falls into; both count to the left.</summary>
    public int AlignColumn(float x, ETablePart part)
    {
        if (x >= 0)
            return 0;
        float start = 0;
        bool isLeft = part is ETablePart.TopLeft or ETablePart.BottomLeft;
        for (int i = isLeft ? 0 : ConstantFieldsNum; i < ColumnsWidth.Length; i++)
        {
            float end = start + ColumnsWidth[i] + 2 * Padding.X;
            if (-x < end)
                break;
            start = end;
        }

        return (int)-start;
    }

    protected override void FirstShown()
    {
        if (CloseButton != null)
            TouchEvents.Of(CloseButton).Click = _ => Close();
    }

    private static void Close() =>
        (ApplicationFacade.Instance.RetrieveMediator(VIPPrivilegesMediator.NAME) as VIPPrivilegesMediator)?.OnClose();

    private CollapsibleArea AreaOf(ETablePart part) => PartAreas[(int)part]!;

    private void LinkAreas()
    {
        if (isLinked)
            return;
        isLinked = true;
        var titles = AreaOf(ETablePart.TopRight);
        var heads = AreaOf(ETablePart.BottomLeft);
        Body.DragPanel.OnMovingEvent += _ =>
        {
            titles.SyncDraggablePanel(Body, CollapsibleArea.Sideways);
            heads.SyncDraggablePanel(Body, CollapsibleArea.UpAndDown);
        };
        titles.DragPanel.OnMovingEvent += _ => Body.SyncDraggablePanel(titles, CollapsibleArea.Sideways);
        heads.DragPanel.OnMovingEvent += _ => Body.SyncDraggablePanel(heads, CollapsibleArea.UpAndDown);
    }

    // Ends where there is nothing more to see.
    private IEnumerator FocusOnLevel()
    {
        yield return Wait.Seconds(SecondsBeforeFocus);
        int column = (PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0) - 1;
        while (Body.HasColumn(column) && !Body.IsColumnVisible(column, true))
        {
            yield return Wait.Seconds(SecondsPerFocusStep);
            Body.Scroll(new Vector3(-FocusStep, 0, 0));
            if (Body.DragPanel.RestrictWithinBounds(instant: true))
                yield break;
        }
    }
}
