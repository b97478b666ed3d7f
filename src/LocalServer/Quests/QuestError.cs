namespace LocalServer.Quests;

public static class QuestError
{
    public const int Locked = 12020;
    public const int WayBarred = 12021;
}
