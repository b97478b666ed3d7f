namespace Game.GuildWar.Walks;

/// <summary>Where a step in a building stands.</summary>
public enum GvGQuestingState
{
    readyExplore,
    moving,
    dropItem,
    bossAppear,
    bossBattle,
    stageComplete,
    fadingOut,
}
