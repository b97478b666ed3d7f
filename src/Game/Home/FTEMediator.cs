namespace Game.Home;

public class FTEMediator
{
}
