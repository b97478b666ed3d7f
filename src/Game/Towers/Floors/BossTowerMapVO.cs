namespace Game.Towers.Floors;

/// <summary>
/// The map of one tower floor. Cells are numbered row by row from the top left: x + y * <see cref="column"/>.
/// </summary>
public sealed class BossTowerMapVO
{
    public int row;
    public int column;
    public int bossid;
    public int reward_achievement;
    public int reward_random;
    public List<CellInfo>? map;
    public List<Barrier>? barriers;

    public int IndexOf(BossTowerMap.Position cell) => cell.x + cell.y * column;

    public BossTowerMap.Position PositionOf(int index) => new() { x = index % column, y = index / column };

    public bool Contains(BossTowerMap.Position cell) => cell.x >= 0 && cell.x < column && cell.y >= 0 && cell.y < row;

    public sealed class CellInfo
    {
        public CellType type;

        /// <summary>Its <see cref="GDS_TowerEvent"/>.</summary>
        public int eventID;
    }

    /// <summary>A wall between two neighbouring cells.</summary>
    public sealed class Barrier
    {
        public int cell1;
        public int cell2;
    }

    public enum CellType
    {
        Empty = 0,
        Battle = 1,
        Treasure = 2,
        Monster = 3,

        /// <summary>The door keeper.</summary>
        Boss = 4,

        Entrance = 5,
        Player = 6,

        /// <summary>Decoration.</summary>
        Stove = 7,

        // Pictures of the board, never cells of a map.
        WallHorizontal = 8,
        WallVertical = 9,
        Fog = 10,
    }
}
