namespace Game.Pvp;

/// <summary>The kinds of league requirements by their type key.</summary>
public class TournamentRequireTypeKeyVO
{
    public Dictionary<string, TournamentRequireTypeKeyItem> requireTypes = [];
}
