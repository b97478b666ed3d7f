using System.Text.Json;
using System.Text.Json.Serialization;
using LocalServer.Inventory;

namespace LocalServer.Towers.Climb;

/// <summary>How far the player has come in the boss tower.</summary>
public sealed class TowerClimb
{
    public const int SecondsPerEndurance = 120;

    /// <summary>The best result of each floor whose stairs were reached.</summary>
    public Dictionary<int, int> Stars { get; set; } = [];

    /// <summary>The chest floors that were emptied.</summary>
    public List<int> Claimed { get; set; } = [];

    /// <summary>The floor that was entered and not left; 0 outside.</summary>
    public int Floor { get; set; }

    /// <summary>Where the player stands on it.</summary>
    public int Cell { get; set; }

    /// <summary>Cells of this floor where nothing is left to do.</summary>
    public SortedSet<int> Done { get; set; } = [];

    /// <summary>The health left to the wounded of this floor, by cell.</summary>
    public Dictionary<int, int> Wounded { get; set; } = [];

    /// <summary>Floors that the player left for another before taking their stairs. They wait as they were.</summary>
    public Dictionary<int, Pause> Paused { get; set; } = [];

    public bool HasSeenHelp { get; set; }

    public RegrowingPoints Endurance { get; set; } = RegrowingPoints.Full(100);

    [JsonIgnore]
    public int StarCount => Stars.Values.Sum();

    /// <summary>All doors below it have been passed.</summary>
    public bool IsOpen(TowerFloor floor) =>
        TowerFloor.All.All(below => below.Id >= floor.Id || below.Kind != FloorKind.Door || Stars.ContainsKey(below.Id));

    public static int EntriesLeft(Player player, TowerFloor floor) =>
        floor.Kind != FloorKind.Side ? 0 : TowerFloor.SideEntriesADay - player.Section<Today>()[floor.Mode];

    public int EnduranceAt(long now) => Endurance.At(now, SecondsPerEndurance);

    /// <summary>It was entered, and its stairs weren't taken since.</summary>
    public bool IsUnderWay(TowerFloor floor) => Floor == floor.Id || Paused.ContainsKey(floor.Id);

    /// <summary>Goes on with a floor that is under way, or begins it.</summary>
    public void MoveTo(TowerFloor floor)
    {
        if (Floor == floor.Id)
            return;
        if (Floor != 0)
            Paused[Floor] = new Pause(Cell, Done, Wounded);
        Paused.Remove(floor.Id, out var pause);
        (Floor, Cell, Done, Wounded) = (floor.Id, pause?.Cell ?? floor.Plan!.Start, pause?.Done ?? [], pause?.Wounded ?? []);
    }

    /// <summary>Takes the stairs.</summary>
    public void Leave() => (Floor, Cell, Done, Wounded) = (0, 0, [], []);

    [ItemUse("Endurance")]
    public static Goods[] Rest(Player player, ItemData item, int count)
    {
        var climb = player.Section<TowerClimb>();
        int missing = climb.Endurance.Limit - climb.EnduranceAt(player.Now);
        Refusal.Unless(missing > 0 && count == 1, TowerError.Rested);
        climb.Endurance.Change(player.Now, SecondsPerEndurance, missing);
        return [];
    }

    [TakesOver("TowerClimb.Entries")]
    public static void TakeOver(EarlierDay day)
    {
        foreach (int floor in day.OfToday(day.Section<TowerClimb>())?["Entries"].Deserialize<int[]>() ?? [])
            day.Player.Section<Today>().Count(TowerFloor.ModeOf(floor));
    }

    /// <summary>The rich player stands before the ninth floor, with a chest to claim.</summary>
    [StartsWith(StartingState.Rich)]
    public static void ClimbHigh(Player player)
    {
        var climb = player.Section<TowerClimb>();
        (climb.Stars, climb.Claimed, climb.HasSeenHelp) = (new() { [1] = 3, [2] = 3, [4] = 2, [6] = 3, [7] = 1 }, [3], true);
    }

    internal JsonObject Describe(Player player)
    {
        int toNext = Endurance.SecondsToNext(player.Now, SecondsPerEndurance);
        return new JsonObject
        {
            ["enduranceRecoverySpeed"] = SecondsPerEndurance,

            // Despite its name, the client reads it as the part of the wait that is over.
            ["enduranceRecoveryLeftTime"] = toNext == 0 ? 0 : SecondsPerEndurance - toNext,
            ["enduranceNum"] = EnduranceAt(player.Now),
            ["enduranceNumMax"] = Endurance.Limit,
            ["tokenNum"] = player.Section<Backpack>()[TowerFloor.Token],
        };
    }

    public sealed record Pause(int Cell, SortedSet<int> Done, Dictionary<int, int> Wounded);
}
