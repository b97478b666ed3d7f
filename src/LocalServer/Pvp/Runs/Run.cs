using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Runs;

/// <summary>A run of the random or the graded arena: battles until a set number is won or lost.</summary>
public sealed class Run
{
    public int Wins { get; set; }
    public int Losses { get; set; }
    public List<LeagueRival> Rivals { get; set; } = [];
}
