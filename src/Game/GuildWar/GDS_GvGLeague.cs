namespace Game.GuildWar;

public class GDS_GvGLeague
{
    public int id;
    public string? leagueName;
}
