namespace Game.Social.Chat;

public sealed class ChatServerInfoVO
{
    public string? host;
    public int port;
}
