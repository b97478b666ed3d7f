namespace Game.Social;

public class ChatMessageVO
{
}
