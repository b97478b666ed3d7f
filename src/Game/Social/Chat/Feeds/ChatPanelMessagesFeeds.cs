namespace Game.Social.Chat.Feeds;

/// <summary>While it is shown it asks for its feeds' lines one by one, so that a burst doesn't make all its rows at once.</summary>
public sealed class ChatPanelMessagesFeeds : Component
{
    private const float FirstRead = 0.25f;

    public float intervalTime = 0.2f;

    /// <summary>Hears "action_read_msg".</summary>
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private bool isloop;

    public void startReadLoop(float after)
    {
        if (isloop)
            return;
        isloop = true;
        CallLater(() => actionHandler?.handleAction(ChatConstants.ACTION_READ_MSG, null, this), after, intervalTime);
    }

    protected override void Enabled() => startReadLoop(FirstRead);

    protected override void Disabled()
    {
        isloop = false;
        CancelCalls();
    }
}
