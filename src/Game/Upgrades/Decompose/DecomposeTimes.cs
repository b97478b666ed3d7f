namespace Game.Upgrades.Decompose;

/// <summary>How often the player may still decompose, and the ways to get more.</summary>
public sealed class DecomposeTimes
{
    public int leftTimes;

    /// <summary>Seconds until the times are refreshed.</summary>
    public int refreshCountDown;

    /// <summary>Videos that may still be watched.</summary>
    public int leftWatchCount;

    public int watchMax;

    /// <summary>Above 0 while the player holds a week card.</summary>
    public int isBuyWeekCard;

    /// <summary>Above 0 once the week card's extra times have been claimed.</summary>
    public int claimCountStatus;

    public bool IsAdActive => !IsClaimWeekCardReward && !IsWatchAdOver;

    public bool IsClaimWeekCardReward => claimCountStatus > 0;

    public bool IsWatchAdOver => leftWatchCount < 1;

    public bool IsHaveWeekCard => isBuyWeekCard > 0;
}
