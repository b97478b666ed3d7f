namespace Game.Shop.Offers;

/// <summary>What a special offer holds.</summary>
public sealed class OfferToolReward : BeginnerReward
{
    public int AP;
    public int BP;
}
