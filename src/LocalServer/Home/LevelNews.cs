using LocalServer.MiniGames.Harvest;
using LocalServer.Quests;

namespace LocalServer.Home;

/// <summary>New levels open new places, and the steward says a word about each when the player comes home.</summary>
public sealed class LevelNews
{
    /// <summary>Whoever did this has found all that she would speak of. At other levels she names several things, such as a second squad.</summary>
    private static readonly Discovery[] Discoveries =
    [
        new(Feature.Events, Deed.DailyChestOpened), new(Feature.MiniGames, Deed.GamePlayed, HarvestActions.EventType),
        new(Feature.SlotMachine, Deed.SlotMachineSpun), new(Feature.Guild, Deed.GuildJoined), new(Feature.Auction, Deed.BidPlaced),
        new(Feature.Adverts, Deed.AdvertWatched),
    ];

    /// <summary>The nightmares that open long after the one before, when nobody looks at the map for a new town any more.</summary>
    private static readonly string[] LateTowns = ["2_5", "2_6", "2_7"];

    /// <summary>The level up to which the player has heard her; 0 for those who were there before she began to speak.</summary>
    public int Level { get; set; }

    /// <summary>How often the player had made each discovery before they began, perhaps afresh in another realm.</summary>
    public Dictionary<Deed, int> Before { get; set; } = [];

    [StartsWith(StartingState.New)]
    [StartsWith(StartingState.Rich)]
    public static void Begin(Player player)
    {
        var news = player.Section<LevelNews>();
        news.Level = player.Section<Progress>().Level;
        news.Before = Discoveries.Where(way => way.Count(player) > 0).ToDictionary(way => way.Deed, way => way.Count(player));
    }

    /// <summary>Whoever has risen by several levels hears of one at a time. She repeats it until it has been read.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var news = player.Section<LevelNews>();
        int level = player.Section<Progress>().Level;
        if (news.Level == 0)
            news.Level = level;
        home["newLevel"] = Unlocks.Between(news.Level, level).Where(opened => !IsKnown(player, opened))
            .Concat(UnseenTowns(player).Select(town => town.Level).Where(opened => opened > news.Level)).FirstOrDefault();
    }

    [Action("UserService.readLevelNews")]
    public static void Read(Request request, JsonObject reply)
    {
        var news = request.Player.Section<LevelNews>();
        news.Level = Math.Max(news.Level, request.Int("level", least: 1, most: request.Player.Section<Progress>().Level));
    }

    /// <summary>They also wait for the town before, so a high level alone opens none.</summary>
    private static IEnumerable<QuestMap> UnseenTowns(Player player) => QuestMap.All.Where(map =>
        LateTowns.Contains(map.Id) && map.IsOpenTo(player) && !map.Quests.Any(quest => player.Section<QuestLog>().Quests.ContainsKey(quest.Id)));

    private static bool IsKnown(Player player, int level)
    {
        var before = player.Section<LevelNews>().Before;
        return Discoveries.Any(way => Unlocks.LevelOf(way.Feature) == level && way.Count(player) > before.GetValueOrDefault(way.Deed))
            || (Unlocks.LevelOf(Feature.Equipment) == level && TutorialStage.IsFinished(player.Section<Profile>(), TutorialStage.Equipment));
    }

    private sealed record Discovery(Feature Feature, Deed Deed, int Subject = 0)
    {
        public int Count(Player player) => player.Tally(Deed, subject: Subject);
    }
}
