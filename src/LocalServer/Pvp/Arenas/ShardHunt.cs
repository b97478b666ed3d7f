namespace LocalServer.Pvp.Arenas;

/// <summary>For a while arena victories bring card shards, and those who gather the most get more.</summary>
public static class ShardHunt
{
    public const string Key = "arena.shards";
    public const int Shard = 10064;

    [Action("ArenaService.getSpecialRankList")]
    public static void GetRanking(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Arena);
        var board = Board.Of(request, Key);
        ArenaRecords.DescribeRanking(request.Player, board.Rank(), reply);
        reply["specialItemId"] = Shard;
        reply["specialItemCountdown"] = board.SecondsLeft;
        reply["rewards"] = new JsonObject { ["rank"] = ArenaRecords.RankTiers(board, request) };
    }

    /// <summary>Adds the hunt to the list of arenas while it runs.</summary>
    internal static void Announce(Turn turn, JsonObject reply)
    {
        if (Calendar.At(Key, turn.Now) is { IsRunning: true } hunt)
            (reply["specialItemId"], reply["specialItemCountdown"]) = (Shard, hunt.Left(turn.Now));
    }

    /// <summary>Gives this many shards while it runs, and says so in a battle's reply.</summary>
    internal static void Drop(Player player, int count, JsonObject reply)
    {
        if (!Calendar.At(Key, player.Now).IsRunning)
            return;
        player.Give(Goods.Item(Shard, count));
        Board.Of(player.Turn, Key).Add(player.Uid, count);
        reply["specialItems"] = new JsonObject { ["itemId"] = Shard, ["points"] = count };
    }
}
