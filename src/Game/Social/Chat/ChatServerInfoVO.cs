namespace Game.Social.Chat;

public class ChatServerInfoVO
{
    public string? host;
    public int port;
}
