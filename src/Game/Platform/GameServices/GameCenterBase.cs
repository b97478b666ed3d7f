namespace Game.Platform.GameServices;

/// <summary>A platform's game service, with the player's identity, achievements and leaderboards. By itself: one that has nothing.</summary>
public class GameCenterBase : Component
{
    /// <summary>With the player's id there, and whether they are signed in.</summary>
    public event Action<string, bool>? OnlineStatus;

    public event Action<string, int>? ResponseAchievement;

    public event Action<string, int>? ResponseScore;

    public virtual bool IsAuthenticated() => false;

    public virtual void Authenticate() { }

    public virtual void ShowGamecenter() { }

    public virtual void ShowAchievement() { }

    public virtual void ShowLeaderboard() { }

    public virtual void UpdateScore(long score, string categoryID) { }

    public virtual void UpdateAchievement(string achievmentId, int percent) { }

    protected void CallbackOnlineStatus(string playerId, bool online) => OnlineStatus?.Invoke(playerId, online);

    protected void CallbackOnResponseAchievement(string achievementId, int percent) => ResponseAchievement?.Invoke(achievementId, percent);

    protected void CallbackOnResponseScore(string categoryId, int score) => ResponseScore?.Invoke(categoryId, score);

    protected override void Created() => Scenes.Keep(Object);
}
