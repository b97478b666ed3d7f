namespace LocalServer.Decks;

/// <summary>What a skill, a combo or a party's buff does in battle. The texts "skill.does.*" say it with the numbers.</summary>
public enum SkillEffect
{
    // Hits: the amount is per cent of the squad's attack.
    Strike,
    Snipe,
    Quake,
    Drain,
    Reckless,
    ExtraAttack,
    Thunder,
    Fireball,
    IceArrow,
    Expose,
    Doom,
    Hex,
    Dispel,
    Shatter,
    Wither,
    Calm,

    // Other harm.
    LowerAttack,
    Curse,
    Stun,
    Freeze,
    Silence,
    Poison,
    Bleeding,
    Judgement,
    Daunt,

    // Cures: the amount is per cent of the patient's full health.
    Heal,
    HealAll,
    Cleanse,
    Thaw,
    Absolve,
    Rouse,
    Unbind,
    Antidote,

    // Other help.
    RaiseAttack,
    Enrage,
    Shield,
    Ward,
    Aegis,
    Rejuvenation,
    Inspire,

    // Never cast: they answer what happens to the squad, or hold from the start.
    Revive,
    Dodge,
    Resist,
    Thorns,
    Leech,
    Health,
}
