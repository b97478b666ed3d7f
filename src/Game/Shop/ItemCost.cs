namespace Game.Shop;

public class ItemCost
{
}
