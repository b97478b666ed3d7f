namespace Game.MiniGames.SnowballFight;

/// <summary>A board with all that belongs to it.</summary>
public sealed class SnowballFightVO : BaseVO
{
    public int level;

    /// <summary>How many items a weapon without its cards costs.</summary>
    public int weaponPrice;

    public PlayerHpVO? HP;
    public int clearItem;
    public int weaponItem;

    /// <summary>Row by row from the top left.</summary>
    public List<FieldVO>? map;

    public List<WeaponVO>? weapons;

    /// <summary>The cards that the player has: a base id, "_", and how far it has evolved.</summary>
    public List<string>? usefulCards;

    public int eventCountDown;

    /// <summary>Seconds until the hit points come back by themselves.</summary>
    public int respawnCountDown;

    public int allFinished;

    /// <summary>A downloaded background; empty for the built-in one.</summary>
    public string? bg;

    public int artsType;

    public bool IsAllFinished => allFinished == 1;
}
