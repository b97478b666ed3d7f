namespace Game.Towers.Floors;

/// <summary>What leaving a floor brought.</summary>
public sealed class BossTowerMapExitVO : BaseVO
{
    public int floorId;
    public int star;
    public List<QuestRewardNewVO>? rewards;

    /// <summary>What the floor brings from now on.</summary>
    public List<QuestRewardNewVO>? nextRewards;

    public BossTowerMapStateVO? state;

    /// <summary>How much the limit of endurance has grown.</summary>
    public int maxEnduranceAdd;

    /// <summary>Floors unlocked now.</summary>
    public List<int>? unlock;

    /// <summary>The floor that is current now.</summary>
    public int next;

    /// <summary>All stars of the player in the tower.</summary>
    public int starCount;
}
