namespace LocalServer.Towers.WorldBosses;

public static class HuntError
{
    public const int PartyTooCheap = 10889;
    public const int EventOver = 10897;
    public const int NoSuchNumber = 21120;
    public const int CannotRelease = 21121;
    public const int NoChallengesLeft = 21122;
}
