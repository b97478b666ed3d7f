using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Quests.SecretAreas;

public static class SecretAreaActions
{
    /// <summary>All that can be found; the client has a place for each.</summary>
    private static readonly string[] LootTables = ["secret.heart", "secret.treasure", "secret.giant", "secret.guard"];

    [Action("MysteriesService.getStatus")]
    public static void GetStatus(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.SecretArea);
        var area = player.Section<SecretArea>();
        reply["ticket_id"] = SecretArea.Ticket;
        reply["reset_need_ticket"] = SecretArea.TicketsFor(player);
        reply["have_ticket"] = player.Section<Backpack>()[SecretArea.Ticket];
        reply["lose_times"] = area.Run?.Losses ?? 0;
        reply["can_lose"] = SecretRun.AllowedLosses;
        reply["attend_times"] = DailyTries.Used(player, SecretArea.Mode);
        reply["can_attend"] = SecretArea.RunsADay;
        reply["show_drops"] = Wire.List(LootTables.SelectMany(Loot.Preview).Select(chance => chance.Goods.Id).Distinct());
        reply["is_reward"] = area.Run == null ? 1 : 0;
    }

    /// <summary>Shows the board, and begins a run if there is none.</summary>
    [Action("MysteriesService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        var area = player.Section<SecretArea>();
        var run = area.Run ??= Begin(player);
        reply["ticket_id"] = SecretArea.Ticket;
        reply["ticket_have"] = player.Section<Backpack>()[SecretArea.Ticket];
        reply["lose_times"] = run.Losses;
        reply["can_lose"] = SecretRun.AllowedLosses;
        reply["drops"] = ItemMap(run.Gathered);
        reply["max_pos"] = SecretRun.Exit;
        reply["cur_pos"] = run.Position;
        reply["arrived_pos"] = run.Arrived;
        reply["grids"] = Wire.List(run.Ahead.Select(obstacle => new JsonObject
        {
            ["pos"] = obstacle.Cell,
            ["type"] = (int)obstacle.Kind,
            ["imgID"] = obstacle.Picture,
            ["rivalUid"] = obstacle.Rival,
            ["rivalArena"] = 0,
            ["drop"] = ItemMap(obstacle.Holds),
        }));
    }

    [Action("MysteriesService.move")]
    public static void Move(Request request, JsonObject reply) => RunOf(request).MoveTo(request.Int("target", most: SecretRun.Exit));

    [Versus("player", "childArena")]
    public static void MeetGuard(Request request, JsonObject reply)
    {
        var guard = RunOf(request).Next(isTreasure: false);
        Refusal.Unless(guard.Rival == request.Int("player"), QuestError.WayBarred);
        VersusActions.AddRival(request, Side.Of(request.Other(guard.Rival)), reply);
    }

    [Action("MysteriesService.battle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var run = RunOf(request);
        var guard = Side.Of(request.Other(run.Next(isTreasure: false).Rival));
        var outcome = Resolver.Fight(Side.Of(request.Player, Parties.Chosen(request)), guard, Rules.Usual, request.Random.Next());
        reply["battle"] = LastBattle.Keep(request.Player, outcome);
        (reply["rivalName"], reply["winner"]) = (guard.Name, outcome.Won ? "self" : "rival");
        if (outcome.Won)
        {
            run.Pass();
            return;
        }

        run.Losses++;
        request.Hint("battle.lost");
    }

    [Action("MysteriesService.openTreasure")]
    public static void OpenTreasure(Request request, JsonObject reply)
    {
        var run = RunOf(request);
        run.Next(isTreasure: true);
        run.Pass();
    }

    /// <summary>Ends the run. Whoever was thrown out keeps half of each count, rounded up.</summary>
    [Action("MysteriesService.drawAllRewards")]
    public static void Settle(Request request, JsonObject reply)
    {
        var player = request.Player;
        var run = RunOf(request);
        player.Give([.. run.Gathered.Select(goods => run.IsLost ? goods with { Count = (goods.Count + 1) / 2 } : goods)]);
        if (run.Gathered.Length > 0)
            player.Did(Deed.SecretAreaExplored);
        player.Section<SecretArea>().Run = null;
    }

    private static SecretRun RunOf(Request request) => request.Player.Section<SecretArea>().Run ?? throw new Refusal(QuestError.NoRun);

    private static SecretRun Begin(Player player)
    {
        player.Require(Feature.SecretArea);
        int tickets = SecretArea.TicketsFor(player);
        DailyTries.Take(player, SecretArea.Mode, SecretArea.RunsADay);
        if (tickets > 0)
            player.Pay(Goods.Item(SecretArea.Ticket, tickets));
        return SecretRun.Lay(player);
    }

    private static JsonObject ItemMap(IEnumerable<Goods> items) => Wire.Map(items, item => item.Id, item => item.Count);
}
