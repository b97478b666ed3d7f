using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Quests;

public static class BossActions
{
    private const int ExperiencePerLevel = 10, GoldPerLevel = 100, FriendPoints = 10;

    [Action("PVEService.getBossList")]
    public static void GetList(Request request, JsonObject reply) => reply["bossList"] = request.Player.Section<BossList>().Describe(request.Player);

    [BossBattle(BossList.Mode)]
    public static void Fight(Request request, Boss boss, JsonObject reply)
    {
        var player = request.Player;
        var party = Parties.Chosen(request);
        player.Pay(Goods.Of(PlayerValue.Mana, party.Cost));
        var outcome = boss.Fight(player, Side.Of(player, party));
        reply["battle"] = LastBattle.Keep(player, outcome);
        if (!outcome.Won)
            return;

        reply["rewards"] = Spoils.Give(player,
        [
            Goods.Of(PlayerValue.Experience, ExperiencePerLevel * boss.Level), Goods.Gold(GoldPerLevel * boss.Level),
            Goods.Of(PlayerValue.FriendPoints, FriendPoints), .. Loot.Roll("supplies", player.Random), .. Loot.Roll("cards.common", player.Random),
        ]);
    }
}
