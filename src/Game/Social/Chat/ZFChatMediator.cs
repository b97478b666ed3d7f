namespace Game.Social.Chat;

/// <summary>Between the chat's model and its panel, which lies over the modules and is none itself.</summary>
[StartupMediator(37, ZFChatPanel.MODULE)]
public class ZFChatMediator(ZFChatPanel panel) : Mediator(NAME, panel), IActionHandler
{
    public const string NAME = "ZFChatMediator";
    public const string SEND_MESSAGE = "zfchatmediator_send_message";

    private bool chat_hidded;

    /// <summary>Null until the first lesson is over.</summary>
    private static ZFChatProxy? Chat => ProxyManager.GetProxy<ZFChatProxy>();

    public override void OnRegister()
    {
        panel.SetActive(false);
        panel.handler = this;
        ApplicationFacade.Instance.RegisterMediator(new ChatBarMediator(panel.chatBar));
    }

    public override IList<string> ListNotificationInterests() =>
    [
        ChatConstants.SHOW_CHAT, ChatConstants.CHAT_PROXY_REGIDTER, ChatConstants.OPNE_CHAT_PANEL,
        ChatConstants.CHAT_CONNECTION_STATUS_CHANGED, ChatConstants.CHAT_CHANNEL_UPDATED, ChatConstants.CHAT_MESSAGE_RECEIVED,
        ApplicationFacade.UPDATE_SEED, ApplicationFacade.USER_INFO_UPDATE, ChatConstants.CHAT_SIGN_MSG_UPDATED,
        ChatConstants.ACTION_SHOW_GUILD_CHAT, ChatConstants.ACTION_DISABLE_GLOBAL_CHAT, SEND_MESSAGE,
    ];

    public override void HandleNotification(INotification notification) => ChatGuard.Run(() => Hear(notification.Name, notification.Body));

    public void handleAction(string actionName, object? data = null, object? sender = null) => ChatGuard.Run(() => Act(actionName, data));

    private void Hear(string name, object? body)
    {
        switch (name)
        {
            case ChatConstants.SHOW_CHAT when body is bool isShown:
                chat_hidded = !isShown;
                if (panel.show(isShown))
                    panel.EnableGlobalChat(true);
                break;
            case ChatConstants.CHAT_PROXY_REGIDTER when !chat_hidded:
                panel.show(true);
                break;
            case ChatConstants.OPNE_CHAT_PANEL when body is bool opens && Chat is { } chat:
                Open(opens, chat);
                break;
            case ChatConstants.CHAT_CONNECTION_STATUS_CHANGED when body is bool isConnected:
                panel.SetInputEnable(isConnected);
                break;
            case ChatConstants.CHAT_CHANNEL_UPDATED:
                panel.SetAllianceAvailable(Chat?.allianceAvailable == true);

                // The lines so far are those of another guild.
                panel.msgFeedAlliance.RemoveAll();
                break;
            case ChatConstants.CHAT_MESSAGE_RECEIVED when body is ChatMessageVO line:
                panel.PushMessage(line);
                break;
            case ApplicationFacade.UPDATE_SEED or ApplicationFacade.USER_INFO_UPDATE or ChatConstants.CHAT_SIGN_MSG_UPDATED:
                Chat?.ReSendSignMsg();
                break;
            case ChatConstants.ACTION_SHOW_GUILD_CHAT:
                panel.ShowAllianceChat();
                break;
            case ChatConstants.ACTION_DISABLE_GLOBAL_CHAT:
                panel.EnableGlobalChat(false);
                break;
            case SEND_MESSAGE when body is string text:
                panel.SendChatMessage(text);
                break;
        }
    }

    private void Act(string action, object? data)
    {
        switch (action)
        {
            case ChatConstants.ACTION_SEND_MESSAGE or ChatConstants.ACTION_KEYBOARD_ACTION_DONE
                or ZChatBehaviour.AC_SEND or ZChatBehaviour.AC_IME_SEND:
                Send(data as string);
                break;
            case ChatConstants.ACTION_READ_MSG:
                Chat?.readDataQueue();
                break;
            case ChatConstants.ACTION_PLAYER_MESSAGE_CLICK when data is ChatMessageVO line:
                line.ShowSender();
                break;
            case ChatConstants.ACTION_ALLIANCE_TAB_CLICK when Chat is not { allianceAvailable: true }:
                SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
                break;
            case ChatConstants.ACTION_CHATPANEL_TWEENEND when data is true:
                SendNotification(ChatConstants.CHAT_PANEL_OPENED);
                panel.SetAllianceAvailable(Chat?.allianceAvailable == true);
                break;
            case ChatConstants.ACTION_CHATPANEL_TWEENEND:
                SendNotification(ChatConstants.CHAT_PANEL_CLOSED);
                break;
            case ChatConstants.ACTION_CMD_MESSAGE when data is "CLEAR":
                panel.clearMessages();
                break;
            case ZChatBehaviour.AC_CHATBAR_BACKPRESS:
                EscapeResponseManager.frameEscape = true;
                break;
            case ZChatBehaviour.AC_TOGGLE_TWEEN_END:
                panel.showContent("true".Equals(data as string, StringComparison.OrdinalIgnoreCase));
                panel.inputTweenEnd();
                break;
        }
    }

    private void Open(bool opens, ZFChatProxy chat)
    {
        panel.SetInputEnable(chat.socketConnected);
        panel.showContent(opens);
        if (MainContainer.instance?.EnableTouch == true)
            MainContainer.DisableTouch(false, ChatConstants.CHAT_ACTION_DELAY_TIME);
    }

    private void Send(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            panel.msgFeed.ScrollCurrentFeedToBottom();
        else
            Chat?.SendChatMessage(text, panel.isGlobalTab);
    }
}
