namespace Game.Social.Chat.Filters;

/// <summary>The daily quota of world lines. The server counts them; the client keeps only when the count starts anew.</summary>
public sealed class LevelFilterHelper : BaseSingleton<LevelFilterHelper>
{
    public const string NextRefreshKey = "NextRefreshTime";

    /// <summary>Never, so that the server hears of every world line.</summary>
    public bool IsChatTimesEnough() => false;

    public void SetResetTime(int seconds)
    {
        Preferences.SetInt(NextRefreshKey, (int)(Utils.getUnixTime_UTC_NOW() + seconds));
        Preferences.Save();
    }
}
