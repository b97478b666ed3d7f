namespace LocalServer.Players;

/// <summary>What a player has at a level, before points are put into stamina or mana.</summary>
/// <param name="Experience">All experience that it takes to get here.</param>
/// <param name="Squads">Squads of four cards that may fight.</param>
public sealed record PlayerLevel(int Level, int Experience, int MaxStamina, int MaxMana, int CardRoom, int Squads)
{
    public const int Highest = 200;

    private const int ExperiencePerStamina = 15;

    public static PlayerLevel At(int level) => new(
        level,
        ExperienceTo(level),
        MaxStamina: 30 + level,
        MaxMana: 50 + 2 * level,
        CardRoom: Math.Min(100 + 5 * level, 500),
        Squads: level >= Unlocks.LevelOf(Feature.ThirdSquad) ? 3 : level >= Unlocks.LevelOf(Feature.SecondSquad) ? 2 : 1);

    /// <summary>
    /// Up to the third squad the stamina that a level refills leads to the next one. From there on a day brings about three levels.
    /// The nightmares have stamina of their own, so that the levels behind them take longer and longer.
    /// </summary>
    private static int ExperienceTo(int level)
    {
        long quick = Math.Min(level, Unlocks.LevelOf(Feature.ThirdSquad)), steady = level - quick;
        long steep = Math.Max(0, level - Unlocks.LevelOf(Feature.Nightmare));
        return (int)(25 * (quick - 1) * (quick + 2) + 30 * steady * (steady + 119) + 100 * steep * (steep + 12));
    }

    /// <summary>The experience that so much stamina brings, in whichever mode it is spent.</summary>
    public static Goods ExperienceFor(int stamina) => Goods.Of(PlayerValue.Experience, stamina * ExperiencePerStamina);
}
