using LocalServer.Battle;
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
        bool isFirst = stage == TutorialStage.First && !TutorialStage.IsFinished(profile, stage);
        if (isFirst)
        {
            profile.Clan = clan;
            StartingGoods.SuitClan(request.Player);
        }

        var packed = TutorialStage.Finish(request.Player, stage);
        int gold = Spoils.Sum(packed, PlayerValue.Gold), gems = Spoils.Sum(packed, PlayerValue.Gems);
        if (isFirst && gems > 0)
            request.Hint("fte.home.packed", gold, gems);
        else if (isFirst)
            request.Hint("fte.home.packed_again", gold);
        else if (packed.Length > 0)
            request.Hint("fte.reward", string.Join(", ", packed.Select(goods => $"{goods.Count} {NameOf(goods, request)}")));
        reply["FTEId"] = stage;
        request.SendPlayerInfo();
    }

    private static string NameOf(Goods goods, Request request) =>
        request.World.TextOf(goods.Type == GoodsType.Value ? $"vitem.name_{goods.Type:D}.sub_{goods.Id}" : $"item.name.{goods.Id}", request.Language);
}
