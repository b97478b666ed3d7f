namespace Game.Home;

public class SideButtonGrayVO
{
}
