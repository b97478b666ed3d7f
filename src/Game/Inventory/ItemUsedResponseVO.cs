namespace Game.Inventory;

public class ItemUsedResponseVO
{
}
