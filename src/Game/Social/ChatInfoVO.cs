namespace Game.Social;

public class ChatInfoVO
{
}
