namespace Game.Pvp.Duels;

/// <summary>The least and the most that can be staked, in duel coins and in gold.</summary>
public readonly record struct StakeLimits((int Least, int Most) Coins, (int Least, int Most) Gold)
{
    public static StakeLimits OfChallenge(KnightLevel level) => level switch
    {
        KnightLevel.Gold => new((30, 99), (100_000, 1_000_000)),
        KnightLevel.Silver => new((10, 30), (10_000, 100_000)),
        _ => new((1, 10), (1_000, 10_000)),
    };

    /// <param name="level">That of the match's challenger.</param>
    public static StakeLimits OfBet(KnightLevel level) => new((1, 99), (100, OfChallenge(level).Gold.Most));
}
