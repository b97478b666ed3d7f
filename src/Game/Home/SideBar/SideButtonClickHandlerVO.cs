namespace Game.Home.SideBar;

/// <summary>Lets a screen handle a button of the side tool bar itself.</summary>
public sealed class SideButtonClickHandlerVO
{
    public string? tag;
    public EventHandler? clickHandler;
}
