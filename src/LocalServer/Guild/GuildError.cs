namespace LocalServer.Guild;

public static class GuildError
{
    public const int NoGuild = 10047;
    public const int InAGuild = 12201;
    public const int Full = 12202;
    public const int RankTooLow = 12203;
    public const int NameTaken = 12204;
}
