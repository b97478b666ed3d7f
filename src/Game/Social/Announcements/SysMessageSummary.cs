namespace Game.Social.Announcements;

/// <summary>An announcement's title in the list.</summary>
public class SysMessageSummary : Component
{
    public Label title = null!;

    /// <summary>The player hasn't read it yet.</summary>
    public ViewObject go_newTip = null!;

    public Action<SysMessageSummary>? OnItemClick;

    [SetByCode] public SystemMessageVO? messageVo;

    public void SetContent(SystemMessageVO message)
    {
        messageVo = message;
        title.Text = message.title;
        go_newTip.Active = !message.IsRead;
    }

    private void OnClick()
    {
        go_newTip.Active = false;
        OnItemClick?.Invoke(this);
    }
}
