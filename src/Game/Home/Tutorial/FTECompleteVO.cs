namespace Game.Home.Tutorial;

public sealed class FTECompleteVO : BaseVO
{
    /// <summary>The stage that the server has marked as complete.</summary>
    public int FTEId;
}
