using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>The faces of those who are no longer among the living, and of those who don't want to join them.</summary>
internal static class StrangeFace
{
    public static bool Has(Person person) => person.Has("bone") || person.Has("beak");

    public static void Add(Layers layers, Person person, Head head)
    {
        if (person.Has("beak"))
            AddBeak(layers, head);
        // Cheekbones stand out over hollows.
        if (!person.Has("bone"))
            return;
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Bloom(head.On(side * 19, -12), 7, 9, person.Skin.Mix(Dusk, 0.5f).Fade(0.7f));
            layers.Tint(Curves.Closed(
                head.On(side * 11.5f, 12.5f), head.On(side * 17, 10.6f), new(side * 26, 6), new(side * 26, 6), new(side * 26, 28), new(side * 26, 28),
                head.On(side * 13, 26), head.On(side * 13, 18)), person.Skin.Mix(Dusk, 0.72f));
        }
    }

    /// <summary>The mask of those who visit the sick.</summary>
    private static void AddBeak(Layers layers, Head head)
    {
        var leather = SKColor.Parse("D8C09A");
        layers.Add(Curves.Closed(
            new(-21, -12), head.On(-8, -16), head.On(8, -16), new(22, -12),
            new(23, 8), new(16, 24), new(2, 32), new(-12, 28), new(-21, 12)), leather);
        layers.Add(Curves.Closed(
            head.On(-3, -4), head.On(4, -8), new(30, -2), new(52, 14), new(66, 40), new(66, 40),
            new(46, 30), new(24, 26), head.On(-2, 18)), leather.Mix(SKColors.White, 0.15f));
        layers.Cut(Curves.Open(head.On(0, 12), new(32, 16), new(60, 36)), 1);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(30, 6), (38, 11), (46, 18)])
            layers.Add(Curves.Oval(x, y, 1.3f, 1.3f), Ink, 0);
        layers.Cut(Curves.Open(new(-22, 4), head.On(-10, 8)), 2.4f, SKColor.Parse("6A4030"));
    }

    public static void DrawFeatures(SKCanvas canvas, Person person, Head head)
    {
        using var ink = Brush.Solid(Ink);
        if (person.Has("beak"))
        {
            DrawGoggles(canvas, head);
            return;
        }

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The brow frowns.
            using var socket = Curves.Closed(
                head.On(side * 2.8f, 2), head.On(side * 3.4f, -5), head.On(side * 9, -10), head.On(side * 16, -9), head.On(side * 16, 1),
                head.On(side * 9, 8));
            canvas.DrawPath(socket, ink);
            var heart = head.On(side * 9, -1);
            Light.Glow(canvas, heart, 9, SKColor.Parse("58E0A0"));
            using var spark = Brush.Solid(SKColors.White);
            canvas.DrawCircle(heart, 1.5f, spark);
        }

        var nose = head.On(0, 9);
        using (var hole = Curves.Closed(
            new(nose.X, nose.Y - 5), new(nose.X + 4.2f, nose.Y + 3), new(nose.X + 2, nose.Y + 3.6f), new(nose.X, nose.Y + 1.4f),
            new(nose.X - 2, nose.Y + 3.6f), new(nose.X - 4.2f, nose.Y + 3)))
            canvas.DrawPath(hole, ink);
        DrawTeeth(canvas, head);
    }

    /// <summary>Two rows of them, in a grin that never ends.</summary>
    private static void DrawTeeth(SKCanvas canvas, Head head)
    {
        using var ivory = Brush.Solid(SKColor.Parse("FFF6DC"));
        using var line = Brush.Solid(Ink).Line(0.9f);
        using var grin = Curves.Closed(
            head.On(-12, 14.5f), head.On(-6, 16.6f), head.On(0, 17), head.On(6, 16.6f), head.On(12, 14.5f), head.On(10.6f, 21),
            head.On(5, 25.4f), head.On(0, 26), head.On(-5, 25.4f), head.On(-10.6f, 21));
        canvas.DrawPath(grin, ivory);
        canvas.DrawPath(grin, line);
        canvas.Save();
        canvas.ClipPath(grin, antialias: true);
        using (var bite = Curves.Open(head.On(-13, 17), head.On(0, 23.6f), head.On(13, 17)))
            canvas.DrawPath(bite, line);
        for (int i = -3; i <= 3; i++)
            canvas.DrawLine(head.On(i * 3.1f, 13), head.On(i * 2.7f, 27), line);
        canvas.Restore();
    }

    private static void DrawGoggles(SKCanvas canvas, Head head)
    {
        var green = SKColor.Parse("90E050");
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            var at = head.On(side * 9.6f, -3);
            float wide = side > 0 ? 5.6f : 7;
            Light.Glow(canvas, at, 13, green.Fade(0.5f));
            using (var rim = Brush.Solid(Ink))
                canvas.DrawOval(at, new SKSize(wide + 2.6f, 9), rim);
            using (var brass = Brush.Solid(SKColor.Parse("D8A03C")).Line(1.7f))
                canvas.DrawOval(at, new SKSize(wide + 0.9f, 7.4f), brass);
            using var glass = Brush.Radial(at.X - 1, at.Y + 2, 9, SKColors.White, green, SKColor.Parse("1E5020"));
            canvas.DrawOval(at, new SKSize(wide, 6.4f), glass);
            using var gleam = Brush.Solid(SKColors.White.Fade(0.85f));
            canvas.DrawOval(at.X - wide * 0.35f, at.Y - 2.6f, 1.7f, 1.1f, gleam);
        }
    }
}
