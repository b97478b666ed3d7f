using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Open water, which mirrors what was painted before it.</summary>
internal static class WaterParts
{
    /// <summary>It reaches as far as a castle or town that stands behind it.</summary>
    public static void Lake(Scene scene) => Water(scene, scene.Site?.Bottom ?? scene.Height * 0.70f);

    /// <summary>Open water from the middle of the picture to the viewer, for what floats on it.</summary>
    public static void Sea(Scene scene) => Water(scene, scene.Height * 0.50f);

    private static void Water(Scene scene, float top)
    {
        scene.IsFlooded = true;
        using var above = Seen(scene, top);
        using (var water = Brush.Down(top, scene.Height, scene.Mood.Low.Mix(scene.Mood.Middle, 0.3f), scene.Mood.Middle, scene.Mood.High))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height - top, water);
        if (above != null)
            Mirror(scene, above, top);
        // The sky shines on it far away, and the moon around its path.
        var sheen = scene.Mood.Low.Mix(scene.Mood.Moon, 0.5f);
        using (var far = Brush.Down(top, top + scene.Height * 0.07f, sheen.Fade(0.34f), sheen.Fade(0)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height * 0.07f, far);
        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, top, scene.Width, scene.Height));
        Light.Glow(scene.Canvas, new SKPoint(scene.Moon.X, top + scene.Height * 0.04f), scene.Height * 0.55f, sheen.Fade(0.42f), 0.34f);
        Light.Glow(scene.Canvas, new SKPoint(scene.Moon.X, (top + scene.Height) / 2), scene.Height * 0.17f, sheen.Fade(0.40f), 1.7f);
        scene.Canvas.Restore();
        Shore(scene, top);
        var chance = scene.Chance(28);
        Waves(scene, chance, top);
        Glitter(scene, chance, top);
    }

    /// <summary>What stands above the water, as far as it can be mirrored.</summary>
    private static SKImage? Seen(Scene scene, float top)
    {
        var area = scene.Canvas.TotalMatrix.MapRect(new SKRect(0, MathF.Max(0, top * 2 - scene.Height), scene.Width, top));
        return scene.Canvas.Surface?.Snapshot(SKRectI.Floor(area));
    }

    /// <summary>
    /// In bands that get higher towards the viewer. Waves push them aside. The bands are turned over, not what is in
    /// them, which nobody notices and which takes a fraction of the time.
    /// </summary>
    private static void Mirror(Scene scene, SKImage above, float top)
    {
        float zoom = Brushwork.ZoomOf(scene.Canvas), deep = above.Height / zoom;
        var size = new SKSize(above.Width / zoom, deep);
        using var paint = Brush.Solid(SKColors.White);
        top = MathF.Round(top);
        for (float down = 0; down < deep;)
        {
            float share = down / deep, next = MathF.Min(deep, down + MathF.Round(scene.Height * (0.006f + 0.010f * share)) + 1);
            float aside = MathF.Round(scene.Height * (0.001f + 0.008f * share) * MathF.Sin(down * 1.7f));
            paint.Color = SKColors.White.Fade(0.62f - 0.40f * share);
            scene.Canvas.Save();
            scene.Canvas.ClipRect(new SKRect(0, top + down, scene.Width, top + next));
            scene.Canvas.DrawImage(above, SKRect.Create(new SKPoint(aside, top + down - (deep - next)), size), SKSamplingOptions.Default, paint);
            scene.Canvas.Restore();
            down = next;
        }
    }

    /// <summary>Long flat strokes, light and dark by turns, fewer and broader towards the viewer.</summary>
    private static void Waves(Scene scene, Random chance, float top)
    {
        const int Count = 64;
        var (light, dark) = (scene.Mood.Low.Mix(scene.Mood.Moon, 0.45f), scene.Mood.High.Mix(scene.Mood.Near, 0.5f));
        using var paint = Brush.Solid(light);
        for (int i = 0; i < Count; i++)
        {
            float depth = 0.04f + 0.96f * MathF.Pow(chance.NextSingle(), 1.3f);
            float length = scene.Height * (0.04f + 0.20f * depth) * (0.5f + chance.NextSingle());
            paint.Color = i % 3 == 0 ? light.Fade(0.42f) : dark.Fade(0.40f);
            Stroke(scene, new(scene.Width * chance.NextSingle(), top + depth * (scene.Height - top)), length, scene.Height * 0.0052f * depth, paint);
        }
    }

    /// <summary>The path of the moon over the water: dense and narrow far away, in broad flakes before the viewer.</summary>
    private static void Glitter(Scene scene, Random chance, float top)
    {
        const int Count = 90;
        using var glitter = Brush.Solid(scene.Mood.Moon);
        for (int i = 0; i < Count; i++)
        {
            float depth = MathF.Pow((i + chance.NextSingle()) / Count, 1.7f), aside = chance.NextSingle() + chance.NextSingle() - 1;
            float length = scene.Height * (0.020f + 0.085f * depth) * (0.5f + chance.NextSingle()) * (1 - 0.5f * MathF.Abs(aside));
            glitter.Color = scene.Mood.Moon.Fade((0.85f - 0.30f * depth) * (1 - 0.7f * MathF.Abs(aside)));
            Stroke(scene, new(scene.Moon.X + aside * scene.Height * (0.035f + 0.12f * depth), top + (0.02f + 0.98f * depth) * (scene.Height - top)),
                length, scene.Height * (0.0020f + 0.0075f * depth), glitter);
        }
    }

    private static void Stroke(Scene scene, SKPoint middle, float length, float thick, SKPaint paint) =>
        scene.Canvas.DrawOval(middle.X, middle.Y, length / 2, MathF.Max(0.6f, thick / 2), paint);

    /// <summary>The far bank with its bushes, which hides the feet of what stands behind, and its reflection.</summary>
    private static void Shore(Scene scene, float level)
    {
        var chance = scene.Chance(38);
        var bank = scene.Mood.Far.Mix(scene.Mood.Near, 0.6f);
        using (var mirror = Brush.Down(level, level + scene.Height * 0.05f, bank.Fade(0.75f), bank.Fade(0)))
            scene.Canvas.DrawRect(0, level, scene.Width, scene.Height * 0.05f, mirror);
        // Each by itself: a path with all of them takes many times as long to fill.
        var bushes = new List<SKRect>();
        for (float x = 0; x < scene.Width + scene.Height * 0.05f; x += scene.Height * (0.008f + 0.022f * chance.NextSingle()))
        {
            float tall = scene.Height * (0.005f + 0.011f * chance.NextSingle() * chance.NextSingle());
            bushes.Add(new SKRect(x - tall * 2.4f, level - tall, x + tall * 2.4f, level + tall * 0.45f));
        }

        using (var edge = Brush.Solid(bank.Mix(scene.Mood.Moon, 0.25f)))
            bushes.ForEach(bush => scene.Canvas.DrawOval(bush, edge));
        scene.Canvas.Translate(scene.Height * -0.0015f, scene.Height * 0.002f);
        using (var dark = Brush.Solid(bank))
            bushes.ForEach(bush => scene.Canvas.DrawOval(bush, dark));
        scene.Canvas.Translate(scene.Height * 0.0015f, scene.Height * -0.002f);
        using var ripple = Brush.Solid(scene.Mood.Moon.Fade(0.22f));
        scene.Canvas.DrawRect(0, level + scene.Height * 0.006f, scene.Width, MathF.Max(1, scene.Height * 0.0015f), ripple);
    }
}
