namespace Game.Inventory.Equipment;

[Flags]
public enum RelationalOperation
{
    RO_Bigger = 1,
    RO_Equal = 2,
    RO_Less = 4,
}
