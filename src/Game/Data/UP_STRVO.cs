namespace Game.Data;

public sealed class UP_STRVO
{
    public string? version;

    /// <summary>The text tree: texts and further maps by key.</summary>
    public Dictionary<string, object?>? context;
}
