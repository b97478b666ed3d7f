using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Pvp.Arenas;

/// <summary>A battle in an arena, and the might that it brings.</summary>
public static class ArenaFight
{
    private const int MightForDefeat = 5;
    private const int MightPerSurvivor = 3;

    [Versus("player", "bigArena", "childArena")]
    public static void Meet(Request request, JsonObject reply)
    {
        var (_, rival) = Find(request, Arena.Of(request), "player");
        VersusActions.AddRival(request, Side.Of(request.Neighbour(rival.Uid)), reply);
    }

    [Action("ArenaService.battle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var arena = Arena.Of(request);
        var (run, rival) = Find(request, arena, "rival");
        ArenaPrice.Pay(player, run.PriceOn(request.Today, arena.Rules));
        (run.BattlesOfDay, run.Day) = (run.BattlesOn(request.Today) + 1, request.Today);

        var outcome = Play(request, rival.Uid, reply);
        reply["battle"] = LastBattle.Keep(player, outcome);
        var gain = outcome.Won ? Win(player, run, rival, outcome) : Lose(run);
        rival.Won = outcome.Won;
        player.Did(Deed.ArenaFought);
        AddMight(request, arena, run, gain.Total);
        reply["thirdResult"] = gain.ToJson();
        if (outcome.Won)
            ShardHunt.Drop(player, rival.Grade, reply);
    }

    /// <summary>A battle against somebody of the player's strength that counts for nothing.</summary>
    [Action("PVPService.simulator")]
    public static void Simulate(Request request, JsonObject reply) =>
        reply["battle"] = Play(request, Rivals.For(request.Player, Difficulty.Normal)[0].Uid, reply).Record;

    private static (ArenaRun Run, ArenaRun.Rival Rival) Find(Request request, Arena arena, string parameter)
    {
        var run = arena.RequireRun(request.Player);
        int uid = request.Int(parameter);
        Refusal.Unless(run.BattlesOn(request.Today) < arena.Rules.Battles, ArenaError.NoBattlesLeft);
        return (run, run.Rivals.Find(rival => rival.Uid == uid && rival.Won == null) ?? throw new Refusal(ArenaError.NoSuchRival));
    }

    private static Outcome Play(Request request, int rivalUid, JsonObject reply)
    {
        var rival = Side.Of(request.Neighbour(rivalUid));
        var outcome = Resolver.Fight(Side.Of(request.Player, Parties.Chosen(request)), rival, Rules.Usual, request.Random.Next());
        (reply["rivalName"], reply["winner"]) = (rival.Name, outcome.Won ? "self" : "rival");
        return outcome;
    }

    private static Gain Win(Player player, ArenaRun run, ArenaRun.Rival rival, Outcome outcome)
    {
        var career = player.Section<ArenaCareer>();
        int percent = career.StreakBonus(run.Streak, player.Now);
        run.Wins++;
        run.Streak++;
        player.Did(Deed.ArenaWon);
        player.Did(Deed.ArenaStreakReached, run.Streak);
        return new Gain(
            rival.Worth(), MightPerSurvivor * outcome.SelfHealth.Count(health => health > 0), percent, career.Draw(rival.Worth(), player.Now));
    }

    private static Gain Lose(ArenaRun run)
    {
        run.Losses++;
        run.Streak = 0;
        return new Gain(MightForDefeat, Survivors: 0, StreakPercent: 0, FromPool: 0);
    }

    private static void AddMight(Request request, Arena arena, ArenaRun run, int might)
    {
        var board = arena.Board!;
        board.Add(request.Player.Uid, might);
        int total = board.ScoreOf(request.Player.Uid);
        foreach (var tier in arena.Rules.Tiers.Where(tier => tier.Might > run.PaidUpTo && tier.Might <= total))
        {
            request.Player.Give(tier.Rewards);
            request.Hint("arena.tier.reached", new TextKey(tier.NameKey));
        }

        run.PaidUpTo = total;
    }

    private sealed record Gain(int Base, int Survivors, int StreakPercent, int FromPool)
    {
        public int Total => Base + Survivors + ForStreak + FromPool;

        private int ForStreak => (Base + Survivors) * StreakPercent / 100;

        public JsonArray ToJson() =>
            [
                Row("basePoint", Base), Row("dominationPoints", Survivors),
                Row("bonus", ForStreak), Row("mightPool", FromPool), Row("totalPoints", Total),
            ];

        private JsonObject Row(string type, int points) => new() { ["type"] = type, ["point"] = points, ["streakBonus"] = StreakPercent };
    }
}
