using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>The faces of those who are no longer among the living: a skull, or nothing but two eyes in the dark.</summary>
internal static class StrangeFace
{
    private static readonly SKColor Ink = SKColor.Parse("1C0F1E"), Shade = SKColor.Parse("2A1040");

    public static bool Has(Person person) => person.Has("bone") || person.Has("shadow");

    /// <summary>Cheekbones stand out over hollows.</summary>
    public static void AddCheeks(Layers layers, Person person, Head head)
    {
        if (!person.Has("bone"))
            return;
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPath Hollow() => Curves.Closed(head.On(side * 11, 9), head.On(side * 19, 6), head.On(side * 21, 16), head.On(side * 14, 26), head.On(side * 9, 18));
            layers.Tint(Hollow(), person.Skin.Mix(Shade, 0.5f));
            layers.Dent(Hollow(), 0.8f);
        }
    }

    public static void DrawFeatures(SKCanvas canvas, Person person, Head head)
    {
        using var ink = Brush.Solid(Ink);
        var glow = SKColor.Parse(person.Has("bone") ? "58E0A0" : "FFB030");
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            if (person.Has("bone"))
            {
                using var socket = Curves.Closed(head.On(side * 3, 0), head.On(side * 5, -7), head.On(side * 14, -8), head.On(side * 15, 0), head.On(side * 10, 5.5f));
                canvas.DrawPath(socket, ink);
                var heart = head.On(side * 8.8f, -1);
                Light.Glow(canvas, heart, 9, glow);
                using var spark = Brush.Solid(SKColors.White);
                canvas.DrawCircle(heart, 1.5f, spark);
                continue;
            }

            BeastEye.Draw(canvas, (x, y) => head.On(side * (8.8f + x), -1 + y), 4.4f, 1.2f, 2.9f, glow, 0.24f, glows: true);
        }

        if (!person.Has("bone"))
            return;
        SKPoint nose = head.On(0, 9);
        using (var hole = Curves.Closed(new(nose.X, nose.Y - 4.4f), new(nose.X + 3.4f, nose.Y + 2.4f), new(nose.X + 0.4f, nose.Y + 1.2f), new(nose.X - 2.8f, nose.Y + 2.4f)))
            canvas.DrawPath(hole, ink);
        using var line = Brush.Solid(Ink).Line(1);
        using (var bite = Curves.Open(head.On(-10, 18), head.On(0, 20.5f), head.On(10, 18)))
            canvas.DrawPath(bite, line);
        for (int i = -3; i <= 3; i++)
            canvas.DrawLine(head.On(i * 2.7f, 15.6f), head.On(i * 2.6f, 23), line);
    }
}
