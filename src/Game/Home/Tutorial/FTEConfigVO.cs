namespace Game.Home.Tutorial;

/// <summary>The tutorial.</summary>
public class FTEConfigVO
{
    public List<FTEStageVO>? stages;
}
