namespace LocalServer.Towers.Climb;

public static class TowerError
{
    public const int OutOfBreath = 10324;
    public const int Locked = 21101;
    public const int NotInside = 21102;
    public const int NoWay = 21103;
    public const int KeeperStands = 21104;
    public const int NoEntriesLeft = 21105;
    public const int NoKey = 21106;
    public const int Rested = 21107;
}
