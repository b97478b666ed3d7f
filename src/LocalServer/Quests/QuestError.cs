namespace LocalServer.Quests;

public static class QuestError
{
    public const int Locked = 12020;
    public const int WayBarred = 12021;
    public const int NoTriesLeft = 12301;
    public const int NoRun = 12302;
    public const int NoSuchDoor = 12303;
    public const int ThrownOut = 12304;
    public const int AlreadyExploring = 12305;
    public const int SweepTooLong = 12306;
    public const int InMaze = 12307;
    public const int AlreadySweeping = 10138;
}
