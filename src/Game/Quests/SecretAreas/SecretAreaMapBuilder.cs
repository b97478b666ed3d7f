namespace Game.Quests.SecretAreas;

/// <summary>Lays out the path and what stands on it. It reckons from its top left corner.</summary>
public class SecretAreaMapBuilder : Component
{
    private const float ObjectDepth = -2;
    private const float ScrollSeconds = 0.6f;

    /// <summary>Column and row of the cells of one stretch of the path, which repeats to the right. Rows are -1 to -5.</summary>
    private static readonly Vector2[] cellLayout =
    [
        new(0, -4), new(1, -4), new(1, -3), new(1, -2), new(2, -2), new(2, -1), new(3, -1), new(4, -1),
        new(4, -2), new(4, -3), new(4, -4), new(4, -5), new(5, -5), new(6, -5), new(6, -4),
    ];

    public float cellLength = 100;

    /// <summary>The columns of the window; the board has no fewer.</summary>
    public int mapColumn = 8;

    public int mapRow = 5;

    public Picture background = null!;

    /// <summary>What is scrolled.</summary>
    public ViewObject origin = null!;

    public SecretAreaMapCell prefabCell = null!;
    public SecretAreaMapObject prefabObject = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<SecretAreaMapCell> mapCells = [];

    /// <summary>The exit comes last. Those that aren't needed are hidden.</summary>
    private readonly List<SecretAreaMapObject> mapObjects = [];

    private int lastCell = -1;

    public void Build(SecretAreaMapVO board)
    {
        lastCell = board.max_pos;
        int columns = ParseMapColumn(lastCell);
        background.UvRect = new Box2(0, 0, columns, mapRow);
        background.LocalScale = new Vector3(cellLength * columns, cellLength * mapRow, 1);

        Utils.SetListContent(prefabCell, origin, mapCells, Enumerable.Range(0, lastCell + 1).ToList(), (_, cell, index) =>
        {
            (cell.mapIndex, cell.actionHandler) = (index, actionHandler);
            cell.LocalPosition = ParseCellPosition(index);
        });

        List<SecretAreaMapObjectVO> things =
        [
            .. (board.grids ?? []).Where(thing => thing.pos > board.arrived_pos),
            new() { pos = lastCell, type = SecretAreaMapObjectType.Export },
        ];
        Utils.SetListContent(prefabObject, origin, mapObjects, things, (_, shown, thing) =>
        {
            shown.SetContent(thing);
            shown.LocalPosition = ParseCellPosition(thing.pos) with { Z = ObjectDepth };
        });
    }

    public SecretAreaMapCell? GetCell(int index) => index >= 0 && index <= lastCell ? mapCells[index] : null;

    public SecretAreaMapObject? GetObject(int index) => mapObjects.Find(shown => shown.Object.Active && shown.mapIndex == index);

    /// <summary>Scrolls this cell towards the middle of the window, but never past an end of the board.</summary>
    public void CenterMapPanel(int index)
    {
        if (GetCell(index) is not { } cell)
            return;
        float middle = (mapColumn - (mapColumn % 2 == 0 ? 1 : 0)) * cellLength / 2;
        float x = Math.Clamp(middle - cell.LocalPosition.X, (mapColumn - ParseMapColumn(lastCell)) * cellLength, 0);
        Tween.Move(origin, origin.LocalPosition with { X = x }, ScrollSeconds);
    }

    private static Vector2 CoordinatesOf(int index)
    {
        float stretchWidth = cellLayout[^1].X - cellLayout[0].X + 1;
        (int stretch, int cell) = Math.DivRem(index, cellLayout.Length);
        return cellLayout[cell] + new Vector2(stretch * stretchWidth, 0);
    }

    private Vector3 ParseCellPosition(int index) => new((CoordinatesOf(index) + new Vector2(0.5f)) * cellLength, 0);

    private int ParseMapColumn(int index) => Math.Max(mapColumn, (int)CoordinatesOf(index).X + 1);
}
