using System.Diagnostics.CodeAnalysis;

namespace Game.Battle.Records;

/// <summary>A card skill, combo, opening buff or passive answer that has fired.</summary>
public sealed class PkSkill
{
    public int skill;

    /// <summary>The id of the card that casts it.</summary>
    public int card;

    public string? targetTeam;
    public List<string>? targetSquad;
    public PkSkillShowList? skillDetail;

    /// <summary>The kind of <see cref="lastSkillDetail"/>.</summary>
    public string? subType;

    /// <summary>Decides when the lasting effect meets another of its kind.</summary>
    public int priority;

    /// <summary>What the skill does to the caster's own health.</summary>
    public List<PKFeedback>? skillFeedback;

    /// <summary>The combo's icon goes once it has fired.</summary>
    public bool comboShouldRemove = true;

    /// <summary>What stays on each receiver that doesn't dodge.</summary>
    public PKSkillLastedDetail? lastSkillDetail;

    // Who owns a passive skill.
    public string? passiveTeam;
    public string? passiveSquad;

    /// <summary>The skills that answered this one; dodges and resistances are among them.</summary>
    public List<PkSkill>? passiveSkills;

    public static bool HasTargetSquad(List<string>? team, string target) => team?.Contains(target) == true;

    public bool IsSkillDodge(string squad) => IsSkillDodge(squad, out _);

    /// <summary>Finds the first answer by which a squad dodges this skill.</summary>
    public bool IsSkillDodge(string _targetSquad, [NotNullWhen(true)] out PkSkill? _passiveDetail)
    {
        _passiveDetail = passiveSkills?.Find(
            answer => answer.skillDetail?.IsSkillDodged() == true && HasTargetSquad(answer.targetSquad, _targetSquad));
        return _passiveDetail != null;
    }

    /// <summary>
    /// Stun, silence and freeze as they reach a squad after its resistances. Once anybody has answered, the result holds
    /// nothing but these three.
    /// </summary>
    public PkSkillDetail ParseResistSkillDetail(string squad)
    {
        var own = skillDetail ?? new PkSkillDetail();
        if (passiveSkills == null)
            return own;

        var left = new PkSkillDetail { stun = own.stun, silence = own.silence, freeze = own.freeze };
        foreach (var answer in passiveSkills)
        {
            if (answer.skillDetail is not { } resistance || answer.targetTeam != targetTeam || !HasTargetSquad(answer.targetSquad, squad))
                continue;

            left.stun += resistance.stun;
            left.silence += resistance.silence;
            left.freeze += resistance.freeze;
        }

        return left;
    }
}
