using static Game.Towers.Floors.BossTowerMapVO;

namespace Game.Towers.Floors;

/// <summary>The board of a floor: cells under fog, walls, what waits there, and the player's marker. The rules are the server's.</summary>
public sealed partial class BossTowerMap : Component
{
    /// <summary>This many cells across and down have fog of their own, then it begins anew.</summary>
    private const int FogColumns = 9, FogRows = 6, FogBrims = 6;

    /// <summary>This many pictures of the floor take turns.</summary>
    private const int FloorPictures = 4;

    public FloorRoom room = null!;

    /// <summary>Hears each time that the door keeper is reported beaten.</summary>
    [SetByCode] public Action? SetBossStarCallback;

    private readonly List<BossTowerMapObject> pieces = [];
    private readonly Dictionary<Position, BossTowerMapObject> fogInfos = [];
    private readonly Dictionary<Position, BossTowerMapObject> cellInfos = [];
    private readonly Dictionary<(Position, Position), BossTowerMapObject> barrierInfos = [];
    private readonly List<BossTowerMapObject> objectPool = [];
    private BossTowerMapVO mapVO = new();
    private int floor;
    private BossTowerMapObject? player;

    public Position playerPos { get; private set; } = new();

    /// <summary>The door keeper isn't beaten yet.</summary>
    public bool hasBoss { get; private set; } = true;

    public void SetContent(BossTowerMapVO vo, BossTowerMapEnterVO enter, string? soundName)
    {
        if (!string.IsNullOrEmpty(soundName))
            SoundHelper.PlayBG(soundName);
        Stop();
        (mapVO, floor, hasBoss, playerRecord) = (vo, enter.floorId, true, null);
        RecycleAll();
        room.Surround(floor, vo.column, vo.row);
        LayCells();
        foreach ((int index, var cell) in (vo.map ?? []).Index())
        {
            if (index != enter.playerIndex && cell.type is not (CellType.Empty or CellType.Player))
                PutEvent(vo.PositionOf(index), cell);
        }

        vo.barriers?.ForEach(PutWall);
        playerPos = vo.PositionOf(enter.playerIndex);
        player = CreateCell(CellType.Player, PlaceIn(playerPos), "Player");
        player?.SetPlayerIcon();
        Explore(playerPos);
    }

    /// <summary>Clears the cells that the server reports as done. The keeper's cell stays, for it is the way out.</summary>
    public void UpdateState(List<BossTowerMapIndexState>? indexState)
    {
        foreach (var entry in indexState ?? [])
        {
            if (entry.state != BossTowerMapConfig.INTERACTED_STATE || mapVO.map?.ElementAtOrDefault(entry.index) is not { } cell)
                continue;
            var place = mapVO.PositionOf(entry.index);
            if (cell.type == CellType.Boss)
            {
                cellInfos.GetValueOrDefault(place)?.SetEndurance(0);
                hasBoss = false;
                SetBossStarCallback?.Invoke();
                continue;
            }

            cell.type = CellType.Empty;
            if (cellInfos.Remove(place, out var piece))
                piece.SetActive(false);
        }
    }

    private static Vector3 CentreOf(Position cell) =>
        new((cell.x + 0.5f) * BossTowerMapConfig.width, -(cell.y + 0.5f) * BossTowerMapConfig.height, 0);

    /// <summary>Where something stands in a cell. What stands in a lower row is nearer to the viewer, by 1.</summary>
    private static Vector3 PlaceIn(Position cell) => CentreOf(cell) with { Z = -1 - cell.y };

    private static string NameOf(Position cell) => FormattableString.Invariant($"{cell.x}_{cell.y}");

    private void LayCells()
    {
        for (int index = 0; index < mapVO.row * mapVO.column; index++)
        {
            var place = mapVO.PositionOf(index);
            if (CreateCell(CellType.Empty, CentreOf(place), NameOf(place)) is { } ground)
            {
                ground.label?.Text = NameOf(place);
                ground.patch?.SpriteName = PictureOf("floor", (place.x + 3 * place.y) % FloorPictures);
                ground.callback = () => OnClickCell(place, interacts: false);
            }

            if (CreateCell(CellType.Fog, CentreOf(place) with { Z = -0.5f }, NameOf(place) + "_Fog") is { } fog)
            {
                fog.patch?.SpriteName = PictureOf("fog", FogAt(place));
                fog.brim?.SpriteName = PictureOf("brim", FogAt(place) % FogBrims);
                fogInfos[place] = fog;
            }
        }
    }

