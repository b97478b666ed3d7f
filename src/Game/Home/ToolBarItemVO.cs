namespace Game.Home;

public class ToolBarItemVO
{
}
