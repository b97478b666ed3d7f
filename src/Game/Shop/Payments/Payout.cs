namespace Game.Shop.Payments;

/// <summary>A package of gems for money.</summary>
public sealed class Payout
{
    /// <summary>What the ids of all store products begin with.</summary>
    public const string PRODUCT_PREFIX = "example.valmoor.cards";

    /// <summary>The monthly card's product.</summary>
    public const string MOUNTH_ITEM = PRODUCT_PREFIX + ".m1.tier3";

    private static readonly Dictionary<int, string> gemsIconConfig = new()
    {
        [499] = "Payment/tier5",
        [999] = "Payment/tier10",
        [1999] = "Payment/tier20",
        [2999] = "Payment/tier30",
        [4999] = "Payment/tier50",
        [9999] = "Payment/tier60",
    };

    public int payoutid;

    /// <summary>The price in US cents.</summary>
    public int cents;

    /// <summary>The gems that it gives.</summary>
    public int currency;

    /// <summary>The price as shown; the store's own replaces it.</summary>
    public string? price;

    public string? description;
    public string? itunes_productid;
    public int guildGiftPoint;

    /// <summary>The text of the row's badge.</summary>
    public string? special;

    public List<int>? offerId;

    /// <summary>The offer that this row sells.</summary>
    public Offer? offers;

    /// <summary>Names the package in offers and in the shop's focus.</summary>
    public int gemsId;

    public string? imgId;

    /// <summary>0 hides the package.</summary>
    public int state;

    public int showPriority;

    public bool IsMonthItem => itunes_productid == MOUNTH_ITEM;

    public string gemsIcon => IsMonthItem ? "Payment/tier3" : gemsIconConfig.GetValueOrDefault(cents, "Payment/tier5");

    public Payout Copy() => (Payout)MemberwiseClone();

    /// <summary>The same package as the row of an offer.</summary>
    public Payout Copy(Offer offer)
    {
        var row = Copy();
        (row.offers, row.description, row.special) = (offer, offer.desc, offer.title);
        return row;
    }
}
