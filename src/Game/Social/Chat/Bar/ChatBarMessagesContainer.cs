namespace Game.Social.Chat.Bar;

/// <summary>The bar's lines, the older above the newer.</summary>
public sealed class ChatBarMessagesContainer : Component
{
    public const int MAX_NUM_MESSAGES = 2;
    public const float MESSAGE_ITEM_SPACING = 30;

    public ChatBarMessageItem MessageItemTemplate = null!;

    private readonly List<ChatBarMessageItem> messageItems = [];

    public void PushMessage(ChatMessageVO line)
    {
        var item = messageItems.Count < MAX_NUM_MESSAGES ? MessageItemTemplate.Copy(Object) : messageItems[0];
        messageItems.Remove(item);
        messageItems.Add(item);
        item.UpdateLabel(line);
        for (int i = 0; i < messageItems.Count; i++)
            messageItems[i].LocalPosition = new Vector3(0, -MESSAGE_ITEM_SPACING * i, 0);
    }
}
