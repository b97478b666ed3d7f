namespace Game.Shop.Offers;

public sealed class MultiOfferToolVO : BaseVO
{
    /// <summary>In the order of the pages.</summary>
    public List<OfferToolVONew>? offers;
}
