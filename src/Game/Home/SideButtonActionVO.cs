namespace Game.Home;

public class SideButtonActionVO
{
}
