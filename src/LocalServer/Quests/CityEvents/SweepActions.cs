namespace LocalServer.Quests.CityEvents;

public static class SweepActions
{
    private const string Ending = "sweep.end";

    /// <summary>The client shows a sweep in place of the map until its cards are collected.</summary>
    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (player.Section<Sweep>() is { State: not Sweep.Stage.Ready } sweep)
            worldMap["sweep"] = new JsonObject { ["sweepstate"] = (int)sweep.State, ["eventId"] = sweep.EventId };
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => home["sec2CeSweepingEnd"] = player.Section<Sweep>().SecondsLeft(player.Now);

    /// <summary>A sweep that was begun is shown even when its event is over.</summary>
    [Action("CityEventService.enterSweepingInfo")]
    public static void Enter(Request request, JsonObject reply)
    {
        var sweep = request.Player.Section<Sweep>();
        var plans = SweepPlan.All;
        if (sweep.State == Sweep.Stage.Ready)
        {
            if (CityEvent.Named(request, "eventId", reply) is not { } fair)
                return;
            plans = [.. plans.Where(plan => plan.EndsWithin(fair))];
            Refusal.Unless(plans.Count > 0, QuestError.SweepTooLong);
        }

        sweep.Told = sweep.GatheredAt(request.Now);
        (reply["sweepstate"], reply["plan"], reply["remainTime"]) = ((int)sweep.State, sweep.Plan, sweep.SecondsLeft(request.Now));
        (reply["scoreId"], reply["rewards"]) = (CityEvent.ScoreItem, sweep.Told.ToJson());
        reply["config"] = Wire.List(plans.Select(plan => plan.ToJson()));
    }

    [Action("CityEventService.startSweeping")]
    public static void Start(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "eventId", reply) is not { } fair)
            return;

        var player = request.Player;
        var sweep = player.Section<Sweep>();
        var plan = SweepPlan.Of(request.Int("plan"));
        Refusal.Unless(sweep.State == Sweep.Stage.Ready, QuestError.AlreadySweeping);
        Refusal.Unless(plan.EndsWithin(fair), QuestError.SweepTooLong);
        player.Pay(plan.Price);

        (sweep.State, sweep.EventId, sweep.Plan) = (Sweep.Stage.Sweeping, fair.Id, plan.Id);
        (sweep.Start, sweep.End) = (request.Now, request.Now + plan.Seconds);
        (sweep.Haul, sweep.Told) = (plan.Draw(player.Random), SweepHaul.Nothing);
        request.Agenda.Plan(sweep.End, Ending, player.Uid);
        reply["sweepstate"] = (int)sweep.State;
    }

    [Action("CityEventService.getSweepingInfo")]
    public static void Poll(Request request, JsonObject reply)
    {
        var sweep = Begun(request);
        var gathered = sweep.GatheredAt(request.Now);
        (reply["sweepstate"], reply["remainTime"]) = ((int)sweep.State, sweep.SecondsLeft(request.Now));
        (reply["newRewards"], reply["haveRewards"]) = (gathered.Beyond(sweep.Told).ToJson(), gathered.ToJson());
        sweep.Told = gathered;
    }

    [Action("CityEventService.stopSweeping")]
    public static void Stop(Request request, JsonObject reply)
    {
        var sweep = Begun(request);
        if (sweep.State == Sweep.Stage.Sweeping)
            sweep.Complete(request.Player);
        (reply["sweepstate"], reply["rewards"]) = ((int)sweep.State, sweep.Haul.ToJson());
    }

    [Action("CityEventService.getSweepingRewards")]
    public static void Collect(Request request, JsonObject reply)
    {
        var sweep = request.Player.Section<Sweep>();
        Refusal.Unless(sweep.State == Sweep.Stage.Completed, ErrorCode.NothingToClaim);
        sweep.Haul.GiveCards(request.Player);
        (sweep.State, sweep.Haul) = (Sweep.Stage.Ready, SweepHaul.Nothing);

        // Only to tell the client whether there are areas to return to.
        CityEvent.Named(request, "eventId", reply);
    }

    [OnAgenda(Ending)]
    public static void End(Turn turn, AgendaEntry entry)
    {
        var player = turn.Other(entry.Id);
        if (player.Section<Sweep>() is { State: Sweep.Stage.Sweeping } sweep)
            sweep.Complete(player);
    }

    private static Sweep Begun(Request request) =>
        request.Player.Section<Sweep>() is { State: not Sweep.Stage.Ready } sweep ? sweep : throw new Refusal(QuestError.NoRun);
}
