namespace Game.Home;

/// <summary>The delay events of the home screen.</summary>
public static class DelayEventId
{
    /// <summary>An event's type is added to it.</summary>
    public const int HOME_EVENT_ID = 1000;

    public const int ANNIVERSARTY_GIFT = 2001;
    public const int HALLOWEEN_PUMPKIN = 2002;
    public const int HALLOWEEN_PUMPKIN_GDS_CHECK = 2003;

    /// <summary>A waiting claim of the subscription pack runs out.</summary>
    public const int SUBSCRIPTION_CLAIM = 2004;
}
