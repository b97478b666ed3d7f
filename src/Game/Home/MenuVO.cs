namespace Game.Home;

public class MenuVO
{
}
