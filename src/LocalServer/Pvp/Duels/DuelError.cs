namespace LocalServer.Pvp.Duels;

public static class DuelError
{
    public const int TooLate = 10831;
    public const int AgainstOneself = 10869;
    public const int OtherLevel = 20121;
    public const int Busy = 20122;
    public const int NoChallengesLeft = 20123;
    public const int WrongStake = 20124;
    public const int NoSuchChallenge = 20125;
    public const int BetAlready = 20126;
    public const int NoReport = 20127;
    public const int EnoughForToday = 20128;
    public const int TooMuchGold = 20129;
    public const int TooMuchForLevel = 20130;
}
