namespace Engine.Time;

/// <summary>The client's one source of luck. With the same seed and the same clock a run shows the same things.</summary>
public static class Dice
{
    /// <summary>For the main thread only.</summary>
    public static Random Shared { get; private set; } = new();

    public static void Seed(int seed) => Shared = new Random(seed);
}
