namespace Game.Social.Chat;

public class ChatServerResultVO : BaseVO
{
    public ChatInfoVO? chat;
}
