namespace Game.Social.Chat.Bar;

/// <summary>Feeds the chat bar, and opens and closes the panel for it.</summary>
public sealed class ChatBarMediator(ChatBar bar) : Mediator(NAME, bar), IActionHandler
{
    public const string NAME = "chatBar";

    private const int MAX_CACHE = 20;
    private const float GuildOpeningSeconds = 0.5f;
    private const int GuildTabDelay = 10;

    private readonly Queue<ChatMessageVO> cacheList = new();

    /// <summary>A tap on the bar opens the guild's tab, for players who have a guild.</summary>
    private bool bShowGuild = true;

    public override void OnRegister() => bar.handler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        ChatConstants.CHAT_MESSAGE_RECEIVED_TOBAR, ChatConstants.SHOW_CHAT, ChatConstants.SHOW_CHAT_POPUP, ChatConstants.CLOSE_CHAT,
        ChatConstants.SHOW_GUILD_PANEL,
    ];

    public override void HandleNotification(INotification notification) => ChatGuard.Run(() => Hear(notification.Name, notification.Body));

    public void handleAction(string actionName, object? data = null, object? sender = null) => ChatGuard.Run(() => Hear(actionName, data));

    private void Hear(string name, object? body)
    {
        switch (name)
        {
            case ChatConstants.CHAT_MESSAGE_RECEIVED_TOBAR when body is ChatMessageVO line:
                if (cacheList.Count == MAX_CACHE)
                    cacheList.Dequeue();
                cacheList.Enqueue(line);
                break;
            case ChatConstants.ACTION_READ_MSG when cacheList.TryDequeue(out var next):
                bar.PushMessage(next);
                break;
            case ChatConstants.SHOW_CHAT:
                bar.EnableExpand(true);
                break;
            case ChatConstants.SHOW_CHAT_POPUP when body is bool asPopUp:
                PopUp(asPopUp);
                break;
            case ChatConstants.SHOW_GUILD_PANEL when body is bool showsGuild:
                bShowGuild = showsGuild;
                break;
            case ChatConstants.ACTION_CHATBAR_EXPAND:
                Expand();
                break;
            case ChatConstants.CLOSE_CHAT or ChatConstants.ACTION_CLOST_CHAT:
                _closeChat();
                break;
        }
    }

    private void Expand()
    {
        bar.IsPopUp = false;
        bool isClosed = bar.goMsgCon.Shown;
        if (!isClosed || !bShowGuild || ZFChatProxy.Instance?.allianceAvailable != true)
        {
            SendNotification(ChatConstants.OPNE_CHAT_PANEL, isClosed);
            return;
        }

        MainContainer.DisableTouch(false, GuildOpeningSeconds);
        SendNotification(ChatConstants.SHOW_CHAT_POPUP, false);
        FPSDisplay.SetTimeout(GuildTabDelay, () => SendNotification(ChatConstants.ACTION_SHOW_GUILD_CHAT));
    }

    private void PopUp(bool asPopUp)
    {
        bar.IsPopUp = asPopUp;
        SendNotification(ChatConstants.SHOW_CHAT, true);
        bar.resetCount();
        SendNotification(ChatConstants.OPNE_CHAT_PANEL, true);
        if (asPopUp)
            bar.EnableExpand(false);
    }

    private void _closeChat()
    {
        SendNotification(ChatConstants.OPNE_CHAT_PANEL, false);
        if (bar.IsPopUp)
            SendNotification(ChatConstants.SHOW_CHAT, false);
        bar.IsPopUp = false;
    }
}
