namespace Game.Shop.Offers;

/// <summary>A special offer as its window shows it.</summary>
public sealed class OfferToolVONew
{
    public int offerId;
    public string ONCLICK = "";

    /// <summary>The name of its picture.</summary>
    public string bgName = "";

    public string title = "";
    public string desc = "";

    /// <summary>In seconds of the game clock.</summary>
    public long endTime;

    public OfferToolReward? reward;

    /// <summary>The first is the <see cref="Payout.currency"/> of the package that sells it.</summary>
    public List<int>? package;

    public bool showCountdown;
    public bool showCurrency;
    public bool showPurchaseTimes;
    public int purchaseLeftTimes;

    /// <summary>0 for a single purchase.</summary>
    public int purchaseTotalTimes;
}
