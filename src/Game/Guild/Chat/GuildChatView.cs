namespace Game.Guild.Chat;

/// <summary>The guild's channel, with a field to write in while the chat is connected.</summary>
public class GuildChatView : Component
{
    public ChatPanelMessagesFeeds mContainer = null!;
    public ChatPanelMessagesFeed mFeed = null!;
    public TextField mInput = null!;
    public PictureButton sendButton = null!;

    private IActionHandler? mHandler;

    [SetByCode, NotCopied]
    public IActionHandler handler
    {
        set => mHandler = mContainer.actionHandler = mFeed.actionHandler = value;
    }

    [SetByCode, NotCopied]
    public bool inputEnabled
    {
        get => sendButton.isEnabled;
        set
        {
            mInput.Clear();
            mInput.Get<TouchBox>()?.On = sendButton.isEnabled = value;
            if (Object.Shown)
                mInput.Placeholder = DataStr.getString(value ? "chat.Input.Limit_Tip" : "chat.Input.Connect_Tip");
        }
    }

    protected override void Enabled() => inputEnabled = ProxyManager.GetProxy<ZFChatProxy>()?.socketConnected == true;

    private void OnButtonSendClick()
    {
        mHandler?.handleAction(ChatConstants.ACTION_SEND_MESSAGE, mInput.Text, null);
        mInput.Clear();
    }
}
