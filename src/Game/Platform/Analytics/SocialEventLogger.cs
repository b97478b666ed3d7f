namespace Game.Platform.Analytics;

/// <summary>Where a social network would hear of what players do. The game is linked to none, so nothing is recorded.</summary>
public static class SocialEventLogger
{
    public static void logEvent(string name, int valueToSum, Dictionary<string, object?>? args = null)
    {
    }
}
