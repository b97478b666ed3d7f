namespace Game.Quests;

public enum QuestType
{
    normal = 0,
    boss = 1,
    cityEvent = 2,
    worldBoss = 3,
    mazeBoss = 4,
}
