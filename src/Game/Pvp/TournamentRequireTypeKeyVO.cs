namespace Game.Pvp;

/// <summary>The kinds of league requirements by their type key.</summary>
public sealed class TournamentRequireTypeKeyVO
{
    public Dictionary<string, TournamentRequireTypeKeyItem> requireTypes = [];
}
