namespace Game.Siege.Records;

/// <summary>A castle's lord, with the levels at which he can be fought.</summary>
public sealed class CastleBossVO : BaseVO
{
    public List<ChildBossVO>? childs;

    /// <summary>Has no rounds. Its boss has no health once there is nobody to fight.</summary>
    public BattleInfoVO? battle;

    public string? castleId;
}
