namespace Game.Home;

public class FlagVO
{
}
