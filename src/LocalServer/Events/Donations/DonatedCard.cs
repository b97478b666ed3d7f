using System.Text.Json.Serialization;

namespace LocalServer.Events.Donations;

/// <summary>A card that collects donations: the player's, and now and then a neighbour's.</summary>
public sealed class DonatedCard
{
    public const int FinishTimes = 10;

    private const int SecondsPerNeighbour = 4 * Calendar.Hour;
    private const int RepairPercent = 150;

    public enum Outcome { Open, Claimed, Refunded }

    public int CardId { get; set; }

    /// <summary>The price of one donation.</summary>
    public int Gems { get; set; }

    public long Placed { get; set; }

    /// <summary>When the neighbours stop giving.</summary>
    public long DonationsEnd { get; set; }

    /// <summary>The player's own donations, and those that a repair made up for.</summary>
    public int Donated { get; set; }

    /// <summary>What the player has put in. It comes back as it was, or is spent once the card is won.</summary>
    public Goods[] Paid { get; set; } = [];

    /// <summary>All that the player has put in. Donations of older versions didn't note what they were paid with.</summary>
    [JsonIgnore]
    public Goods[] PutIn => Goods.Sum([.. Paid, Goods.Gems(Math.Max(0, Donated * Gems - Paid.Sum(goods => goods.Count)))]);

    public Outcome State { get; set; }

    public int CountAt(long now) => Math.Min(FinishTimes, Donated + (int)((Math.Min(now, DonationsEnd) - Placed) / SecondsPerNeighbour));

    public bool IsFinishedAt(long now) => CountAt(now) == FinishTimes;

    public int RepairGemsAt(long now) => State == Outcome.Open ? (FinishTimes - CountAt(now)) * Gems * RepairPercent / 100 : 0;

    public int RefundAt(long now) => State == Outcome.Open && !IsFinishedAt(now) ? Donated * Gems : 0;

    internal void Add(Goods[] gems) => Paid = Goods.Sum([.. Paid, .. gems]);

    internal Goods[] Refund(long now) => RefundAt(now) > 0 ? PutIn : [];

    internal JsonObject ToJson(long now) =>
        new() { ["cardId"] = CardId, ["gems"] = Gems, ["now"] = CountAt(now), ["donated"] = Donated, ["claimed"] = (int)State };

    internal JsonObject ToRepairJson(long now) => new() { ["cardId"] = CardId, ["gems"] = RepairGemsAt(now), ["refund"] = RefundAt(now) };
}
