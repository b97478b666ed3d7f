namespace Game.Shop;

public class BeginnerOfferVO
{
}
