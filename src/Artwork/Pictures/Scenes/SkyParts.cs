using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>What is above the horizon, and what floats in the air.</summary>
internal static class SkyParts
{
    public static void Sky(Scene scene)
    {
        // Copies of a strip take an eighth of the time that a repeated pattern takes.
        const int Strip = 64;
        using var strip =
            SKSurface.Create(new SKImageInfo(Strip, (int)MathF.Ceiling(scene.Height), SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        using (var paint = scene.Down(
            0, scene.Height * 0.72f, scene.Mood.High, scene.Mood.Middle.Mix(scene.Mood.High, 0.35f), scene.Mood.Middle, scene.Mood.Low))
            strip.Canvas.DrawPaint(paint);
        using var image = strip.Snapshot();
        for (int x = 0; x < scene.Width; x += Strip)
        {
            var part = SKRect.Create(MathF.Min(Strip, scene.Width - x), scene.Height);
            scene.Canvas.DrawImage(image, part, SKRect.Create(x, 0, part.Width, part.Height), SKSamplingOptions.Default);
        }
    }

    public static void Stars(Scene scene)
    {
        var chance = scene.Chance(1);
        using var paint = Brush.Solid(SKColors.White);
        int count = (int)(scene.Width / scene.Height * 110);
        for (int i = 0; i < count; i++)
        {
            float height = chance.NextSingle();
            var place = new SKPoint(chance.NextSingle() * scene.Width, height * height * scene.Height * 0.62f);
            float bright = chance.NextSingle();
            paint.Color = SKColors.White.Fade((0.15f + 0.75f * bright * bright) * (1 - height * 0.6f));
            scene.Canvas.DrawCircle(place, MathF.Max(0.6f, scene.Height * (0.0007f + 0.0013f * bright)), paint);
            if (bright > 0.965f)
                Light.Glint(scene.Canvas, place, scene.Height * 0.011f, SKColors.White.Fade(0.8f));
        }
    }

    public static void Moon(Scene scene)
    {
        var (place, radius) = (scene.Moon, scene.MoonRadius);
        Light.Glow(scene.Canvas, place, radius * 5.2f, scene.Mood.Moon.Fade(0.34f));
        Light.Glow(scene.Canvas, place, radius * 2.0f, scene.Mood.Moon.Fade(0.45f));
        using (var disc = Brush.Radial(
            place.X - radius * 0.3f, place.Y - radius * 0.35f, radius * 1.7f,
            SKColor.Parse("FFFBE8"), scene.Mood.Moon, scene.Mood.Moon.Mix(scene.Mood.Low, 0.35f)))
            scene.Canvas.DrawCircle(place, radius, disc);

        using var sea = Brush.Solid(scene.Mood.Middle.Fade(0.10f)).Blur(radius * 0.03f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-0.35f, -0.2f, 0.24f), (0.1f, -0.42f, 0.15f), (0.32f, 0.12f, 0.27f),
            (-0.18f, 0.38f, 0.19f), (-0.58f, 0.2f, 0.10f), (0.05f, 0.02f, 0.12f),
        ])
            scene.Canvas.DrawOval(place.X + x * radius, place.Y + y * radius, size * radius, size * radius * 0.85f, sea);
    }

