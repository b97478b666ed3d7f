namespace Game.Home;

public class SideButtonDataVO
{
}
