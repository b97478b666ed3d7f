namespace Game.Inventory;

public class SpecialItemType
{
}
