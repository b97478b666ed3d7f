namespace Game.Guild.Chat;

/// <summary>The guild's channel, with a field to write in while the chat is connected.</summary>
public sealed class GuildChatView : Component
{
    public ChatPanelMessagesFeeds mContainer = null!;
    public ChatPanelMessagesFeed mFeed = null!;
    public ZFMessageInput mInput = null!;

    private IActionHandler? mHandler;

    [SetByCode, NotCopied]
    public IActionHandler handler
    {
        set => mHandler = mContainer.actionHandler = mFeed.actionHandler = value;
    }

    protected override void Enabled() => mInput.InputEnabled = ZFChatProxy.Instance?.socketConnected == true;

    private void OnButtonSendClick()
    {
        mHandler?.handleAction(ChatConstants.ACTION_SEND_MESSAGE, mInput.InputField.Text, null);
        mInput.Clear();
        // The click has taken the focus from the field.
        mInput.InputField.Select();
    }
}
