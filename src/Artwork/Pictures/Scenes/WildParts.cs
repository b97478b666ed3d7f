using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Where animals live. What grows there stands on both sides of the middle, even in narrow pictures.</summary>
internal static class WildParts
{
    private static readonly SKColor[] Petals = [SKColor.Parse("FFF4E0"), SKColor.Parse("FFC84A"), SKColor.Parse("F08AA8"), SKColor.Parse("A8B4FF")];

    /// <summary>High grass and flowers.</summary>
    public static void Meadow(Scene scene)
    {
        var chance = scene.Chance(63);
        var grass = Colours.Of(112, 0.52f, 0.45f).Mix(scene.Mood.Middle, 0.3f);
        foreach (var (level, dark) in (ReadOnlySpan<(float, float)>)[(0.52f, 0.25f), (0.62f, 0.12f), (0.75f, 0.3f)])
        {
            float Line(float x) => scene.Height * (level + 0.014f * MathF.Sin(x / scene.Height * 6 + level * 50));
            var land = grass.Mix(scene.Mood.Near, dark);
            using (var hill = scene.Below(Line, scene.Height * 0.02f))
                scene.Spread(hill, land.Mix(scene.Mood.Moon, 0.2f), land, land.Mix(scene.Mood.Near, 0.6f));
            float size = scene.Height * (level - 0.42f) * 0.42f;
            for (float x = 0; x < scene.Width; x += size * (0.1f + 0.16f * chance.NextSingle()))
            {
                float aside = MathF.Abs(x / scene.Width - 0.5f) * 2, tall = size * (0.25f + 0.75f * aside * chance.NextSingle());
                var tip = new SKPoint(x + tall * (chance.NextSingle() - 0.5f) * 0.5f, Line(x) - tall);
                Blade(scene, new(x, Line(x) + size * 0.1f), tip, size * 0.045f, land.Mix(scene.Mood.Moon, 0.22f * chance.NextSingle()));
                if (chance.Next(5) == 0)
                    Flower(scene, tip, size * 0.09f, Petals[chance.Next(Petals.Length)].Mix(land, 0.15f));
            }
        }
    }

    /// <summary>Stems of bamboo, pale behind and dark before them.</summary>
    public static void Bamboo(Scene scene)
    {
        var chance = scene.Chance(64);
        var (h, w) = (scene.Height, scene.Width);
        var green = Colours.Of(108, 0.58f, 0.45f);
        for (int row = 0; row < 3; row++)
        {
            float thick = h * (0.009f + 0.008f * row);
            var stem = green.Mix(scene.Mood.Low, 0.62f - 0.28f * row).Mix(scene.Mood.Near, 0.12f * row);
            for (float x = thick; x < w; x += thick * (3 + 4 * chance.NextSingle()))
            {
                // The nearest leave the middle free.
                if (row == 2 && MathF.Abs(x / w - 0.5f) < 0.3f)
                    continue;
                float lean = h * 0.05f * (chance.NextSingle() - 0.5f), joint = h * (0.08f + 0.05f * chance.NextSingle());
                using (var stalk = Polygon.Of([new(x + lean, 0), new(x + lean + thick, 0), new(x + thick, h), new(x, h)]))
                using (var round = Brush.Linear(
                    new(x, 0), new(x + thick, 0), stem.Mix(scene.Mood.Near, 0.3f), stem.Mix(scene.Mood.Moon, 0.3f),
                    stem, stem.Mix(scene.Mood.Near, 0.5f)))
                    scene.Canvas.DrawPath(stalk, round);
                using var ring = Brush.Solid(stem.Mix(scene.InkColour, 0.6f));
                for (float y = joint * chance.NextSingle(); y < h; y += joint)
                {
                    float at = x + lean * (1 - y / h);
                    scene.Canvas.DrawRect(at - thick * 0.08f, y, thick * 1.16f, thick * 0.14f, ring);
                    if (chance.Next(3) > 0)
                        continue;
                    float side = chance.Next(2) * 2 - 1;
                    for (int leaf = 0; leaf < 4; leaf++)
                        Blade(
                            scene, new(at + thick / 2, y), new(at + thick / 2 + side * thick * (2.5f + leaf), y + thick * (leaf * 1.2f - 1.5f)),
                            thick * 0.3f, stem.Mix(green, 0.4f));
                }
            }
        }
    }

