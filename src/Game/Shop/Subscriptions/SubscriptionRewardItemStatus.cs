namespace Game.Shop.Subscriptions;

public enum SubscriptionRewardItemStatus
{
    /// <summary>Collected just now.</summary>
    FirstGet = 1,

    /// <summary>Missed, and noticed just now.</summary>
    FirstMiss = 2,

    Get = 3,
    Miss = 4,

    /// <summary>Still to come.</summary>
    Locked = 5,

    /// <summary>Still to come, with a hidden reward.</summary>
    Unknown = 6,
}
