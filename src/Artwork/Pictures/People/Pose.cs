namespace Artwork.Pictures.People;

/// <summary>What someone does with their arms. They look to the right, so the left arm in the picture is the nearer one.</summary>
/// <param name="Near">None if it hangs down out of the picture.</param>
/// <param name="Thing">What goes with it, whatever else they have: the name of something that <see cref="People.Thing"/> draws.</param>
internal sealed record Pose(Arm? Near, Arm? Far, string? Thing = null, bool IsWalking = false)
{
    /// <summary>Of an arm that just hangs.</summary>
    public static readonly Arm Hanging = new(-3, 41, 4, 84, 90, IsInFront: true);

    /// <summary>The farther arm of who walks with empty hands.</summary>
    public static readonly Arm Swinging = new(16, 36, 38, 66, 60);

    /// <summary>With the hand on the hip, at the belt, and before the chest.</summary>
    private static readonly Arm OnHip = new(-18, 23, 3, 35, 34, Hand.Resting, IsInFront: true), AtBelt = new(-13, 30, 18, 34, 8, IsInFront: true), OnHeart = new(-15, 30, 22, 20, -24, Hand.Resting, IsInFront: true);

    /// <summary>Of whom nothing is known.</summary>
    public static readonly Pose Idle = new(null, null);

    private static readonly Dictionary<string, Pose> known = new()
    {
        // Beside the shoulder, something upright in the hand.
        ["hold"] = new(null, new(18, 33, 27, 3, -84)),
        // Up high, so that all see it.
        ["raise"] = new(null, new(30, -4, 33, -44, -88)),
        // Something that hangs from the fingers, as a lantern does.
        ["lift"] = new(null, new(22, 26, 50, 0, -90)),
        // The same on the way.
        ["walk"] = new(new(-14, 37, -24, 76, 100, IsInFront: true), new(22, 26, 50, 0, -90), IsWalking: true),
        // Something that lies on the hand.
        ["offer"] = new(null, new(12, 36, 40, 20, -12, Hand.Flat)),
        // Towards a goal, the other arm swinging back.
        ["reach"] = new(new(-22, 30, -38, 56, 120, IsInFront: true), new(28, 16, 52, 2, -34, Hand.Open)),
        // Both hands open, to give or to greet.
        ["welcome"] = new(new(-20, 32, -46, 22, 192, Hand.Flat, IsInFront: true), new(18, 32, 46, 20, -12, Hand.Flat)),
        // A spear or a broom that stands on the ground.
        ["lean"] = new(null, new(22, 32, 36, 6, -88)),
        ["guard"] = new(new(-18, 28, 8, 26, -90, IsInFront: true), new(30, 2, 38, -34, -70), "shield"),
        ["draw"] = new(new(-24, -12, 16, -16, 90, IsInFront: true), new(28, -6, 54, -17, -90), "bow"),
        ["bear"] = new(new(-24, -8, -20, -46, -90, Hand.Open), new(24, -8, 20, -46, -90, Hand.Open), "roof"),
        ["juggle"] = new(new(-25, 26, -34, -12, -104, Hand.Open), new(24, 26, 34, -12, -76, Hand.Open), "balls"),
        ["blow"] = new(new(-14, 32, 36, -22, -60, IsInFront: true), new(28, 18, 30, -26, -60, IsInFront: true), "trumpet"),
        ["ride"] = new(new(-16, 34, 16, 38, -60, IsInFront: true), null, "horse"),
        ["charge"] = new(new(-16, 34, 16, 38, -60, IsInFront: true), null, "charger"),
        ["read"] = new(new(-14, 33, 14, 24, -60, IsInFront: true), new(16, 32, -2, 23, -120, IsInFront: true), "book"),
        ["blades"] = new(new(-24, 26, -32, -14, -102, IsInFront: true), new(24, 26, 32, -14, -78), "swords"),
    };

    /// <summary>What the nearer arm does while it has nothing to do.</summary>
    public static Arm RestOf(Person person) => person.Mood switch
    {
        "worried" or "dreamy" => OnHeart,
        "stern" or "sly" => OnHip,
        _ => (person.Taste % 3) switch { 0 => OnHip, 1 => AtBelt, _ => Hanging },
    };

    public static Pose? Find(string? name) => name is null ? null : known[name];
}

/// <param name="ElbowX">From the shoulder, as all measures; to the right and down.</param>
/// <param name="Axis">In degrees, where what the hand holds points, or else its fingers.</param>
/// <param name="IsInFront">Of the body and the head.</param>
internal sealed record Arm(float ElbowX, float ElbowY, float WristX, float WristY, float Axis, Hand Hand = Hand.Fist, bool IsInFront = false);

internal enum Hand
{
    Fist,

    /// <summary>All fingers apart.</summary>
    Open,

    /// <summary>The palm turned up.</summary>
    Flat,

    /// <summary>On the own body, the fingers side by side.</summary>
    Resting,
}
