namespace Game.GuildWar.Bases;

/// <summary>A building of a guild's base.</summary>
public class GvGBuildingData
{
    /// <summary>The building's place on its base, by which requests name it.</summary>
    public int index;

    public int level;
    public int id;

    /// <summary>Its <see cref="GDS_GvGBuildingType"/>.</summary>
    public int type;

    // Column and row on the grid; -1 when they follow from the index.
    public int xPosition = -1;
    public int yPosition = -1;

    public int attackSlotCount;
    public int defendSlotCount;

    // -1 for no limit.
    public int attackSlotMax = -1;
    public int defendSlotMax = -1;

    public int LifePoint;
    public int LifePointMax;

    public int Column => xPosition >= 0 ? xPosition : index % 10;

    public int Row => yPosition >= 0 ? yPosition : index / 10 - 1;
}
