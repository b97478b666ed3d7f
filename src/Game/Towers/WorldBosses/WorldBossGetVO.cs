namespace Game.Towers.WorldBosses;

/// <summary>The four lists of bosses that can be fought.</summary>
public sealed class WorldBossGetVO : BaseVO
{
    /// <summary>The city that was asked for.</summary>
    [NotOnWire] public string? id;

    /// <summary>The mediator that asked.</summary>
    [NotOnWire] public string? from;

    public List<WorldBossItemVO>? myDiscovery;
    public List<WorldBossItemVO>? guildReleased;
    public List<WorldBossItemVO>? worldReleased;
    public List<WorldBossItemVO>? myJoined;

    /// <summary>Rewards that wait to be claimed.</summary>
    public int rewardCount;

    public int ticketId;
}
