namespace Game.Towers.Climb;

/// <summary>A floor on the tower screen.</summary>
public sealed class FloorNode
{
    public int floorId;
    public List<QuestRewardNewVO>? rewards;
    public FloorType floorType;

    /// <summary>The floor's number as shown.</summary>
    public int orderId;

    public int towerId;

    /// <summary>Card id of the floor's boss.</summary>
    public int bossId;

    public int locked;
    public List<QuestRewardNewVO>? keys;

    /// <summary>0 to 3.</summary>
    public int star;

    public int rewardId;

    /// <summary>1 when the floor's chest has been claimed.</summary>
    public int claimed;

    [NotOnWire] public bool isCurrentLevel;

    /// <summary>Entries left today.</summary>
    public int limit;

    /// <summary>0 for no limit.</summary>
    public int limitTotal;
}
