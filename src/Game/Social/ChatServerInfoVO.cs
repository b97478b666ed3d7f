namespace Game.Social;

public class ChatServerInfoVO
{
    public string? host;
    public int port;
}
