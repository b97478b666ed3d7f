namespace Game.Home;

public partial class FTEContextView
{
    /// <summary>The tutorial's guide is speaking.</summary>
    public static bool IsFTEHelpMsgShow;
}
