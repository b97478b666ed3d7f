namespace Game.Home;

public class FlagType
{
}
