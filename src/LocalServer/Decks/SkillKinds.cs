namespace LocalServer.Decks;

/// <summary>The groups in which <see cref="SkillEffect"/> is declared.</summary>
internal static class SkillKinds
{
    public static bool IsHit(this SkillEffect effect) => effect <= SkillEffect.Calm;

    public static bool IsHostile(this SkillEffect effect) => effect <= SkillEffect.Daunt;

    public static bool IsCure(this SkillEffect effect) => effect is >= SkillEffect.Heal and <= SkillEffect.Antidote;

    public static bool IsPassive(this SkillEffect effect) => effect >= SkillEffect.Revive;

    /// <summary>A combo that works in every turn or all the time. The others fire once in a battle.</summary>
    public static bool IsStanding(this SkillEffect effect) => effect is SkillEffect.RaiseAttack or > SkillEffect.Revive;
}
