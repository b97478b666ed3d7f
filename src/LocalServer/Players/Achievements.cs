namespace LocalServer.Players;

/// <summary>The achievements that the player was rewarded for.</summary>
public sealed class Achievements
{
    public SortedSet<int> Claimed { get; set; } = [];

    [Action("AchieveService.getAchieve")]
    public static void GetAll(Request request, JsonObject reply)
    {
        var player = request.Player;
        var claimed = player.Section<Achievements>().Claimed;
        reply["items"] = Wire.List(Achievement.All.Select(achievement => new JsonObject
        {
            ["ID"] = achievement.Id,
            ["DependencyAchievementID"] = achievement.After,
            ["CurrentStep"] = achievement.Goal.Progress(player),
            ["TotalStep"] = achievement.Goal.Total,
            ["Rewards"] = RewardRecord.List(achievement.Rewards),
            ["bClaimed"] = claimed.Contains(achievement.Id),
            ["imageName"] = $"achievement_{achievement.Goal.Deed}",
        }));
    }

    [Action("AchieveService.getAchieveReward")]
    public static void Claim(Request request, JsonObject reply)
    {
        var player = request.Player;
        int id = request.Int("id");
        var achievement = Achievement.All.FirstOrDefault(a => a.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        Refusal.Unless(achievement.Goal.IsReached(player), ErrorCode.NothingToClaim);
        Refusal.Unless(player.Section<Achievements>().Claimed.Add(id), ErrorCode.AlreadyClaimed);
        player.Give(achievement.Rewards);
        player.Did(Deed.AchievementClaimed);
        reply["ID"] = id;
        reply["bClaimSuccessfully"] = true;
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["haveNewAchievement"] = Achievement.All.Any(a =>
        !player.Section<Achievements>().Claimed.Contains(a.Id) && a.Goal.IsReached(player));
}
