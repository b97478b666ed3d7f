namespace Game.Home;

public class FTEStepVO
{
}
