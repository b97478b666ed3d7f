namespace Game.Events.Donations;

/// <summary>A card that stands in a donation slot.</summary>
public sealed class DonateCardItemVO
{
    public const int DONATE_CARD_NO_CLAIMED = 0;
    public const int DONATE_CARD_CLAIMED = 1;
    public const int DONATE_CARD_REFUND = 2;

    public int cardId;

    /// <summary>The price of a donation; the repair list writes that of the repair here.</summary>
    public int gems;

    /// <summary>The donations so far.</summary>
    public int now;

    public int donated;
    public int claimed;

    public bool IsNotClaimed => claimed == DONATE_CARD_NO_CLAIMED;

    public bool IsClaimed => claimed == DONATE_CARD_CLAIMED;

    public bool IsFinished(int finishTimes) => now >= finishTimes;

    public bool CanClaim(int finishTimes) => IsNotClaimed && now == finishTimes;
}
