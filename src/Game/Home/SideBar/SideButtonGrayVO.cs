namespace Game.Home.SideBar;

/// <summary>Shows a button of the side tool bar in grey.</summary>
public sealed class SideButtonGrayVO(string? tag, bool isGray)
{
    public string? tag = tag;
    public bool isGray = isGray;
}
