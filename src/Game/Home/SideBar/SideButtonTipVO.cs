namespace Game.Home.SideBar;

/// <summary>Shows a number on a button of the side tool bar.</summary>
public sealed class SideButtonTipVO
{
    public string? tag;
    public int points;

    public SideButtonTipVO()
    {
    }

    public SideButtonTipVO(string? tag, int points)
    {
        this.tag = tag;
        this.points = points;
    }
}
