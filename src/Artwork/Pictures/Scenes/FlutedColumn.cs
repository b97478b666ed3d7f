using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A fluted shaft of several drums, broken off or with its capital.</summary>
internal static class FlutedColumn
{
    private const int Flutes = 9;

    /// <param name="half">Half its width at the foot.</param>
    /// <param name="jags">How high the points of a broken one are.</param>
    public static void Draw(Masonry stone, SKPoint foot, float tall, float half, bool isWhole, float jags = 1)
    {
        var (scene, chance, top) = (stone.Scene, stone.Chance, foot.Y - tall);
        SKPoint On(float across, float y) => new(foot.X + across * half * (0.88f + 0.12f * (y - top) / tall), y);
        SKPoint[] edge = isWhole ? [On(-1, top), On(1, top)] :
        [
            On(-1, top + jags * half * 1.7f * chance.NextSingle()), On(-0.45f, top + jags * half * 0.3f),
            On(-0.2f, top), On(0.25f, top + jags * half), On(0.6f, top + jags * half * 0.7f), On(1, top + jags * half * 1.9f),
        ];
        using var shaft = Polygon.Of([On(-1, foot.Y), .. edge, On(1, foot.Y)]);
        scene.Ink(Polygon.Of([On(-1, foot.Y), .. edge, On(1, foot.Y)]), stone.Joint);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(shaft, antialias: true);
        float moon = foot.X < scene.Moon.X ? 0.8f : -0.8f;
        for (int i = 0; i < Flutes; i++)
        {
            float from = MathF.PI * ((float)i / Flutes - 0.5f), to = from + MathF.PI / Flutes;
            using var flute = Brush.Linear(
                On(MathF.Sin(from), foot.Y), On(MathF.Sin(to), foot.Y),
                stone.In(MathF.Cos(from - moon) + 0.08f), stone.In(MathF.Cos(to - moon) - 0.30f));
            using var strip = Polygon.Of([On(MathF.Sin(from), foot.Y), On(MathF.Sin(from), top), On(MathF.Sin(to), top), On(MathF.Sin(to), foot.Y)]);
            scene.Canvas.DrawPath(strip, flute);
        }

        using (var joint = Brush.Solid(stone.Joint).Line(MathF.Max(1, half * 0.09f)))
        {
            for (float y = foot.Y - half * 3; y > top + half * 2; y -= half * (3.1f + 0.7f * chance.NextSingle()))
            {
                using var seam = Curves.Open(On(-1, y), On(0, y + half * 0.22f), On(1, y));
                scene.Canvas.DrawPath(seam, joint);
            }
        }

        scene.Canvas.Restore();
        if (!isWhole)
            return;
        scene.Ink(Polygon.Of(
            [On(-1, top + half * 0.1f), On(-1.35f, top - half * 0.5f), On(1.35f, top - half * 0.5f), On(1, top + half * 0.1f)]), stone.Body);
        scene.Ink(Polygon.Of(
            new SKRect(foot.X - half * 1.4f, top - half * 0.95f, foot.X + half * 1.4f, top - half * 0.45f)), stone.Body.Mix(stone.Lit, 0.6f));
    }
}
