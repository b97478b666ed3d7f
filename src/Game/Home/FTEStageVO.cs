namespace Game.Home;

public class FTEStageVO
{
}
