namespace LocalServer.Guild;

public static class GuildError
{
    public const int NoGuild = 10047;
}
