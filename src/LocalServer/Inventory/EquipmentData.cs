namespace LocalServer.Inventory;

public enum EquipmentPart
{
    Helmet,
    Weapon,
    Boots,
    Trinket,
}

/// <summary>A piece of equipment that one player class wears.</summary>
/// <param name="Set">Pieces of one set belong together.</param>
public sealed record EquipmentData(int Id, int Class, EquipmentPart Part, int Stars, int Set)
{
    public const int MaxLevel = 10;

    internal string Glyph { get; init; } = "";

    internal string Colour { get; init; } = "";

    /// <summary>Common material that finishes this level.</summary>
    public int CommonMaterialFor(int level) => 4 * Stars * level;

    /// <summary>Rare material that finishes this level; the first levels need none.</summary>
    public int RareMaterialFor(int level) => Math.Max(0, level - 3) * Stars / 3;

    /// <summary>Common material that taking apart a piece of this level gives.</summary>
    public int MaterialFrom(int level) => 2 * Stars * level;
}
