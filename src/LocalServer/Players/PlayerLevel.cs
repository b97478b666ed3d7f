namespace LocalServer.Players;

/// <summary>What a player has at a level, before points are put into stamina or mana.</summary>
/// <param name="Experience">All experience that it takes to get here.</param>
/// <param name="Squads">Squads of four cards that may fight.</param>
public sealed record PlayerLevel(int Level, int Experience, int MaxStamina, int MaxMana, int CardRoom, int Squads)
{
    public const int Highest = 200;

    private const int ExperiencePerStamina = 15;

    /// <summary>By level; the client also asks for the one after the highest.</summary>
    private static readonly int[] Experiences = AddUp();

    public static PlayerLevel At(int level) => new(
        level,
        Experiences[level],
        MaxStamina: 30 + level,
        MaxMana: 50 + 2 * level,
        CardRoom: Math.Min(100 + 5 * level, 500),
        Squads: level >= Unlocks.LevelOf(Feature.ThirdSquad) ? 3 : level >= Unlocks.LevelOf(Feature.SecondSquad) ? 2 : 1);

    private static int[] AddUp()
    {
        int[] sums = new int[Highest + 2];
        for (int level = 1; level <= Highest; level++)
            sums[level + 1] = sums[level] + ExperienceFrom(level);
        return sums;
    }

    /// <summary>
    /// Up to the third squad the stamina that a level refills leads to the next one. Then the steps grow from level to level, until
    /// a day brings about two. The nightmares have stamina of their own, so that the levels behind them take longer still.
    /// </summary>
    private static int ExperienceFrom(int level)
    {
        int thirdSquad = Unlocks.LevelOf(Feature.ThirdSquad), nightmare = Unlocks.LevelOf(Feature.Nightmare);
        if (level < thirdSquad)
            return 50 * (level + 1);
        int step = Math.Min(500 * (level - thirdSquad + 2), 4_000 + 110 * (level - thirdSquad));
        return step + 200 * Math.Max(0, level - nightmare);
    }

    /// <summary>The experience that this much stamina brings, in whichever mode it is spent.</summary>
    public static Goods ExperienceFor(int stamina) => Goods.Of(PlayerValue.Experience, stamina * ExperiencePerStamina);
}
