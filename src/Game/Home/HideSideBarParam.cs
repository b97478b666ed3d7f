namespace Game.Home;

/// <summary>How the side tool bar goes away.</summary>
public partial class HideSideBarParam
{
    /// <summary>At once, without its animation.</summary>
    public bool bNow;

    public bool bHideBuyMore;
    public bool bHideTopBar;
}
