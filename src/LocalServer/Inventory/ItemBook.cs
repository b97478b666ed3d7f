using LocalServer.World;

namespace LocalServer.Inventory;

/// <summary>Every item of the world.</summary>
public sealed class ItemBook : IWorldBook
{
    private readonly Names names = new("Inventory", "items");
    private readonly Dictionary<int, ItemData> items;

    public ItemBook() => items = DataRow.Read(DataFiles.PathOf("Inventory", "items.table")).Select(Item).ToDictionary(item => item.Id);

    public IReadOnlyCollection<ItemData> All => items.Values;

    public ItemData? Find(int id) => items.GetValueOrDefault(id);

    public IEnumerable<PictureLook> PictureLooks => All.Select(item => new PictureLook(item.PictureName, item.Glyph, item.Colour));

    public void AddTexts(TextBook texts)
    {
        foreach (var item in All)
        {
            var name = names[item.Id, texts.Language];
            texts.Add($"item.name.{item.Id}", name.Name);
            texts.Add($"item.desc.{item.Id}", name.Line);
        }
    }

    private static ItemData Item(DataRow row)
    {
        string price = row["price"] == "-" ? "" : row["price"];
        return new ItemData(row.Number("id"), row["kind"], price, row.Number("sells"), row.Number("stack"), row.Number("usable") == 1)
        {
            Glyph = row["glyph"],
            Colour = row["colour"],
        };
    }
}
