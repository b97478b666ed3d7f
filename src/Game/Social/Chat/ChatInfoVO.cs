namespace Game.Social.Chat;

/// <summary>What the client needs to enter the chat.</summary>
public sealed class ChatInfoVO
{
    /// <summary>The first line to send on every new connection.</summary>
    public string? signMsg;

    public ChatServerInfoVO? serverInfo;

    /// <summary>The lines written today.</summary>
    public int used;

    /// <summary>Seconds until the daily count starts anew.</summary>
    public int countDown;
}
