namespace Game.Asleep.Extras;

/// <summary>What the classes of Social could do besides.</summary>
public static class SocialExtras
{
    private const string PlayerChatLevelKey = "playerchatlevelkey";

    private static readonly (int Below, int Lines)[] dic_levelLimit = [(5, 10), (50, 20), (80, 30), (100_000, 50)];

    private static int Level => PlayerInfoProxy.GetPlayerInfo()?.level ?? 0;

    extension(LevelFilterHelper quota)
    {
        /// <summary>Free lines a day at the player's level.</summary>
        public int GetChatTimes() => dic_levelLimit.FirstOrDefault(limit => limit.Below > Level).Lines;

        /// <summary>Whether the count is due to start anew; if so, the next time is a day from now.</summary>
        public bool IsNextDay()
        {
            if (Utils.getUnixTime_UTC_NOW() < Preferences.GetInt(LevelFilterHelper.NextRefreshKey))
                return false;
            quota.SetResetTime(Utils.secondsPerDay);
            return true;
        }

        public bool IsLevelUpped() => Preferences.GetInt(PlayerChatLevelKey) < Level;

        /// <summary>Starts the count anew until midnight, at the present level.</summary>
        public void ResetCurTimes()
        {
            Preferences.SetInt(PlayerChatLevelKey, Level);
            quota.SetResetTime(Utils.secondsPerDay - (int)(Utils.getUnixTime_UTC_NOW() % Utils.secondsPerDay));
        }
    }

    extension(TimeIntervalFilter)
    {
        public static long GetCD(long secondsSinceLastLine) => TimeIntervalFilter.MinChatInterval - secondsSinceLastLine;

        public static bool ChatAlreadyCD(long secondsSinceLastLine) => TimeIntervalFilter.GetCD(secondsSinceLastLine) < 1;
    }
}
