namespace Game.Shop;

public class offerItem
{
    public int itemId;
    public int count;
}
