using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Striped paper above white tiles, steamy from the last bath.</summary>
internal static class BathroomParts
{
    private const float Rail = 0.56f;

    private static readonly SKColor Paper = SKColor.Parse("3FAE8E"), Tile = SKColor.Parse("E4EAF0"), Grout = SKColor.Parse("9AA4B8"),
        Timber = SKColor.Parse("94623A");

    public static void Bathroom(Scene scene)
    {
        float rail = scene.Height * Rail, step = scene.Height * 0.06f, left = scene.Width / 2 - MathF.Ceiling(scene.Width / step / 2) * step;
        using (var paper = scene.Down(0, rail, Paper, Paper.Mix(SKColors.White, 0.12f)))
            scene.Canvas.DrawRect(0, 0, scene.Width, rail, paper);
        using (var stripe = Brush.Solid(SKColors.White.Fade(0.22f)))
        {
            for (float x = left; x < scene.Width; x += step)
                scene.Canvas.DrawRect(x, 0, step * 0.4f, rail, stripe);
        }

        using (var tiles = scene.Down(rail, scene.Height, Tile, Tile.Mix(scene.Mood.Near, 0.3f)))
            scene.Canvas.DrawRect(0, rail, scene.Width, scene.Height - rail, tiles);
        using (var gap = Brush.Solid(Grout).Line(scene.Height * 0.003f))
        {
            for (float x = left; x < scene.Width; x += step * 1.2f)
                scene.Canvas.DrawLine(x, rail, x, scene.Height, gap);
            for (float y = rail + step * 1.2f; y < scene.Height; y += step * 1.2f)
                scene.Canvas.DrawLine(0, y, scene.Width, y, gap);
        }

        scene.Ink(Polygon.Of(new SKRect(-step, rail - step * 0.14f, scene.Width + step, rail + step * 0.14f)), Timber);
    }
}
