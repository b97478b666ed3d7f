namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>A player gets the spoils and feats of one battle a day, however often they change guilds.</summary>
public sealed class Veteran
{
    public long PaidDay { get; set; }
}
