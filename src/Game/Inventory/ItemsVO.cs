namespace Game.Inventory;

public class ItemsVO
{
}
