using LocalServer.Inventory.Equipment;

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

    public EquipmentBonus BonusAt(int level)
    {
        int power = Stars * level;
        return Part is EquipmentPart.Weapon or EquipmentPart.Trinket
            ? new EquipmentBonus
            {
                AttackPercent = 0.2 * power, Attack = 12 * power, Suppress = power, SkillChance = Part == EquipmentPart.Trinket ? 0.1 * power : 0,
            }
            : new EquipmentBonus
            {
                HealthPercent = 0.2 * power, Health = 40 * power, Resist = power, Defence = Part == EquipmentPart.Helmet ? 0.1 * power : 0,
            };
    }

    /// <summary>Common material that finishes this level; the highest takes none.</summary>
    public int CommonMaterialFor(int level) => level < MaxLevel ? 4 * Stars * level : 0;

    /// <summary>Rare material that finishes this level; the first levels need none.</summary>
    public int RareMaterialFor(int level) => level < MaxLevel ? Math.Max(0, level - 3) * Stars / 3 : 0;

    /// <summary>Common material that taking apart a piece of this level gives.</summary>
    public int MaterialFrom(int level) => 2 * Stars * level;
}
