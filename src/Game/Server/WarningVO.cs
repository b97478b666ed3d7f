namespace Game.Server;

/// <summary>A warning; its text is keyed by the code.</summary>
public sealed class WarningVO
{
    public int code;
    public List<object?>? args;

    /// <summary>Goes back to the server when the player has seen the warning.</summary>
    public Dictionary<string, string>? confirm;
}
