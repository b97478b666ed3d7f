namespace Game.Towers.Climb;

/// <summary>Tells the tower screen what has changed when the player leaves a floor.</summary>
public sealed class TowerMapUpdateDoorVO
{
    public int floorId;
    public int star;

    /// <summary>What the floor brings when it is beaten again.</summary>
    public List<QuestRewardNewVO>? rewards;

    public int currentId;
    public List<int>? unlockFloorIds;
}
