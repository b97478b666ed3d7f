using LocalServer.Decks;

namespace LocalServer.Pvp.Duels;

/// <summary>What a player does in the duels.</summary>
public static class DuelActions
{
    /// <summary>Whether one of the two has changed level since the lists were sent, and if so, who.</summary>
    [Action("DuelService.getUserRanking")]
    public static void CheckLevels(Request request, JsonObject reply)
    {
        var player = Duellist(request);
        var rival = request.Neighbour(request.Int("rivalId"));
        var own = Knight.Of(request, player.Uid);
        bool differ = own.Level != Knight.Look(request, rival.Uid).Level;
        bool isOwnNews = differ && own.Level != own.ListedLevel;
        own.ListedLevel = own.Level;
        reply["Predicate"] = differ;
        reply["userinfo"] = Contender.Of(isOwnNews ? player : rival).ToJson();
        if (differ)
            request.Hint("duel.level_changed");
    }

    [Action("DuelService.challenge")]
    public static void Challenge(Request request, JsonObject reply)
    {
        var player = Duellist(request);
        var rival = request.Neighbour(request.Int("rival"));
        Refusal.Unless(DuelHall.ChallengesLeft(player) > 0, DuelError.NoChallengesLeft);
        player.Section<Today>().Count(DuelHall.Challenges);
        var stake = new Stake(request.Int("gems"), request.Int("gold"));
        if (rival.IsInhabitant)
            DuelHabits.CheckWinnings(player, stake);
        DuelHabits.ExpectAnswer(request, DuelHall.Challenge(player, rival, stake, PartyOf(request)));

        reply["beChallenger"] = Contender.Of(rival).ToJson();
        reply["challengeCount"] = DuelHall.ChallengesLeft(player);
        request.Hint("duel.thrown");
    }

    [Action("DuelService.toFight")]
    public static void Accept(Request request, JsonObject reply)
    {
        var player = Duellist(request);
        int challenger = request.Int("rival");
        var duel = DuelHall.Open(request).Find(
            duel => duel.Stage == Duel.Stages.Offered && duel.Challenger.Uid == challenger && duel.Rival.Uid == player.Uid)
            ?? throw new Refusal(DuelError.NoSuchChallenge);
        DuelHall.Accept(player, duel, PartyOf(request));
        reply["challs"] = new JsonArray(duel.AsChallenge(player));
    }

    [Action("DuelService.betting")]
    public static void Bet(Request request, JsonObject reply)
    {
        var player = Duellist(request);
        var duel = request.Find<Duel>(request.Int("matchId")) ?? throw new Refusal(DuelError.TooLate);
        DuelHall.Bet(player, duel, request.Int("rivalId"), new Stake(request.Int("batGemCount"), request.Int("batGoldCount")));
        reply["games"] = new JsonArray(duel.AsMatch(player));
    }

    /// <summary>The sender, or a refusal below the duels' level.</summary>
    internal static Player Duellist(Request request)
    {
        request.Player.Require(Feature.Duels);
        return request.Player;
    }

    private static Party PartyOf(Request request) =>
        Parties.Parse(request.Player, string.Join(',', request.Json<int[]>("deckInfoStr").Select(gid => gid == 0 ? Party.NoCard : gid)));
}
