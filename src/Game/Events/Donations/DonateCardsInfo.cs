namespace Game.Events.Donations;

/// <summary>The cards that may be put into a slot.</summary>
public sealed class DonateCardsInfo : BaseVO
{
    public DonateCardInfoItem[]? donateCards;
}
