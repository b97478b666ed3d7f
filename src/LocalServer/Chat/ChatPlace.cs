namespace LocalServer.Chat;

/// <summary>Where the player chats besides their realm. A change reaches the client with the answer.</summary>
public sealed class ChatPlace
{
    /// <summary>The guild's channel; 0 without a guild.</summary>
    public int GuildChannel { get; set; }
}
