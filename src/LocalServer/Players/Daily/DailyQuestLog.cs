using LocalServer.Vip;
using LocalServer.World;

namespace LocalServer.Players.Daily;

/// <summary>The quests that a player was dealt today. All deeds of the day count, even those from before the deal.</summary>
public sealed class DailyQuestLog : ExpiringSection
{
    private const int QuestsADay = 5;
    private const int PlainSwaps = 3;

    /// <summary>What the first, the second and each further claim of a day brings on top.</summary>
    private static readonly Goods[][] Steps =
        [.. DataRow.Read(DataFiles.PathOf("Players", "dailySteps.table")).Select(row => Goods.List(row["rewards"]))];

    public List<int> Quests { get; set; } = [];

    /// <summary>The ids of the quests that were paid.</summary>
    public List<int> Claimed { get; set; } = [];

    public int Swaps { get; set; }

    [Action("DailyService.getinfo")]
    public static void GetInfo(Request request, JsonObject reply)
    {
        var log = OfToday(request.Player);
        int swaps = SwapsADay(request.Player);
        reply["refreshCount"] = Math.Max(0, swaps - log.Swaps);
        reply["totalCount"] = swaps;
        reply["m_mission"] = Wire.List(log.Quests.Select((_, place) => log.Describe(request.Player, place)));
        reply["completedCount"] = log.Claimed.Count;
        reply["completeRewards"] = Wire.List(Steps.Select(step => RewardRecord.Entries(request.World, step)));
    }

    [Action("DailyService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var (log, place, quest) = Chosen(request);
        Refusal.Unless(quest.Goal.IsReached(request.Player), ErrorCode.NothingToClaim);
        request.Player.Give([.. quest.Rewards, .. Steps[log.Claimed.Count]]);
        log.Claimed.Add(quest.Id);
        request.Player.Did(Deed.DailyQuestDone);
        log.Answer(request.Player, place, reply);
    }

    [Action("DailyService.refresh")]
    public static void Swap(Request request, JsonObject reply)
    {
        var (log, place, quest) = Chosen(request);
        Refusal.Unless(quest != DailyQuest.Standing, PlayerError.NotSwappable);
        Refusal.Unless(log.Swaps < SwapsADay(request.Player), PlayerError.NoSwapsLeft);
        log.Swaps++;
        log.Quests[place] = DailyQuest.Draw(request.Player, log.Quests.ConvertAll(DailyQuest.Of), request.Player.Random).Id;
        log.Answer(request.Player, place, reply);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var log = player.Section<DailyQuestLog>();
        var open = log.Quests.Count > 0 ? log.Quests.Except(log.Claimed).Select(DailyQuest.Of) : Deal(player);
        home["dailyQuestClaim"] = open.Any(quest => quest.Goal.IsReached(player));
    }

    /// <summary>The same whenever it is asked for, so that the home screen can tell of quests that aren't dealt yet.</summary>
    private static List<DailyQuest> Deal(Player player)
    {
        var luck = player.Server.Luck("daily.quests", player.Uid, player.Today);
        List<DailyQuest> hand = [DailyQuest.Standing];
        while (hand.Count < QuestsADay)
            hand.Add(DailyQuest.Draw(player, hand, luck));
        return hand;
    }

    private static DailyQuestLog OfToday(Player player)
    {
        var log = player.Section<DailyQuestLog>();
        if (log.Quests.Count == 0)
            log.Quests = Deal(player).ConvertAll(quest => quest.Id);
        return log;
    }

    /// <summary>The unclaimed quest that a request names. A screen left open over midnight names yesterday's.</summary>
    private static (DailyQuestLog Log, int Place, DailyQuest Quest) Chosen(Request request)
    {
        var log = request.Player.Section<DailyQuestLog>();
        int place = request.Int("index", least: 1, most: QuestsADay) - 1;
        Refusal.Unless(log.Quests.Count > 0, ErrorCode.NotRunning);
        Refusal.Unless(!log.Claimed.Contains(log.Quests[place]), ErrorCode.AlreadyClaimed);
        return (log, place, DailyQuest.Of(log.Quests[place]));
    }

    private static int SwapsADay(Player player) => PlainSwaps + (VipLevel.Of(player)?.Swaps ?? 0);

    private void Answer(Player player, int place, JsonObject reply)
    {
        reply["m_mission"] = Describe(player, place);
        reply["completedCount"] = Claimed.Count;
    }

    private JsonObject Describe(Player player, int place)
    {
        var quest = DailyQuest.Of(Quests[place]);
        return new JsonObject
        {
            ["index"] = place + 1,
            ["missionID"] = quest.Id,
            ["missionRarity"] = quest.Rarity,
            ["missionState"] = quest == DailyQuest.Standing || Claimed.Contains(quest.Id) ? 0 : 1,
            ["claimState"] = Claimed.Contains(quest.Id) ? 2 : quest.Goal.IsReached(player) ? 1 : 0,
            ["goals"] = new JsonArray(new JsonObject
            {
                ["goalID"] = quest.Id,
                ["desc"] = $"dailyquest.goal.{quest.Id}",
                ["args"] = new JsonArray(quest.Goal.Progress(player), quest.Goal.Total),
            }),
            ["rewards"] = RewardRecord.Entries(player.World, quest.Rewards),
        };
    }
}
