namespace Game.Inventory;

public class GiftVO
{
}
