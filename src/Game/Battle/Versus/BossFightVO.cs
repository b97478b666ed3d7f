namespace Game.Battle.Versus;

/// <summary>The body of "boss_fight_command".</summary>
public sealed class BossFightVO
{
    public BossItemVO? bossData;

    /// <summary>Where the boss was met, such as "MazeBoss".</summary>
    public string? bossSrc;
}
