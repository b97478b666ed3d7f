namespace Game.Inventory.Equipment;

/// <summary>A piece after its upgrade, and the material left.</summary>
public sealed class EquipmentUpgradeVO : BaseVO
{
    public int commonMaterial = -1;
    public int rareMaterial = -1;
    public EquipmentData? equ;
}
