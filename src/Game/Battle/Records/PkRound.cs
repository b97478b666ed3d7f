namespace Game.Battle.Records;

/// <summary>One squad's turn.</summary>
public sealed class PkRound
{
    public string? attackTeam;
    public string? attackSquad;
    public string? defendTeam;
    public string? defendSquad;

    /// <summary>What the attack does to the defender's health; damage is negative.</summary>
    public int hurtHP;

    /// <summary>Whether the attack takes place.</summary>
    public bool action = true;

    /// <summary>The defender keeps its protection against attacks.</summary>
    public bool avoidHurt;

    public List<PkSkill>? skills;
    public List<PkSkill>? combos;

    /// <summary>Carried for older servers; playback reads <see cref="RoundRevives"/>.</summary>
    public PkSkill? Revive;

    public int reviveAt;

    /// <summary>What the attack does to the attacker's own health.</summary>
    public PKFeedback? attackFeedback;

    /// <summary>Each names its moment in <see cref="PkSkillDetail.ReviveType"/>.</summary>
    public List<PkSkill>? RoundRevives;

    /// <summary>What lasting effects do to the attacker's health as its turn begins.</summary>
    public List<int>? roundHP;
}
