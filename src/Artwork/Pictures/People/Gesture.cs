namespace Artwork.Pictures.People;

/// <summary>What the nearer arm does while it has nothing to hold.</summary>
internal static class Gesture
{
    private static readonly Dictionary<string, Arm> Known = new()
    {
        ["hip"] = new(-22, 25, 6, 40, 30, Hand.Resting, Depth.Before),
        ["belt"] = new(-13, 30, 18, 34, 8, Depth: Depth.Before),
        // The same below a collar that is as wide as the shoulders.
        ["sash"] = new(-16, 34, -20, 94, 8, Depth: Depth.Before, On: On.Body),
        ["heart"] = new(-15, 30, 22, 20, -24, Hand.Resting, Depth.Before),
        ["hang"] = Pose.Hanging,
        // Behind the back.
        ["back"] = new(-13, 34, 10, 44, 0, Hand.None),
        // On the seam of a coat.
        ["lapel"] = new(-4, 36, -15, 66, -70, Depth: Depth.Before, On: On.Body),
        // On what a heavy pack hangs from.
        ["strap"] = new(-17, 28, -21, 64, -96, Depth: Depth.Over, On: On.Body),
        // Deep in thought.
        ["chin"] = new(6, 38, -3, 44, -20, Depth: Depth.Over, On: On.Head),
        ["beard"] = new(2, 38, -4, 58, 74, Depth: Depth.Over, On: On.Head),
        // A finger on the lips.
        ["hush"] = new(0, 38, -7, 44, -84, Hand.Pointing, Depth.Over, On.Head),
        // To greet, or to keep the hat on.
        ["brim"] = new(-24, -8, -33, -1, -20, Depth: Depth.Around, On: On.Head),
        // Against the light, to look far.
        ["brow"] = new(-26, -8, -34, -2, -10, Hand.Flat, Depth.Around, On.Head),
        // The same for an arm that is seen up to its shoulder.
        ["lookout"] = new(-26, -8, -34, -2, -10, Hand.Flat, Depth.Over, On.Head),
        // The same, as soldiers do it.
        ["salute"] = new(-32, 8, -39, 5, -40, Hand.Saluting, Depth.Around, On.Head),
        // On the edge of a hat as wide as a house.
        ["doff"] = new(-36, 15, -55, 2, -12, Depth: Depth.Around, On: On.Head),
        // A finger up, as a warning.
        ["warn"] = new(-17, 26, -20, -14, -84, Hand.Pointing, Depth.Over),
        // The same close to the head: just a moment.
        ["moment"] = new(-14, 28, -18, -13, -84, Hand.Pointing, Depth.Over),
        // At whoever dares to come near.
        ["point"] = new(-27, 4, -40, 17, 122, Hand.Pointing, Depth.Over),
        // With what somebody will get in a moment.
        ["hurl"] = new(-27, 10, -34, -20, -100),
        // With something that hangs from the fingers.
        ["dangle"] = new(-26, 14, -36, -28, 90),
        // The same farther out, clear of the arm.
        ["swing"] = new(-22, 20, -44, 0, 90),
        // With what everybody ought to read.
        ["present"] = new(-16, 32, -22, 14, -94, Depth: Depth.Over),
        // On a tube that leads to the ear.
        ["listen"] = new(-10, 36, -14, 44, -90, Depth: Depth.Over, On: On.Head),
        // On the edge of a cloak that is wide enough for others.
        ["shelter"] = new(-28, -6, -47, -38, 100),
        // Before the body, with what stands on the hand.
        ["sip"] = new(-16, 32, 2, 66, -10, Hand.Flat, Depth.Over, On.Body),
        // A dish cover by its knob, off what lay below.
        ["uncover"] = new(-27, -16, -38, 2, 0, Depth: Depth.Over),
        ["wave"] = new(-24, 20, -28, -18, -98, Hand.Open, Depth.Over),
    };

    public static Arm Of(Person person)
    {
        string[] usual = person.Mood switch
        {
            "worried" or "dreamy" => ["heart", "chin", "hang"],
            "stern" => ["hip", "back", person.Beard == "longbeard" ? "beard" : "belt"],
            "sly" => ["hip", "chin", "lapel"],
            _ => ["belt", "hip", "back", "lapel", "hang"],
        };
        return Known[person.Gesture ?? usual[person.Taste % usual.Length]];
    }

    public static bool Has(string name) => Known.ContainsKey(name);
}
