using LocalServer.World;

namespace LocalServer.Events.Pumpkin;

/// <summary>A line of pumpkin.table.</summary>
internal sealed record PumpkinOffer(int Id, int Type, int Cost, int Weight, int Times, bool IsPerDay, Feature? Needs, string Key)
{
    private const int Greeting = 1;

    public static IReadOnlyList<PumpkinOffer> All { get; } =
        [.. DataRow.Read(DataFiles.PathOf("Events", "pumpkin.table")).Select(row => new PumpkinOffer(
        row.Number("id"), row.Number("type"), row.Number("cost"), row.Number("weight"), row.Number("times"), row["per"] == "day",
        row["needs"] == "-" ? null : row.Choice<Feature>("needs"), row["key"]))];

    public bool IsGreeting => Type == Greeting;

    public JsonObject ToJson() => new() { ["id"] = Id, ["type"] = Type, ["cost"] = Cost, ["weight"] = Weight, ["text"] = Key };
}
