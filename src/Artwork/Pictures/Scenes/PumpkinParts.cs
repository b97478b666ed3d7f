using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A field in autumn.</summary>
internal static class PumpkinParts
{
    private const float Horizon = 0.5f;

    private static readonly SKColor Rind = SKColor.Parse("E07A20"), Leaf = SKColor.Parse("4A6A2C"), Earth = SKColor.Parse("6A4632");

    /// <summary>Furrows that run to the horizon, with pumpkins among their leaves.</summary>
    public static void Field(Scene scene)
    {
        var (w, h) = (scene.Width, scene.Height);
        var chance = scene.Chance(62);
        float Edge(float x) => h * (Horizon + 0.008f * MathF.Sin(x / h * 5));
        var far = Earth.Mix(scene.Mood.Far, 0.5f);
        using (var ground = scene.Below(Edge, h * 0.02f))
        {
            scene.Spread(ground, far, Earth.Mix(scene.Mood.Near, 0.2f), Earth.Mix(scene.Mood.Near, 0.7f));
            scene.Canvas.Save();
            scene.Canvas.ClipPath(ground, antialias: true);
            using var furrow = Brush.Down(h * Horizon, h, scene.InkColour.Fade(0.25f), scene.InkColour.Fade(0.6f));
            for (int i = -9; i <= 9; i++)
            {
                float top = w / 2 + i * h * 0.035f, foot = w / 2 + i * h * 0.24f;
                using var shade = Polygon.Of([new(top, h * Horizon), new(top + h * 0.008f, h * Horizon), new(foot + h * 0.08f, h), new(foot, h)]);
                scene.Canvas.DrawPath(shade, furrow);
            }

            scene.Canvas.Restore();
        }

        // From back to front, between the furrows.
        for (int row = 0; row < 7; row++)
        {
            float depth = MathF.Pow((row + 0.6f) / 7, 1.7f), y = h * (Horizon + 0.48f * depth), size = h * (0.012f + 0.05f * depth);
            for (int i = -9; i <= 8; i++)
            {
                float x = w / 2 + (i + 0.75f) * h * float.Lerp(0.035f, 0.24f, (y / h - Horizon) / (1 - Horizon));
                if (x < -size || x > w + size)
                    continue;
                Leaves(scene, chance, new(x, y), size);
                if (chance.Next(5) < 3)
                    Pumpkin(scene, new(x, y - size * 0.4f), size * (0.7f + 0.4f * chance.NextSingle()));
            }
        }
    }

    private static void Leaves(Scene scene, Random chance, SKPoint foot, float size)
    {
        for (int i = 0; i < 5; i++)
        {
            float x = foot.X + size * (chance.NextSingle() * 3.4f - 1.7f), y = foot.Y + size * (chance.NextSingle() * 0.5f - 0.1f);
            using var leaf = Brush.Solid(Leaf.Mix(scene.Mood.Near, 0.2f + 0.5f * chance.NextSingle()));
            scene.Canvas.DrawOval(x, y, size * 0.5f, size * 0.26f, leaf);
        }
    }

    private static void Pumpkin(Scene scene, SKPoint middle, float size)
    {
        var rind = Rind.Mix(scene.Mood.Near, 0.25f);
        using (var edge = Brush.Solid(scene.InkColour))
            scene.Canvas.DrawOval(middle.X, middle.Y, size * 1.1f, size * 0.86f, edge);
        foreach (float x in (ReadOnlySpan<float>)[0.55f, -0.55f, 0])
        {
            using var rib = Brush.Radial(
                middle.X + (x - 0.2f) * size, middle.Y - size * 0.4f, size * 1.2f,
                rind.Mix(SKColors.White, 0.3f), rind, rind.Mix(scene.InkColour, 0.55f));
            scene.Canvas.DrawOval(middle.X + x * size, middle.Y, size * 0.46f, size * 0.76f, rib);
        }

        using var stalk = Brush.Solid(Leaf.Mix(scene.InkColour, 0.3f)).Line(size * 0.2f);
        scene.Canvas.DrawLine(middle.X, middle.Y - size * 0.7f, middle.X + size * 0.2f, middle.Y - size * 1.1f, stalk);
    }
}
