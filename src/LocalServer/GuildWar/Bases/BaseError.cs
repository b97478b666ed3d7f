namespace LocalServer.GuildWar.Bases;

public static class BaseError
{
    public const int PostsTaken = 23101;
    public const int NotPostedThere = 23102;
    public const int DonationsClosed = 23103;
    public const int MoreThanNeeded = 23104;
    public const int DailyLimit = 23105;
}
