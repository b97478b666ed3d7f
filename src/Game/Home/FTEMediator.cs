namespace Game.Home;

public partial class FTEMediator
{
    /// <summary>A step of the tutorial is on screen, so pop-ups and offers have to wait.</summary>
    public static bool bIsInFTEScreen;
}
