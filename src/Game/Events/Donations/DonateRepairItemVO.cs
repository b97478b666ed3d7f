namespace Game.Events.Donations;

/// <summary>What can still be done with a card when the donations have ended.</summary>
public sealed class DonateRepairItemVO
{
    public int cardId;

    /// <summary>The price of completing it.</summary>
    public int gems;

    /// <summary>0 when none is offered.</summary>
    public int refund;

    [NotOnWire] public DonateCardItemVO? cardInfo;
}
