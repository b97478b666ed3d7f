using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Bushes and grass, painted in dabs: dark below, and lit on the side of the moon.</summary>
internal static class Greenery
{
    /// <summary>Tussocks on a hill, larger and fewer towards the viewer.</summary>
    /// <param name="line">The hill's crest, as y for x.</param>
    public static void Grass(Scene scene, Random chance, Func<float, float> line, SKColor land)
    {
        var places = new List<(SKPoint, float)>();
        int bunches = (int)(scene.Width / scene.Height * 5);
        for (int i = 0; i < bunches; i++)
        {
            float middle = scene.Width * (i + chance.NextSingle()) / bunches, down = 0.8f * MathF.Pow(chance.NextSingle(), 1.6f);
            for (int count = 2 + chance.Next(5); count > 0; count--)
            {
                float
                    x = middle + scene.Height * 0.07f * (chance.NextSingle() - 0.5f),
                    y = float.Lerp(line(x), scene.Height, down) + scene.Height * 0.012f * chance.NextSingle();
                places.Add(
                    (new(x, y), scene.Height * (0.004f + 0.035f * MathF.Max(0, y / scene.Height - 0.55f)) * (0.6f + 0.5f * chance.NextSingle())));
            }
        }

        // What stands behind the crest seems to stand in its grass.
        for (float x = 0; x < scene.Width; x += scene.Height * (0.008f + 0.014f * chance.NextSingle()))
            places.Add((new(x, line(x) + scene.Height * 0.001f), scene.Height * (0.0028f + 0.014f * MathF.Max(
                0, line(x) / scene.Height - 0.6f)) * (0.7f + 0.6f * chance.NextSingle())));
        Tussocks(scene, chance, places, land);
    }

    /// <summary>A few on a hill's crest, beside the middle where roads go.</summary>
    public static void Bushes(Scene scene, Random chance, Func<float, float> line)
    {
        int groups = (int)(scene.Width / scene.Height * 5);
        for (int i = 0; i < groups; i++)
        {
            float middle = scene.Width * (i + chance.NextSingle()) / groups;
            if (MathF.Abs(middle - scene.Width / 2) < scene.Height * 0.20f)
                continue;
            for (int count = 1 + chance.Next(4); count > 0; count--)
            {
                float x = middle + scene.Height * 0.06f * (chance.NextSingle() - 0.5f), y = line(x);
                Bush(
                    scene, chance, new(x, y + scene.Height * 0.006f),
                    scene.Height * (0.008f + 0.030f * MathF.Max(0, y / scene.Height - 0.52f)) * (0.7f + 0.6f * chance.NextSingle()), 0.3f);
            }
        }
    }

    /// <summary>Blades of grass in bunches of one size each, a few of them in the moonlight.</summary>
    public static void Tussocks(Scene scene, Random chance, IEnumerable<(SKPoint Foot, float Size)> places, SKColor land)
    {
        if (scene.IsSnowy)
            return;
        float side = scene.Moon.X > scene.Width / 2 ? 1 : -1;
        using SKPaint shade = Brush.Solid(land.Mix(scene.InkColour, 0.62f)), moonlight = Brush.Solid(land.Mix(scene.Mood.Moon, 0.16f));
        // Each by itself: a path with all of them takes many times as long to fill.
        foreach (var (foot, size) in places)
        {
            using SKPathBuilder dark = new(), light = new();
            // Nobody can count those far away.
            int blades = size < scene.Height * 0.005f ? 5 : 9;
            for (int i = 0; i < blades; i++)
            {
                float
                    aside = 2f * i / (blades - 1) - 1,
                    tall = size * (1.15f - 0.5f * aside * aside) * (0.6f + 0.5f * chance.NextSingle()), x = foot.X + aside * size;
                (aside * side > 0.2f && i % 2 == 0 ? light : dark).AddPoly([new(x - size * 0.10f, foot.Y + size * 0.12f), new(x + aside * size * 0.2f,
                    foot.Y - tall * 0.55f), new(x + aside * size * 0.75f, foot.Y - tall), new(x + size * 0.12f, foot.Y + size * 0.12f)], true);
            }

            using SKPath shaded = dark.Detach(), lit = light.Detach();
            scene.Canvas.DrawPath(shaded, shade);
            scene.Canvas.DrawPath(lit, moonlight);
        }
    }

    /// <param name="haze">At 1 it is as far away as the horizon.</param>
    public static void Bush(Scene scene, Random chance, SKPoint foot, float tall, float haze)
    {
        const int Twigs = 6, Leaves = 8;
        var leaf = Colours.Of(125, 0.30f, 0.22f).Mix(scene.Mood.Near, 0.50f).Mix(scene.Mood.Far, 0.25f + haze);
        using var builder = new SKPathBuilder();
        for (int i = 0; i < Twigs; i++)
        {
            float aside = 2f * i / (Twigs - 1) - 1, radius = tall * (0.40f + 0.14f * chance.NextSingle()), turn = chance.NextSingle();
            var centre =
                new SKPoint(foot.X + aside * tall * 1.1f, foot.Y - tall * (0.60f - 0.46f * aside * aside) * (0.8f + 0.4f * chance.NextSingle()));
            builder.AddPoly([.. Enumerable.Range(0, Leaves * 2).Select(
                tip => Light.Around(centre, radius * (tip % 2 == 0 ? 1.25f : 0.85f), (tip + turn) * MathF.PI / Leaves))], true);
        }

        using var crown = builder.Detach();
        Light.Shade(scene.Canvas, foot, tall * 2.3f, 0.22f, scene.InkColour.Fade(0.6f));
        var away = new SKPoint(foot.X < scene.Moon.X ? -tall * 0.7f : tall * 0.7f, tall);
        scene.FillLit(
            crown, away, scene.IsSnowy ? SnowParts.On(scene) : leaf.Mix(scene.Mood.Moon, 0.24f), (scene.IsSnowy ? 0.30f : 0.13f, leaf),
            (0.34f, leaf.Mix(scene.InkColour, 0.35f)), (0.60f, leaf.Mix(scene.InkColour, 0.65f)));
    }
}
