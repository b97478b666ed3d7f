namespace Game.Social;

public class ChatServerResultVO
{
}
