namespace Game.Quests.Walks;

/// <summary>Where a walk stands in showing the results of a step.</summary>
public enum QuestingState
{
    readyExplore = 0,
    moving = 1,
    dropItem = 2,
    npcDialog = 3,
    teamBattle = 4,
    cardAnim = 5,
    bossAppear = 6,
    bossBattle = 7,
    levelUP = 8,
    stageComplete = 9,
    fadingOut = 10,
    cityEventReward = 11,
}
