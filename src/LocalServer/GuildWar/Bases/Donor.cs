namespace LocalServer.GuildWar.Bases;

/// <summary>The gold that a player has given to guild buildings on one day, in whichever guild.</summary>
public sealed class Donor
{
    public long Day { get; set; }

    public int Gold { get; set; }

    public int GoldOn(long day) => day == Day ? Gold : 0;
}
