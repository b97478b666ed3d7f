namespace LocalServer.Guild;

public static class GuildError
{
    public const int NoGuild = 10047;
    public const int InAGuild = 12201;
    public const int Full = 12202;
    public const int RankTooLow = 12203;
    public const int NameTaken = 12204;
    public const int BadName = 12205;
    public const int TooYoungToFound = 12206;
    public const int OtherJoinRule = 12207;
    public const int AskedAlready = 12208;
    public const int NoLongerOpen = 12209;
    public const int TheyHaveAGuild = 12210;
    public const int TheyAreTooYoung = 12211;
    public const int Gone = 12212;
    public const int Disbanding = 12213;
    public const int LeaderStays = 12214;
    public const int NotAMember = 12215;
    public const int TooManyOfficers = 12216;
    public const int BadTitles = 12217;
    public const int SoldOut = 12218;
}
