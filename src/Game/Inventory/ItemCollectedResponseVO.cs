namespace Game.Inventory;

public class ItemCollectedResponseVO
{
}
