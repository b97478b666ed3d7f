namespace LocalServer.Quests.SecretAreas;

/// <summary>The player's visits to the secret area.</summary>
public sealed class SecretArea
{
    public const int Ticket = 10302;
    public const int RunsADay = 3;

    public DailyTries Runs { get; set; } = new();

    public SecretRun? Run { get; set; }

    /// <summary>The first run of a day is free.</summary>
    public int TicketsFor(Player player) => Runs.UsedBy(player) == 0 ? 0 : 1;

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.SecretArea))
            return;
        var map = MapSite.Add(worldMap, "mysteries", id: "1", name: "SecretArea.window.01", picture: "mysteries");
        if (player.Section<SecretArea>() is { Run: null } area && area.Runs.UsedBy(player) >= RunsADay)
            MapSite.MarkDone(map);
    }
}
