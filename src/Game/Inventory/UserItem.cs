namespace Game.Inventory;

public class UserItem
{
}
