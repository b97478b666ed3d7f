namespace LocalServer.Players;

public static class LoginBonusActions
{
    [Action("GameService.getLoginRewards", DuringHumanCheck = true)]
    public static void GetLoginRewards(Request request, JsonObject reply) =>
        reply["newLoginReward"] = request.Player.Section<LoginBonus>().Describe(request.Player);

    [Action("GameService.getReward", DuringHumanCheck = true)]
    public static void GetReward(Request request, JsonObject reply)
    {
        var rewards = request.Player.Section<LoginBonus>().Take(request.Player);
        reply["secretReward"] = RewardRecord.Set(request.World, rewards);
    }

    /// <summary>No reward waits here: all of them come with the login bonus.</summary>
    [Action("LoginService.getLoginStatus", DuringHumanCheck = true)]
    public static void GetLoginStatus(Request request, JsonObject reply)
    {
        reply["status"] = new JsonObject
        {
            ["times"] = request.Player.Section<LoginBonus>().DaysTaken,
            ["llt"] = request.Player.Section<Profile>().LastSignIn,
        };
        reply["gds"] = new JsonArray();
        reply["rewards"] = new JsonArray();
    }
}
