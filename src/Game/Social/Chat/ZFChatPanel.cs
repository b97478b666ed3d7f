namespace Game.Social.Chat;

/// <summary>
/// The chat over the screens: a bar at the bottom, and above it a feed for the world and one for the guild. Opening is a chain of
/// two tweens, first the input's and then the list's; closing runs it backwards.
/// </summary>
[StartupView(17, ApplicationFacade.MODULE_CHAT, KeepsDepth = true)]
public sealed class ZFChatPanel : Component
{
    private const float FirstReadAfterOpening = 0.1f;

    private const float Depth = -1;

    /// <summary>Before all that takes touches or flies through a fight, and behind its result.</summary>
    private const float DepthOfPopUp = -145;

    public ChatBar chatBar = null!;

    /// <summary>All that shows only while the chat is open.</summary>
    public ViewObject con2 = null!;

    public ChatPanelMessagesFeeds msgFeeds = null!;
    public ChatPanelMessagesFeed msgFeedGlobal = null!;
    public ChatPanelMessagesFeed msgFeedAlliance = null!;
    public ZFMessageInput msgInput = null!;
    public ViewObject goSend = null!;
    public TweenPosition inputTween = null!;
    public TweenPosition listTween = null!;
    public CheckBox btnGlobal = null!;
    public CheckBox btnTabAlliance = null!;

    /// <summary>Covers the world tab where only the guild may talk.</summary>
    public ViewObject globalMask = null!;

    /// <summary>Let a tab blink when a line comes for it while the other one is selected.</summary>
    public TweenAlpha aniMsgGlobal = null!;
    public TweenAlpha aniMsgGuild = null!;

    private IActionHandler? _handler;
    private bool allianceAvailable;

    /// <summary>The feeds are open, or opening.</summary>
    public bool showed { get; private set; }

    public bool isGlobalTab => btnGlobal.IsChecked;

    public ChatPanelMessagesFeed msgFeed => isGlobalTab ? msgFeedGlobal : msgFeedAlliance;

    [SetByCode, NotCopied]
    public IActionHandler? handler
    {
        set => _handler = msgFeeds.actionHandler = msgFeedGlobal.actionHandler = msgFeedAlliance.actionHandler = value;
    }

    /// <summary>Shows the bar or hides all of the chat; either way the feeds are closed.</summary>
    public bool show(bool isShown)
    {
        closeContent();
        SetActive(isShown);
        return isShown;
    }

    /// <summary>Hides all as it is, or shows it again: the tab, the place in the feed and what has been typed.</summary>
    public void Cover(bool isCovered)
    {
        SetActive(!isCovered);
        // The home screen drops all pictures when it comes back. Those of the rows are fetched again as soon as they are shown.
        msgFeeds.SetActive(false);
        CallLater(() => msgFeeds.SetActive(showed), 0);
        LetThePlayerType();
    }

    public void showContent(bool opens)
    {
        showed = opens;
        msgInput.TakesTouches = false;
        if (opens)
        {
            con2.LocalPosition = new Vector3(0, 0, chatBar.IsPopUp ? DepthOfPopUp : Depth);
            con2.Active = true;
            listTween.Stop();
            inputTween.PlayForward();
        }
        else
        {
            inputTween.Stop();
            listTween.PlayBackward();
        }
    }

    public void inputTweenEnd()
    {
        goSend.Active = showed;
        chatBar.showMessageContainer(!showed);
        if (!showed)
        {
            allTweenEnd();
            return;
        }

        listTween.PlayForward();
        msgFeeds.SetActive(true);
    }

    public void listTweenEnd()
    {
        if (showed)
        {
            allTweenEnd();
            return;
        }

        goSend.Active = false;
        chatBar.showMessageContainer(true);
        inputTween.PlayBackward();
        msgFeeds.SetActive(false);
    }

    /// <summary>True selects the world tab; false covers it and selects the guild's.</summary>
    public void EnableGlobalChat(bool isEnabled)
    {
        globalMask.Active = !isEnabled;
        (isEnabled ? btnGlobal : btnTabAlliance).IsChecked = true;
    }

    public void ShowAllianceChat() => btnTabAlliance.IsChecked = true;

    /// <summary>Without a guild channel the guild's tab can't be selected, and leads to the guilds.</summary>
    public void SetAllianceAvailable(bool isAvailable)
    {
        btnTabAlliance.On = allianceAvailable = isAvailable;
        if (isAvailable)
            return;
        aniMsgGuild.SetActive(false);
        if (isGlobalTab)
            return;

        // What was meant for the guild isn't for the world.
        msgInput.Clear();
        btnGlobal.IsChecked = true;
    }

    public void SetInputEnable(bool isEnabled)
    {
        msgInput.InputEnabled = isEnabled;
        LetThePlayerType();
    }

    public void SendChatMessage(string text)
    {
        _handler?.handleAction(ChatConstants.ACTION_SEND_MESSAGE, text, this);
        msgInput.Clear();
        LetThePlayerType();
    }

    public void PushMessage(ChatMessageVO line)
    {
        (line.isGlobalMessage ? msgFeedGlobal : msgFeedAlliance).PushMessage(line);
        if (line.isGlobalMessage == isGlobalTab)
            return;
        var tip = line.isGlobalMessage ? aniMsgGlobal : aniMsgGuild;
        tip.SetActive(true);
        tip.ResetToStart();
        tip.PlayForward();
    }

    public void clearMessages() => msgFeed.RemoveAll();

    protected override void FirstShown() => btnTabAlliance.On = allianceAvailable;

    private void closeContent()
    {
        showed = false;
        inputTween.ResetToStart();
        listTween.ResetToStart();
        goSend.Active = con2.Active = false;
        msgFeeds.SetActive(false);
        chatBar.showMessageContainer(true);
    }

    private void allTweenEnd()
    {
        con2.Active = showed;
        if (showed)
        {
            msgInput.TakesTouches = msgInput.InputEnabled;
            LetThePlayerType();
            msgFeeds.startReadLoop(FirstReadAfterOpening);
            msgFeed.ItemsAutoLayout();
        }

        _handler?.handleAction(ChatConstants.ACTION_CHATPANEL_TWEENEND, showed, this);
    }

    private void OnChatTabChange(bool isWorld)
    {
        msgFeedGlobal.SetActive(isWorld);
        msgFeedAlliance.SetActive(!isWorld);
        (isWorld ? aniMsgGlobal : aniMsgGuild).SetActive(false);
        if (!isWorld)
            onAllianceButtonClick();
        LetThePlayerType();
    }

    /// <summary>A click on a tab or on "Send" has taken the focus from the field.</summary>
    private void LetThePlayerType()
    {
        if (showed && msgInput.InputEnabled)
            msgInput.InputField.Select();
    }

    private void onAllianceButtonClick() => _handler?.handleAction(ChatConstants.ACTION_ALLIANCE_TAB_CLICK, null, this);

    private void onCloseClick() => chatBar.OnCloseButtonClicked();

    private void onButtonClick()
    {
        string text = msgInput.InputField.Text;
        if (text.Length > 0 && (!isGlobalTab || ChatFilterManager.Instance.ChatFilter(ref text)))
            SendChatMessage(text);
    }
}
