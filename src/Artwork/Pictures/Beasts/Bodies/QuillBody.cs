using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A quill that writes by itself, and the inkwell that watches it.</summary>
internal sealed class QuillBody(Beast beast, SKColor feather) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F2E2BE"), Glass = SKColor.Parse("4A4470");

    public float Foot => 71;

    public void Add(Layers layers)
    {
        // The contract, already signed.
        layers.Add(Curves.Closed(
            new(-74, 40), new(-74, 40), new(-20, 30), new(58, 34), new(58, 34),
            new(72, 58), new(72, 58), new(0, 68), new(-66, 64), new(-66, 64)), Paper);
        layers.Cut(Curves.Open(
            new(-20, 50), new(-8, 40), new(-4, 54), new(6, 42), new(12, 54), new(24, 46), new(30, 52), new(46, 48)), 1.8f, SKColor.Parse("8A1830"));
        layers.Add(Curves.Closed(
            new(-74, 46), new(-76, 38), new(-68, 36), new(-60, 40), new(-60, 62), new(-68, 67), new(-76, 62)), Paper.Mix(Dusk, 0.12f));
        // The feather, barb by barb.
        SKPoint nib = new(8, 48), top = new(52, -78);
        float way = Limb.Direction(nib, top);
        foreach (float side in Sides)
            for (int i = 0; i < 9; i++)
            {
                var root = Limb.Towards(nib, top, 0.98f - i * 0.075f);
                float length = i == 0 ? 12 : 25 - MathF.Abs(i - 4) * 1.6f, lean = way + side * (24 + i * 3);
                layers.Add(Curves.Closed(
                    Limb.From(root, way, 8), Limb.From(Limb.From(root, lean, length * 0.7f), way, 6), Limb.From(root, lean, length),
                    Limb.From(root, lean, length), Limb.From(Limb.From(root, lean, length * 0.6f), way, -7),
                    Limb.From(root, way, -8)), feather.Mix(side > 0 ? Dusk : SKColors.White, 0.08f + i % 2 * 0.08f), 0.8f);
            }

        layers.Add(Limb.Along((Limb.Towards(nib, top, 0.12f), 2.6f), (top, 0.9f)), SKColor.Parse("FFF6E0"), 0.9f);
        layers.Add(Polygon.Of([nib, Limb.From(nib, way + 16, 18), Limb.From(nib, way - 16, 18)]), Gold, 0.9f);
        // The inkwell.
        layers.Add(Curves.Closed(new(-62, 4), new(-48, -6), new(-16, -6), new(-4, 4), new(0, 34), new(-6, 54), new(-58, 54), new(-66, 34)), Glass);
        layers.Tint(Curves.Closed(new(-58, 10), new(-50, 0), new(-44, 0), new(-52, 14), new(-54, 40), new(-60, 34)), SKColors.White.Fade(0.45f));
        layers.Add(Curves.Closed(new(-52, -16), new(-14, -16), new(-10, -10), new(-14, -3), new(-52, -3), new(-56, -10)), Gold);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(-32 + side * 12, 20, 9, 9), 0.7f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => new(-32 + side * (12 + x), 20 + y), 7, 1.6f, 4.6f,
                beast.Eyes, 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.8f);
        using var smile = Curves.Open(new(-44, 36), new(-32, 42), new(-20, 35));
        canvas.DrawPath(smile, line);
    }
}
