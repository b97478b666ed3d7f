using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>Two copies of a card become its next form. The first one lives on: its gid, lock, foil and speed stay.</summary>
public static class Evolving
{
    private const float UsualShare = 0.05f;
    private const float ShareAtMaxLevel = 0.1f;

    /// <summary>The cards of a chain pass on what they would have this far above their highest level.</summary>
    public const int ChainLevelsAbove = 2;

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (string text in new[] { "dfte.evolve.bonusdesc", "dfte.evolve.popup" })
            texts.Fill(text, "{0}", 100 * ShareAtMaxLevel);
    }

    public static int Price(OwnedCard father, OwnedCard mother) =>
        father.Data.Worth.EvolveCost + Growth.FatherPrice(father.Level) + Growth.MotherPrice(mother.Level);

    public static void Merge(OwnedCard father, OwnedCard mother)
    {
        CardData own = father.Data, other = mother.Data;
        Refusal.Unless(own.NextId != 0 && own.BaseId == other.BaseId && own.EvolveLevel >= other.EvolveLevel, UpgradeError.NoPair);

        int health = Share(father, father.PlainHealthAt) + Share(mother, mother.PlainHealthAt);
        int attack = Share(father, father.PlainAttackAt) + Share(mother, mother.PlainAttackAt);
        (father.Id, father.Level, father.Experience) = (own.NextId, 1, 0);
        (father.InheritedHealth, father.InheritedAttack) = (health, attack);
    }

    /// <summary>
    /// Merges a chain pair by pair into its first card, and brings that to its highest level. Returns the experience that
    /// this takes: each card's way to the level before its last, which a golden card pays for.
    /// </summary>
    public static int MergeChain(List<OwnedCard> chain)
    {
        int experience = 0;
        while (chain.Count > 1)
        {
            // A first card that is ahead waits until the others have caught up.
            int first = chain.Count > 2 && chain[0].Data.EvolveLevel != chain[1].Data.EvolveLevel ? 1 : 0;
            for (int i = first; i < chain.Count - 1; i++)
            {
                experience += Train(chain[i], ChainLevelsAbove) + Train(chain[i + 1], ChainLevelsAbove);
                Merge(chain[i], chain[i + 1]);
                chain.RemoveAt(i + 1);
            }
        }

        return experience + Train(chain[0], 0);
    }

    private static int Train(OwnedCard card, int levelsAbove)
    {
        var data = card.Data;
        int experience = Enhancing.ExperienceBetween(card.Level, data.MaxLevel - 1, data.Star);
        (card.Level, card.Experience) = (data.MaxLevel + levelsAbove, 0);
        return experience;
    }

    private static int Share(OwnedCard parent, Func<int, int> valueAt) =>
        (int)(valueAt(parent.Level) * (parent.IsAtMaxLevel ? ShareAtMaxLevel : UsualShare));
}
