namespace Game.Home.SideBar;

/// <summary>How the side tool bar goes away.</summary>
public sealed class HideSideBarParam
{
    /// <summary>At once, without its animation.</summary>
    public bool bNow;

    public bool bHideBuyMore;
    public bool bHideTopBar;

    /// <summary>Gets the bar once it has gone.</summary>
    public Action<ViewObject>? cb;
}
