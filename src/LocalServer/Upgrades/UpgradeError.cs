namespace LocalServer.Upgrades;

public static class UpgradeError
{
    public const int CardLocked = 14001;
    public const int AtMaxLevel = 14002;
    public const int NoPair = 14003;
    public const int CannotFoil = 14004;
    public const int AtMaxSpeed = 14005;
    public const int NoTimesLeft = 14006;
    public const int NotEvolved = 14007;
    public const int CoolingDown = 14008;
    public const int TooLittleExperience = 14009;
    public const int NoWeekCard = 14010;
    public const int MaterialInChain = 10868;
    public const int NoAdvertsLeft = 10994;
    public const int WeekCardClaimed = 10995;

    public const int AlreadyPraying = 14020;
    public const int NotPraying = 14021;
    public const int CandlesMissing = 14022;
    public const int NoInvitationsLeft = 14023;
    public const int CannotInvite = 14024;
    public const int NoPrayersLeft = 14025;
    public const int PrayerOver = 14026;
    public const int NoGuildToAsk = 14027;
}
