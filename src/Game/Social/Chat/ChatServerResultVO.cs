namespace Game.Social.Chat;

public sealed class ChatServerResultVO : BaseVO
{
    public ChatInfoVO? chat;
}
