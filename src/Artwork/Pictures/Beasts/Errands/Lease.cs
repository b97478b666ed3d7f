using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A contract that is longer than its signer would think, in the hands of a demon who also brings the quill.</summary>
internal static class Lease
{
    public static readonly Errand Errand = new(106, null, AddBefore) { Core = (-64, 68), Lean = -8 };

    private static readonly SKColor Vellum = SKColor.Parse("F3E2B8"), Plume = SKColor.Parse("FFB23C");

    private static void AddBefore(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(new(-44, 60), new(-62, 84), new(-76, 150), new(-76, 150), new(80, 150), new(80, 150), new(62, 84), new(44, 60)),
            coat.Dark);
        Regalia.AddSleeve(layers, coat.Dark, new(-44, 54), new(-66, 92), new(-46, 66));
        AddScroll(layers);
        AddClaw(layers, new(-46, 66), new(-37, 58), coat.Own);
        Regalia.AddSleeve(layers, coat.Dark, new(44, 54), new(68, 94), new(47, 71));
        using var turned = layers.Move(new(40, 62), 14);
        AddQuill(layers);
        Fist.Add(layers, new(7, 7), default, -62, Limb.Direction(new(7, 7), default), 1.2f, coat.Own);
    }

    /// <summary>It unrolls over the desk and out of the picture, small print and all.</summary>
    private static void AddScroll(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-36, 56), new(-36, 56), new(34, 52), new(34, 52), new(32, 84), new(38, 112), new(50, 150), new(50, 150),
            new(-22, 150), new(-22, 150), new(-34, 116), new(-40, 84)), Vellum);
        layers.Fold((new(-38, 84), new(-10, 90), new(24, 82), 5), (new(-34, 118), new(0, 124), new(30, 112), 5));
        layers.Add(Limb.Along((new(-40, 54), 5.4f), (new(38, 50), 5.4f)), Vellum.Mix(Wood, 0.18f));
        foreach (float x in (ReadOnlySpan<float>)[-42, 40])
            layers.Add(Curves.Oval(x, 52 - (x + 42) * 0.055f + 2, 3.6f, 6), Gold, 0.9f);
        layers.Cut(Curves.Open(new(-20, 66), new(-4, 67), new(12, 64.6f)), 3, Regalia.Red);
        for (int row = 0; row < 15; row++)
        {
            // It gets smaller towards the end.
            float y = 73 + row * (5 - row * 0.09f), left = -33 + MathF.Max(0, row - 7) * 1.5f, right = 19 + MathF.Max(0, row - 6) * 1.9f;
            layers.Cut(Curves.Open(new(left, y), new((left + right) / 2, y + 2.4f), new(right - row % 3 * 6, y - 1)), 1.5f - row * 0.05f, Wood);
        }

        layers.Add(Light.Star(new(14, 104), 9.4f, 7.8f, 11), Regalia.Red.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(14, 104, 5, 5), Regalia.Red.Mix(Dusk, 0.2f), 0.7f);
    }

    /// <summary>Around the edge of the scroll, with nails that have never been cut.</summary>
    private static void AddClaw(Layers layers, SKPoint wrist, SKPoint palm, SKColor skin)
    {
        layers.Add(Limb.Along((wrist, 6.4f), (palm, 8)), skin);
        for (int i = 3; i >= 0; i--)
        {
            SKPoint knuckle = new(palm.X + 1 + i * 1.6f, palm.Y - 4 + i * 5.2f), tip = new(knuckle.X + 12, knuckle.Y + 2);
            layers.Add(Curves.Closed(new(tip.X - 2, tip.Y - 2.4f), new(tip.X + 9, tip.Y + 1), new(tip.X + 9, tip.Y + 1),
                new(tip.X - 2, tip.Y + 2.6f)), Ink, 0.6f);
            layers.Add(Limb.Along((knuckle, 3), (tip, 2.5f)), skin, 0.8f);
        }
    }

    /// <summary>Around the hand that holds it.</summary>
    private static void AddQuill(Layers layers)
    {
        SKPoint top = new(23, -59), nib = new(-8, 21), hand = new(4, -9);
        layers.Add(Curves.Closed(
            new(2, -7), new(1, -25), new(5, -47), new(19, -67), new(31, -77), new(31, -77), new(33, -55), new(25, -33), new(13, -15)), Plume);
        foreach (float share in (ReadOnlySpan<float>)[0.25f, 0.45f, 0.65f, 0.85f])
            layers.Cut(Curves.Open(Limb.Towards(hand, top, share), Limb.From(Limb.Towards(hand, top, share), -10, 12)), 0.8f,
                Plume.Mix(Regalia.Red, 0.6f));
        layers.Add(Limb.Along((nib, 0.6f), (hand, 1.5f), (top, 0.6f)), Linen, 0.8f);
        // It needs no ink.
        layers.AddGlow(nib, 16, SKColor.Parse("FFC850"));
    }
}
