using Artwork.Pictures.Beasts;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>Eyes, mouths and hair for outlines that lack them.</summary>
internal static class Features
{
    public static void DrawEye(SKCanvas canvas, SKPath eye)
    {
        var bounds = eye.TightBounds;
        float radius = MathF.Min(bounds.Width, bounds.Height) * 0.56f;
        canvas.Save();
        canvas.ClipPath(eye, antialias: true);
        using (var iris = Brush.Down(bounds.MidY - radius, bounds.MidY + radius, SKColor.Parse("3A2018"), SKColor.Parse("4E7A4A"), SKColor.Parse("A8C070")))
            canvas.DrawCircle(bounds.MidX, bounds.MidY, radius, iris);
        using (var pupil = Brush.Solid(SKColor.Parse("180C14")))
            canvas.DrawCircle(bounds.MidX, bounds.MidY, radius * 0.5f, pupil);
        using (var gleam = Brush.Solid(SKColors.White))
            canvas.DrawCircle(bounds.MidX - radius * 0.35f, bounds.MidY - radius * 0.4f, radius * 0.28f, gleam);
        canvas.Restore();
    }

    public static void DrawLips(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left + area.Width * 0.17f, area.Top + area.Height * 0.16f);
        canvas.Scale(area.Width * 0.66f, area.Height * 0.72f);
        using var lips = SKPath.ParseSvgPathData("M0 .48 C.2 .2 .38 0 .5 .14 C.62 0 .8 .2 1 .48 C.8 1 .2 1 0 .48 Z");
        using var between = SKPath.ParseSvgPathData("M0 .48 C.3 .58 .42 .42 .5 .5 C.58 .42 .7 .58 1 .48");
        using (var colour = Brush.Down(0, 1, SKColor.Parse("9A3A3E"), SKColor.Parse("B8504C"), SKColor.Parse("D07A6A")))
            canvas.DrawPath(lips, colour);
        using (var line = Brush.Solid(SKColor.Parse("4A1828")).Line(0.05f))
            canvas.DrawPath(between, line);
        canvas.Restore();
    }

    public static void DrawFace(SKCanvas canvas, SKRect area, bool hasHair)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width, area.Height);
        using var ink = Brush.Solid(SKColor.Parse("2E1420"));
        using var line = Brush.Solid(SKColor.Parse("5A2420")).Line(0.05f);
        using var gleam = Brush.Solid(SKColors.White);
        foreach (float x in (ReadOnlySpan<float>)[0.31f, 0.69f])
        {
            canvas.DrawOval(x, 0.53f, 0.075f, 0.07f, ink);
            canvas.DrawCircle(x - 0.025f, 0.51f, 0.022f, gleam);
            float inner = 0.5f + (x - 0.5f) * 0.45f, outer = 0.5f + (x - 0.5f) * 1.5f;
            canvas.DrawLine(inner, 0.42f, outer, 0.39f, line);
        }

        if (hasHair)
        {
            using var hair = SKPath.ParseSvgPathData("M-.03 .5 C-.1 -.12 1.1 -.12 1.03 .5 C.98 .36 .9 .3 .8 .27 C.6 .34 .3 .33 .16 .25 C.06 .32 .02 .4 -.03 .5 Z");
            using var colour = Brush.Linear(new(0, 0), new(1, 0.4f), SKColor.Parse("A86234"), SKColor.Parse("74401F"), SKColor.Parse("40202A"));
            canvas.DrawPath(hair, colour);
        }

        canvas.DrawLine(0.52f, 0.57f, 0.47f, 0.67f, line);
        canvas.DrawLine(0.38f, 0.79f, 0.60f, 0.79f, line);
        canvas.Restore();
    }

    /// <summary>Two large eyes and a mouth for what has no face by nature.</summary>
    public static void DrawLook(SKCanvas canvas, SKRect area, bool isCross)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Top);
        canvas.Scale(area.Width / 40);
        float low = area.Height / area.Width * 40 - 4;
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            BeastEye.Draw(canvas, (x, y) => new(side * (10.5f + x), 8 + y), 7, isCross ? 3 : 0.4f, isCross ? 5.4f : 7, SKColor.Parse("7A4A2A"), 0.62f, glows: false);
        using var line = Brush.Solid(SKColor.Parse("2A1420")).Line(2);
        using var mouth = Curves.Open(new(-7, low - (isCross ? -3 : 2)), new(0, low + (isCross ? -3 : 3)), new(7, low - (isCross ? -3 : 2)));
        canvas.DrawPath(mouth, line);
        canvas.Restore();
    }
}
