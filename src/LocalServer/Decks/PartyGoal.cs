using System.Globalization;

namespace LocalServer.Decks;

/// <summary>
/// One step of what a party can be rewarded for. The client finds a buff by its field and value, so both are spelled as it
/// asks for them.
/// </summary>
public sealed record PartyGoal(string Field, string Value, int Step, int Steps)
{
    private static readonly (string Field, string Ending, int[] Steps, SkillEffect Effect, string Glyph, int Hue)[] Kinds =
    [
        ("switchStar", "_all", [2, 3, 4, 5, 6, 7, 8, 9], SkillEffect.RaiseAttack, "Creation", 48),
        ("switchCardLevel", "_all", [2, 5, 10, 15, 20, 30, 40, 50, 60, 70], SkillEffect.Health, "ChevronTripleUp", 140),
        ("switchEvolveLevel", "_all", [2, 3, 4], SkillEffect.RaiseAttack, "Butterfly", 290),
        ("switchHPNum", "", [10000, 20000, 50000, 100000, 150000], SkillEffect.Health, "HeartMultiple", 0),
        ("switchATKNum", "", [3000, 6000, 15000, 30000, 45000], SkillEffect.RaiseAttack, "SwordCross", 20),
        ("switchFull", "", [1, 2, 3], SkillEffect.Health, "AccountGroup", 200),
        ("switchFoil", "_team", [1, 2, 3], SkillEffect.RaiseAttack, "Sparkles", 55),
        ("switchClan", "_all", [1], SkillEffect.Health, "FlagVariant", 215),
        ("switchClan", "_all", [2], SkillEffect.Health, "FlagVariant", 130),
    ];

    /// <summary>The number that the step asks for.</summary>
    public int Threshold => int.Parse(Value.Split('_')[0], CultureInfo.InvariantCulture);

    /// <summary>All buffs, each kind from its first step to its last.</summary>
    internal static IEnumerable<SkillData> Buffs(int firstId)
    {
        foreach (var kind in Kinds)
        {
            for (int i = 0; i < kind.Steps.Length; i++)
            {
                // the third foil squad completes the party
                string ending = kind.Field == "switchFoil" && i == 2 ? "_all" : kind.Ending;
                yield return new SkillData(firstId + i, kind.Effect, Amount: 3 * (i + 1), Chance: 0, Rounds: 0)
                {
                    Goal = new PartyGoal(kind.Field, kind.Steps[i] + ending, i + 1, kind.Steps.Length),
                    Glyph = kind.Glyph,
                    Hue = kind.Hue,
                };
            }

            firstId += 10;
        }
    }
}
