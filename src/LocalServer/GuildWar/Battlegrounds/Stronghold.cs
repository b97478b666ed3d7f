using LocalServer.GuildWar.Bases;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>A building in one battle.</summary>
public sealed class Stronghold
{
    /// <summary>As it was when the battle began.</summary>
    public Building Building { get; set; } = null!;

    public int Life { get; set; }

    public bool Borders(Stronghold other) => Math.Abs(Building.Column - other.Building.Column) + Math.Abs(Building.Row - other.Building.Row) == 1;
}
