namespace Game.Inventory;

public class ItemVO
{
}
