namespace Game.Home.SideBar;

/// <summary>The menu of a screen, read from a menu file.</summary>
public sealed class MenuVO
{
    public List<ToolBarItemVO>? menu;

    /// <summary>The bar offers to buy gems.</summary>
    public bool hasBuyMore = true;

    public TopStatusBarVO? topBar;
}
