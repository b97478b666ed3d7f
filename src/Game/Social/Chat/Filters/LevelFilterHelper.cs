namespace Game.Social.Chat.Filters;

/// <summary>The daily quota of world lines. The server counts them; the client keeps only when the count starts anew.</summary>
public class LevelFilterHelper : BaseSingleton<LevelFilterHelper>
{
    private const string NextRefreshKey = "NextRefreshTime";
    private const string PlayerChatLevelKey = "playerchatlevelkey";

    private static readonly (int Below, int Lines)[] dic_levelLimit = [(5, 10), (50, 20), (80, 30), (100_000, 50)];

    private static int Level => PlayerInfoProxy.GetPlayerInfo()?.level ?? 0;

    /// <summary>Never, so that the server hears of every world line.</summary>
    public bool IsChatTimesEnough() => false;

    /// <summary>Free lines a day at the player's level.</summary>
    public int GetChatTimes() => dic_levelLimit.FirstOrDefault(limit => limit.Below > Level).Lines;

    public void SetResetTime(int seconds)
    {
        Preferences.SetInt(NextRefreshKey, (int)(Utils.getUnixTime_UTC_NOW() + seconds));
        Preferences.Save();
    }

    /// <summary>Whether the count is due to start anew; if so, the next time is a day from now.</summary>
    public bool IsNextDay()
    {
        if (Utils.getUnixTime_UTC_NOW() < Preferences.GetInt(NextRefreshKey))
            return false;
        SetResetTime(Utils.secondsPerDay);
        return true;
    }

    public bool IsLevelUpped() => Preferences.GetInt(PlayerChatLevelKey) < Level;

    /// <summary>Starts the count anew until midnight, at the present level.</summary>
    public void ResetCurTimes()
    {
        Preferences.SetInt(PlayerChatLevelKey, Level);
        SetResetTime(Utils.secondsPerDay - (int)(Utils.getUnixTime_UTC_NOW() % Utils.secondsPerDay));
    }
}
