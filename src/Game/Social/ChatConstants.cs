namespace Game.Social;

public class ChatConstants
{
}
