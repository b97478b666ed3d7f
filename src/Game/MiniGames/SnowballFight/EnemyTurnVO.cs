namespace Game.MiniGames.SnowballFight;

/// <summary>What the monsters do after the throws.</summary>
public sealed class EnemyTurnVO
{
    /// <summary>The cells that change when they wake or walk, by their indexes.</summary>
    public Dictionary<string, FieldVO>? effect;

    public List<EnemyAttackVO>? settle;
}
