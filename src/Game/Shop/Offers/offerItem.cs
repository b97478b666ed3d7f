namespace Game.Shop.Offers;

public sealed class offerItem
{
    public int itemId;
    public int count;
}
