using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A quill with a lovely hand, which has just signed for somebody else.</summary>
internal sealed class QuillBody(Beast beast, SKColor feather) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F5E6C4"), Blood = SKColor.Parse("B01830");

    /// <summary>The shaft, from the nib to the tip.</summary>
    private static readonly SKPoint[] Shaft = [new(25, 61), new(28, 35), new(32, 10), new(27, -18), new(15, -44), new(-4, -64), new(-30, -75)];

    public float Foot => 112;

    public (float Left, float Right) Core => (-72, 60);

    public void Add(Layers layers)
    {
        AddContract(layers);
        AddSignature(layers);
        AddPlume(layers);
    }

    /// <summary>It looks as if it had done nothing.</summary>
    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => new(29 + side * (9 + x), -15 + y), 6.6f, 1.4f, 5, beast.Eyes, 0.4f, beast.Glows);
        using var smile = Curves.Open(new(21, -2), new(25, 5), new(36, 6), new(40, -4));
        foreach (var (colour, width) in (ReadOnlySpan<(SKColor, float)>)[(feather.Mix(Dusk, 0.12f), 7), (Ink, 2.2f)])
        {
            using (var line = Brush.Solid(colour).Line(width))
                canvas.DrawPath(smile, line);
        }
    }

    private static void AddContract(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-62, -52), new(-62, -52), new(50, -52), new(50, -52), new(54, -10), new(50, 40), new(56, 120), new(56, 120),
            new(-58, 120), new(-58, 120), new(-64, 60), new(-58, 0)), Paper);
        layers.Fold((new(-58, -50), new(-54, 10), new(-56, 110), 7), (new(46, -50), new(46, 10), new(48, 110), 6));
        layers.Add(Limb.Along((new(-64, -54), 7), (new(52, -54), 7)), Paper.Mix(Wood, 0.18f));
        foreach (float x in (ReadOnlySpan<float>)[-68, 56])
            layers.Add(Curves.Oval(x, -54, 4.4f, 8), Gold, 0.9f);
        layers.Cut(Curves.Open(new(-44, -34), new(-20, -35), new(0, -33)), 4.4f, Blood);
        layers.Cut(Enumerable.Range(0, 6).Select(row => row * 8 - 22).Select(y => Curves.Open(new(-50, y), new(-20, y + 1), new(40, y - 1))), 2,
            Wood.Mix(Paper, 0.25f));
    }

    /// <summary>On a line that was left free for hardly a moment, and still wet.</summary>
    private static void AddSignature(Layers layers)
    {
        layers.Cut(Curves.Open(new(-52, 66), new(46, 65)), 1.4f, Wood);
        if (!layers.IsFramed)
        {
            // Bosses are mirrored: there it only looks like writing.
            layers.Cut(Curves.Open([.. Enumerable.Range(0, 33).Select(i =>
                new SKPoint(-48 + i * 2.1f + 8 * MathF.Sin(i * 0.9f), 54 - (14 - i * 0.24f) * MathF.Cos(i * 0.9f)))]), 2.4f, Blood);
            return;
        }

        // Thin upwards and thick downwards, as it is taught.
        foreach (var stroke in (ReadOnlySpan<(SKPoint, float)[]>)[
            [(new(-52, 38), 0.8f), (new(-46, 30), 1), (new(-41, 36), 2.4f), (new(-39, 48), 2.4f), (new(-31, 48), 1), (new(-24, 30), 0.8f)],
            [(new(-24, 30), 1), (new(-27, 50), 2.4f), (new(-33, 76), 2.6f), (new(-43, 84), 1.4f), (new(-46, 76), 0.8f), (new(-30, 66), 0.8f),
                (new(-14, 50), 0.8f)],
            [(new(-10, 48), 0.9f), (new(-19, 52), 2.2f), (new(-18, 65), 2.2f), (new(-9, 64), 1), (new(-6, 53), 0.9f), (new(-12, 47), 0.9f),
                (new(-6, 52), 0.8f), (new(2, 48), 0.8f)],
            [(new(2, 47), 1.4f), (new(0, 60), 2.3f), (new(5, 66), 1.6f), (new(13, 58), 0.8f), (new(15, 47), 1), (new(14, 60), 2.3f),
                (new(18, 66), 1.4f), (new(25, 61), 0.8f)],
        ])
            layers.Add(Tail.Along(stroke), Blood, 0);
    }

    private void AddPlume(Layers layers)
    {
        layers.Add(Limb.Along((Shaft[0], 0.8f), (new(26.4f, 48), 4), (Shaft[1], 3)), Gold);
        foreach (float side in Sides)
        {
            for (int i = 22; i >= 0; i--)
            {
                float share = 0.22f + i * 0.0345f;
                var root = At(share);
                float way = Limb.Direction(root, At(share + 0.03f)), lean = way + side * 46, length = 9 + 24 * MathF.Sin(MathF.PI * (i + 3) / 25);
                layers.Add(Curves.Closed(
                    Limb.From(root, way, 6), Limb.From(Limb.From(root, lean, length * 0.7f), way, 6), Limb.From(root, lean, length),
                    Limb.From(root, lean, length), Limb.From(Limb.From(root, lean, length * 0.6f), way, -6), Limb.From(root, way, -7)),
                    feather.Mix(side > 0 ? Dusk : SKColors.White, 0.1f + i % 2 * 0.1f), 0.7f);
            }
        }

        layers.Add(Tail.Along([.. Shaft.Skip(1).Select((place, i) => (place, 2.8f - i * 0.4f))]), SKColor.Parse("FFF6E0"), 0.9f);
    }

    /// <summary>A place on the shaft.</summary>
    private static SKPoint At(float share)
    {
        float joint = Math.Clamp(share, 0, 0.999f) * (Shaft.Length - 1);
        return Limb.Towards(Shaft[(int)joint], Shaft[(int)joint + 1], joint % 1);
    }
}
