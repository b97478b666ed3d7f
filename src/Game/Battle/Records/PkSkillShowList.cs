namespace Game.Battle.Records;

/// <summary>The values of a skill itself.</summary>
public sealed class PkSkillShowList : PkSkillDetail
{
    /// <summary>Other values for each target. With this list the skill's own values and targets don't count.</summary>
    public List<PkSkillHasTarget>? showList;

    /// <summary>An attack that the skill grants.</summary>
    public PkRound? extraAttack;
}
