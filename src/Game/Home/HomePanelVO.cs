namespace Game.Home;

public class HomePanelVO
{
}
