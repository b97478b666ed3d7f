namespace Game.Social.Inbox;

/// <summary>The badge with the number of unread mails.</summary>
public class InboxTip : Component
{
    private const int Most = 9;

    public Label number = null!;

    /// <summary>New players get their mail after the first part of the tutorial.</summary>
    public void SetContent(PlayerInfo? player) => updateNumber(FTEProxy.IsStageComplete(0) ? player?.newMail ?? 0 : 0);

    public void updateNumber(int count)
    {
        SetActive(count > 0);
        number.Text = count > Most ? $"{Most}+" : Utils.IntToString(count);
    }
}
