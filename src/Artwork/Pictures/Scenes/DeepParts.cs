using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Under water: light that falls through the waves, weeds that sway, and bubbles.</summary>
internal static class DeepParts
{
    private static readonly SKColor Surface = SKColor.Parse("B8FFF0"), Weed = SKColor.Parse("1E7A5C"), Coral = SKColor.Parse("D0608C");

    public static void Deep(Scene scene)
    {
        scene.IsFlooded = true;
        var (canvas, w, h) = (scene.Canvas, scene.Width, scene.Height);
        // Blood-red skies give wine-dark water.
        bool isRed = scene.Mood.Low.Red > scene.Mood.Low.Green;
        float hue = isRed ? 345 : 190, turn = isRed ? -14 : 12, dark = isRed ? 0.62f : 1, rich = isRed ? 0.34f : 0.5f;
        using (var depth = Brush.Down(
            0, h, Colours.Of(hue - turn, 0.78f * dark, rich * 0.8f), Colours.Of(hue, 0.56f * dark, rich),
            Colours.Of(hue + turn, 0.38f * dark, rich), Colours.Of(hue + 2 * turn, 0.2f, 0.5f)))
            canvas.DrawRect(0, 0, w, h, depth);
        var chance = scene.Chance(61);
        Shafts(scene, chance);
        foreach (var (level, shade) in (ReadOnlySpan<(float, float)>)[(0.74f, 0.35f), (0.84f, 0.7f)])
            Bed(scene, chance, level, shade);
        Bubbles(scene, chance);
    }

    /// <summary>Broad beams from the upper left, which fade before they reach the ground.</summary>
    private static void Shafts(Scene scene, Random chance)
    {
        var (w, h) = (scene.Width, scene.Height);
        using var light = Brush.Down(0, h * 0.8f, Surface.Fade(0.42f), Surface.Fade(0.16f), Surface.Fade(0)).Blur(h * 0.008f);
        for (float x = -0.2f * w; x < w * 1.1f; x += h * (0.10f + 0.08f * chance.NextSingle()))
        {
            float wide = h * (0.015f + 0.035f * chance.NextSingle()), lean = h * 0.2f;
            using var shaft = Polygon.Of([new(x, 0), new(x + wide, 0), new(x + wide * 3 + lean, h * 0.8f), new(x + lean, h * 0.8f)]);
            scene.Canvas.DrawPath(shaft, light);
        }
    }

    /// <summary>Sand with weeds and corals on both sides of the middle.</summary>
    private static void Bed(Scene scene, Random chance, float level, float shade)
    {
        var (w, h) = (scene.Width, scene.Height);
        var dark = Colours.Of(214, 0.2f, 0.4f);
        float Line(float x) => h * (level + 0.018f * MathF.Sin(x / h * 7 + level * 40) - 0.05f * MathF.Abs(x / w - 0.5f));
        using (var weed = Brush.Solid(Weed.Mix(dark, 1 - shade)))
        using (var stem = Brush.Solid(Coral.Mix(dark, 1 - shade * 0.8f)))
        {
            for (float x = 0; x < w; x += h * (0.012f + 0.03f * chance.NextSingle()))
            {
                float aside = MathF.Abs(x / w - 0.5f) * 2, size = h * (0.05f + 0.3f * aside * aside * chance.NextSingle()), sway = size * 0.16f;
                if (chance.Next(4) == 0)
                {
                    using var knobs = new SKPathBuilder();
                    for (int i = 0; i < 9; i++)
                        knobs.AddCircle(
                            x + h * 0.034f * (chance.NextSingle() - 0.5f) * 2, Line(x) - h * 0.03f * chance.NextSingle(),
                            h * (0.008f + 0.007f * chance.NextSingle()));
                    using var coral = knobs.Detach();
                    scene.Canvas.DrawPath(coral, stem);
                    continue;
                }

                using var blade = Beasts.Tail.Along(
                    (new(x, Line(x) + h * 0.01f), h * 0.008f), (new(x + sway, Line(x) - size * 0.35f), h * 0.009f),
                    (new(x - sway, Line(x) - size * 0.7f), h * 0.007f), (new(x + sway * 0.6f, Line(x) - size), 0.4f));
                scene.Canvas.DrawPath(blade, weed);
            }
        }

        using var sand = scene.Below(Line, h * 0.02f);
        var near = Colours.Of(200, 0.22f + 0.16f * (1 - shade), 0.35f);
        scene.Spread(sand, near.Mix(Surface, 0.16f), near, dark);
    }

    /// <summary>They rise in strings beside the middle.</summary>
    private static void Bubbles(Scene scene, Random chance)
    {
        var (w, h) = (scene.Width, scene.Height);
        foreach (float start in (ReadOnlySpan<float>)[0.07f, 0.2f, 0.82f, 0.93f])
        {
            for (float y = 0.85f - 0.3f * chance.NextSingle(); y > 0.05f; y -= 0.03f + 0.07f * chance.NextSingle())
            {
                float size = h * (0.006f + 0.014f * (1 - y) * chance.NextSingle());
                var place = new SKPoint(start * w + h * 0.025f * MathF.Sin(y * 22 + start * 30), y * h);
                using (var ball = Brush.Radial(place.X, place.Y, size, Surface.Fade(0.08f), Surface.Fade(0.18f), Surface.Fade(0.6f)))
                    scene.Canvas.DrawCircle(place, size, ball);
                using var gleam = Brush.Solid(SKColors.White.Fade(0.85f));
                scene.Canvas.DrawCircle(place.X - size * 0.35f, place.Y - size * 0.4f, size * 0.22f, gleam);
            }
        }
    }
}