    /// <summary>Waves of sand with a sharp crest, and rocks on the horizon.</summary>
    public static void Dunes(Scene scene)
    {
        var (h, w) = (scene.Height, scene.Width);
        var sand = Colours.Of(40, 0.74f, 0.42f).Mix(scene.Mood.Middle, 0.1f);
        foreach (var (x, wide, tall) in (ReadOnlySpan<(float, float, float)>)[(0.02f, 0.2f, 0.17f), (0.72f, 0.16f, 0.12f), (0.9f, 0.2f, 0.2f)])
        {
            using var rock = Polygon.Of([
                new(x * w, h * 0.56f), new((x + wide * 0.14f) * w, h * (0.53f - tall)), new((x + wide * 0.8f) * w, h * (0.54f - tall)),
                new((x + wide) * w, h * 0.56f),
            ]);
            using var stone = Brush.Linear(
                new(x * w, 0), new((x + wide) * w, 0), sand.Mix(scene.Mood.Far, 0.4f),
                sand.Mix(scene.Mood.Far, 0.55f), sand.Mix(scene.Mood.Near, 0.6f));
            scene.Canvas.DrawPath(rock, stone);
        }

        foreach (var (level, lean, dark) in (ReadOnlySpan<(float, float, float)>)[
            (0.53f, 0.03f, 0.2f), (0.62f, -0.05f, 0.08f), (0.76f, 0.06f, 0.24f),
        ])
        {
            float Line(float x) => h * (level + lean * MathF.Sin(x / w * 4.4f + level * 9));
            var land = sand.Mix(scene.Mood.Near, dark);
            using var dune = scene.Below(Line, h * 0.01f);
            scene.Spread(dune, land.Mix(scene.Mood.Moon, 0.35f), land, land.Mix(scene.Mood.Near, 0.5f));
            using var ripple = Brush.Solid(scene.Mood.Near.Fade(0.16f)).Line(h * 0.003f);
            for (int i = 1; i < 5; i++)
            {
                using var line = new SKPathBuilder();
                line.MoveTo(0, Line(0) + h * 0.022f * i);
                for (float x = 0; x <= w; x += w / 24)
                    line.LineTo(x, Line(x) + h * (0.022f * i + 0.003f * MathF.Sin(x / h * 50 + i)));
                using var path = line.Detach();
                scene.Canvas.DrawPath(path, ripple);
            }
        }
    }

    private static void Blade(Scene scene, SKPoint foot, SKPoint tip, float half, SKColor colour)
    {
        using var shape = Curves.Closed(
            foot - new SKPoint(half, 0), Limb.Towards(foot, tip, 0.5f) - new SKPoint(half, 0), tip, tip,
            Limb.Towards(foot, tip, 0.5f) + new SKPoint(half, 0), foot + new SKPoint(half, 0));
        using var paint = Brush.Solid(colour);
        scene.Canvas.DrawPath(shape, paint);
    }

    private static void Flower(Scene scene, SKPoint place, float size, SKColor colour)
    {
        using (var petal = Brush.Solid(colour))
        {
            for (int i = 0; i < 5; i++)
                scene.Canvas.DrawCircle(Light.Around(place, size * 0.7f, i * MathF.Tau / 5), size * 0.55f, petal);
        }

        using var heart = Brush.Solid(SKColor.Parse("E09A30"));
        scene.Canvas.DrawCircle(place, size * 0.45f, heart);
    }
}
