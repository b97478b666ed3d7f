namespace Game.Social;

public class ChatMessageType
{
}
