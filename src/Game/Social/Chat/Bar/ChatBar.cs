namespace Game.Social.Chat.Bar;

/// <summary>The strip with the two newest lines. It can be slid aside, and then counts what was said meanwhile.</summary>
public sealed class ChatBar : Component
{
    private const float FirstRead = 0.1f;
    private const float ReadPause = 0.2f;

    public ChatBarMessagesContainer MessagesContainer = null!;
    public PictureButton ExpandButton = null!;
    public PictureButton toggleImageButton = null!;
    public TweenPosition rightTweene = null!;
    public NumberTip l_unread = null!;

    /// <summary>The lines and the toggle, which give way to the input while the panel is open.</summary>
    public ViewObject goMsgCon = null!;

    [SetByCode, NotCopied] public IActionHandler? handler;

    /// <summary>A screen without a bar has opened the chat, so closing takes the bar away too.</summary>
    [SetByCode, NotCopied] public bool IsPopUp;

    private int unRead;

    /// <summary>The bar is slid aside.</summary>
    public bool toggled { get; private set; }

    public void EnableExpand(bool isEnabled) => ExpandButton.isEnabled = isEnabled;

    public void showMessageContainer(bool isShown) => goMsgCon.Active = isShown;

    public void PushMessage(ChatMessageVO line)
    {
        MessagesContainer.PushMessage(line);
        if (toggled)
            showUnReadNum(unRead + 1);
    }

    public void resetCount() => showUnReadNum(0);

    public void OnCloseButtonClicked() => handler?.handleAction(ChatConstants.ACTION_CLOST_CHAT, null, this);

    protected override void Enabled() => CallLater(() => handler?.handleAction(ChatConstants.ACTION_READ_MSG, null, this), FirstRead, ReadPause);

    protected override void Disabled() => CancelCalls();

    private void OnExpanderButtonClicked()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        handler?.handleAction(ChatConstants.ACTION_CHATBAR_EXPAND, toggled, this);
    }

    private void OnToggleClicked()
    {
        toggled = !toggled;
        rightTweene.Play(toggled);
        resetCount();
        if (!toggled)
            onToggleEnd();
    }

    private void onToggleEnd()
    {
        toggleImageButton.NormalSprite = toggled ? "button_chat_right" : "button_chat_left";
        toggleImageButton.UpdateImage();
    }

    private void showUnReadNum(int count)
    {
        unRead = count;
        l_unread.SetActive(count > 0);
        l_unread.number.Text = Utils.IntToString(count);
    }
}
