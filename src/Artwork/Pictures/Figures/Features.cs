using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>Faces for what has none.</summary>
internal static class Features
{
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
            using var hair =
                SKPath.ParseSvgPathData("M-.03 .5 C-.1 -.12 1.1 -.12 1.03 .5 C.98 .36 .9 .3 .8 .27 C.6 .34 .3 .33 .16 .25 C.06 .32 .02 .4 -.03 .5 Z");
            using var colour = Brush.Linear(new(0, 0), new(1, 0.4f), SKColor.Parse("A86234"), SKColor.Parse("74401F"), SKColor.Parse("40202A"));
            canvas.DrawPath(hair, colour);
        }

        canvas.DrawLine(0.52f, 0.57f, 0.47f, 0.67f, line);
        canvas.DrawLine(0.38f, 0.79f, 0.60f, 0.79f, line);
        canvas.Restore();
    }
}
