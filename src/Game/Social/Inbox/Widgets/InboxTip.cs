namespace Game.Social.Inbox.Widgets;

/// <summary>The badge with the number of unread mails.</summary>
public sealed class InboxTip : Component
{
    private const int Most = 9;

    public Label number = null!;

    /// <summary>New players get their mail after the first part of the tutorial.</summary>
    public void SetContent(PlayerInfo? player)
    {
        if (!TutorialState.IsFirstStageOver)
            updateNumber(0);
        else if (player is { newMail: >= 0 })
            updateNumber(player.newMail);
    }

    public void updateNumber(int count)
    {
        SetActive(count > 0);
        number.Text = count > Most ? $"{Most}+" : Utils.IntToString(count);
    }
}
