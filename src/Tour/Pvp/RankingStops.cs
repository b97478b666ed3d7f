using System.Text.Json.Nodes;
using LocalServer.Deeds;
using LocalServer.Players;
using LocalServer.Rankings;

namespace Tour.Pvp;

public sealed class RankingStops
{
    [Stop("leaderboards")]
    private static void Levels(Visit visit) => visit.Menu("leaderboard").See<GeneralLeaderboard>();

    [Stop("leaderboards.arena")]
    private static void Arena(Visit visit) =>
        Tab(visit.Given(player => player.Did(Deed.ArenaWon, 450)), "wins").Tap("Myself/view").WaitFor("@leader.text.main.hidename");

    [Stop("leaderboards.cards")]
    private static void Cards(Visit visit) => Tab(visit, "cards");

    [Stop("leaderboards.deck", Player = StartingState.Settled)]
    private static void Deck(Visit visit) => Tab(visit.Given(player => player.Give(Goods.Of(PlayerValue.Level, 4))), "deck");

    [Stop("leaderboards.locked", Player = StartingState.Settled)]
    private static void Locked(Visit visit) =>
        visit.ExpectRefusal("LeaderboardService.getdefaultleaderboard").Menu("leaderboard").WaitFor("@common.ok");

    [Stop("ranking.rows")]
    private static void Rows(Visit visit) => visit.Show("Gallery/Ranking");

    [Stop("ranking.popup")]
    private static void PopUp(Visit visit) => Open(visit, RankRewardMediator.WorldBossConfig(), honour: 160);

    [Stop("ranking.popup.rewards")]
    private static void Rewards(Visit visit) => Open(visit, RankRewardMediator.RandomArenaConfig(), honour: 160).Tap("@ranking.rewards");

    [Stop("ranking.popup.unranked")]
    private static void Unranked(Visit visit) => Open(visit, RankRewardMediator.RandomArenaConfig(), honour: 0);

    private static Visit Open(Visit visit, RankRewardConfig config, int honour)
    {
        var reply = new JsonObject();
        visit.Given(player =>
        {
            var board = Board.Of(player.Turn, "duel.honour");
            board.Add(player.Uid, honour);
            board.Describe(player, reply);
        });
        return visit.Send(RankRewardMediator.SHOW_VIEW, config)
            .Send(RankRewardMediator.SET_CONTENT, Json.Read<RankRewardVo>(reply.ToJsonString()))
            .See<PlayerBattleRewardView>();
    }

    private static Visit Tab(Visit visit, string key)
    {
        Levels(visit);
        return visit.Tap($"@leader.{key}.tab").WaitFor($"@leader.{key}.score");
    }

    [Stop("ranking.tab")]
    private static void Tab(Visit visit) => visit.Show("Views/Rankings/RewardsTab");
}
