namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// The measures of a kind of head as seen from the front, around the middle between its eyes. Widths are those of one half.
/// </summary>
internal sealed record Skull(string Kind, Ears Ears, Snout Snout)
{
    public float Top { get; init; } = -25;
    public float Brow { get; init; } = 22;
    public float Cheek { get; init; } = 26;
    public float Chin { get; init; } = 11;
    public float Low { get; init; } = 26;

    /// <summary>How far the fur stands out beside the cheeks.</summary>
    public float Tuft { get; init; } = 6;

    /// <summary>Half the width of the muzzle, its middle, and how far it stands out towards the viewer.</summary>
    public float Muzzle { get; init; } = 9;
    public float MuzzleAt { get; init; } = 13;
    public float Reach { get; init; } = 4;
    public float Nose { get; init; } = 4;

    public float NoseHeight { get; init; } = 7;

    public float EyeAt { get; init; } = 11;
    public float Eye { get; init; } = 6;
    public float Tilt { get; init; } = 1.5f;
    public float Neck { get; init; } = 22;
    public float Foot { get; init; } = 56;

    /// <summary>Where the back rises behind the head.</summary>
    public float Hump { get; init; }

    /// <summary>Whether the fur of the chest is long and pale.</summary>
    public bool HasRuff { get; init; } = true;

    /// <summary>Half the thickness of the tail, if it is seen.</summary>
    public float Tail { get; init; }

