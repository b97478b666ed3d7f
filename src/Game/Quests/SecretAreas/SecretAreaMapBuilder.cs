namespace Game.Quests.SecretAreas;

/// <summary>Lays the path through the court, and puts on it what stands there. It reckons from the top left corner of the path's window.</summary>
public sealed class SecretAreaMapBuilder : Component
{
    private const float ScrollSeconds = 0.6f;

    /// <summary>The court goes on for this many stretches beyond both ends of the path.</summary>
    private const int StretchesBeyond = 1;

    /// <summary>
    /// Column and row of the cells of one stretch of the path, which repeats to the right. Rows are -1 to -5. Whoever changes it also changes
    /// CourtPainter, which lays the court's gardens beside it.
    /// </summary>
    private static readonly Vector2[] cellLayout =
    [
        new(0, -4), new(1, -4), new(1, -3), new(1, -2), new(2, -2), new(2, -1), new(3, -1), new(4, -1),
        new(4, -2), new(4, -3), new(4, -4), new(4, -5), new(5, -5), new(6, -5), new(6, -4),
    ];

    public float cellLength = 100;

    /// <summary>The columns of the window; the board has no fewer.</summary>
    public int mapColumn = 8;

    public int mapRow = 5;

    /// <summary>The court around a stretch.</summary>
    public SecretAreaScenery scenery = null!;

    /// <summary>What is scrolled.</summary>
    public ViewObject origin = null!;

    public SecretAreaMapCell prefabCell = null!;
    public SecretAreaMapObject prefabObject = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<SecretAreaMapCell> mapCells = [];
    private readonly List<SecretAreaScenery> sceneries = [];

    /// <summary>The exit comes last. Those that aren't needed are hidden.</summary>
    private readonly List<SecretAreaMapObject> mapObjects = [];

    private int lastCell = -1;

    public void Build(SecretAreaMapVO board)
    {
        lastCell = board.max_pos;
        LayGround();

        List<SecretAreaMapObjectVO> things =
        [
            .. (board.grids ?? []).Where(thing => thing.pos > board.arrived_pos),
            new() { pos = lastCell, type = SecretAreaMapObjectType.Export },
        ];
        int barrier = things.Min(thing => thing.pos);
        Utils.SetListContent(prefabCell, origin, mapCells, Enumerable.Range(0, lastCell + 1).ToList(), (_, cell, index) =>
        {
            (cell.mapIndex, cell.actionHandler) = (index, actionHandler);
            cell.LocalPosition = ParseCellPosition(index);
            cell.LeadFrom(index > 0 ? ParseCellPosition(index - 1) : null);
            cell.ShowReach(isWalked: index <= board.arrived_pos, isBarred: index > barrier);
        });
        Utils.SetListContent(prefabObject, origin, mapObjects, things, (_, shown, thing) =>
        {
            shown.actionHandler = actionHandler;
            shown.SetContent(thing);
            shown.StandOn(ParseCellPosition(thing.pos));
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

    private static float StretchColumns => cellLayout[^1].X - cellLayout[0].X + 1;

    private static Vector2 CoordinatesOf(int index)
    {
        (int stretch, int cell) = Math.DivRem(index, cellLayout.Length);
        return cellLayout[cell] + new Vector2(stretch * StretchColumns, 0);
    }

    private void LayGround()
    {
        float width = StretchColumns * cellLength;
        int stretches = (int)MathF.Ceiling(ParseMapColumn(lastCell) / StretchColumns) + 2 * StretchesBeyond;
        Utils.SetListContent(scenery, origin, sceneries, Enumerable.Range(-StretchesBeyond, stretches).ToList(), (_, copy, stretch) =>
        {
            copy.LocalPosition = new Vector3(stretch * width, 0, 0);
            copy.Show(stretch);
        });
    }

    private Vector3 ParseCellPosition(int index) => new((CoordinatesOf(index) + new Vector2(0.5f)) * cellLength, 0);

    private int ParseMapColumn(int index) => Math.Max(mapColumn, (int)CoordinatesOf(index).X + 1);
}
