namespace Game.Server;

/// <summary>A hint that the server wants shown.</summary>
public sealed class ServerTipMsg
{
    /// <summary>The key of its text.</summary>
    public string? key;

    /// <summary>What the text's placeholders stand for.</summary>
    public List<object?>? est;
}
