namespace Game.Home.Help;

/// <summary>A topic of the help screen; its texts are text keys.</summary>
public sealed class GDS_HelpItem
{
    public string? label;
    public string? button;
    public string? title;
    public string? content;
    public int buttonId;
}
