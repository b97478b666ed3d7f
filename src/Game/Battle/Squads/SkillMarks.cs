namespace Game.Battle.Squads;

/// <summary>The icons that tell what lies on a squad. Each is the picture "Skill/" and its name.</summary>
public static class SkillMarks
{
    public const string AttackUp = "atk+";
    public const string AttackDown = "atk-";
    public const string AvoidHurt = "avoidHurt";
    public const string AvoidMagic = "avoidMagic";
    public const string Stun = "stun";
    public const string Freeze = "freeze";
    public const string Silence = "silence";
    public const string SkillUp = "skillUp";
    public const string SkillDown = "skillDown";
    public const string AntiProtect = "AntiProtect";
    public const string Imprecation = "imprecation";
    public const string AntiRevive = "AntiRevive";
    public const string Rejuvenation = "rejuvenation";
    public const string Bleeding = "bleeding";
    public const string Poisoned = "poisoned";
    public const string Enrage = "enrage";
    public const string Curse = "curse";
    public const string SkillShield = "avoidSkillHurt";
    public const string Divine = "divine";

    /// <summary>What a purify removes.</summary>
    public static readonly string[] Harmful =
        [AttackDown, Stun, Freeze, Silence, AntiProtect, Bleeding, Poisoned, Curse, Imprecation, Divine, AntiRevive];

    /// <summary>What a dispel removes.</summary>
    public static readonly string[] Helpful = [AttackUp, AvoidHurt, AvoidMagic, Enrage, Rejuvenation, SkillShield];

    /// <summary>Counted down as the squad's turn begins.</summary>
    public static readonly string[] CountedAtTurn = [Rejuvenation, Bleeding, Poisoned, SkillShield, Divine];

    /// <summary>The mark of a kind of lasting effect; null for kinds without one.</summary>
    public static string? Of(string? subtype) => subtype switch
    {
        "Rejuvenation" => Rejuvenation,
        "Bleeding" => Bleeding,
        "Poison" => Poisoned,
        "Enrage" => Enrage,
        "Curse" => Curse,
        "AvoidSkillHurt" => SkillShield,
        "Divine" => Divine,
        _ => null,
    };

    /// <summary>All others are counted down after the squad's attack; the two shields only when they are hit.</summary>
    public static bool OutlastsAttack(string? mark) => mark is AvoidHurt or AvoidMagic || CountedAtTurn.Contains(mark);
}
