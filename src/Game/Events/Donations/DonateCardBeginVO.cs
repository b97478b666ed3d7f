namespace Game.Events.Donations;

/// <summary>A card that was just put into the slot at this position.</summary>
public sealed record DonateCardBeginVO(DonateCardItemVO? donateCard, int position);
