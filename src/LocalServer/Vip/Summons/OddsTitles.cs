using System.Globalization;
using LocalServer.World;

namespace LocalServer.Vip.Summons;

/// <summary>The preview of a summon names each group of cards by a number that it has a text for: its stars and how often they come.</summary>
public sealed class OddsTitles : IWorldBook
{
    /// <summary>Chances are counted in hundredths of a per cent.</summary>
    private const int Whole = 10_000;

    private const int PerStar = 10 * Whole;

    public static int Of(IGrouping<int, LootChance> group) => group.Key * PerStar + (int)Math.Round(group.Sum(card => card.Chance) * Whole);

    public void AddTexts(TextBook texts)
    {
        var offers = SummonOffer.All.SelectMany(offer =>
            offer.Kind == OfferKind.Tiers ? Enumerable.Range(1, SummonOffer.TierCount).Select(offer.AtTier) : [offer]);
        foreach (int title in offers.SelectMany(offer => Odds.ByStars(World.World.Load(), offer.Table)).Select(Of).Distinct())
        {
            string stars = texts[string.Create(CultureInfo.InvariantCulture, $"gacha.stars.{title / PerStar}")];
            texts.Add(string.Create(CultureInfo.InvariantCulture, $"rewardpreview.title.{title}"), $"{stars}: {Odds.Percent(title % PerStar / (double)Whole, texts.Language)}");
        }
    }
}
