namespace Game.GuildWar;

public sealed class GDS_GvGLeague
{
    public int id;
    public string? leagueName;
}
