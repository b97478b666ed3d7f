namespace Game.Battle.Records;

/// <summary>The values of a skill for some of its targets.</summary>
public class PkSkillHasTarget : PkSkillDetail
{
    public List<string>? targetSquad;
}
