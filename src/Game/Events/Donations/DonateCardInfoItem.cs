namespace Game.Events.Donations;

public sealed class DonateCardInfoItem
{
    public int cardId;

    /// <summary>The price of a donation.</summary>
    public int gems;
}
