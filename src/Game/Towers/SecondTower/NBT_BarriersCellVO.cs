namespace Game.Towers.SecondTower;

/// <summary>A wall between two neighbouring cells.</summary>
public sealed class NBT_BarriersCellVO
{
    public const int ONCE_WAY_WALL = 2;

    public int cell1;
    public int cell2;
    public int type;
}
