namespace Game.Battle.Playback;

/// <summary>The two lists of skills of a round.</summary>
public static class SkillLists
{
    public const string Combo = "combo";
    public const string Card = "card";

    public static List<PkSkill> Of(PkRound round, string type) => (type == Combo ? round.combos : round.skills) ?? [];
}
