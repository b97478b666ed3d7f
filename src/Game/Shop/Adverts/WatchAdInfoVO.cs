namespace Game.Shop.Adverts;

public sealed class WatchAdInfoVO : BaseVO
{
    public WatchAdInfo? watchAdInfo;

    /// <summary>Days left on the week card.</summary>
    public int privilegeDays;

    /// <summary>Item strings joined by commas.</summary>
    public string? rewards;
}
