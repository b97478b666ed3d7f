namespace Game.Home;

public class FTEConfigVO
{
}
