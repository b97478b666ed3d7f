namespace Game.Battle.Records;

/// <summary>The names and flags of both players; a flag of 0 is none.</summary>
public sealed class BattleSideVO
{
    public string? selfName;
    public int selfFlag;
    public string? rivalName;
    public int rivalFlag;
}
