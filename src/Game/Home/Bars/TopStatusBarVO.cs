namespace Game.Home.Bars;

public sealed class TopStatusBarVO
{
    /// <summary>The title itself.</summary>
    public string? titleName;

    /// <summary>The title's key, for when there is no title itself.</summary>
    public string? titleKey;
}
