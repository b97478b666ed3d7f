namespace Game.Home;

public class FTECompleteVO
{
}
