namespace Game.Shop.Offers;

public class offerItem
{
    public int itemId;
    public int count;
}
