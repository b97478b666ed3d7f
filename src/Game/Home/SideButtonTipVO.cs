namespace Game.Home;

public class SideButtonTipVO
{
}
