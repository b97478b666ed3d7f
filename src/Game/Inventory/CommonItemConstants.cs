namespace Game.Inventory;

public class CommonItemConstants
{
}
