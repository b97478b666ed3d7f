using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>Cards learn by feeding on others. The client's preview reckons in the same order and precision.</summary>
public static class Enhancing
{
    private const double KeptByFeeding = 0.7;

    private static readonly Lazy<Dictionary<int, (int Experience, int Levels)>> Materials = new(() =>
        DataRow.Read(DataFiles.PathOf("Cards", "specialEnhance.map"))
            .ToDictionary(row => row.Number("key"), row => (row.Number("addExp"), row.Number("addLvl"))));

    public static int Price(OwnedCard card, IEnumerable<OwnedCard> feeders) =>
        card.Data.Worth.MergeCost + Growth.TargetPrice(card.Level) + feeders.Sum(feeder => Growth.FeederPrice(feeder.Level, feeder.Data.Star));

    /// <summary>What a card teaches by its stars, its form and what it has learnt itself.</summary>
    public static int LessonOf(OwnedCard feeder)
    {
        var data = feeder.Data;
        int learnt = ExperienceBetween(1, feeder.Level, data.Star) + (feeder.IsAtMaxLevel ? 1 : feeder.Experience);
        return (int)(float)(learnt * KeptByFeeding + data.Worth.Lesson * data.EvolveLevel);
    }

    public static int ExperienceBetween(int level, int higherLevel, int stars) =>
        Enumerable.Range(level, Math.Max(0, higherLevel - level)).Sum(step => Growth.ExperienceFrom(step, stars));

    /// <summary>The experience that VIP adds to each feeder.</summary>
    public static int VipBonus(Player player) => Vip.VipLevel.Of(player)?.Lesson ?? 0;

    public static void Feed(OwnedCard card, OwnedCard feeder, int bonus)
    {
        if (!Materials.Value.TryGetValue(feeder.Id, out var material))
            card.Experience += LessonOf(feeder);
        else if (material.Levels == 0)
            card.Experience += material.Experience;
        else
            (card.Level, card.Experience) = (card.Level + material.Levels, 0);
        card.Experience += bonus;

        var data = card.Data;
        while (card.Level < data.MaxLevel && card.Experience >= Growth.ExperienceFrom(card.Level, data.Star))
            card.Experience -= Growth.ExperienceFrom(card.Level++, data.Star);
        if (card.IsAtMaxLevel)
            (card.Level, card.Experience) = (data.MaxLevel, 0);
    }
}
