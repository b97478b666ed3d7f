namespace Game.Data;

public sealed class GDS_DeckRank
{
    /// <summary>The first score that no longer earns this rank.</summary>
    public int score;

    public string? name;
}
