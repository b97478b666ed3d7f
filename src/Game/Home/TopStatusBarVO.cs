namespace Game.Home;

public class TopStatusBarVO
{
}
