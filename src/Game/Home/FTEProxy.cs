namespace Game.Home;

public class FTEProxy
{
}
