namespace Game.Social;

public class ChatServerResultVO : BaseVO
{
    public ChatInfoVO? chat;
}
