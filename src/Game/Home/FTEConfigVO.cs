namespace Game.Home;

/// <summary>The tutorial.</summary>
public class FTEConfigVO
{
    public List<FTEStageVO>? stages;
}
