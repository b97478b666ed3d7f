namespace Game.Towers;

/// <summary>The boss tower with all its floors.</summary>
public partial class TowerMapVO : BaseVO
{
    /// <summary>The floor that the player is inside, -1 for none.</summary>
    public int currentFloorId;

    /// <summary>First floor first.</summary>
    public List<FloorNode>? floors;

    /// <summary>Item ids of the tower's keys.</summary>
    public List<int>? towerKeys;

    public BossTowerMapStateVO? state;
    public bool showHelp;
    public int starCount;
    public int starTotal;

    public void fixData()
    {
        foreach (FloorNode floor in floors ?? [])
            floor.isCurrentLevel = floor.floorId == currentFloorId;
    }

    public FloorNode? findFloorNodeByFloorId(int floorId) => floors?.Find(floor => floor.floorId == floorId);
}
