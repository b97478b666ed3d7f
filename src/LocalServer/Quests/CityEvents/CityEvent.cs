using System.Globalization;
using LocalServer.Guild;

namespace LocalServer.Quests.CityEvents;

/// <summary>The running edition of the city event, as one player takes part in it.</summary>
public sealed class CityEvent
{
    public const string Key = "cityEvent";
    public const string SecondDay = "cityEvent.secondDay";

    /// <summary>Stands for the score. The score is kept by the boards, so nobody is given the item.</summary>
    public const int ScoreItem = 10303;

    /// <summary>The client's second result code for an event that has left the map.</summary>
    public const int Gone = 100002;

    private readonly Player player;
    private readonly Period period;

    private CityEvent(Player player, Period period) => (this.player, this.period) = (player, period);

    /// <summary>The edition.</summary>
    public string Id => period.Edition.ToString(CultureInfo.InvariantCulture);

    public int SecondsLeft => period.Left(player.Now);

    public Board PlayerBoard => Board.Of(player.Turn, "cityevent.players");

    public Board GuildBoard => Board.Of(player.Turn, "cityevent.guilds");

    /// <summary>Null between editions, and for a player who is too new.</summary>
    public static CityEvent? Running(Player player) =>
        player.HasUnlocked(Feature.Events) && Calendar.At(Key, player.Now) is { IsRunning: true } period ? new CityEvent(player, period) : null;

    /// <summary>The event of an id that a client sent, its own or an area's. If that is over, the reply says so.</summary>
    public static CityEvent? Named(Request request, string parameter, JsonObject reply)
    {
        request.Player.Require(Feature.Events);
        if (Running(request.Player) is { } fair && request.Text(parameter).Split('_')[0] == fair.Id)
            return fair;
        reply["logicCode"] = Gone;
        return null;
    }

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (Running(player) is not { } fair)
            return;
        string name = player.World.TextOf("cityevent.name", player.Language);
        var map = MapSite.Add(worldMap, Key, fair.Id, name, picture: Key);
        map["countdown"] = fair.SecondsLeft;
        (map["extraMapInfo"]!["hideCountdown"], map["extraMapInfo"]!["hideDurtion"]) = (fair.SecondsLeft, 0);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (player.HasUnlocked(Feature.Events))
            home["sec2CeStart"] = Calendar.Next(Key, player.Now).Until(player.Now);
        if (Running(player) is { } fair)
            MapSite.LeadTo(player, home, Key, fair.Id, fair.SecondsLeft);
    }

    /// <summary>The rivals have had a day to score.</summary>
    [Moment(SecondDay)]
    public static void ReachSecondDay(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Events));
        journey.WaitUntil(journey.WaitFor(Key).Start + Calendar.Day);
    }

    /// <summary>
    /// Adds to the scores of player and guild, and pays the grades that are passed. The screens can show one at a time: the last is
    /// given and returned, the others come by mail.
    /// </summary>
    /// <param name="isWatched">Otherwise all come by mail.</param>
    public Grade? Earn(int points, bool isWatched = true)
    {
        int before = PlayerBoard.ScoreOf(player.Uid);
        PlayerBoard.Add(player.Uid, points);
        if (Guilds.Of(player) is { } guild)
            GuildBoard.Add(guild.Id, points);

        var passed = new List<Grade>();
        for (var grade = Grade.Above(before); grade.Score <= before + points; grade = Grade.Above(grade.Score))
            passed.Add(grade);
        var shown = isWatched ? passed.LastOrDefault() : null;
        if (shown != null)
            player.Give(shown.Reward);
        Mail.Send(player, "cityevent", passed.Where(grade => grade != shown).Select(grade => grade.Reward));
        return shown;
    }

    /// <summary>Score, rank and the next grade, as the area list and the walk show them.</summary>
    public JsonObject DescribeStanding(string name)
    {
        var place = PlayerBoard.Rank().PlaceOf(player.Uid);
        var next = Grade.Above(place?.Score ?? 0);
        return new JsonObject
        {
            ["name"] = name,
            ["scoreId"] = ScoreItem,
            ["score"] = place?.Score ?? 0,
            ["rank"] = place?.Rank ?? 0,
            ["nextRewardScore"] = next.Score,
            ["nextReward"] = new JsonArray(RewardRecord.Entry(player.World, next.Reward)),
        };
    }
}
