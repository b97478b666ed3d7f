using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A dragon's head on its long neck, seen from the side and looking to the right.</summary>
internal sealed class DragonBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Bone = SKColor.Parse("EADBB8");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8A0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.55f));

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 74;

    private Coat Coat => new(coat, pale, dark, beast.Seed);

    /// <summary>Where each neck stands, from back to front.</summary>
    private SKMatrix[] Necks => Errand?.Heads ?? [Errand?.Head ?? SKMatrix.Identity];

    public (float Left, float Right) Core => Errand?.Core ?? (beast.Has("wings") ? IBeastBody.Uncut : (-72, 58));

    public void Add(Layers layers)
    {
        if (Errand?.AddBody is { } addBody)
            addBody(layers, Coat);
        else if (beast.Has("wings"))
            Wings.Add(layers, new(-8, 66), 1, coat, dark);
        foreach (var neck in Necks)
        {
            using var moved = layers.Transform(neck);
            if (Errand?.AddBody == null)
                AddNeck(layers);
            AddCrest(layers);
            AddJaws(layers);
            AddSkull(layers);
        }

        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Errand?.DrawFeatures?.Invoke(canvas);
        foreach (var neck in Necks)
        {
            canvas.Save();
            canvas.Concat(in neck);
            DrawFace(canvas);
            canvas.Restore();
        }
    }

    private void DrawFace(SKCanvas canvas)
    {
        if (Errand is not { HidesTeeth: true })
            DrawTeeth(canvas);
        var (tilt, open) = beast.Mood switch { "fierce" => (3.4f, 2.4f), "sleepy" => (1, 1.5f), _ => (1.8f, 3.3f) };
        BeastEye.Draw(canvas, (x, y) => new(7 - x, -7 + y), 4.8f, tilt, open, beast.Eyes, 0.2f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        using var nostril = Curves.Closed(new(36, -10), new(40, -12), new(42, -9), new(38, -7));
        canvas.DrawPath(nostril, hole);
    }

    private void AddNeck(Layers layers)
    {
        if (beast.Has("spikes") || beast.Has("fins"))
        {
            SKPoint[] back = [new(-26, -4), new(-38, 10), new(-43, 26), new(-43, 42), new(-40, 58), new(-38, 72)];
            for (int i = 0; i < back.Length - 1; i++)
            {
                var middle = Limb.Towards(back[i], back[i + 1], 0.5f);
                var tip = Limb.From(middle, Limb.Direction(back[i], back[i + 1]) + 62, 15 - i);
                var inside = new SKPoint(middle.X + 12, middle.Y);
                layers.Add(Curves.Closed(
                    back[i], back[i], tip, tip, back[i + 1], back[i + 1], inside), beast.Has("fins") ? pale : Bone.Mix(dark, 0.3f));
            }
        }

        layers.Add(Curves.Closed(
            new(-16, -14), new(-32, 0), new(-43, 22), new(-45, 46), new(-50, 66), new(-66, 84), new(-74, 140),
            new(44, 140), new(26, 82), new(1, 59), new(-9, 42), new(-6, 26), new(2, 14), new(0, 0)), coat);
        Scales.Lay(layers, new SKRect(-64, -10, 36, 140), 6.4f);
        layers.Add(Curves.Closed(
            new(-2, 10), new(-10, 26), new(-13, 42), new(-2, 62), new(14, 92), new(16, 140), new(45, 140),
            new(27, 82), new(3, 59), new(-6, 42), new(-3, 26), new(8, 12)), pale, 0.8f);
        foreach (var (x, y, lean) in (ReadOnlySpan<(float, float, float)>)[
            (-5, 22, 0), (-8, 30, 0), (-9, 38, 0), (-8, 46, 1), (-4, 54, 3), (1, 62, 4),
            (9, 70, 5), (15, 79, 4), (20, 88, 3), (23, 97, 2), (25, 106, 2),
        ])
        {
            float half = 1 + MathF.Max(0, y - 54) * 0.03f;
            layers.Cut(Curves.Open(
                new(x - 4.5f * half, y + lean * 0.8f), new(x, y + 2 + lean * 0.5f), new(x + 6 * half, y - lean * 0.8f)), 0.8f);
        }

        // The head's shadow.
        layers.Tint(Curves.Closed(new(-40, 4), new(20, 10), new(14, 30), new(-16, 34), new(-34, 22)), Dusk.Fade(0.4f));
    }

    private void AddCrest(Layers layers)
    {
        if (beast.Has("fins"))
        {
            layers.Add(Curves.Closed(
                new(-10, -16), new(-24, -38), new(-24, -38), new(-27, -26), new(-46, -28), new(-46, -28), new(-40, -14),
                new(-54, -6), new(-54, -6), new(-40, 0), new(-46, 14), new(-46, 14), new(-28, 10), new(-14, 10)), pale);
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(-23, -32), new(-41, -25), new(-48, -6), new(-42, 11)])
                layers.Cut(Curves.Open(new(-14, -4), Limb.Towards(new(-14, -4), tip, 0.5f), tip), 0.9f);
        }

        if (beast.Horns == null)
            return;
        layers.Add(Curves.Closed(
            new(6, -16), new(0, -26), new(-16, -38), new(-38, -44), new(-38, -44),
            new(-24, -30), new(-10, -18), new(0, -12)), Bone.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed(new(-14, 4), new(-28, 2), new(-42, 10), new(-42, 10), new(-30, 13), new(-16, 14)), Bone.Mix(Dusk, 0.12f));
    }

    private void AddJaws(Layers layers)
    {
        if (Errand is { HidesTeeth: true })
        {
            layers.Add(Curves.Closed(
                new(-20, 4), new(0, 4), new(30, 0), new(47, 4), new(46, 11), new(36, 17), new(14, 23), new(-4, 25), new(-18, 18)),
                coat.Mix(pale, 0.25f));
            return;
        }

        layers.Add(Curves.Closed(new(-12, 4), new(20, 0), new(44, 0), new(40, 14), new(20, 20), new(-10, 20)), SKColor.Parse("5A1020"), 0.5f);
        layers.Add(Curves.Closed(
            new(-8, 12), new(10, 10), new(24, 11), new(36, 7), new(36, 7), new(32, 15), new(14, 19), new(-4, 19)), SKColor.Parse("D85A58"), 0.4f);
        layers.Add(Curves.Closed(
            new(-20, 6), new(-8, 13), new(8, 17), new(24, 18), new(37, 14), new(41, 10), new(41, 10),
            new(42, 18), new(32, 25), new(14, 28), new(-4, 25), new(-18, 18)), coat.Mix(pale, 0.25f));
        if (beast.Has("beard"))
        {
            for (int i = 0; i < 4; i++)
                layers.Add(Curves.Closed(
                    new(26 - i * 9, 23), new(22 - i * 9, 26), new(14 - i * 10, 38 - i),
                    new(14 - i * 10, 38 - i), new(17 - i * 9, 26)), Bone.Mix(dark, 0.2f), 0.8f);
        }
    }

    private void AddSkull(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-26, 0), new(-23, -13), new(-10, -21), new(4, -20), new(14, -13), new(26, -12), new(36, -17), new(45, -13),
            new(49, -4), new(47, 6), new(47, 6), new(39, 2), new(29, 0), new(18, 4), new(8, 9), new(-2, 14), new(-12, 17), new(-23, 13)), coat);
        Scales.Lay(layers, new SKRect(-28, -22, 10, 18), 5.4f, 0.8f);
        layers.Tint(Curves.Closed(new(-28, 16), new(-10, 6), new(8, 2), new(28, -5), new(50, -3), new(50, 12), new(0, 24)), pale.Fade(0.32f));
        layers.Dent(Curves.Closed(new(-2, -9), new(8, -13), new(18, -8), new(12, -2), new(2, -1)), 0.7f);
        layers.Dent(Curves.Closed(new(18, -9), new(34, -9), new(32, -6), new(20, -5)), 0.4f);
        // A ridge over the eye.
        layers.Add(Curves.Closed(new(-12, -14), new(-2, -21), new(10, -18), new(20, -8), new(20, -8), new(10, -11), new(0, -13), new(-10, -9)),
            coat.Mix(SKColors.White, 0.1f), 0.8f);
        if (beast.Has("spikes"))
        {
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(24, -12), (15, -14), (42, -15)])
                layers.Add(Curves.Closed(
                    new(x - 3.5f, y + 2), new(x - 3.5f, y + 2), new(x - 4, y - 9), new(x - 4, y - 9),
                    new(x + 3.5f, y + 1), new(x + 3.5f, y + 1)), Bone.Mix(dark, 0.2f), 0.8f);
        }

        if (beast.Horns == null)
            return;
        layers.Add(Curves.Closed(
            new(-6, -14), new(-12, -24), new(-30, -34), new(-56, -34), new(-56, -34), new(-38, -24), new(-24, -10), new(-14, -4)), Bone);
        foreach (float x in (ReadOnlySpan<float>)[0, 7, 14])
            layers.Cut(Curves.Open(new(-12 - x, -22 - x * 0.55f), new(-13 - x, -16 - x * 0.4f), new(-18 - x, -8 - x * 0.7f)), 0.7f);
    }

    private static void DrawTeeth(SKCanvas canvas)
    {
        using var teeth = new SKPathBuilder();
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[
            (43, 3.5f, 7), (37, 1, 4), (31.5f, 0.2f, 4), (26, 1, 6.5f), (20, 3, 4), (14.5f, 5.6f, 4), (9, 8.4f, 3),
        ])
            Add(x, y, length);
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[
            (38, 14, -6), (32, 16.6f, -4), (26, 17.6f, -3.6f), (19, 18, -5), (12, 17.6f, -3),
        ])
            Add(x, y, length);
        using var path = teeth.Detach();
        using (var edge = Brush.Solid(Ink).Line(1.1f))
            canvas.DrawPath(path, edge);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        canvas.DrawPath(path, white);

        void Add(float x, float y, float length)
        {
            float half = 1 + MathF.Abs(length) * 0.12f;
            teeth.MoveTo(x - half, y);
            teeth.LineTo(x + half, y);
            teeth.LineTo(x - 0.6f, y + length);
            teeth.Close();
        }
    }
}