    /// <summary>The number of the fog's picture. Each floor begins elsewhere in the same bank of fog.</summary>
    private int FogAt(Position cell) => (cell.y + floor) % FogRows * FogColumns + (cell.x + 2 * floor) % FogColumns;

    /// <summary>Each floor has pictures of its own.</summary>
    private string PictureOf(string part, int? number = null) =>
        FormattableString.Invariant($"board_{part}_{floor}") + (number is { } own ? "_" + Utils.IntToString(own) : "");

    private void PutEvent(Position place, CellInfo cell)
    {
        if (CreateCell(cell.type, PlaceIn(place), $"{NameOf(place)}_{cell.type}") is not { } piece)
            return;
        piece.SetActive(false);
        cellInfos[place] = piece;
        if (cell.type == CellType.Stove)
            piece.patch?.SpriteName = PictureOf("thing");
        else
            piece.callback = () => OnClickCell(place, interacts: true);
        if (GDSProxy.Instance.GetBossTowerMapEvent(cell.eventID) is not { } happening)
            return;

        if (cell.type == CellType.Treasure)
            piece.SetMiscRes(happening.imageId ?? "");
        else if (cell.type is CellType.Monster or CellType.Boss && Utils.NumberOf(happening.imageId) is { } card)
            piece.SetCardId(card);
        piece.SetEndurance(happening.cost);
    }

    private void PutWall(BossTowerMapVO.Barrier barrier)
    {
        var (one, other) = (mapVO.PositionOf(barrier.cell1), mapVO.PositionOf(barrier.cell2));
        if (!one.Neighbours().Contains(other))
        {
            Log.Error($"BossTowerMap: barrier error, pos: {barrier.cell1} : {barrier.cell2}");
            return;
        }

        // It stands between its rows, or behind those of its row.
        bool isAcross = one.x == other.x;
        var place = ((CentreOf(one) + CentreOf(other)) / 2) with { Z = isAcross ? -1.8f - Math.Min(one.y, other.y) : -0.85f - one.y };
        if (CreateCell(isAcross ? CellType.WallHorizontal : CellType.WallVertical, place, $"{NameOf(one)}:{NameOf(other)}") is not { } wall)
            return;
        wall.SetActive(false);
        barrierInfos[(one, other)] = barrierInfos[(other, one)] = wall;
    }

    /// <summary>Lifts the fog from a cell and its neighbours; a wall shows itself in place of what lies behind it.</summary>
    private void Explore(Position from)
    {
        foreach (var cell in from.Neighbours().Prepend(from))
        {
            if (barrierInfos.TryGetValue((from, cell), out var wall))
            {
                wall.SetActive(true);
                continue;
            }

            fogInfos.GetValueOrDefault(cell)?.SetActive(false);
            if (!cellInfos.TryGetValue(cell, out var piece))
                continue;
            piece.SetActive(true);
            if (piece.type == CellType.Boss)
                piece.SetTextureActive(hasBoss);
        }
    }

    private BossTowerMapObject? CreateCell(CellType type, Vector3 place, string name)
    {
        var piece = objectPool.Find(idle => idle.type == type) ?? Resources.Template<BossTowerMapObject>($"BossTower/Cell/{type}")?.Copy(Object);
        if (piece == null)
        {
            Log.Error($"BossTower: haven't implement this type: {type}");
            return null;
        }

        objectPool.Remove(piece);
        pieces.Add(piece);
        piece.Object.Name = name;
        piece.LocalPosition = place;
        piece.SetActive(true);
        return piece;
    }

    private void RecycleAll()
    {
        foreach (var piece in pieces)
        {
            piece.Clear();
            piece.SetActive(false);
        }

        objectPool.AddRange(pieces);
        pieces.Clear();
        fogInfos.Clear();
        cellInfos.Clear();
        barrierInfos.Clear();
    }
}
