using LocalServer.Cards;

namespace LocalServer.Home;

public static class TutorialActions
{
    /// <summary>The first stage ends with the choice of a clan, which is for good.</summary>
    [Action("UserService.completeFTE", DuringHumanCheck = true)]
    public static void CompleteStage(Request request, JsonObject reply)
    {
        int stage = request.Int("FTEId");
        int clan = request.Int("clan", least: (int)Clan.Valmoor, most: (int)Clan.Zidar);
        var profile = request.Player.Section<Profile>();
        if (stage == TutorialStage.First && !TutorialStage.IsFinished(profile, stage))
        {
            profile.Clan = clan;
            StartingGoods.SuitClan(request.Player);
            request.Hint("fte.home.packed");
        }

        TutorialStage.Finish(request.Player, stage);
        reply["FTEId"] = stage;
        request.SendPlayerInfo();
    }
}
