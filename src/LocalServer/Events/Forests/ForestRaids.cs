using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Events.Forests;

/// <summary>Raids on others in the same forest. The winner takes a cache that the rival has found; nobody's basket gets lighter.</summary>
public static class ForestRaids
{
    private const int RivalsOffered = 6, FindsInCache = 2;

    [Action("ForestCollectService.enterBattle")]
    public static void FindRivals(Request request, JsonObject reply)
    {
        var player = request.Player;
        var camp = ForestCamp.Of(request);
        var trip = RunningTrip(request, camp);
        var forest = Woodland.Named(trip.Forest);
        var party = PartyOf(player);
        int strength = Rivals.StrengthFor(Rivals.InGear(player, party.Strength, party), Difficulty.Normal);

        trip.Prey = Rivals.Near(player, strength, RivalsOffered, face => Explores(request, face, forest))
            .ToDictionary(face => face.Uid, _ => Goods.Sum(forest.Search(player.Random, FindsInCache)));
        reply["randomPlayers"] = Wire.Map(trip.Prey, prey => prey.Key, prey => new JsonObject(
            prey.Value.Select(goods => KeyValuePair.Create(goods.Kind, (JsonNode?)goods.Count))));
        Describe(request.Player, camp, reply);
    }

    [Action("ForestCollectService.battle")]
    public static void Raid(Request request, JsonObject reply)
    {
        var (player, rivalUid) = (request.Player, request.Int("rivalUid"));
        var camp = ForestCamp.Of(request);
        Refusal.Unless(RunningTrip(request, camp).Prey.Remove(rivalUid, out var cache), ForestError.RivalGone);
        Refusal.Unless(camp.RaidsSpent < ForestCamp.MostRaids, ForestError.NoRaidsLeft);
        camp.RaidsSpent++;

        var rival = request.Neighbour(rivalUid);
        var outcome = Resolver.Fight(Side.Of(player, PartyOf(player)), Side.Of(rival, PartyOf(rival)), Rules.Usual, player.Random.Next());
        reply["battle"] = LastBattle.Keep(player, outcome);
        if (outcome.Won)
        {
            camp.Wins++;
            player.Give(cache);
            reply["reward"] = Goods.Text(cache);
        }
        else
        {
            camp.Losses++;
        }

        reply["forestBattle"] = Counters(camp);
    }

    [Action("ForestCollectService.spendGemTimes")]
    public static void BuyRaid(Request request, JsonObject reply)
    {
        var camp = ForestCamp.Of(request);
        Refusal.Unless(camp.Trip?.Ends >= request.Now, ForestError.ExplorationOver);
        Refusal.Unless(camp.RaidsSpent >= ForestCamp.MostRaids, ForestError.RaidsLeft);
        request.Player.Pay(Goods.Gems(ForestCamp.RaidPrice(request.Player)));
        request.Player.Section<Today>().Count(ForestCamp.RaidsBought);
        camp.RaidsSpent--;
        Describe(request.Player, camp, reply);
    }

    private static ForestTrip RunningTrip(Request request, ForestCamp camp)
    {
        var trip = camp.TripOf(request);
        Refusal.Unless(request.Now <= trip.Ends, ForestError.ExplorationOver);
        return trip;
    }

    /// <summary>Each inhabitant has a favourite forest, and is always there.</summary>
    private static bool Explores(Turn turn, Face face, Woodland forest) => face.IsInhabitant
        ? face.Uid % Woodland.All.Count + 1 == forest.Id
        : turn.Other(face.Uid).Section<ForestCamp>().Trip?.Forest == forest.Type;

    private static Party PartyOf(Player player) => ForestCamp.PartyOf(player) ?? Parties.Current(player);

    private static void Describe(Player player, ForestCamp camp, JsonObject reply)
    {
        reply["forestBattle"] = Counters(camp);
        reply["nextSpendGem"] = ForestCamp.RaidPrice(player);
    }

    private static JsonObject Counters(ForestCamp camp) => new()
    {
        ["total"] = camp.RaidsSpent,
        ["totalWin"] = camp.Wins,
        ["totalLose"] = camp.Losses,
        ["recoverNumberTime"] = camp.CountsFrom,
    };
}
