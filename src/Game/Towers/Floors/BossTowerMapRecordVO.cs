namespace Game.Towers.Floors;

/// <summary>What the player has seen of a floor; kept on the device.</summary>
public sealed class BossTowerMapRecordVO
{
    public int towerId = 1;
    public int floorId;

    /// <summary>Each cell once, in the order first reached.</summary>
    public List<BossTowerMap.Position> exploredPositions = [];
}
