namespace Game.Guild.Raids.Records;

/// <summary>A level at which a raid boss or a castle's lord can be fought.</summary>
public sealed class ChildBossVO
{
    /// <summary>From 1.</summary>
    public int childId;

    /// <summary>A fight costs no more mana than this; below 1 for no limit.</summary>
    public int costLimit;

    public bool locked;

    public int ManaFor(int partyCost) => BattleCost.ManaFor(partyCost, costLimit);
}
