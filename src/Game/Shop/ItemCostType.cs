namespace Game.Shop;

public class ItemCostType
{
}
