using LocalServer.Inventory;

namespace LocalServer.Pvp.Arenas;

public static class ArenaActions
{
    /// <summary>The client counts whole seconds, and may call a refresh free a moment early.</summary>
    private const int RefreshGrace = 2;

    /// <summary>Those that the player can enter now come first.</summary>
    [Action("ArenaService.getBigArena")]
    public static void GetList(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Arena);
        reply["bigArenaId"] = Arena.ListId;
        reply["bigArenaName"] = ArenaRecords.Text(request, "arena.all.name");
        reply["bigDesc"] = ArenaRecords.Text(request, "arena.all.desc");
        reply["children"] = Wire.List(Arena.Listed(request)
            .OrderBy(arena => (!arena.Rules.Admits(player), !arena.IsOpen))
            .Select(arena => ArenaRecords.Describe(request, arena)));
        reply["mightPool"] = ArenaRecords.DescribePool(player);
        ShardHunt.Announce(request, reply);
    }

    /// <summary>An arena that has ended still shows how the player did.</summary>
    [Action("ArenaService.enterSmallArena")]
    public static void Enter(Request request, JsonObject reply)
    {
        var arena = Arena.Of(request);
        if (!arena.HasEnded)
            arena.Enter(request.Player);
        ArenaRecords.DescribeRoom(request, arena, reply);
    }

    [Action("ArenaService.refreshSmallArena")]
    public static void Refresh(Request request, JsonObject reply)
    {
        var arena = Arena.Of(request);
        var run = arena.RequireRun(request.Player);
        if (run.UntilFreeRefresh(request.Now) > RefreshGrace)
            request.Player.Pay(Goods.Gems(ArenaRun.RefreshGems));
        arena.DrawRivals(request.Player, run);
        ArenaRecords.DescribeRoom(request, arena, reply);
    }

    [Action("ArenaService.getRankList")]
    public static void GetRanking(Request request, JsonObject reply) =>
        ArenaRecords.DescribeRanking(request.Player, Arena.Of(request).Board?.Rank() ?? Ranking.Of([]), reply);

    [Action("ArenaService.useItem")]
    public static void UseItem(Request request, JsonObject reply)
    {
        var player = request.Player;
        Arena.Of(request).RequireRun(player);
        Refusal.Unless(request.Int("itemId") == ArenaCareer.EmberItem, ItemError.NotUsable);
        player.Pay(Goods.Item(ArenaCareer.EmberItem));
        ArenaCareer.LightEmber(player, player.World.Item(ArenaCareer.EmberItem)!, count: 1);
        player.Did(Deed.ItemUsed, subject: ArenaCareer.EmberItem);
        reply["chainEnd"] = player.Section<ArenaCareer>().EmberLeft(request.Now);
    }
}