    private static readonly Skull[] All =
    [
        new("cat", Ears.Pointed, Snout.Pads) { Eye = 7, EyeAt = 11.5f, Neck = 20, Tail = 5 },
        new("fox", Ears.Tall, Snout.Pads)
        {
            Cheek = 25, Tuft = 9, Chin = 6, Low = 30, Muzzle = 6.5f, MuzzleAt = 18, Reach = 8,
            Nose = 4.2f, Eye = 5.4f, Tilt = 2.6f, EyeAt = 10.5f, Neck = 20, Tail = 10,
        },
        new("wolf", Ears.Pointed, Snout.Pads)
        {
            Brow = 21, Cheek = 27, Tuft = 12, Chin = 10, Low = 32, Muzzle = 10.5f, MuzzleAt = 19,
            Reach = 10, Nose = 6, Eye = 4.8f, Tilt = 2.6f, EyeAt = 10.5f, Neck = 27,
        },
        new("bear", Ears.Round, Snout.Pads)
        {
            Top = -27, Brow = 27, Cheek = 28, Tuft = 2.5f, Chin = 15, Low = 27, Muzzle = 10, MuzzleAt = 14,
            Reach = 5, Nose = 5.4f, Eye = 4.4f, Tilt = 0.4f, EyeAt = 12, Neck = 27, HasRuff = false,
        },
        new("rabbit", Ears.Long, Snout.Pads)
        {
            Top = -22, Brow = 19, Cheek = 25, Tuft = 4, Chin = 10, Low = 24, Muzzle = 7.5f, MuzzleAt = 12,
            Reach = 5, Nose = 3, Eye = 6.8f, Tilt = 0.3f, EyeAt = 13, Neck = 18, Foot = 50,
        },
        new("bull", Ears.Leaf, Snout.Nostrils)
        {
            Top = -26, Brow = 23, Cheek = 20, Tuft = 0, Chin = 12, Low = 40, Muzzle = 15, MuzzleAt = 30,
            Reach = 8, Eye = 4.4f, EyeAt = 15, Tilt = 1.4f, Neck = 29, Foot = 52, Hump = -20, HasRuff = false,
        },
        new("deer", Ears.Leaf, Snout.Pads)
        {
            Top = -24, Brow = 18, Cheek = 17, Tuft = 0, Chin = 7, Low = 36, Muzzle = 6.5f,
            MuzzleAt = 25, Reach = 8, Nose = 5, Eye = 5.6f, EyeAt = 13, Tilt = 0.6f, Neck = 17,
        },
        new("basset", Ears.Hanging, Snout.Pads)
        {
            Top = -24, Brow = 18, Cheek = 18, Tuft = 0, Chin = 9, Low = 34, Muzzle = 10.5f,
            MuzzleAt = 23, Reach = 9, Nose = 6.2f, Eye = 5, EyeAt = 10.5f, Tilt = -1.6f, Neck = 22,
        },
        new("koala", Ears.Fluffy, Snout.Pads)
        {
            Top = -26, Brow = 25, Cheek = 25, Tuft = 2.5f, Chin = 14, Low = 25, Muzzle = 7, MuzzleAt = 14,
            Reach = 4, Nose = 5.4f, NoseHeight = 15, Eye = 4, Tilt = 0, EyeAt = 13.5f, Neck = 22,
        },
        new("boar", Ears.Pointed, Snout.Nostrils)
        {
            Brow = 19, Cheek = 25, Tuft = 7, Chin = 12, Low = 30, Muzzle = 10, MuzzleAt = 21,
            Reach = 11, Eye = 4, EyeAt = 12, Tilt = 1.8f, Neck = 34, Hump = -22, HasRuff = false,
        },
        new("elephant", Ears.Fan, Snout.Trunk)
        {
            Top = -32, Brow = 20, Cheek = 17, Tuft = 0, Chin = 10, Low = 26, Muzzle = 9, MuzzleAt = 12,
            Reach = 6, Eye = 3.8f, EyeAt = 14, Tilt = 0.4f, Neck = 27, Foot = 58, Hump = -10, HasRuff = false,
        },
        new("mammoth", Ears.Flap, Snout.Trunk)
        {
            Top = -38, Brow = 22, Cheek = 21, Tuft = 0, Chin = 11, Low = 26, Muzzle = 10, MuzzleAt = 12,
            Reach = 6, Eye = 3.6f, EyeAt = 14, Tilt = 1.2f, Neck = 40, Foot = 64, Hump = -34, HasRuff = false,
        },
        new("bat", Ears.Tall, Snout.Pads)
        {
            Top = -20, Brow = 19, Cheek = 21, Tuft = 6, Chin = 8, Low = 22, Muzzle = 8, MuzzleAt = 10,
            Reach = 3, Nose = 4, Eye = 5.6f, Tilt = 1.8f, EyeAt = 10.5f, Neck = 18, Foot = 54,
        },
        new("vampire", Ears.Tall, Snout.Pads)
        {
            Top = -20, Brow = 20, Cheek = 23, Tuft = 9, Chin = 11, Low = 25, Muzzle = 13, MuzzleAt = 8,
            Reach = 3, Nose = 5, Eye = 4.6f, Tilt = 2.8f, EyeAt = 11.5f, Neck = 18, Foot = 54,
        },
        new("kangaroo", Ears.Spoon, Snout.Pads)
        {
            Top = -24, Brow = 18, Cheek = 17, Tuft = 0, Chin = 12, Low = 40, Muzzle = 10.4f, MuzzleAt = 27,
            Reach = 8, Nose = 6.6f, Eye = 5.2f, EyeAt = 12, Tilt = 0.4f, Neck = 19, Tail = 6,
        },
        new("jackal", Ears.Tall, Snout.Pads)
        {
            Top = -24, Brow = 17, Cheek = 17, Tuft = 0, Chin = 6, Low = 37, Muzzle = 6.4f, MuzzleAt = 26,
            Reach = 10, Nose = 4.6f, Eye = 5.4f, EyeAt = 11, Tilt = 2.4f, Neck = 19, HasRuff = false,
        },
        new("badger", Ears.Small, Snout.Pads)
        {
            Top = -22, Brow = 18, Cheek = 22, Tuft = 7, Chin = 7, Low = 31, Muzzle = 7.4f, MuzzleAt = 20,
            Reach = 9, Nose = 5, Eye = 4.6f, Tilt = 1, EyeAt = 10.5f, Neck = 24, HasRuff = false,
        },
        new("rat", Ears.Round, Snout.Pads)
        {
            Top = -20, Brow = 15, Cheek = 19, Tuft = 5, Chin = 5, Low = 28, Muzzle = 5.6f, MuzzleAt = 19,
            Reach = 11, Nose = 3.2f, Eye = 5, Tilt = 0.6f, EyeAt = 10, Neck = 18, Foot = 50, Tail = 2.4f,
        },
    ];

    public static Skull? Find(string kind) => Array.Find(All, skull => skull.Kind == kind);
}

internal enum Ears
{
    Pointed,
    Tall,
    Round,
    Small,
    Long,
    Spoon,
    Leaf,
    Hanging,
    Fluffy,
    Fan,
    Flap,
}

internal enum Snout
{
    /// <summary>A small nose over two soft pads.</summary>
    Pads,

    /// <summary>A long one that ends in nostrils.</summary>
    Nostrils,

    /// <summary>An elephant's, between tusks.</summary>
    Trunk,
}
