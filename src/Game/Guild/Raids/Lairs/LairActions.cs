namespace Game.Guild.Raids.Lairs;

/// <summary>What a <see cref="BossLairView"/> tells its mediator.</summary>
public static class LairActions
{
    /// <summary>Comes with the chosen <see cref="ChildBossVO"/>.</summary>
    public const string BeginFight = "BeginFight";

    public const string ContinueFight = "ContinueFight";
    public const string ReEnterBoss = "ReEnterBoss";
    public const string QuitBoss = "QuitBoss";
    public const string LevelUpProcess = "LevelUpProcess";
    public const string ViewStatus = "ViewStatus";
}
