namespace Game.Home.Tutorial;

/// <summary>The tutorial.</summary>
public sealed class FTEConfigVO
{
    public List<FTEStageVO>? stages;
}
