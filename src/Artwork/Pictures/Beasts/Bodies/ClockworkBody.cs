using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// A clockwork that has an eye on everything, and one for each side. It weighs two sides against each other, and both weigh the same.
/// </summary>
internal sealed class ClockworkBody(Beast beast, SKColor gold) : IBeastBody
{
    private static readonly SKPoint Middle = new(0, -26);

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 128;

    public float Bust => 62;

    public void Add(Layers layers)
    {
        AddKey(layers);
        foreach (float side in Sides)
        {
            AddLeg(layers, side);
            AddPan(layers, side);
            AddCog(layers, SideOf(side), 27, 10);
            layers.Add(Curves.Oval(SideOf(side), 16, 16), SKColor.Parse("FFF8EC"));
        }

        AddCog(layers, Middle, 74, 20);
        layers.Add(Curves.Oval(Middle, 39, 39), gold.Mix(SKColors.White, 0.2f));
        layers.Cut(Enumerable.Range(0, 12).Select(i => Curves.Open(Limb.From(Middle, i * 30, 33), Limb.From(Middle, i * 30, 37))), 2);
        layers.Add(Curves.Oval(Middle, 30, 30), SKColor.Parse("FFF8EC"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, Middle, 60, iris.Fade(0.55f));
        DrawEye(canvas, Middle, 19);
        foreach (float side in Sides)
            DrawEye(canvas, SideOf(side) + new SKPoint(side * 5, -1), 9);
    }

    /// <summary>Of the smaller wheels.</summary>
    private static SKPoint SideOf(float side) => new(side * 66, -104);

    private void DrawEye(SKCanvas canvas, SKPoint at, float size)
    {
        using (var rim = Brush.Solid(Ink))
            canvas.DrawCircle(at, size * 1.08f, rim);
        using (var colour = Brush.Radial(at.X, at.Y + size * 0.25f, size * 1.17f, SKColors.White, iris, iris.Mix(Ink, 0.5f)))
            canvas.DrawCircle(at, size, colour);
        using (var rays = Brush.Solid(iris.Mix(Ink, 0.5f).Fade(0.6f)).Line(size * 0.06f))
        {
            for (int i = 0; i < 20; i++)
                canvas.DrawLine(Limb.From(at, i * 18, size * 0.5f), Limb.From(at, i * 18 + 3, size * 0.9f), rays);
        }

        using var black = Brush.Solid(Ink);
        canvas.DrawCircle(at, size * 0.42f, black);
        using var light = Brush.Solid(SKColors.White);
        canvas.DrawCircle(at.X - size * 0.36f, at.Y - size * 0.4f, size * 0.2f, light);
    }

    /// <summary>With its spokes, before the dark of the works.</summary>
    private void AddCog(Layers layers, SKPoint middle, float radius, int teeth)
    {
        float step = 360f / teeth;
        layers.Add(Polygon.Of([.. Enumerable.Range(0, teeth).SelectMany(i => (SKPoint[])[
            Limb.From(middle, (i - 0.3f) * step, radius), Limb.From(middle, (i - 0.18f) * step, radius + 9),
            Limb.From(middle, (i + 0.18f) * step, radius + 9), Limb.From(middle, (i + 0.3f) * step, radius),
        ])]), gold);
        layers.Polish(0.4f);
        layers.Add(Curves.Oval(middle, radius * 0.82f, radius * 0.82f), gold.Mix(Dusk, 0.7f), 0.9f);
        for (int i = 0; i < 8; i++)
            layers.Add(Limb.Along((middle, radius * 0.07f), (Limb.From(middle, i * 45 + 22, radius * 0.84f), radius * 0.07f)), gold, 0.8f);
    }

    /// <summary>Somebody winds it up, but nobody knows for which side.</summary>
    private void AddKey(Layers layers)
    {
        layers.Add(Limb.Along((new(0, -96), 5), (new(0, -138), 5)), gold.Mix(Dusk, 0.2f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(new(0, -136), new(side * 18, -126), new(side * 29, -134), new(side * 29, -152), new(side * 18, -160),
                new(0, -148)), gold.Mix(SKColors.White, 0.2f));
        foreach (float side in Sides)
            layers.Add(Curves.Oval(side * 18, -143, 6, 8), gold.Mix(Dusk, 0.75f), 0.8f);
    }

    /// <summary>Somebody of this side or of that, who would like to weigh more.</summary>
    private void AddPan(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        var (hand, colour) = (At(118, -62), side > 0 ? SKColor.Parse("3F78C4") : Red);
        layers.Add(Limb.Arm(At(62, -16), At(98, -24), At(116, -50), 12, 11, 9.6f, 9, 7), gold, joint: At(62, -16));
        foreach (float x in (ReadOnlySpan<float>)[92, 146])
            layers.Add(Limb.Along((hand, 1.5f), (At(x, 10), 1.5f)), Gold, 0.8f);
        new Guest(layers, At(119, 12), 1.3f, side > 0 ? 0 : 2).Add(hasHelmet: true);
        layers.Add(Curves.Closed(At(91, 10), At(91, 10), At(147, 10), At(147, 10), At(138, 23), At(119, 28), At(100, 23)), colour);
        layers.Add(Limb.Along((At(89, 10), 2.4f), (At(149, 10), 2.4f)), Gold, 0.9f);
        Fist.Add(layers, At(116, -53), hand, 90, side > 0 ? -60 : -120, 1.7f, gold.Mix(SKColors.White, 0.1f));
    }

    private void AddLeg(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        layers.Add(Tail.Along((At(24, 55), 13), (At(36, 78), 12), (At(28, 114), 8)), gold.Mix(Dusk, 0.1f));
        layers.Add(Curves.Oval(At(36, 80), 9, 10), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed(At(15, 110), At(29, 110), At(42, 119), At(40, 127), At(16, 127)), gold.Mix(SKColors.White, 0.1f));
        layers.Trim(Curves.Open(At(12, 125), At(44, 125)), 3, Leather);
        layers.Trim(Curves.Open(At(22, 126), At(30, 110)), 2.6f, Leather);
    }
}
