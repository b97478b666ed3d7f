namespace Game.Social;

public class ChatServerInfoVO
{
}
