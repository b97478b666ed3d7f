namespace Game.Social.Chat;

public static class ChatMessageType
{
    public const int SYSTEM = 0;
    public const int TYPE_LOGIN = 1;
    public const int TYPE_CHAT_MESSAGE = 2;
    public const int TYPE_CHAT_PRIVATE = 3;
    public const int TYPE_CHAT_VOTE = 10;
    public const int TYPE_HISTORY_REQUEST = 18;
    public const int TYPE_LOGIN_SUCESS = 20;
}
