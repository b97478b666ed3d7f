namespace Game.Battle.Records;

/// <summary>What a skill does to each squad that it reaches; 0 is no effect.</summary>
public class PkSkillDetail
{
    /// <summary>A change of attack for one round.</summary>
    public int ATK;

    public long HP;

    /// <summary>Protects against the next attack.</summary>
    public int AvoidHurt;

    /// <summary>The health with which a squad comes back.</summary>
    public int Revive;

    public int stun;
    public int silence;
    public int freeze;
    public byte dodge;

    /// <summary>Gives a shield against the damage of skills.</summary>
    public int AvoidMagicHurt;

    /// <summary>A change of the chance that the squad's skills fire.</summary>
    public int TriggerPossibleAdd;

    /// <summary>The moment of a revive: "roundHP", "combo", "skill" or "defend".</summary>
    public string? ReviveType;

    /// <summary>What the squads' shields took of this hit.</summary>
    public List<AvoidMagicHurtDetail>? avoidMagicHurtDetail;

    public int AntiProtect;

    /// <summary>Removes all that harms the squad.</summary>
    public int Purify;

    /// <summary>Removes all that helps the squad.</summary>
    public int Dispel;

    /// <summary>Rounds of the mark; below 0 takes it off.</summary>
    public int Imprecation;

    /// <summary>The name of what flies from the caster to its targets.</summary>
    public string? percentAttack;

    /// <summary>Rounds of the mark; below 0 takes it off.</summary>
    public int AntiRevive;

    // Each of these removes a fixed set of marks.
    public int PurifyOne;
    public int PurifyTwo;
    public int PurifyThree;
    public int PurifyFour;
    public int PurifyFive;
    public int DispelOne;
    public int DispelTwo;
    public int DispelThree;

    public bool IsSkillDodged() => dodge != 0;
}
