using System.Text.Json.Serialization;

namespace LocalServer.Events.Forests;

/// <summary>An exploration. Its finds are drawn when it starts, and come to light one by one.</summary>
public sealed class ForestTrip
{
    /// <summary>The party gathers for this long, and needs one more interval for the way home.</summary>
    public const int CollectMinutes = 50, IntervalMinutes = 10;

    public string Forest { get; set; } = "";

    public long Started { get; set; }

    public List<Goods> Finds { get; set; } = [];

    /// <summary>The rivals on offer by uid, with what a won raid yields.</summary>
    public Dictionary<int, Goods[]> Prey { get; set; } = [];

    [JsonIgnore]
    public long Ends => Started + (CollectMinutes + IntervalMinutes) * Calendar.Minute;

    public static ForestTrip Into(Woodland forest, Player player) =>
        new() { Forest = forest.Type, Started = player.Now, Finds = forest.Search(player.Random, CollectMinutes / IntervalMinutes + 1) };

    public Goods[] Gathered(long now) => [.. Finds.Where((_, index) => Started + index * IntervalMinutes * Calendar.Minute <= now)];
}
