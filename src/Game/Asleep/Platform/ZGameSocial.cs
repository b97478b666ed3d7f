namespace Game.Asleep.Platform;

/// <summary>The older way to the game service. The bridge has one listener, so this goes through <see cref="GoogleGameCenter"/>.</summary>
public static class ZGameSocial
{
    public static event Action<string, bool>? OnlineStatus
    {
        add => Center.OnlineStatus += value;
        remove => Center.OnlineStatus -= value;
    }

    public static bool ConnectFailed => Center.ConnectFailed;

    public static bool HasStarted => Center.HasStarted;

    private static GoogleGameCenter Center => GoogleGameCenter.Instance;

    public static bool IsAuthenticated() => Center.IsAuthenticated();

    public static void Authenticate(bool force)
    {
        if (force || (!IsAuthenticated() && !HasStarted))
            Center.ManualAuthenticate();
    }

    public static void ShowGamecenter() => Center.ShowGamecenter();

    public static void ShowLeaderboard() => Center.ShowLeaderboard();

    public static void ShowAchievement() => Center.ShowAchievement();

    public static void UpdateScore(long score, string categoryID) => Center.UpdateScore(score, categoryID);

    public static void UpdateAchievement(string achievmentId, int percent) => Center.UpdateAchievement(achievmentId, Math.Clamp(percent, 0, 100));
}
