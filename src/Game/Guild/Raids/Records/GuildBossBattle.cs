namespace Game.Guild.Raids.Records;

/// <summary>One fight against a raid boss or a castle's lord.</summary>
public sealed class GuildBossBattle : BaseVO
{
    public int childId;

    /// <summary>Its boss has the health of the level, as it was when the fight began.</summary>
    public BattleInfoVO? battle;

    /// <summary>The gems for going on after a defeat.</summary>
    public int continueCost;

    /// <summary>The seconds that this offer stands.</summary>
    public int continueCoolDown;

    public List<GuildBossDropBox>? box;

    /// <summary>Only when the raid is over.</summary>
    public GuildBossResult? result;

    /// <summary>What is left of the whole boss.</summary>
    public int HP;

    public int maxHP;

    /// <summary>What is left of the level.</summary>
    public int childHP;

    public GuildBossResultMember? my;

    /// <summary>1 when it went on from the fight before.</summary>
    public int continueFlag;

    // Only at a castle.
    public List<RewardBaseVO>? drop;
    public int baseStatus;
}
