namespace Game.Inventory;

public class UserItemsVO
{
}
