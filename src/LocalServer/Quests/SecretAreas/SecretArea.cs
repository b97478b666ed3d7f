namespace LocalServer.Quests.SecretAreas;

/// <summary>The player's visits to the secret area.</summary>
public sealed class SecretArea
{
    public const string Mode = "secretArea";
    public const int Ticket = 10302;
    public const int RunsADay = 3;

    public SecretRun? Run { get; set; }

    /// <summary>The first run of a day is free.</summary>
    public static int TicketsFor(Player player) => DailyTries.Used(player, Mode) == 0 ? 0 : 1;

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.SecretArea))
            return;
        var map = MapSite.Add(worldMap, "mysteries", id: "1", name: "SecretArea.window.01", picture: "mysteries");
        if (player.Section<SecretArea>().Run == null && DailyTries.Used(player, Mode) >= RunsADay)
            MapSite.MarkDone(map);
    }

    [TakesOver("SecretArea.Runs")]
    public static void TakeOver(EarlierDay day) => day.Count(Mode, day.Section<SecretArea>()?["Runs"]);
}
