namespace LocalServer.Decks;

/// <summary>What a skill, a combo or a party's buff does in battle.</summary>
public enum SkillEffect
{
    Strike,
    Heal,
    Health,
    RaiseAttack,
    LowerAttack,
    Shield,
    Ward,
    Stun,
    Freeze,
    Silence,
    Poison,
    Bleeding,
    Rejuvenation,
    Curse,
    Enrage,
    Revive,
    Cleanse,
    Dispel,
}
