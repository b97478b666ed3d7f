namespace Game.Battle.Records;

/// <summary>A squad as it enters a battle. Without cards it takes no part.</summary>
public sealed class ArmyVO
{
    public List<ArmyCardVO?>? cards;
    public ArmyPowerVO status = new();

    public bool TakesPart => cards is { Count: > 0 };
}
