using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>A hand at the end of an arm, a method for each thing that it does.</summary>
/// <param name="axis">In degrees, where its fingers or what it holds point.</param>
/// <param name="forearm">A place on it if it is bare, and passes into the hand without a line.</param>
internal sealed class PaintedHand(Layers layers, SKPoint wrist, SKPoint palm, float axis, float size, SKColor skin, SKPoint? forearm)
{
    private static readonly SKColor Warmth = SKColor.Parse("A8583C");

    /// <summary>The skin of hands and arms, which catch more light than a face: the fairer it is, the less of it may shine.</summary>
    public static SKColor Tan(SKColor skin)
    {
        float share = Math.Clamp((skin.Green - 120) / 300f, 0, 0.32f);
        // Those who aren't human have no blood in it.
        return skin.Red > skin.Blue + 40 ? skin.Mix(Warmth, share) : skin.Mix(Palette.Dusk, share * 0.5f);
    }

    /// <summary>Where the wrist passes into it.</summary>
    private readonly SKPoint root = Limb.Towards(wrist, palm, 0.45f);

    /// <param name="ahead">Where the forearm points.</param>
    public void Add(Hand hand, float ahead)
    {
        switch (hand)
        {
            case Hand.Open:
                AddOpen();
                break;
            case Hand.Resting:
                AddResting(1);
                break;
            case Hand.Saluting:
                AddResting(-1);
                break;
            case Hand.Flat:
                AddFlat();
                break;
            case Hand.Pointing when MathF.Abs(MathF.Cos(axis * MathF.PI / 180)) > 0.4f:
                Fist.AddPointing(layers, palm, axis, size, skin, forearm);
                break;
            case Hand.Pointing:
                AddForefinger(Limb.From(palm, axis + 40, 4 * size));
                AddFist(ahead);
                break;
            default:
                AddFist(ahead);
                break;
        }
    }

    private void AddFist(float ahead) => Fist.Add(layers, root, palm, axis, ahead, size, skin, forearm);

    private void AddWrist()
    {
        if (forearm is { } arm)
            layers.Add(Limb.Along((arm, 4.3f * size), (root, 4.3f * size)), skin, 0);
    }

    /// <summary>With its fingers spread.</summary>
    private void AddOpen()
    {
        AddFinger(Limb.From(palm, axis - 62, 4), axis - 48, 9, 2.7f);
        layers.Add(Limb.Along((root, 5 * size), (palm, 7 * size)), skin);
        foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-21, 12), (-7, 14), (7, 13.4f), (21, 11)])
            AddFinger(Limb.From(palm, axis + turn * 2.1f, 5), axis + turn, length, 2.35f);
        layers.Add(Limb.Along((root, 4.6f * size), (palm, 6 * size)), skin, 0);
        AddWrist();
    }

    /// <summary>On their own body, the fingers side by side.</summary>
    /// <param name="side">-1 with the thumb on the other side.</param>
    private void AddResting(float side)
    {
        AddFinger(Limb.From(palm, axis - side * 100, 3.8f * size), axis - side * 34, 8.5f, 2.5f);
        for (int i = 3; i >= 0; i--)
            AddFinger(Limb.From(Limb.From(palm, axis, 3 * size), axis + side * 90, (i * 3.1f - 4.6f) * size),
                axis + side * (i * 4 - 5), 13.5f - MathF.Abs(i - 1.3f) * 1.7f, 2.3f);
        layers.Add(Limb.Along((root, 4.8f * size), (palm, 6 * size)), skin);
        layers.Add(Limb.Along((palm, 5.2f * size), (Limb.From(palm, axis, 3.4f * size), 4.8f * size)), skin, 0);
        AddWrist();
    }

    /// <summary>The palm turned up, seen from its edge.</summary>
    private void AddFlat()
    {
        var tip = Limb.From(palm, axis, 13 * size);
        layers.Add(Limb.Along((root, 5 * size), (palm, 6.2f * size), (Limb.From(palm, axis, 7 * size), 4.9f * size), (tip, 3.3f * size)), skin);
        AddWrist();
        layers.Cut(Curves.Open(Limb.From(palm, axis + 20, 5 * size), Limb.From(tip, axis + 60, 0.6f)), 0.8f);
        AddFinger(Limb.From(palm, axis - 120, 3), axis - 38, 8, 2.5f);
    }

    /// <summary>It tapers and bends a little at its joint.</summary>
    private void AddFinger(SKPoint from, float direction, float length, float radius)
    {
        var joint = Limb.From(from, direction, length * 0.55f * size);
        var tip = Limb.From(joint, direction + 9, length * 0.48f * size);
        layers.Add(Limb.Along((from, radius * size), (joint, radius * 0.94f * size), (tip, radius * 0.68f * size)), skin, 0.75f);
    }

    private void AddForefinger(SKPoint knuckle)
    {
        var joint = Limb.From(knuckle, axis, 9 * size);
        layers.Add(Limb.Along((knuckle, 2.7f * size), (joint, 2.3f * size), (Limb.From(joint, axis - 7, 8 * size), 1.7f * size)), skin, 0.75f);
    }
}
