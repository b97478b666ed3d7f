namespace Game.Guild.Chat;

/// <summary>Keeps the guild's newest lines until the chat box asks for them, and sends what the player types there.</summary>
public sealed class GuildChatMediator(GuildChatView view) : Mediator(NAME, view), IActionHandler
{
    public const string NAME = "GuildChatMediator";

    private const int MAX_CACHE = 20;
    private const int ChatLine = 2;

    private readonly Queue<ChatMessageVO> mMsgCache = new();

    public override void OnRegister() => view.handler = this;

    public override IList<string> ListNotificationInterests() =>
        [ChatConstants.CHAT_CONNECTION_STATUS_CHANGED, ChatConstants.CHAT_MESSAGE_RECEIVED_TOBAR, ChatConstants.CHAT_CHANNEL_UPDATED];

    public override void HandleNotification(INotification notification) => ChatGuard.Run(() =>
    {
        switch (notification.Name, notification.Body)
        {
            case (ChatConstants.CHAT_CONNECTION_STATUS_CHANGED, bool isConnected):
                view.mInput.InputEnabled = isConnected;
                break;
            case (ChatConstants.CHAT_MESSAGE_RECEIVED_TOBAR, ChatMessageVO { isGlobalMessage: false, Type: ChatLine } line):
                OnReceivedMessage(line);
                break;
            case (ChatConstants.CHAT_CHANNEL_UPDATED, _):
                // The lines so far are those of another guild.
                mMsgCache.Clear();
                view.mInput.Clear();
                view.mFeed.RemoveAll();
                break;
        }
    });

    public void handleAction(string actionName, object? data = null, object? sender = null) => ChatGuard.Run(() =>
    {
        if (actionName == ChatConstants.ACTION_READ_MSG && mMsgCache.TryDequeue(out var line))
            view.mFeed.PushMessage(line);
        else if (actionName == ChatConstants.ACTION_SEND_MESSAGE && data is string text && !string.IsNullOrWhiteSpace(text))
            ZFChatProxy.Instance?.SendChatMessage(text, globalMsg: false);
    });

    private void OnReceivedMessage(ChatMessageVO line)
    {
        if (mMsgCache.Count == MAX_CACHE)
            mMsgCache.Dequeue();
        mMsgCache.Enqueue(line);
    }
}
