using LocalServer.Cards;
using LocalServer.Shop.Offers;

namespace LocalServer.Home;

public static class HomeActions
{
    /// <summary>What the home screen shows. Subsystems add their badges and count-downs themselves.</summary>
    [Action("UserService.loadInfo", DuringHumanCheck = true)]
    public static void LoadInfo(Request request, JsonObject reply)
    {
        var profile = request.Player.Section<Profile>();
        reply["mainMenuBg"] = profile.Clan == (int)Clan.Demon ? "aniBG_0" : "";
        reply["eventInfo"] = new JsonArray();
        request.Player.Fill(SharedRecord.Home, reply);
        EventColumn.Shorten(request.Player, reply);
        // Beginners need their cards, and nobody to remind them every day that they could take some apart.
        if (request.Player.Section<Progress>().Level < Shopper.LevelOfPopUps)
            reply["sacrificeLeft"] = 0;
        request.SendPlayerInfo();
    }

    [Action("SubscriptionPackService.get")]
    public static void GetPack(Request request, JsonObject reply) =>
        reply["info"] = new JsonArray(request.Player.Section<SubscriptionPack>().Describe(request.Player));

    [Action("SubscriptionPackService.claim")]
    public static void ClaimPack(Request request, JsonObject reply)
    {
        var pack = request.Player.Section<SubscriptionPack>();
        var reward = pack.Claim(request.Player, request.Int("packId"));
        reply["rewards"] = new JsonArray(RewardRecord.Entry(request.World, reward));
        reply["subPack"] = pack.State(request.Player);
    }
}
