using LocalServer.Decks;
using LocalServer.Home;

namespace LocalServer.Events.Forests;

/// <summary>Setting a party, sending it into a forest and taking what it has found.</summary>
public static class ForestActions
{
    private const string Closing = "forest.close";
    private const int HomeIcon = 3;

    [Action("ForestCollectService.getcollectInfo")]
    public static void GetInfo(Request request, JsonObject reply)
    {
        var player = request.Player;
        var camp = ForestCamp.Of(request);
        var period = Calendar.At(ForestCamp.Event, request.Now);
        reply["isPartyNotSaved"] = ForestCamp.PartyOf(player) == null ? 1 : 0;
        reply["config"] = new JsonObject
        {
            ["start"] = period.Start,
            ["end"] = period.End,
            ["outputInterval"] = ForestTrip.IntervalMinutes,
            ["collectTime"] = ForestTrip.CollectMinutes,
            ["predatoryTimes"] = ForestCamp.MostRaids,
            ["timesRecoveryTime"] = ForestCamp.RecoveryMinutes,
            ["ticket"] = Goods.Item(ForestCamp.Ticket).ToString(),
            ["forest"] = Wire.List(Woodland.All.Select(forest => forest.ToJson())),
        };
        if (camp.Trip is not { } trip)
            return;

        var exploration = new JsonObject
        {
            ["status"] = 1, ["updateStatuesTime"] = trip.Started, ["reward"] = Goods.Text(trip.Gathered(request.Now)),
        };
        reply["forestPlayerInfo"] = new JsonObject { [trip.Forest] = exploration };
    }

    [Action("ForestCollectService.setCollectInfo")]
    public static void Explore(Request request, JsonObject reply)
    {
        var player = request.Player;
        var camp = ForestCamp.Of(request);
        Refusal.Unless(camp.Trip == null, ForestError.StillExploring);
        Refusal.Unless(ForestCamp.PartyOf(player) != null, ForestError.NoParty);
        Refusal.Unless(player.Has(Goods.Item(ForestCamp.Ticket)), ForestError.NoTicket);

        player.Pay(Goods.Item(ForestCamp.Ticket));
        camp.Trip = ForestTrip.Into(Woodland.Named(request.Text("forestType")), player);
        player.Did(Deed.GamePlayed, subject: HomeIcon);
        GetInfo(request, reply);
    }

    [Action("ForestCollectService.claimReward")]
    public static void Claim(Request request, JsonObject reply)
    {
        var camp = ForestCamp.Of(request);
        var trip = camp.TripOf(request);
        Refusal.Unless(request.Now >= trip.Ends, ForestError.StillExploring);
        camp.Trip = null;
        request.Player.Give([.. trip.Finds]);
        reply["reward"] = Goods.Text(trip.Finds);
    }

    [Action("ForestCollectService.editParty")]
    public static void SaveParty(Request request, JsonObject reply)
    {
        var player = request.Player;
        Refusal.Unless(ForestCamp.Of(request).Trip == null, ForestError.StillExploring);
        Parties.Keep(player, ForestCamp.Event, Parties.Parse(player, request.Text("deck")));

        // Nobody explores without a party, so this covers the exploration as well.
        request.Agenda.Plan(Calendar.At(ForestCamp.Event, request.Now).End, Closing, player.Uid);
    }

    [Action("ForestCollectService.getForestCards")]
    public static void GetCards(Request request, JsonObject reply)
    {
        var player = request.Player;
        PartyActions.Describe(player, ForestCamp.PartyOf(player) ?? Parties.Current(player), reply);
    }

    [OnAgenda(Closing)]
    public static void Close(Turn turn, AgendaEntry entry) => BreakCamp(turn.Other(entry.Id));

    /// <summary>Frees the party's cards and mails the basket. The ticket was paid for a whole exploration, so the basket is full.</summary>
    [OnLeaving]
    public static void BreakCamp(Player player)
    {
        var camp = player.Section<ForestCamp>();
        Mail.Send(player, ForestCamp.Event, camp.Trip?.Finds ?? []);
        camp.Trip = null;
        Parties.Release(player, ForestCamp.Event);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.Events, ForestCamp.Event, HomeIcon);

    [Moment("forest.exploring")]
    public static void Exploring(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Events));
        journey.WaitFor(ForestCamp.Event);
        journey.Post("ForestCollectService.editParty", ("deck", journey.Ask(player => string.Join(',', Parties.Current(player).Gids))));
        journey.Post("ForestCollectService.setCollectInfo", ("forestType", Woodland.All[0].Type));
        journey.Wait(ForestTrip.CollectMinutes / 2 * Calendar.Minute);
    }

    [Moment("forest.finished")]
    public static void Finished(Journey journey)
    {
        Exploring(journey);
        journey.Wait(ForestTrip.CollectMinutes * Calendar.Minute);
    }
}
