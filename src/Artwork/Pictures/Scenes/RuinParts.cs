using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A temple that the sea has taken: broken columns in the water, and a round altar on which something may wake.</summary>
internal static class RuinParts
{
    private const float Flat = 0.21f;

    private static readonly SKColor Water = SKColor.Parse("2C8EA8");

    // As shares of the height: the distance from the picture's middle, the foot's level, how tall and how wide.
    private static readonly (float X, float Foot, float Tall, float Half)[] Columns =
    [
        (-0.50f, 0.735f, 0.20f, 0.016f), (0.47f, 0.735f, 0.13f, 0.016f), (-0.64f, 0.765f, 0.34f, 0.024f), (0.62f, 0.765f, 0.30f, 0.024f),
        (-0.84f, 0.82f, 0.24f, 0.034f), (0.80f, 0.82f, 0.46f, 0.034f), (-1.04f, 0.90f, 0.60f, 0.046f), (1.04f, 0.90f, 0.36f, 0.046f),
    ];

    public static void Altar(Scene scene)
    {
        var chance = scene.Chance(90);
        scene.Paint(() =>
        {
            foreach (var (x, foot, tall, half) in Columns)
                Column(Masonry.Of(scene, chance, MathF.Max(0, 0.9f - foot) * 2.6f), new SKPoint(
                    scene.Width / 2 + x * scene.Height, foot * scene.Height), tall * scene.Height, half * scene.Height);
            Platform(scene, chance);
        });
    }

    /// <summary>A shallow pool with a stone in its middle, on which something may stand. What rises out of the water hides the stone.</summary>
    public static void Basin(Scene scene)
    {
        var centre = new SKPoint(scene.Width / 2, scene.Height * 0.815f);
        float reach = scene.Height * 0.31f, deep = scene.Height * 0.012f;
        using SKPath hole = Ring(1, 0.54f), whole = Ring(1.05f, 0.5f);
        scene.Ink(whole.Op(hole, SKPathOp.Difference), scene.Mood.Low.Mix(scene.Mood.Moon, 0.35f));
        scene.Canvas.Save();
        scene.Canvas.ClipPath(hole, antialias: true);
        scene.Canvas.DrawColor(scene.Mood.Near.Fade(0.35f));
        scene.Canvas.Translate(0, deep);
        // The slabs below are seen.
        var water = scene.Mood.Low.Mix(Water, 0.7f).Fade(0.55f);
        using (var fill = Brush.Linear(
            centre - new SKPoint(reach, 0), centre + new SKPoint(reach, 0),
            water.Mix(scene.Mood.Near, 0.5f), water, water.Mix(scene.Mood.Moon, 0.25f)))
            scene.Canvas.DrawPath(hole, fill);
        using (var ripple = Brush.Solid(scene.Mood.Moon.Fade(0.35f)).Line(scene.Height * 0.002f))
        {
            foreach (float share in (ReadOnlySpan<float>)[0.72f, 0.82f, 0.92f])
            {
                using (var ring = Round(share))
                    scene.Canvas.DrawPath(ring, ripple);
            }
        }

        scene.Canvas.Restore();

        SKPath Round(float share) => Curves.Oval(centre, reach * share, reach * share * Flat);

        SKPath Ring(float outer, float inner)
        {
            using SKPath all = Round(outer), middle = Round(inner);
            return all.Op(middle, SKPathOp.Difference);
        }
    }

    /// <summary>A column in the water, with its reflection.</summary>
    private static void Column(Masonry stone, SKPoint foot, float tall, float half)
    {
        var scene = stone.Scene;
        using (var mirror = Brush.Down(foot.Y, foot.Y + tall * 0.4f, stone.Shade.Fade(0.6f), stone.Shade.Fade(0)))
            scene.Canvas.DrawRect(foot.X - half, foot.Y, half * 2, tall * 0.4f, mirror);
        FlutedColumn.Draw(stone, foot, tall, half, isWhole: tall > half * 12.5f);
        using var ripple = Brush.Solid(scene.Mood.Moon.Fade(0.35f)).Line(half * 0.1f);
        scene.Canvas.DrawOval(foot.X, foot.Y, half * 1.5f, half * 0.26f, ripple);
    }

    private static void Platform(Scene scene, Random chance)
    {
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
        scene.Canvas.Scale(1, Flat);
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
