namespace Game.Shop;

public class offerItem
{
}
