namespace Game.Social.Chat.Feeds;

/// <summary>A line in a feed.</summary>
public class ChatFeedMessageItem : Component
{
    private const float RightMargin = 16;

    /// <summary>All of the row, reckoned from its top left corner.</summary>
    public ViewObject content = null!;

    public Label TextLabel = null!;

    public ChatMessageVO? Message { get; private set; }

    /// <summary>Shows a line in a row of this width, whose middle is the row's place.</summary>
    public virtual void Show(ChatMessageVO line, float width)
    {
        Message = line;
        content.LocalPosition = new Vector3(-width / 2, 0, 0);
        TextLabel.LineWidth = (int)(width - TextLabel.LocalPosition.X - RightMargin);
        TextLabel.Text = line.body;
    }
}
