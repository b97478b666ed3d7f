namespace Game.Pvp.Arenas;

/// <summary>A past season of a league.</summary>
public sealed class TArenaItem
{
    public int leagueType;
    public string? seasonname;
    public int arenaid;
}
