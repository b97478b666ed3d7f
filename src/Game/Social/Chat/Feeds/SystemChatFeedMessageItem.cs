namespace Game.Social.Chat.Feeds;

/// <summary>A line of the realm itself, with a small picture.</summary>
public sealed class SystemChatFeedMessageItem : ChatFeedMessageItem
{
    public Sprite Thumbnail = null!;

    public override void Show(ChatMessageVO line, float width)
    {
        base.Show(line, width);
        if (!string.IsNullOrEmpty(line.ThumbnailName))
            Thumbnail.SpriteName = line.ThumbnailName;
    }
}
