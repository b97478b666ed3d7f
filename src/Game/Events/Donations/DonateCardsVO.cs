namespace Game.Events.Donations;

public sealed class DonateCardsVO : BaseVO
{
    /// <summary>By slot; an empty one is null or lies beyond the end.</summary>
    public List<DonateCardItemVO?> donateCards = [];

    /// <summary>The donations that finish a card.</summary>
    public int finishTimes;

    /// <summary>The seconds for which donations are still taken.</summary>
    public int endCountDown;

    /// <summary>The seconds until the screen closes: from now when sent, from the end of the donations once the proxy has the reply.</summary>
    public int hideCountDown;

    public bool AllClaimedOrRefund => !donateCards.Any(card => card is { IsNotClaimed: true });
}
