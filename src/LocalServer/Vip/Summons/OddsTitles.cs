using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Vip.Summons;

/// <summary>
/// The preview of a summon has one place for its odds: the title of each group of cards, a text that is chosen by a number. So there is a
/// number, and a text for it, for every number of stars with every chance that an offer gives them.
/// </summary>
public sealed class OddsTitles(CardBook cards) : IWorldBook
{
    /// <summary>Chances are counted in hundredths of a per cent.</summary>
    private const int Whole = 10_000;

    private const int PerStar = 10 * Whole;

    public static int Of(IGrouping<int, LootChance> group) => group.Key * PerStar + (int)Math.Round(group.Sum(card => card.Chance) * Whole);

    public void AddTexts(TextBook texts)
    {
        var offers = SummonOffer.All.SelectMany(offer =>
            offer.Kind == OfferKind.Tiers ? Enumerable.Range(1, SummonOffer.TierCount).Select(offer.AtTier) : [offer]);
        foreach (int title in offers.SelectMany(offer => Odds.ByStars(cards, offer.Table)).Select(Of).Distinct())
        {
            string stars = texts[FormattableString.Invariant($"gacha.stars.{title / PerStar}")];
            texts.Add(FormattableString.Invariant($"rewardpreview.title.{title}"),
                $"{stars}: {Odds.Percent(title % PerStar / (double)Whole, texts.Language)}");
        }
    }
}
