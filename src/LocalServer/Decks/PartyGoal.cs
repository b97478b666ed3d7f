using System.Globalization;
using LocalServer.World;

namespace LocalServer.Decks;

/// <summary>
/// One step of what a party can be rewarded for. The client finds a buff by its field and value, so both are spelled as it
/// asks for them.
/// </summary>
public sealed record PartyGoal(string Field, string Value, int Step, int Steps)
{
    // Only six cards have nine stars or reach level 70, too few for a party.
    private static readonly (string Field, string Ending, int[] Steps, SkillEffect Effect, string Glyph, int Hue)[] Kinds =
    [
        ("switchStar", "_all", [2, 3, 4, 5, 6, 7, 8], SkillEffect.RaiseAttack, "stars-stack", 48),
        ("switchCardLevel", "_all", [2, 5, 10, 15, 20, 30, 40, 50, 60], SkillEffect.Health, "progression", 140),
        ("switchEvolveLevel", "_all", [2, 3, 4], SkillEffect.RaiseAttack, "wing-cloak", 290),
        ("switchHPNum", "", [10000, 20000, 50000, 100000, 150000], SkillEffect.Health, "hearts", 0),
        ("switchATKNum", "", [3000, 6000, 15000, 30000, 45000], SkillEffect.RaiseAttack, "sword-array", 20),
        ("switchFull", "", [1, 2, 3], SkillEffect.Health, "three-friends", 200),
        ("switchFoil", "_team", [1, 2, 3], SkillEffect.RaiseAttack, "sparkles", 55),
        ("switchClan", "_all", [1], SkillEffect.Health, "flying-flag", 215),
        ("switchClan", "_all", [2], SkillEffect.Health, "flying-flag", 130),
    ];

    /// <summary>The number that the step asks for.</summary>
    public int Threshold { get; } = int.Parse(Value.Split('_')[0], CultureInfo.InvariantCulture);

    /// <summary>In place of the buffs that a party lacks the client shows skills of these numbers, which ask for the first step.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var (id, field) in new[] { (10000, "switchStar"), (10001, "switchCardLevel"), (10002, "switchHPNum"), (10003, "switchATKNum") })
            texts.Fill(FormattableString.Invariant($"skill.condition.{id}"), Array.Find(Kinds, kind => kind.Field == field).Steps[0]);
    }

    /// <summary>Of each kind of buff the highest step that the party reaches.</summary>
    internal static IEnumerable<SkillData> ReachedBy(Party party)
    {
        foreach (var kind in World.World.Load().Skills.Where(skill => skill.Goal != null).GroupBy(skill => skill.Goal!.Field))
        {
            int reached = Measure(party, kind.Key);
            var buff = kind.LastOrDefault(skill => kind.Key == "switchClan" ? skill.Goal!.Threshold == reached : skill.Goal!.Threshold <= reached);
            if (buff != null)
                yield return buff;
        }
    }

    /// <summary>All buffs, each kind from its first step to its last.</summary>
    internal static IEnumerable<SkillData> Buffs(int firstId)
    {
        foreach (var kind in Kinds)
        {
            for (int i = 0; i < kind.Steps.Length; i++)
            {
                // The third foil squad completes the party.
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

    /// <summary>The party's number for a kind of buff. What every card must have counts only when all open squads are full.</summary>
    private static int Measure(Party party, string field) => field switch
    {
        "switchHPNum" => party.Health,
        "switchATKNum" => party.Attack,
        "switchFull" => party.FullSquads,
        "switchFoil" => party.CountSquads(card => card.IsFoil),
        _ when party.FullSquads != party.OpenSquads => 0,
        "switchStar" => party.Cards.Min(card => card.Data.Star),
        "switchCardLevel" => party.Cards.Min(card => card.Level),
        "switchEvolveLevel" => party.Cards.Min(card => card.Data.EvolveLevel),
        _ => party.Cards.Select(card => card.Data.Clan).Distinct().ToArray() is [int clan] ? clan : 0,
    };
}
