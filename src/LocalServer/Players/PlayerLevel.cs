namespace LocalServer.Players;

/// <summary>What a player has at a level, before points are put into stamina or mana.</summary>
/// <param name="Experience">All experience that it takes to get here.</param>
/// <param name="Squads">Squads of four cards that may fight.</param>
public sealed record PlayerLevel(int Level, int Experience, int MaxStamina, int MaxMana, int CardRoom, int Squads)
{
    public const int Highest = 200;

    public static PlayerLevel At(int level) => new(
        level,
        (int)Math.Min(25L * (level - 1) * (level + 2), int.MaxValue),
        MaxStamina: 30 + level,
        MaxMana: 50 + 2 * level,
        CardRoom: Math.Min(100 + 5 * level, 500),
        Squads: level switch { < 5 => 1, < 12 => 2, _ => 3 });
}
