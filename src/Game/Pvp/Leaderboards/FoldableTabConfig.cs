namespace Game.Pvp.Leaderboards;

/// <summary>A tab of the leaderboards.</summary>
public sealed class FoldableTabConfig
{
    /// <summary>The list that it asks for.</summary>
    public int Type;

    /// <summary>The key of its caption.</summary>
    public string? Key;

    /// <summary>0 plain, 1 new, 2 hot.</summary>
    public int State;

    public List<FoldableTabConfig>? Children;
}
