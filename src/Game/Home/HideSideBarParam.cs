namespace Game.Home;

public class HideSideBarParam
{
}
