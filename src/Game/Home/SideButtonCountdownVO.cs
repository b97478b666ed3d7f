namespace Game.Home;

public class SideButtonCountdownVO
{
}
