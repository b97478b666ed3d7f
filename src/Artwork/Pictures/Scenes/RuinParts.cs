using Artwork.Pictures.People;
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
        scene.Paint(() =>
        {
            foreach (var (x, foot, tall, half) in columns)
                Column(Masonry.Of(scene, chance, MathF.Max(0, 0.9f - foot) * 2.6f), new SKPoint(scene.Width / 2 + x * scene.Height, foot * scene.Height), tall * scene.Height, half * scene.Height);
            Platform(scene, chance);
        });
    }

    /// <summary>A fluted shaft of several drums, broken off or with its capital, and its reflection.</summary>
    private static void Column(Masonry stone, SKPoint foot, float tall, float half)
    {
        const int Flutes = 9;
        var (scene, chance, top) = (stone.Scene, stone.Chance, foot.Y - tall);
        using (var mirror = Brush.Down(foot.Y, foot.Y + tall * 0.4f, stone.Shade.Fade(0.6f), stone.Shade.Fade(0)))
            scene.Canvas.DrawRect(foot.X - half, foot.Y, half * 2, tall * 0.4f, mirror);

        bool isWhole = tall > half * 12.5f;
        SKPoint On(float across, float y) => new(foot.X + across * half * (0.88f + 0.12f * (y - top) / tall), y);
        SKPoint[] edge = isWhole ? [On(-1, top), On(1, top)] : [On(-1, top + half * 1.7f * chance.NextSingle()), On(-0.45f, top + half * 0.3f), On(-0.2f, top), On(0.25f, top + half), On(0.6f, top + half * 0.7f), On(1, top + half * 1.9f)];
        using var shaft = Polygon.Of([On(-1, foot.Y), .. edge, On(1, foot.Y)]);
        scene.Ink(Polygon.Of([On(-1, foot.Y), .. edge, On(1, foot.Y)]), stone.Joint);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(shaft, antialias: true);
        float moon = foot.X < scene.Moon.X ? 0.8f : -0.8f;
        for (int i = 0; i < Flutes; i++)
        {
            float from = MathF.PI * ((float)i / Flutes - 0.5f), to = from + MathF.PI / Flutes;
            using var flute = Brush.Linear(On(MathF.Sin(from), foot.Y), On(MathF.Sin(to), foot.Y), stone.In(MathF.Cos(from - moon) + 0.08f), stone.In(MathF.Cos(to - moon) - 0.30f));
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
        if (isWhole)
        {
            scene.Ink(Polygon.Of([On(-1, top + half * 0.1f), On(-1.35f, top - half * 0.5f), On(1.35f, top - half * 0.5f), On(1, top + half * 0.1f)]), stone.Body);
            scene.Ink(Polygon.Of(new SKRect(foot.X - half * 1.4f, top - half * 0.95f, foot.X + half * 1.4f, top - half * 0.45f)), stone.Body.Mix(stone.Lit, 0.6f));
        }

        using var ripple = Brush.Solid(scene.Mood.Moon.Fade(0.35f)).Line(half * 0.1f);
        scene.Canvas.DrawOval(foot.X, foot.Y, half * 1.5f, half * 0.26f, ripple);
    }

    private static void Platform(Scene scene, Random chance)
    {
        const float Flat = 0.21f;
        var centre = new SKPoint(scene.Width / 2, scene.Height * 0.85f);
        float reach = scene.Height * 0.56f, rise = scene.Height * 0.035f;
        var slab = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.14f);
        var stone = new Masonry(scene, chance, slab.Mix(scene.Mood.Near, 0.66f), slab.Mix(scene.Mood.Near, 0.26f), slab.Mix(scene.Mood.Moon, 0.26f));
        new RoundFloor(stone, centre, reach, Flat).Draw(rise, from: 5);
        new RoundFloor(stone, centre - new SKPoint(0, rise), reach * 0.86f, Flat).Draw(rise);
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
