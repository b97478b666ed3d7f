namespace Game.MiniGames.SnowballFight;

/// <summary>What an attack or a clearing has caused, in the order in which it is shown.</summary>
public sealed class RoundsVO : BaseVO
{
    public List<PlayerTurnVO>? rounds;

    /// <summary>The new offer; none when it is still the old one.</summary>
    public List<WeaponVO>? weapons;

    public EnemyTurnVO? settle;
    public int finished;

    public bool IsFinished => finished == 1;
}
