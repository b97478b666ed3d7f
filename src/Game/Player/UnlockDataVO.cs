namespace Game.Player;

/// <summary>What it takes to open a feature.</summary>
public sealed class UnlockDataVO
{
    public bool unlock;

    /// <summary>1 for the choice of squads, 2 for resetting the attribute points.</summary>
    public int unlockID;

    public List<UnlockCondition>? conditions;
}
