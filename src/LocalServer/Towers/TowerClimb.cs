namespace LocalServer.Towers;

/// <summary>How far the player has come in the boss tower.</summary>
public sealed class TowerClimb
{
    public const int SecondsPerEndurance = 120;

    /// <summary>The item that tower shops take.</summary>
    private const int Token = 10037;

    /// <summary>The highest floor that is open.</summary>
    public int Highest { get; set; } = 1;

    /// <summary>The floor that was entered and not left; 0 outside.</summary>
    public int Floor { get; set; }

    /// <summary>Where the player stands on it.</summary>
    public int Cell { get; set; }

    /// <summary>Cells of this floor where nothing is left to do.</summary>
    public SortedSet<int> Done { get; set; } = [];

    public RegrowingPoints Endurance { get; set; } = RegrowingPoints.Full(100);

    internal JsonObject Describe(Player player)
    {
        var floor = TowerFloor.All[Floor];
        return new JsonObject
        {
            ["enduranceRecoverySpeed"] = SecondsPerEndurance,
            ["enduranceRecoveryLeftTime"] = Endurance.SecondsToNext(player.Now, SecondsPerEndurance),
            ["enduranceNum"] = Endurance.At(player.Now, SecondsPerEndurance),
            ["enduranceNumMax"] = Endurance.Limit,
            ["tokenNum"] = player.Section<Backpack>()[Token],
            ["tokenNumMax"] = 0,
            ["treasureNum"] = floor.Count('T', Done),
            ["treasureNumMax"] = floor.Count('T'),
            ["bossNum"] = floor.Count('B', Done),
            ["bossNumMax"] = floor.Count('B'),
        };
    }
}
