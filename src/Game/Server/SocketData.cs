namespace Game.Server;

/// <summary>One line from the chat server.</summary>
public sealed class SocketData
{
    public int type;

    /// <summary>The message's JSON in Base64.</summary>
    public string? data;
}
