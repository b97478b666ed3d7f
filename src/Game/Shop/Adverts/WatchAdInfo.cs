namespace Game.Shop.Adverts;

/// <summary>The rewards for watching adverts, and the week card that replaces them.</summary>
public sealed class WatchAdInfo
{
    /// <summary>The week card's pack.</summary>
    public int id;

    /// <summary>2 or more while the week card's reward waits.</summary>
    public int toClaimWeekCard;

    public int isBuyWeekCard;
    public int maxCount;
    public int watchCount;
    public int leftCount;

    public bool IsActive => leftCount > 0 && !IsClaimWeekCardReward;

    /// <summary>The week card's reward has been collected.</summary>
    public bool IsClaimWeekCardReward => isBuyWeekCard > 0 && toClaimWeekCard <= 1;

    /// <summary>The week card's reward waits.</summary>
    public bool IsHaveWeekCard => isBuyWeekCard > 0 && toClaimWeekCard >= 2;

    public bool IsWatchAdOver => leftCount < 1;
}