    /// <summary>Drawn small and spread: it has no edges to lose, and the steps between its rays vanish.</summary>
    public static void Aurora(Scene scene)
    {
        const int Fine = 160;
        const float Reach = 0.62f;
        int wide = (int)(Fine * scene.Width / scene.Height) + 1;
        using var small = SKSurface.Create(new SKImageInfo(wide, (int)(Fine * Reach)));
        var chance = scene.Chance(2);
        for (int band = 0; band < 3; band++)
        {
            var colour = Colours.Of(150 + band * 45, 0.78f, 0.45f);
            var (phase, middle) = (chance.NextSingle() * 6, 0.30f + band * 0.07f);
            using var paint = Brush.Down(0, 1, colour.Fade(0), colour.Fade(0.08f), colour.Fade(0.42f), colour.Fade(0));
            for (int x = 0; x < wide; x++)
            {
                float share = x / (float)Fine;
                float foot = middle + 0.05f * MathF.Sin(share * 2.6f + phase) + 0.02f * MathF.Sin(share * 7 + phase);
                float tall = 0.22f + 0.07f * MathF.Sin(share * 11 + phase * 2) + 0.04f * MathF.Sin(share * 23);
                small.Canvas.Save();
                small.Canvas.Translate(x, (foot - tall) * Fine);
                small.Canvas.Scale(1, tall * Fine);
                small.Canvas.DrawRect(0, 0, 1, 1, paint);
                small.Canvas.Restore();
            }
        }

        using var image = small.Snapshot();
        float unit = scene.Height / Fine;
        scene.Canvas.DrawImage(image, SKRect.Create(image.Width * unit, image.Height * unit), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Flat banks with an edge of moonlight, drawn small and spread.</summary>
    public static void Clouds(Scene scene)
    {
        const int Fine = 150, Puffs = 13;
        var chance = scene.Chance(3);
        float unit = scene.Height / Fine;
        using var small = SKSurface.Create(new SKImageInfo((int)(scene.Width / unit) + 1, (int)(Fine * 0.62f)));
        var (lit, body) = (scene.Mood.Low.Mix(scene.Mood.Moon, 0.45f), scene.Mood.Low.Mix(scene.Mood.Middle, 0.35f));
        for (int i = 0; i < 7; i++)
        {
            var place = new SKPoint(chance.NextSingle() * scene.Width / unit, Fine * (0.14f + 0.38f * chance.NextSingle()));
            float length = Fine * (0.13f + 0.15f * chance.NextSingle());
            using var builder = new SKPathBuilder();
            for (int puff = 0; puff < Puffs; puff++)
            {
                float
                    aside = 2f * puff / (Puffs - 1) - 1, wide = length * (0.14f + 0.16f * chance.NextSingle()),
                    tall = length * 0.11f * (1.1f - aside * aside) * (0.3f + chance.NextSingle());
                builder.AddOval(new SKRect(
                    place.X + aside * length - wide, place.Y - tall, place.X + aside * length + wide,
                    place.Y + length * (0.015f + 0.055f * chance.NextSingle())));
            }

            using var cloud = builder.Detach();
            using (var edge = Brush.Linear(
                new(place.X - length, 0), new(place.X + length, 0), lit.Fade(0), lit.Fade(0.22f), lit.Fade(0.34f), lit.Fade(0.22f), lit.Fade(0)))
                small.Canvas.DrawPath(cloud, edge);
            small.Canvas.Save();
            small.Canvas.ClipPath(cloud, antialias: true);
            small.Canvas.Translate(place.X < scene.Moon.X / unit ? -1.2f : 1.2f, 1.5f);
            using (var shade = Brush.Linear(
                new(place.X - length, 0), new(place.X + length, 0), body.Fade(0),
                body.Fade(0.30f), body.Fade(0.45f), body.Fade(0.30f), body.Fade(0)))
                small.Canvas.DrawPath(cloud, shade);
            small.Canvas.Restore();
        }

        using var image = small.Snapshot();
        scene.Canvas.DrawImage(image, SKRect.Create(image.Width * unit, image.Height * unit), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>
    /// Light that the moon sends through haze, in broad and narrow beams. They are drawn small and spread, which softens their edges.
    /// </summary>
    public static void Rays(Scene scene)
    {
        const int Fine = 120, Count = 11;
        var chance = scene.Chance(7);
        var (centre, reach) = (new SKPoint(scene.Moon.X / scene.Height * Fine, scene.Moon.Y / scene.Height * Fine), Fine * 1.3f);
        using var small = SKSurface.Create(new SKImageInfo((int)(Fine * scene.Width / scene.Height) + 1, Fine));
        for (int i = 0; i < Count; i++)
        {
            // Down to the land
            float
                angle = MathF.PI * (0.58f + 0.84f * (i + 0.7f * chance.NextSingle()) / Count),
                half = 0.02f + 0.07f * chance.NextSingle(), length = reach * (0.7f + 0.3f * chance.NextSingle());
            using var beam =
                Polygon.Of([centre, Light.Around(centre, length * 1.3f, angle - half), Light.Around(centre, length * 1.3f, angle + half)]);
            using var light = Brush.Radial(
                centre.X, centre.Y, length, scene.Mood.Moon.Fade(0.02f),
                scene.Mood.Moon.Fade(0.09f), scene.Mood.Moon.Fade(0.05f), scene.Mood.Moon.Fade(0));
            small.Canvas.DrawPath(beam, light);
        }

        using (var image = small.Snapshot())
            scene.Canvas.DrawImage(image, SKRect.Create(image.Width * scene.Height / Fine, scene.Height), new SKSamplingOptions(SKFilterMode.Linear));
        Moon(scene);
    }

    public static void Mist(Scene scene)
    {
        var mist = scene.Mood.Low.Mix(scene.Mood.Moon, 0.2f);
        using var paint = scene.Down(scene.Height * 0.52f, scene.Height * 0.86f, mist.Fade(0), mist.Fade(0.28f), mist.Fade(0));
        scene.Canvas.DrawRect(0, scene.Height * 0.52f, scene.Width, scene.Height * 0.34f, paint);
    }

    public static void Snow(Scene scene) => Flakes(scene, 4, SKColors.White, 150, glowing: false);

    public static void Embers(Scene scene) => Flakes(scene, 5, Colours.Of(25, 0.78f, 0.6f), 60, glowing: true);

    public static void Fireflies(Scene scene) => Flakes(scene, 6, Colours.Of(65, 0.92f, 0.45f), 40, glowing: true);

    public static void Vignette(Scene scene)
    {
        float reach = MathF.Sqrt(scene.Width * scene.Width + scene.Height * scene.Height) / 2;
        var night = SKColor.Parse("0A0616");
        using var paint = Brush.Radial(scene.Width / 2, scene.Height * 0.45f, reach, night.Fade(0), night.Fade(0.05f), night.Fade(0.6f));
        scene.Canvas.FillSoftly(SKRect.Create(scene.Width, scene.Height), paint);
    }

    public static void Dim(Scene scene)
    {
        using var paint = Brush.Solid(SKColor.Parse("120C22").Fade(0.45f));
        scene.Cover(paint);
    }

    private static void Flakes(Scene scene, int part, SKColor colour, int amount, bool glowing)
    {
        var chance = scene.Chance(part);
        using var paint = Brush.Solid(colour);
        int count = (int)(amount * MathF.Max(0.6f, scene.Width / scene.Height));
        for (int i = 0; i < count; i++)
        {
            var place = new SKPoint(chance.NextSingle() * scene.Width, chance.NextSingle() * scene.Height);
            float near = chance.NextSingle();
            float radius = MathF.Max(0.6f, scene.Height * (0.0012f + 0.0032f * near * near));
            if (glowing)
                Light.Glow(scene.Canvas, place, radius * 5, colour.Fade(0.35f));
            paint.Color = colour.Fade(0.25f + 0.6f * near);
            scene.Canvas.DrawCircle(place, radius, paint);
        }
    }
}
