using LocalServer.World;

namespace LocalServer.Events.Alchemy;

/// <summary>A line of the hut's table. A limit of 0 is none.</summary>
public sealed record HutRecipe(int Id, Goods[] Materials, Goods[] Products, int Daily, int Total)
{
    public static IReadOnlyList<HutRecipe> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Events", "recipes.table")).Select(row => new HutRecipe(
            row.Number("id"), Goods.List(row["materials"]), Goods.List(row["products"]), row.Number("daily"), row.Number("total"))),
    ];
}
