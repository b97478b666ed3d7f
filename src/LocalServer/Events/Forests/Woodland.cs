using LocalServer.World;

namespace LocalServer.Events.Forests;

/// <summary>One of the magic forests. The counts of its materials are their chances.</summary>
public sealed record Woodland(int Id, string Type, Goods[] Materials)
{
    private const int SmallestFind = 2, LargestFind = 4;

    public static IReadOnlyList<Woodland> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Events", "forests.table"))
            .Select(row => new Woodland(row.Number("id"), row["type"], Goods.List(row["materials"]))),
    ];

    public static Woodland Named(string type) => All.FirstOrDefault(forest => forest.Type == type) ?? throw new Refusal(ErrorCode.NotThere);

    public List<Goods> Search(Random luck, int finds)
    {
        Goods[] lots = [.. Materials.SelectMany(material => Enumerable.Repeat(material, material.Count))];
        return [.. luck.GetItems(lots, finds).Select(lot => lot with { Count = luck.Next(SmallestFind, LargestFind + 1) })];
    }

    public JsonObject ToJson() => new()
    {
        ["forestId"] = Id,
        ["materialA"] = Materials[0].ToString(),
        ["materialB"] = Materials[1].ToString(),
        ["materialC"] = Materials[2].ToString(),
        ["materialD"] = Materials[3].ToString(),
    };
}
