namespace Game.Home;

public class SideButtonClickHandlerVO
{
}
