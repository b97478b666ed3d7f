namespace Game.Player.Achievements;

/// <summary>Lists and claims achievements.</summary>
[StartupModel(35)]
public class AchievementProxy() : BaseProxy(NAME)
{
    public const string NAME = "achievement_proxy";

    public void GetAchievements() => Post<AchievementVO>(
        GenDic("AchieveService.getAchieve", RequestConsts.Gateway), reply => SendNotification(ApplicationFacade.MODULE_ACHIEVEMENT, reply));

    /// <param name="answered">Hears whether the reward was paid; false also when no answer came.</param>
    public void ClaimAchievements(int id, Action<bool> answered)
    {
        Dictionary<string, string?> form = GenDic("AchieveService.getAchieveReward", RequestConsts.Gateway);
        form["id"] = Utils.IntToString(id);
        Post<AchievementClaimVO>(form, reply => answered(reply.success), Refused, noAnswer: () => answered(false));

        bool Refused(object reply)
        {
            answered(false);
            return true;
        }
    }
}
