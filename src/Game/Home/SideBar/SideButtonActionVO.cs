namespace Game.Home.SideBar;

/// <summary>Enables or disables a button of the side tool bar.</summary>
public sealed class SideButtonActionVO(string? tag, bool enable)
{
    public string? tag = tag;
    public bool enable = enable;
}
