namespace Game.Pvp;

/// <summary>What a league asks of those who enter.</summary>
public sealed class TournamentLeagueRequirement
{
    /// <summary>The key of its <see cref="TournamentRequireTypeKeyItem"/>.</summary>
    public string? requireType;

    public List<string>? requireParam;
}
