namespace Artwork.Pictures.People;

/// <param name="ElbowX">From the shoulder, to the right and down.</param>
/// <param name="Axis">In degrees, the direction of what the hand holds, or else of its fingers.</param>
/// <param name="On">What the wrist is measured from.</param>
internal sealed record Arm(float ElbowX, float ElbowY, float WristX, float WristY, float Axis, Hand Hand = Hand.Fist, Depth Depth = Depth.Behind,
    On On = On.Shoulder);

internal enum Hand
{
    Fist,

    /// <summary>All fingers apart.</summary>
    Open,

    /// <summary>The palm turned up.</summary>
    Flat,

    /// <summary>On their own body, the fingers side by side.</summary>
    Resting,

    /// <summary>The same, with the thumb on the lower side.</summary>
    Saluting,

    /// <summary>The forefinger stretched out.</summary>
    Pointing,

    /// <summary>Out of sight.</summary>
    None,
}

internal enum Grip
{
    Far,
    Near,
    Both,
}

/// <summary>Where an arm lies.</summary>
internal enum Depth
{
    /// <summary>The body.</summary>
    Behind,

    /// <summary>The body, below hair and beard.</summary>
    Before,

    /// <summary>Body and head.</summary>
    Over,

    /// <summary>The arm behind the body, the hand over body and head.</summary>
    Around,
}

/// <summary>What a hand belongs to, wherever the shoulders are.</summary>
internal enum On
{
    Shoulder,
    Body,
    Head,
}
