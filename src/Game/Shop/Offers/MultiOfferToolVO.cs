namespace Game.Shop.Offers;

public class MultiOfferToolVO : BaseVO
{
    /// <summary>In the order of the pages.</summary>
    public List<OfferToolVONew>? offers;
}
