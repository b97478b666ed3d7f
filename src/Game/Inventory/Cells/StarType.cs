namespace Game.Inventory.Cells;

public enum StarType
{
    Card = 0,
    Equipment = 1,
}
