namespace Game.Social.Announcements;

/// <summary>An announcement's title in the list.</summary>
public sealed class SysMessageSummary : Component
{
    private const int LastSeconds = 120;

    public Label title = null!;

    /// <summary>Its count-down is about to end.</summary>
    public ViewObject go_waringTip = null!;

    /// <summary>The player hasn't read it yet.</summary>
    public ViewObject go_newTip = null!;

    public Action<SysMessageSummary>? OnItemClick;

    [SetByCode] public SystemMessageVO? messageVo;

    public void SetContent(SystemMessageVO message)
    {
        messageVo = message;
        title.Text = message.title;
        go_newTip.Active = !message.IsRead;
        go_waringTip.Active = message.leftTime is >= 0 and < LastSeconds;
    }

    private void OnClick()
    {
        go_newTip.Active = false;
        OnItemClick?.Invoke(this);
    }
}
