namespace Game.Inventory.Equipment;

/// <summary>How far the player's current class has come with sacrifices.</summary>
public sealed class EquipmentSacrifyBaseVO
{
    /// <summary>Torches lit, 0 to 9.</summary>
    public int torch;

    public int suppress;
    public int resist;

    /// <summary>Common material that a clean-up returns.</summary>
    public int RawMaterialA;
}
