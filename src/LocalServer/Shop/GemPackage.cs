using LocalServer.World;

namespace LocalServer.Shop;

/// <summary>Gems as the store sells them.</summary>
/// <param name="Product">The product's name in the store, after the prefix that all products share.</param>
internal sealed record GemPackage(int Id, string Product, int Cents, int Gems, int GuildPoints)
{
    private const string ProductPrefix = "example.valmoor.cards";

    public static IReadOnlyList<GemPackage> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Shop", "gems.table")).Select(row => new GemPackage(
        row.Number("id"), row["product"], row.Number("cents"), row.Number("gems"), row.Number("guildPoints")))];

    public JsonObject ToJson(string description) => new()
    {
        ["payoutid"] = Id,
        ["gemsId"] = Id,
        ["cents"] = Cents,
        ["currency"] = Gems,
        ["price"] = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"${Cents / 100m:0.00}"),
        ["description"] = description,
        ["itunes_productid"] = ProductPrefix + Product,
        ["guildGiftPoint"] = GuildPoints,
        ["state"] = 1,
        ["showPriority"] = Id,
    };
}
