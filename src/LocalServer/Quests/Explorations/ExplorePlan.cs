namespace LocalServer.Quests.Explorations;

/// <summary>A length of exploration that can be chosen.</summary>
/// <param name="Flasks">The most mana potions that it takes along; each pays for one boss.</param>
public sealed record ExplorePlan(int Seconds, int Steps, int Flasks)
{
    public static IReadOnlyList<ExplorePlan> All { get; } =
    [
        new(30 * Calendar.Minute, Steps: 20, Flasks: 1),
        new(Calendar.Hour, Steps: 40, Flasks: 2),
        new(2 * Calendar.Hour, Steps: 80, Flasks: 4),
        new(4 * Calendar.Hour, Steps: 160, Flasks: 8),
    ];

    public static ExplorePlan Lasting(int seconds) => All.FirstOrDefault(plan => plan.Seconds == seconds) ?? throw new Refusal(ErrorCode.NotThere);

    /// <summary>The stamina that comes back meanwhile, at the player's own pace.</summary>
    public int RegrownAt(int secondsPerPoint) => Seconds / secondsPerPoint;

    /// <summary>The potions that pay for the rest of the steps. The client reckons the same.</summary>
    public int PotionsFor(Quest quest, int secondsPerPoint, int maxStamina) =>
        Math.Max(0, (int)Math.Ceiling((double)(quest.Cost * Steps - RegrownAt(secondsPerPoint)) / maxStamina));
}
