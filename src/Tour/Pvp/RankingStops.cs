using LocalServer.Deeds;
using LocalServer.Players;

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

    private static Visit Tab(Visit visit, string key)
    {
        Levels(visit);
        return visit.Tap($"@leader.{key}.tab").WaitFor($"@leader.{key}.score");
    }
}
