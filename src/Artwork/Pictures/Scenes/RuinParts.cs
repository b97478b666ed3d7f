using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A temple that the sea has taken: broken columns in the water, and a round altar on which something may wake.</summary>
internal static class RuinParts
{
    // As shares of the height: the distance from the picture's middle, the foot's level, how tall and how wide.
    private static readonly (float X, float Foot, float Tall, float Half)[] columns =
    [
        (-0.50f, 0.735f, 0.20f, 0.016f), (0.47f, 0.735f, 0.13f, 0.016f), (-0.64f, 0.765f, 0.34f, 0.024f), (0.62f, 0.765f, 0.30f, 0.024f),
        (-0.84f, 0.82f, 0.24f, 0.034f), (0.80f, 0.82f, 0.46f, 0.034f), (-1.04f, 0.90f, 0.60f, 0.046f), (1.04f, 0.90f, 0.36f, 0.046f),
    ];

    public static void Altar(Scene scene)
    {
        var chance = scene.Chance(90);
        foreach (var (x, foot, tall, half) in columns)
            Column(scene, chance, new SKPoint(scene.Width / 2 + x * scene.Height, foot * scene.Height), tall * scene.Height, half * scene.Height);
        Platform(scene);
    }

    private static void Column(Scene scene, Random chance, SKPoint foot, float tall, float half)
    {
        var stone = scene.Mood.Low.Mix(scene.Mood.Far, 0.35f);
        var (dark, light) = (stone.Mix(scene.Mood.Near, 0.6f), stone.Mix(scene.Mood.Moon, 0.45f));
        using (var mirror = Brush.Down(foot.Y, foot.Y + tall * 0.4f, dark.Fade(0.55f), dark.Fade(0)))
            scene.Canvas.DrawRect(foot.X - half, foot.Y, half * 2, tall * 0.4f, mirror);

        float top = foot.Y - tall;
        using (var shaft = Polygon.Of([new(foot.X - half, foot.Y), new(foot.X - half * 0.86f, top + half * chance.NextSingle() * 1.6f), new(foot.X - half * 0.2f, top), new(foot.X + half * 0.3f, top + half), new(foot.X + half * 0.86f, top + half * 0.4f), new(foot.X + half, foot.Y)]))
        using (var body = Brush.Linear(new(foot.X - half, 0), new(foot.X + half, 0), dark, stone, light, stone))
            scene.Canvas.DrawPath(shaft, body);
        using var flute = Brush.Solid(scene.Mood.Near.Fade(0.35f)).Line(half * 0.12f);
        for (float side = -0.55f; side < 0.6f; side += 0.37f)
            scene.Canvas.DrawLine(foot.X + side * half, top + half * 1.4f, foot.X + side * half, foot.Y, flute);
        using (var drum = Brush.Solid(scene.Mood.Near.Fade(0.4f)).Line(half * 0.1f))
        {
            for (float y = foot.Y - half * 3; y > top + half * 2; y -= half * 3.4f)
                scene.Canvas.DrawLine(foot.X - half * 0.95f, y, foot.X + half * 0.95f, y, drum);
        }

        using var ripple = Brush.Solid(scene.Mood.Moon.Fade(0.35f)).Line(half * 0.1f);
        scene.Canvas.DrawOval(foot.X, foot.Y, half * 1.5f, half * 0.26f, ripple);
    }

    private static void Platform(Scene scene)
    {
        var centre = new SKPoint(scene.Width / 2, scene.Height * 0.85f);
        float reach = scene.Height * 0.56f, rise = scene.Height * 0.035f;
        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.22f);
        for (int step = 0; step < 2; step++)
        {
            var (wide, level) = (reach * (1 - 0.14f * step), centre.Y - rise * step);
            scene.Canvas.Save();
            scene.Canvas.Translate(centre.X, level);
            scene.Canvas.Scale(1, 0.21f);
            using (var side = Brush.Solid(stone.Mix(scene.Mood.Near, 0.72f)))
            {
                scene.Canvas.DrawCircle(0, rise / 0.21f, wide, side);
                scene.Canvas.DrawRect(-wide, 0, wide * 2, rise / 0.21f, side);
            }

            using (var top = Brush.Radial(0, 0, wide, stone.Mix(scene.Mood.Lamp, 0.35f), stone, stone.Mix(scene.Mood.Near, 0.45f)))
                scene.Canvas.DrawCircle(0, 0, wide, top);
            using (var edge = Brush.Solid(scene.Mood.Moon.Fade(0.35f)).Line(scene.Height * 0.004f))
                scene.Canvas.DrawCircle(0, 0, wide, edge);
            scene.Canvas.Restore();
        }

        Signs(scene, new SKPoint(centre.X, centre.Y - rise), reach * 0.72f);
    }

    /// <summary>Two rings with signs between them, which glow.</summary>
    private static void Signs(Scene scene, SKPoint centre, float reach)
    {
        const int Count = 16;
        scene.Canvas.Save();
        scene.Canvas.Translate(centre.X, centre.Y);
        scene.Canvas.Scale(1, 0.21f);
        using var line = Brush.Solid(scene.Mood.Lamp.Fade(0.6f)).Line(scene.Height * 0.005f);
        scene.Canvas.DrawCircle(0, 0, reach, line);
        scene.Canvas.DrawCircle(0, 0, reach * 0.8f, line);
        for (int i = 0; i < Count; i++)
        {
            var place = Light.Around(default, reach * 0.9f, i * MathF.Tau / Count);
            Light.Glow(scene.Canvas, place, reach * 0.1f, scene.Mood.Lamp.Fade(0.5f));
            using var sign = Light.Star(place, reach * 0.05f, reach * 0.02f, 3 + i % 3);
            scene.Canvas.DrawPath(sign, line);
        }

        scene.Canvas.Restore();
    }
}
