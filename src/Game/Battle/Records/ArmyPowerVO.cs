namespace Game.Battle.Records;

/// <summary>A squad's attack and health at the start of a battle.</summary>
public sealed class ArmyPowerVO
{
    public long maxATK;
    public long ATK;

    /// <summary>The limit of healing and the full length of the bar.</summary>
    public long maxHP;

    public long HP;
}
