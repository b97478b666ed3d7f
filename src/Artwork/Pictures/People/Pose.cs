namespace Artwork.Pictures.People;

/// <summary>What someone does with their arms. They look to the right, so the left arm in the picture is the nearer one.</summary>
/// <param name="Near">None if it has nothing to do; <see cref="Gesture"/> then says what it does meanwhile.</param>
/// <param name="Thing">What goes with it, whatever else they have: the name of something that <see cref="People.Thing"/> draws.</param>
/// <param name="Grip">Which hand holds what they have.</param>
/// <param name="Lean">How far the body leans ahead, in degrees; 0 if that depends on who it is.</param>
internal sealed record Pose(Arm? Near, Arm? Far, string? Thing = null, Grip Grip = Grip.Far, bool IsWalking = false, float Lean = 0)
{
    /// <summary>Of an arm that just hangs.</summary>
    public static readonly Arm Hanging = new(-3, 41, 4, 84, 90, Depth: Depth.Before);

    /// <summary>The farther arm of someone who walks with empty hands.</summary>
    public static readonly Arm Swinging = new(16, 36, 38, 66, 60);

    private static readonly Pose Idle = new(null, null);

    private static readonly Dictionary<string, Pose> Known = new()
    {
        // Beside the shoulder, something upright in the hand.
        ["hold"] = new(null, new(18, 33, 27, 3, -84)),
        // Up high, so that all see it.
        ["raise"] = new(null, new(30, -4, 33, -44, -88)),
        // At the height of the head, for a card's picture: its corners are covered.
        ["show"] = new(null, new(27, 16, 38, -24, -86)),
        // Something that hangs from the fingers, as a lantern does.
        ["lift"] = new(null, new(22, 26, 50, 0, -90)),
        // The same closer by.
        ["dangle"] = new(null, new(22, 24, 41, -3, -90)),
        // The same on the way.
        ["walk"] = new(new(-14, 37, -24, 76, 100, Depth: Depth.Over), new(22, 26, 50, 0, -90), IsWalking: true),
        // The same up high, for those who are still far away.
        ["beacon"] = new(null, new(28, 2, 38, -38, -90)),
        // Something that lies on the hand.
        ["offer"] = new(null, new(12, 36, 40, 20, -12, Hand.Flat)),
        // The same higher up, for those who are to admire it.
        ["exhibit"] = new(null, new(14, 32, 41, 10, -12, Hand.Flat)),
        // And beside the head, as waiters do.
        ["serve"] = new(null, new(24, 26, 44, -8, -12, Hand.Flat)),
        // Towards a goal, the other arm swinging back.
        ["reach"] = new(new(-22, 30, -38, 56, 120, Depth: Depth.Over), new(28, 16, 52, 2, -34, Hand.Open)),
        // The elbows bent, as runners have them.
        ["race"] = new(new(-31, 14, -24, 44, 20, Depth: Depth.Over), new(26, 20, 36, -10, -70), IsWalking: true, Lean: 15),
        // The palm against whoever is about to come in.
        ["halt"] = new(null, new(18, 26, 38, 0, -80, Hand.Open)),
        // Both hands open, to give or to greet.
        ["welcome"] = new(new(-20, 33, -53, 17, 196, Hand.Flat, Depth.Over), new(18, 33, 53, 15, -16, Hand.Flat)),
        // A hand on the heart and the sword out of the way, for whoever bows.
        ["bow"] = new(new(-20, 22, -19, 54, 94), new(10, 34, 2, 70, 200, Hand.Resting, Depth.Before, On.Body)),
        // A spear or a broom that stands on the ground.
        ["lean"] = new(null, new(22, 32, 36, 6, -88)),
        // The hand on the hilt of a sword that stands before them.
        ["rest"] = new(null, new(17, 31, 34, 82, -88, Depth: Depth.Over, On: On.Body)),
        // An axe or a sword that rests on the shoulder.
        ["shoulder"] = new(null, new(13, 36, 26, 74, -54, Depth: Depth.Before, On: On.Body)),
        // Something soft in both arms, as children hold it in their sleep.
        ["cuddle"] = new(new(-10, 42, 8, 88, -20, Hand.Resting, Depth.Over, On.Body), new(10, 40, 30, 86, 176, Hand.None, Depth.Over, On.Body)),
        // As bishops go.
        ["slant"] = new(null, new(26, 10, 30, -24, -64), Lean: 24),
        // An armful, up to the eyes.
        ["haul"] = new(new(-8, 42, -34, 92, 4, Hand.Flat, Depth.Over, On.Body), new(8, 42, 34, 92, 176, Hand.Flat, Depth.Over, On.Body),
            Grip: Grip.Both),
        // From a pot up high into a cup down low.
        ["pour"] = new(new(-16, 32, 12, 72, -10, Hand.Flat, Depth.Over, On.Body), new(30, 0, 40, -36, -90, Depth: Depth.Over)),
        // What hangs from the hand and has to be seen by everybody.
        ["weigh"] = new(null, new(30, 4, 44, -34, -90, Depth: Depth.Over)),
        // What was rescued, under the arm.
        ["rescue"] = new(null, new(16, 34, 30, 70, 170, Hand.Resting, Depth.Over, On.Body)),
        // A sheet that somebody else won't let go of, with the farther hand behind it.
        ["tug"] = new(new(-18, 36, 4, 78, -84, Depth: Depth.Over, On: On.Body), new(2, 40, 22, 64, -100, Hand.None, Depth.Over, On.Body)),
        // The arms folded, with something upright in the crook.
        ["folded"] = new(new(0, 36, 14, 78, -28, Hand.Resting, Depth.Before, On.Body), new(2, 36, -8, 84, 180, Hand.None, Depth.Before, On.Body),
            Grip: Grip.Near),
        // A flute at the lips.
        ["play"] = new(new(-10, 34, 23, 46, -80, Depth: Depth.Over, On: On.Head), new(16, 28, 55, 32, -100, Depth: Depth.Over, On: On.Head)),
        // A hand over what lies on the other, to read it or to cast a spell.
        ["conjure"] = new(new(4, 36, 28, 58, -34, Hand.Open, Depth.Over, On.Body), new(12, 36, 40, 20, -12, Hand.Flat)),
        // Both hands on a sword that stands before them.
        ["vow"] = new(new(-10, 34, -8, 74, 0, Hand.Fist, Depth.Before, On.Body), new(10, 34, 14, 80, 0, Hand.Fist, Depth.Before, On.Body),
            "greatsword", Grip.Both),
        ["guard"] = new(new(-18, 28, 8, 26, -90, Depth: Depth.Over), new(30, 2, 38, -34, -70), "shield"),
        // A bow is drawn, with an arrow that nobody minds.
        ["woo"] = new(new(-24, -12, 16, -16, 90, Depth: Depth.Over), new(28, -6, 54, -17, -90), "tulip-bow"),
        ["bear"] = new(new(-30, -30, -9, -74, 0, Depth: Depth.Over), new(30, -30, 9, -74, 180, Depth: Depth.Over), "roof"),
        ["blow"] = new(new(2, 34, 70, -20, -80, Depth: Depth.Over), new(32, 22, 44, -20, -80, Depth: Depth.Over), "trumpet"),
        ["charge"] = new(new(-16, 34, 16, 38, -60, Depth: Depth.Over), null, "charger"),
        // The reins in the farther hand, the other one behind them, on what is left to do.
        ["paint"] = new(new(-30, 14, -44, 36, 50, Depth: Depth.Over), new(12, 34, 40, 84, -50, Depth: Depth.Over, On: On.Body), "horse"),
        ["read"] = new(new(-14, 33, 14, 24, -60, Depth: Depth.Over), new(16, 32, -2, 23, -120, Depth: Depth.Over), "book"),
        // A telescope at the eye.
        ["spy"] = new(new(24, 24, 38, -3, -6, Depth: Depth.Over, On: On.Head), new(22, 26, 57, -4, -6, Depth: Depth.Over, On: On.Head), "spyglass"),
        // The reins in the farther hand, and what somebody wants back held out of reach.
        ["hurry"] = new(new(-26, -10, -26, -50, -90, Depth: Depth.Over), new(12, 34, 40, 84, -50, Depth: Depth.Over, On: On.Body), "horse"),
        // A lyre in one arm, the other hand on its strings.
        ["strum"] = new(new(-16, 34, 22, 55, -50, Hand.Open, Depth.Over, On.Body), new(22, 30, 50, 78, -80, Depth: Depth.Over, On: On.Body),
            IsWalking: true),
        // Drop by drop, from above.
        ["drip"] = new(null, new(24, -14, 52, -63, 90)),
        // A hand towards those who could still help.
        ["expire"] = new(null, new(22, 30, 44, 14, -40, Hand.Open)),
        // One on either side of the head.
        ["blades"] = new(new(-18, 34, -30, 12, -97, Depth: Depth.Over), new(18, 34, 30, 10, -80), "swords"),
    };

    /// <summary>Of someone whose line says nothing about it.</summary>
    public static Pose IdleOf(Person person) => person.Gesture == null && person.Taste % 4 == 0 ? Known["folded"] : Idle;

    public static Pose? Find(string? name) => name == null ? null : Known.TryGetValue(name, out var pose)
        ? pose
        : throw new FormatException($"there is no pose \"{name}\"; use one of {string.Join(", ", Known.Keys)}");
}
