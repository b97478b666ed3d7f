namespace LocalServer.Quests;

public static class QuestActions
{
    private const string Nightmare = "2";

    internal static int NightmareLevel => Unlocks.LevelOf(Feature.Nightmare);

    /// <summary>The world map. "id" is the map set: "0", or "2" in the nightmare.</summary>
    [Action("QuestService.getMaps")]
    public static void GetMaps(Request request, JsonObject reply)
    {
        var player = request.Player;
        string set = request.Text("id");
        int level = player.Section<Progress>().Level;
        var maps = QuestMap.All.Where(map => map.Set == set).ToList();
        Refusal.Unless(maps.Count > 0 && (set != Nightmare || level >= NightmareLevel), ErrorCode.NotThere);

        reply["maps"] = Wire.List(maps.Select(map => map.ToJson(level)));
        reply["bossList"] = player.Section<BossList>().Describe(player);
        reply["QuestModeLockedFlag"] = level >= NightmareLevel ? 1 : 0;
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["QuestModeLockedFlag"] = player.HasUnlocked(Feature.Nightmare) ? 1 : 0;
}
