using LocalServer.Cards;
using LocalServer.Home;

namespace LocalServer.Events;

public static class EventCenterActions
{
    private const int VersionsAnHour = 100;

    /// <summary>What is on. The client shows it at each start, so newcomers hear of nothing yet.</summary>
    [Action("GameService.getEventCenterInfo", DuringHumanCheck = true)]
    public static void GetEvents(Request request, JsonObject reply) => reply["EventItems"] = Wire.List(GameEvent.All
        .Where(e => HearsOfEvents(request.Player) && e.At(request.Now) is not { IsRunning: false } && !IsUsedUp(request.Player, e))
        .Select(e => Describe(request, e)));

    [Action("SpendGemsEventService.giveRewards")]
    public static void ClaimSpendingReward(Request request, JsonObject reply) =>
        request.Player.Section<Spending>().Claim(request.Player, request.Int("id"));

    /// <summary>
    /// A new version makes the client ask for the events again: with some hours events end and others begin, and meanwhile spending reaches gifts.
    /// </summary>
    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) =>
        info["eventCenterVersion"] = HearsOfEvents(player) ? player.Now / Calendar.Hour * VersionsAnHour + Spending.GiftsReached(player) : 0;

    internal static bool HearsOfEvents(Player player) => player.HasUnlocked(Feature.Events) || TutorialStage.AreFirstLessonsOver(player);

    /// <summary>What pays each thing once is over for whoever has claimed them all.</summary>
    private static bool IsUsedUp(Player player, GameEvent e) => e.Key switch
    {
        "handbook" => player.Section<Handbook>().IsPaidOff(player.World),
        "honours" => Achievement.All.All(achievement => player.Section<Achievements>().Claimed.Contains(achievement.Id)),
        _ => false,
    };

    private static JsonObject Describe(Request request, GameEvent e)
    {
        var player = request.Player;
        var record = new JsonObject
        {
            ["id"] = e.Id,
            ["leftSec"] = e.At(player.Now)?.Left(player.Now) ?? 0,
            ["isAlways"] = e.Line == "",
            ["name"] = request.World.TextOf($"event.{e.Key}.name", request.Language),
            ["content"] = request.World.TextOf($"event.{e.Key}.text", request.Language),
            ["img1"] = $"event_{e.Key}",
            ["img2"] = $"event_{e.Key}",
            ["img3"] = $"event_{e.Key}_banner",
            ["rewards"] = Wire.List(e.Rewards.Select(goods => RewardRecord.Set(request.World, [goods]))),
            ["direct"] = e.Module,
            ["posID"] = e.Position,
            ["limit"] = new JsonArray(),
        };
        if (e.Level > 1)
            record["limit"] = new JsonArray(LevelLimit(player, e.Level));
        if (e.Points != "")
            record["consumptionInfo"] = player.Section<Spending>().Describe(player, e);
        return record;
    }

    private static JsonObject LevelLimit(Player player, int level) => new()
    {
        ["type"] = "Level",
        ["parameters"] = new JsonArray(),
        ["min"] = level,
        ["max"] = PlayerLevel.Highest,
        ["locked"] = player.Section<Progress>().Level < level,
    };
}
