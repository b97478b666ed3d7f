namespace Game.Towers.Climb;

/// <summary>The boss tower with all its floors.</summary>
public sealed class TowerMapVO : BaseVO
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
        foreach (var floor in floors ?? [])
            floor.isCurrentLevel = floor.floorId == currentFloorId;
    }

    /// <summary>Side floors can be entered a few times a day.</summary>
    public void TakeEntriesFrom(TowerMapVO fresh)
    {
        foreach (var floor in floors ?? [])
            floor.limit = fresh.findFloorNodeByFloorId(floor.floorId)?.limit ?? 0;
    }

    public FloorNode? findFloorNodeByFloorId(int floorId) => floors?.Find(floor => floor.floorId == floorId);

    /// <summary>The floor to scroll to from outside: the one below a locked floor, by preference on the main way.</summary>
    public int getFocusIndex()
    {
        int focus = 0;
        for (int i = 0; i + 1 < floors?.Count; i++)
        {
            if (floors[i + 1].locked == 0)
                continue;
            focus = i;
            if (GDSProxy.Instance.GetBossTowerFloorDifficultyLevel(BossTowerMapConfig.towerId, floors[i].floorId) == 1)
                break;
        }

        return focus;
    }
}
