namespace Game.Social.Chat.Filters;

/// <summary>Holds a line back and asks the player whether to send it beyond the day's free ones.</summary>
public sealed class LevelChatFilter : Notifier, IChatFilter
{
    public int FilterLevel => int.MaxValue;

    public static bool IsTimesUp(int count) => count < 1;

    public bool Filter(ref string text)
    {
        string line = text;
        ConfirmationExtension.GetConfirmationVO("Chat.Tips.1")
            .SetOkClickHandler(() => SendNotification(ZFChatMediator.SEND_MESSAGE, line))
            .ShowConfirmView();
        return false;
    }
}
