namespace Game.Social.Chat;

/// <summary>Between the chat's model and its panel, which lies over the modules and is none itself.</summary>
[StartupMediator(37, ApplicationFacade.MODULE_CHAT)]
public sealed class ZFChatMediator(ZFChatPanel panel) : Mediator(NAME, panel), IActionHandler
{
    public const string NAME = "ZFChatMediator";
    public const string SEND_MESSAGE = "zfchatmediator_send_message";

    private bool chat_hidded;

    /// <summary>The module over which the player has opened the feeds. What covers it covers them, too.</summary>
    private string? openedOver;

    /// <summary>Null until the first lesson is over.</summary>
    private static ZFChatProxy? Chat => ZFChatProxy.Instance;

    private static string? TopModule => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();

    public override void OnRegister()
    {
        panel.SetActive(false);
        panel.handler = this;
        ApplicationFacade.Instance.RegisterMediator(new ChatBarMediator(panel.chatBar));
    }

    public override void HandleNotification(INotification notification) => ChatGuard.Run(() => base.HandleNotification(notification));

    public void handleAction(string actionName, object? data = null, object? sender = null) => ChatGuard.Run(() => Act(actionName, data));

    [Hears(ChatConstants.SHOW_CHAT)]
    private void Show(bool isShown)
    {
        chat_hidded = !isShown;
        bool isBack = TopModule == openedOver;
        if (panel.showed && isBack && (isShown || !panel.Object.Active))
            panel.Cover(false);
        else if (panel.showed && openedOver != null && !isBack && !isShown)
            panel.Cover(true);
        else if (panel.show(isShown))
            panel.EnableGlobalChat(true);
    }

    /// <summary>Whoever has gone elsewhere and on from there doesn't come back to the feeds.</summary>
    [Hears(ApplicationFacade.CLEAR_MODULE_STACK)]
    private void LeaveFeeds()
    {
        if (!panel.Object.Active)
            openedOver = null;
    }

    [Hears(ChatConstants.CHAT_PROXY_REGIDTER)]
    private void ShowUnlessHidden()
    {
        if (!chat_hidded)
            panel.show(true);
    }

    [Hears(ChatConstants.OPNE_CHAT_PANEL)]
    private void Open(bool opens)
    {
        if (Chat is not { } chat)
            return;
        openedOver = TopModule;
        panel.msgInput.Clear();
        panel.SetInputEnable(chat.socketConnected);
        panel.showContent(opens);
        if (MainContainer.instance?.enableTouch == true)
            MainContainer.DisableTouch(false, ChatConstants.CHAT_ACTION_DELAY_TIME);
    }

    [Hears(ChatConstants.CHAT_CONNECTION_STATUS_CHANGED)]
    private void FollowConnection(bool isConnected) => panel.SetInputEnable(isConnected);

    [Hears(ChatConstants.CHAT_CHANNEL_UPDATED)]
    private void ChangeGuild()
    {
        panel.SetAllianceAvailable(Chat?.allianceAvailable == true);

        // The lines so far are those of another guild.
        panel.msgFeedAlliance.RemoveAll();
    }

    [Hears(ChatConstants.CHAT_MESSAGE_RECEIVED)]
    private void AddLine(ChatMessageVO line) => panel.PushMessage(line);

    [Hears(ApplicationFacade.UPDATE_SEED, ApplicationFacade.USER_INFO_UPDATE, ChatConstants.CHAT_SIGN_MSG_UPDATED)]
    private void IntroducePlayer() => Chat?.ReSendSignMsg();

    [Hears(ChatConstants.ACTION_SHOW_GUILD_CHAT)]
    private void ShowGuildChat() => panel.ShowAllianceChat();

    /// <summary>Without a guild there is nobody else to talk to, and its tab would lead away from the screen.</summary>
    [Hears(ChatConstants.ACTION_DISABLE_GLOBAL_CHAT)]
    private void CloseGlobalChat()
    {
        if (Chat is { allianceAvailable: true })
            panel.EnableGlobalChat(false);
    }

    [Hears(SEND_MESSAGE)]
    private void Submit(string text) => panel.SendChatMessage(text);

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

    private void Send(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            panel.msgFeed.ScrollCurrentFeedToBottom();
        else
            Chat?.SendChatMessage(text, panel.isGlobalTab);
    }
}
