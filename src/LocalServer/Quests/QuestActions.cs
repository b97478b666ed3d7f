namespace LocalServer.Quests;

/// <summary>The world map and the areas of its cities.</summary>
public static class QuestActions
{
    private const int Unfinished = 0, Claimed = 1, Unclaimed = 2;

    /// <summary>"id" is the map set.</summary>
    [Action("QuestService.getMaps")]
    public static void GetMaps(Request request, JsonObject reply)
    {
        var player = request.Player;
        string set = request.Text("id");
        Refusal.Unless(set is QuestMap.NormalSet or QuestMap.NightmareSet, ErrorCode.NotThere);
        if (set == QuestMap.NightmareSet)
            player.Require(Feature.Nightmare);

        FillMap(player, set, reply);
        reply["bossList"] = player.Section<BossList>().Describe(player);
        reply["QuestModeLockedFlag"] = NightmareFlag(player);
    }

    [Action("QuestService.getAreas")]
    public static void GetAreas(Request request, JsonObject reply)
    {
        var map = QuestMap.Open(request.Player, request.Text("id"));
        Describe(request.Player, map, reply);
        var log = request.Player.Section<QuestLog>();
        if (log.JustFinished != map.Id)
            return;
        reply["cityCompleting"] = true;
        log.JustFinished = null;
    }

    [Action("QuestService.claimFullReward")]
    public static void ClaimReward(Request request, JsonObject reply)
    {
        var player = request.Player;
        var map = QuestMap.Open(player, request.Text("id"));
        var log = player.Section<QuestLog>();
        Refusal.Unless(!log.ClaimedMaps.Contains(map.Id), ErrorCode.AlreadyClaimed);
        Refusal.Unless(log.HasCompleted(map), ErrorCode.NothingToClaim);

        log.ClaimedMaps.Add(map.Id);
        player.Give([.. map.Reward]);
        Describe(player, map, reply);
    }

    /// <summary>The list "maps" of a map set with what other modes put on it, for replies that draw the world map again.</summary>
    public static JsonArray Maps(Player player, string set) => FillMap(player, set, [])["maps"]!.DeepClone().AsArray();

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        home["QuestModeLockedFlag"] = NightmareFlag(player);
        home["cur_region"] = QuestMap.All.Last(map => map.Set == QuestMap.NormalSet && map.IsOpenTo(player)).Number;
    }

    private static int NightmareFlag(Player player) => player.HasUnlocked(Feature.Nightmare) ? 1 : 0;

    private static JsonObject FillMap(Player player, string set, JsonObject record)
    {
        record["maps"] = Wire.List(QuestMap.All.Where(map => map.Set == set).Select(map => map.ToJson(player)));
        return player.Fill(set == QuestMap.NightmareSet ? SharedRecord.NightmareMap : SharedRecord.WorldMap, record);
    }

    private static void Describe(Player player, QuestMap map, JsonObject reply)
    {
        var log = player.Section<QuestLog>();
        reply["id"] = map.Id;
        reply["type"] = Walk.Road;
        reply["map"] = map.ToJson(player);
        reply["maps"] = Maps(player, map.Set);

        // The newest first, for that is the row which the client points at.
        reply["areas"] = Wire.List(log.Reached(map).Reverse().Select(quest => new Walk(player, quest).DescribeArea()));
        reply["bossList"] = player.Section<BossList>().Describe(player);
        reply["newCollectFullRewards"] = RewardRecord.Entries(player.World, map.Reward);
        reply["claimFullRewards"] = log.ClaimedMaps.Contains(map.Id) ? Claimed : log.HasCompleted(map) ? Unclaimed : Unfinished;
    }
}
