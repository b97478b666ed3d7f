namespace LocalServer.Quests;

public static class QuestError
{
    public const int BossGone = 10354;
}
