namespace Game.Player.Achievements;

/// <summary>Lists and claims achievements.</summary>
[StartupModel(35)]
public sealed class AchievementProxy() : Proxy(NAME)
{
    public const string NAME = "achievement_proxy";

    public void GetAchievements() => Ask<AchievementVO>(
        "AchieveService.getAchieve", [], reply => SendNotification(ApplicationFacade.MODULE_ACHIEVEMENT, reply));

    /// <param name="answered">Hears whether the reward was paid; also false when no answer came.</param>
    public void ClaimAchievements(int id, Action<bool> answered) => Ask<AchievementClaimVO>(
        "AchieveService.getAchieveReward", new() { ["id"] = Utils.IntToString(id) }, reply => answered(reply.success), () => answered(false));
}
