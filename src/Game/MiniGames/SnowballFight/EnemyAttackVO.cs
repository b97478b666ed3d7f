namespace Game.MiniGames.SnowballFight;

public sealed class EnemyAttackVO
{
    public string? from;

    /// <summary>The cells of those who attack together.</summary>
    public List<int>? source;

    /// <summary>The change of the player's hit points.</summary>
    public int HP;

    /// <summary>The change of the player's shield.</summary>
    public int shield;
}
