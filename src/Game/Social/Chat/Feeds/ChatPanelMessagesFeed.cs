namespace Game.Social.Chat.Feeds;

/// <summary>The lines of one channel, the newest at the bottom. Its view is "Views/Chat/Feed"; rows fit whatever width it is given.</summary>
public sealed class ChatPanelMessagesFeed : DScrollList
{
    public const int MAX_MSG = 30;

    private const float RowGap = 30;
    private const float ScrollBarRoom = 16;
    private const int FramesBeforeScroll = 10;

    public PlayerChatFeedMessageItem PlayerMessageItemTemplate = null!;
    public SystemChatFeedMessageItem SystemMessageItemTemplate = null!;

    /// <summary>Says that nobody has written yet.</summary>
    public ViewObject emptyTip = null!;

    /// <summary>Hears "action_player_message_click" with the line of a tapped row.</summary>
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>Lines that came while the feed was hidden.</summary>
    private readonly Queue<ChatMessageVO> cacheQueue = new();

    private bool scrollCurrentFeedToBottomNow;
    private int framesWaited;

    /// <summary>Adds a line; null only makes rows of those that wait.</summary>
    public void PushMessage(ChatMessageVO? line)
    {
        if (line != null)
            cacheQueue.Enqueue(line);
        if (cacheQueue.Count > MAX_MSG)
            cacheQueue.Dequeue();
        if (!Object.Shown)
            return;

        while (cacheQueue.TryDequeue(out var next))
        {
            AddRow(next);
            scrollCurrentFeedToBottomNow |= !dragPanel.isPressDown;
            while (itemsList.Count >= MAX_MSG)
                RemoveItemAt(0, destroy: true);
        }

        emptyTip.Active = itemsList.Count == 0;
    }

    public void ScrollCurrentFeedToBottom()
    {
        dragPanel.InvalidateBounds();
        _isContentOverFlow = dragPanel.bounds.Height > dragPanel.ClipSize.Y;
        dragPanel.SetDragAmount(0, _isContentOverFlow ? 1 : 0);
    }

    public override void RemoveAll()
    {
        base.RemoveAll();
        cacheQueue.Clear();
        emptyTip.Active = true;
    }

    protected override void Created()
    {
        base.Created();
        itemSpace = RowGap;
    }

    protected override void Enabled() => PushMessage(null);

    // A burst of rows is scrolled to once.
    protected override void Frame()
    {
        if (!scrollCurrentFeedToBottomNow || ++framesWaited < FramesBeforeScroll)
            return;
        (scrollCurrentFeedToBottomNow, framesWaited) = (false, 0);
        ScrollCurrentFeedToBottom();
    }

    private void AddRow(ChatMessageVO line)
    {
        ChatFeedMessageItem? template = line.Type switch
        {
            ChatMessageType.SYSTEM => SystemMessageItemTemplate,
            ChatMessageType.TYPE_CHAT_MESSAGE => PlayerMessageItemTemplate,
            _ => null,
        };
        if (template == null)
            return;

        var row = template.Copy(dragPanel.Object);
        row.Show(line, dragPanel.ClipSize.X - ScrollBarRoom * 2);
        if (row is PlayerChatFeedMessageItem)
            TouchEvents.Of(row).Click = _ => actionHandler?.handleAction(ChatConstants.ACTION_PLAYER_MESSAGE_CLICK, line, this);
        AddItem(row.Object);
    }
}
