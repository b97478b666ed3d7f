using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A bedroom's window, which somebody has left open on a warm night. What was painted before is seen through it.</summary>
internal static class CasementParts
{
    private static readonly SKColor Plaster = SKColor.Parse("8A5A4A"), Timber = SKColor.Parse("B87A4A"), Glass = SKColor.Parse("9CC8E8");

    public static void Casement(Scene scene)
    {
        float side = scene.Width * 0.09f, top = scene.Height * 0.075f, foot = scene.Height * 0.9f, post = scene.Height * 0.02f;
        using (var wall = scene.Down(0, scene.Height, Plaster, Plaster.Mix(scene.Mood.Near, 0.5f)))
        {
            scene.Canvas.DrawRect(0, 0, scene.Width, top, wall);
            scene.Canvas.DrawRect(0, foot, scene.Width, scene.Height - foot, wall);
            scene.Canvas.DrawRect(0, 0, side, scene.Height, wall);
            scene.Canvas.DrawRect(scene.Width - side, 0, side, scene.Height, wall);
        }

        foreach (bool isMirrored in (ReadOnlySpan<bool>)[false, true])
        {
            scene.Canvas.Save();
            if (isMirrored)
                scene.Canvas.Scale(-1, 1, scene.Width / 2, 0);
            AddSash(scene, side, top, foot, scene.Width * 0.17f, post);
            scene.Ink(Polygon.Of(new SKRect(side - post * 1.6f, top - post, side + post * 0.4f, foot)), Timber);
            scene.Canvas.Restore();
        }

        scene.Ink(Polygon.Of(new SKRect(side - post * 2.4f, top - post * 1.6f, scene.Width - side + post * 2.4f, top + post * 0.4f)), Timber);
    }

    /// <summary>It stands open to the outside, so that its far edge looks shorter.</summary>
    private static void AddSash(Scene scene, float x, float top, float foot, float wide, float post)
    {
        SKPoint At(float across, float down) =>
            new(x + wide * across, float.Lerp(top + wide * 0.4f * across, foot - wide * 0.4f * across, down));
        using (var pane = Polygon.Of([At(0, 0), At(1, 0), At(1, 1), At(0, 1)]))
        {
            using var shine = Brush.Linear(At(0, 0), At(1, 0.6f), Glass.Fade(0.65f), Glass.Fade(0.2f), Glass.Fade(0.5f));
            scene.Canvas.DrawPath(pane, shine);
            foreach (var (colour, width) in (ReadOnlySpan<(SKColor, float)>)[
                (scene.InkColour, post * 0.9f), (Timber.Mix(scene.Mood.Near, 0.2f), post * 0.6f),
            ])
            {
                using var bar = Brush.Solid(colour).Line(width);
                scene.Canvas.DrawPath(pane, bar);
                scene.Canvas.DrawLine(At(0.5f, 0), At(0.5f, 1), bar);
                foreach (float down in (ReadOnlySpan<float>)[0.33f, 0.67f])
                    scene.Canvas.DrawLine(At(0, down), At(1, down), bar);
            }
        }
    }
}
