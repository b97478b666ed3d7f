namespace Game.Shop.Offers;

/// <summary>What a special offer holds.</summary>
public class OfferToolReward : BeginnerReward
{
    public int AP;
    public int BP;
}
