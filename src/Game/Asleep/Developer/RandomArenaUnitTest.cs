namespace Game.Asleep.Developer;

/// <summary>Cards and combos with which developers try the arena of random picks.</summary>
public static class RandomArenaUnitTest
{
    private const int FirstCard = 601;
    private const int Cards = 20;

    private static readonly int[] Combos = [3107, 3108, 3109, 3110, 3103, 3104, 3105, 3106, 3071];
    private static int index;

    /// <summary>The next three cards; after the last comes the first again.</summary>
    public static int[] GetCards() => [Next(), Next(), Next()];

    public static int[] GetCombosIds() => GetCombosIds(2, Combos);

    /// <summary>Up to so many of the ids, each taken by the toss of a coin.</summary>
    public static int[] GetCombosIds(int size, int[] _arr) => [.. _arr.Where(static _ => Dice.Shared.Next(2) == 1).Take(size)];

    private static int Next() => FirstCard + index++ % Cards;
}
