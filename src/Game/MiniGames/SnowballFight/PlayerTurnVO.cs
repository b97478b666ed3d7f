namespace Game.MiniGames.SnowballFight;

/// <summary>One throw.</summary>
public sealed class PlayerTurnVO
{
    /// <summary>The cells that it changed, by their indexes.</summary>
    public Dictionary<string, FieldVO>? effect;

    public ComboVO? combo;
    public ComboVO? common;

    /// <summary>What the player gains.</summary>
    public int shield;

    /// <summary>What the player gains.</summary>
    public int HP;

    public int damage;
}
