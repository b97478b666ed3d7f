namespace Game.Battle.Records;

/// <summary>The values of a skill for some of its targets.</summary>
public sealed class PkSkillHasTarget : PkSkillDetail
{
    public List<string>? targetSquad;
}
