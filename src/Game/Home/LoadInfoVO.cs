namespace Game.Home;

public class LoadInfoVO
{
}
