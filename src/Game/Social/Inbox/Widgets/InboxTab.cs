namespace Game.Social.Inbox.Widgets;

/// <summary>A tab of the inbox. Its label counts what is new behind it.</summary>
public sealed class InboxTab : Component
{
    public Label label = null!;
    public ViewObject newMark = null!;

    /// <summary>The key of the tab's name.</summary>
    public string key = "";

    [SetByCode, NotCopied]
    public int Unread
    {
        get;
        set
        {
            field = value;
            Relabel();
        }
    }

    public void Select() => Get<CheckBox>()!.IsChecked = true;

    protected override void Enabled() => Relabel();

    private void Relabel()
    {
        label.Text = DataStr.getString(key) + (Unread > 0 ? $" ({Utils.IntToString(Unread)}) " : "");
        newMark.Active = Unread > 0;
    }
}
