namespace LocalServer.Guild.Raids;

public static class RaidError
{
    public const int Running = 22101;
    public const int Resting = 22102;
    public const int TooFewScrolls = 22103;
    public const int Gone = 22104;
    public const int LevelLocked = 22105;
    public const int NothingToContinue = 22106;
    public const int NoRoll = 22107;
}
