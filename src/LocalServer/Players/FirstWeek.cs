using LocalServer.World;

namespace LocalServer.Players;

/// <summary>A card for each of a new player's first days. Days on which they don't come don't count.</summary>
public sealed class FirstWeek
{
    private static readonly (int Card, string Combo)[] Days =
        [.. DataRow.Read(DataFiles.PathOf("Players", "firstWeek.table")).Select(row => (row.Number("card"), row["combo"]))];

    public int DaysDrawn { get; set; }

    /// <summary>The last day on which a card was drawn, counted from 1970.</summary>
    public long LastDay { get; set; }

    [Action("GameService.drawNewPlayerDailyReward")]
    public static void Draw(Request request, JsonObject reply)
    {
        var week = request.Player.Section<FirstWeek>();
        Refusal.Unless(week.DaysDrawn < Days.Length && week.LastDay < request.Today, ErrorCode.AlreadyClaimed);
        request.Player.Give(Goods.Card(Days[week.DaysDrawn].Card));
        week.DaysDrawn++;
        week.LastDay = request.Today;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var week = player.Section<FirstWeek>();
        bool isDrawn = week.LastDay == player.Today;
        if (week.DaysDrawn < Days.Length || isDrawn)
            info["newPlayerDaily"] = new JsonObject { ["gotDays"] = week.DaysDrawn, ["isGotToday"] = isDrawn ? 1 : 0 };
    }

    [StartsWith(StartingState.Rich)]
    public static void Finish(Player player) => player.Section<FirstWeek>().DaysDrawn = Days.Length;

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables) => tables["newPlayerDaily"] = Wire.List(Days.Select(day => new JsonObject
    {
        ["card"] = new JsonArray(new OwnedCard { Id = day.Card }.ToJson(world)),
        ["combo"] = day.Combo,
    }));
}
