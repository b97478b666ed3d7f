namespace Game.Home;

public class FTEServerDataVO
{
}
