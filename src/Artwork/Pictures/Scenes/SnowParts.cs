using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Land under snow, and the snow on what stands there.</summary>
internal static class SnowParts
{
    /// <summary>Snow on which the moon doesn't shine.</summary>
    public static readonly SKColor Shade = SKColor.Parse("9DB4F2");

    /// <summary>What lies on a thing outdoors at night, in the light of the moon.</summary>
    public static SKColor On(Scene scene) => scene.Mood.Middle.Mix(SKColor.Parse("EEF4FF"), 0.90f);

    /// <summary>Flat land from the mountains to the viewer, with bands of moonlight on its drifts.</summary>
    public static void Field(Scene scene)
    {
        const int Drifts = 6;
        var chance = scene.Chance(39);
        SKColor white = scene.Mood.Middle.Mix(SKColor.Parse("DCE8FF"), 0.72f), blue = scene.Mood.Middle.Mix(SKColor.Parse("7F97E0"), 0.62f);
        for (int i = 0; i < Drifts; i++)
        {
            float near = (float)i / (Drifts - 1);
            Drift(scene, chance, 0.682f + 0.24f * MathF.Pow(near, 1.7f), 0.35f + 0.9f * near,
                blue.Mix(white, 0.75f), blue.Mix(white, 0.30f - 0.1f * near), blue.Mix(scene.Mood.Middle, 0.35f + 0.25f * near));
        }

        using var marks = Bristles.OverGround();
        marks.Color = SKColors.White.Fade(0.5f);
        scene.Canvas.DrawRect(0, scene.Height * 0.70f, scene.Width, scene.Height * 0.30f, marks);
    }

    /// <summary>A moonlit slope of snow, seen from above, with a wood along its upper edge. It is most of the picture.</summary>
    public static void Slope(Scene scene)
    {
        const float Edge = 0.095f;
        var (white, blue) = (scene.Mood.Middle.Mix(SKColors.AliceBlue, 0.85f), scene.Mood.Middle.Mix(Shade, 0.8f));
        WoodParts.Row(scene, 31, Edge - 0.02f, 0.12f, scene.Mood.Far.Mix(scene.Mood.Near, 0.3f), scene.Mood.Far);
        WoodParts.Row(scene, 32, Edge, 0.08f, scene.Mood.Near.Mix(scene.Mood.Far, 0.4f), scene.Mood.Near);

        var chance = scene.Chance(33);
        for (int drift = 0; drift < 6; drift++)
            Drift(scene, chance, Edge + 0.02f + drift * drift * 0.028f, 1,
                white.Mix(blue, 0.25f * MathF.Abs(drift - 2) / 3), blue.Mix(white, 0.55f), blue.Mix(scene.Mood.Middle, 0.12f));

        using (var marks = Bristles.OverGround())
        {
            marks.Color = SKColors.White.Fade(0.45f);
            scene.Canvas.DrawRect(0, scene.Height * (Edge + 0.03f), scene.Width, scene.Height, marks);
        }

        WoodParts.SnowyPines(scene, chance);
    }

    /// <summary>Lies on a ledge or a merlon, a little wider than that: on some of them high, on others the wind has left little.</summary>
    public static void Cap(Scene scene, Random chance, SKPoint left, SKPoint right, float thick)
    {
        var along = right - left;
        float high = 0.5f + 0.9f * chance.NextSingle(), low = 0.35f + 0.3f * chance.NextSingle();
        bool isLeft = chance.Next(2) == 0;
        SKPoint At(float share, float up) => new(left.X + along.X * share, left.Y + along.Y * share - up * thick);
        SKPath Drift(float lift) => Curves.Closed(
            At(-0.06f, -0.1f + lift), At(0.02f, isLeft ? high : low), At(0.35f, isLeft ? high * 1.1f : low * 1.3f),
            At(0.70f, isLeft ? low * 1.2f : high * 1.1f), At(0.98f, isLeft ? low : high), At(1.06f, -0.1f + lift),
            At(0.80f, -0.35f * low + lift), At(0.55f, -0.1f + lift), At(0.25f, -0.5f * high + lift));
        scene.Ink(Drift(0), On(scene).Mix(Shade, 0.65f).Mix(scene.Mood.Middle, 0.2f));
        using var upper = Drift(0.45f * low + 0.1f);
        using var white = Brush.Solid(On(scene));
        scene.Canvas.DrawPath(upper, white);
    }

    /// <summary>Lies on a peak, white where the moon shines on it.</summary>
    /// <param name="spine">From the top down.</param>
    /// <param name="left">With <paramref name="right"/> how far its slopes go sideways on their way down.</param>
    public static void Cap(Scene scene, Random chance, SKPoint[] spine, float left, float right)
    {
        float deep = (spine[^1].Y - spine[0].Y) * (0.34f + 0.14f * chance.NextSingle());
        Side(-left, On(scene).Mix(scene.Mood.Low, 0.55f));
        Side(right, On(scene).Mix(scene.Mood.Low, 0.12f));

        void Side(float slope, SKColor colour)
        {
            SKPoint At(float across, float down) => new(
                float.Lerp(spine[0].X + (spine[2].X - spine[0].X) * down, spine[0].X + slope * deep * down, across), spine[0].Y + deep * down);
            using var cap = Polygon.Of([
                spine[0], At(1, 0.84f), At(0.82f, 0.74f), At(0.66f, 1.02f), At(0.48f, 0.80f), At(0.30f, 1.16f), At(0.16f, 0.86f), At(0, 1.04f)]);
            using var snow = Brush.Solid(colour);
            scene.Canvas.DrawPath(cap, snow);
        }
    }

    /// <summary>Lies on a roof from its ridge down to a ragged edge, where tiles come out.</summary>
    /// <param name="at">A place on the roof, by shares of the way across and down.</param>
    public static void Roof(Scene scene, Random chance, Func<float, float, SKPoint> at, float reach)
    {
        const int Tongues = 8;
        List<SKPoint> edge = [at(0, 0), at(1, 0), at(1, reach * 0.5f)];
        for (int i = 0; i <= Tongues; i++)
            edge.Add(at(1 - (float)i / Tongues, reach * (i % 2 == 0 ? 0.78f + 0.30f * chance.NextSingle() : 0.55f + 0.22f * chance.NextSingle())));
        edge.Add(at(0, reach * 0.5f));
        using var snow = Curves.Closed([.. edge]);
        var (white, shade) = (On(scene), On(scene).Mix(scene.Mood.Middle, 0.62f));
        bool isMoonRight = snow.Bounds.MidX < scene.Moon.X;
        // It is thick: its lower edge lies in the shade.
        using (var under = Brush.Solid(Shade.Mix(scene.Mood.High, 0.55f)))
        {
            float thick = scene.Height * 0.0045f;
            scene.Canvas.Translate(0, thick);
            scene.Canvas.DrawPath(snow, under);
            scene.Canvas.Translate(0, -thick);
        }

        using var paint = Brush.Linear(
            new(snow.Bounds.Left, 0), new(snow.Bounds.Right, 0), isMoonRight ? shade : white, white.Mix(shade, 0.5f), isMoonRight ? white : shade);
        scene.Canvas.DrawPath(snow, paint);
    }

    /// <summary>What the wind has made of snow on open ground: long edges in the moonlight, each with a hollow below it.</summary>
    public static void Ripples(Scene scene, Random chance, SKPath ground)
    {
        const int Count = 8;
        using SKPaint edge = Brush.Solid(On(scene).Fade(0.50f)), hollow = Brush.Solid(scene.Mood.Middle.Fade(0.28f));
        scene.Canvas.Save();
        scene.Canvas.ClipPath(ground, antialias: true);
        for (int i = 0; i < Count; i++)
        {
            float depth = chance.NextSingle(), length = scene.Height * (0.10f + 0.16f * chance.NextSingle()) * (1 + depth);
            var from = new SKPoint(
                scene.Width * (i + chance.NextSingle()) / Count - length / 2, ground.Bounds.Top + scene.Height * (0.035f + 0.17f * depth));
            SKPoint At(float along, float down) => from + new SKPoint(length * along, scene.Height * 0.006f * (1 + depth) * down);
            using var shade = Curves.Closed(At(0.04f, 0.2f), At(0.35f, 0.2f), At(0.7f, 0.1f), At(1, 0), At(0.75f, 2), At(0.4f, 2.4f));
            using var crest = Curves.Closed(
                At(0, 0), At(0, 0), At(0.35f, -0.5f), At(0.7f, -0.7f), At(1, 0), At(1, 0), At(0.7f, 0.2f), At(0.35f, 0.4f));
            scene.Canvas.DrawPath(shade, hollow);
            scene.Canvas.DrawPath(crest, edge);
        }

        scene.Canvas.Restore();
    }

    /// <summary>Banks along both sides of a road, which lie over its edges and throw a shadow on it.</summary>
    /// <param name="at">A place by shares of half the road's width and of the way to the viewer.</param>
    public static void Banks(Scene scene, Random chance, Func<float, float, SKPoint> at)
    {
        const int Bends = 20;
        var (white, shade) = (On(scene), On(scene).Mix(scene.Mood.Middle, 0.40f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            List<(float Across, float Down)> inner = [], outer = [];
            for (int i = 0; i <= Bends; i++)
            {
                float down = 0.16f * MathF.Pow(7, (float)i / Bends);
                inner.Add((side * (i % 2 == 0 ? 0.86f + 0.08f * chance.NextSingle() : 0.97f + 0.05f * chance.NextSingle()), down));
                outer.Insert(0, (side * (1.13f + 0.07f * chance.NextSingle()), down));
            }

            using (var shadow = Bank(0.05f))
            using (var dark = Brush.Solid(scene.Mood.High.Fade(0.45f)))
                scene.Canvas.DrawPath(shadow, dark);
            using var bank = Bank(0);
            scene.FillLit(bank, new(side * scene.Height * 0.10f, scene.Height * 0.02f), white, (0.05f, white.Mix(shade, 0.45f)), (0.24f, shade));

            SKPath Bank(float aside) => Curves.Closed([
                .. inner.Select(place => at(place.Across - side * aside, place.Down)), .. outer.Select(place => at(place.Across, place.Down))]);
        }
    }

    /// <summary>A long drift, and everything below it.</summary>
    /// <param name="level">Of its crest, as a share of the height.</param>
    /// <param name="size">How high its waves are.</param>
    private static void Drift(Scene scene, Random chance, float level, float size, params SKColor[] downwards)
    {
        float shift = chance.NextSingle() * 6;
        float Crest(float x) => scene.Height * (
            level + size * (0.014f * MathF.Sin(x / scene.Height * 2.3f + shift) + 0.006f * MathF.Sin(x / scene.Height * 5.9f + shift)));
        using var snow = scene.Below(Crest, MathF.Max(2, scene.Height * 0.008f));
        scene.Fill(snow, downwards);
        // Wind has cut an edge into each drift, which throws a shadow where it is steep.
        using var edge = Brush.Solid(SKColors.White.Fade(0.65f));
        using var shade = Brush.Solid(downwards[^1].Mix(scene.Mood.Middle, 0.45f).Fade(0.30f));
        for (float x = scene.Height * 0.3f * chance.NextSingle(); x < scene.Width; x += scene.Height * (0.25f + 0.4f * chance.NextSingle()))
        {
            float length = scene.Height * (0.14f + 0.22f * chance.NextSingle()) * (2 - size), thick = scene.Height * size * (0.006f + 0.012f * level);
            SKPoint On(float along, float down) => new(x + length * along, Crest(x + length * along) + down * thick);
            using var crest = Curves.Closed(
                On(0, 0), On(0, 0), On(0.3f, 0.2f), On(0.6f, 0.25f), On(1, 0), On(1, 0), On(0.6f, -0.2f), On(0.3f, -0.2f));
            using var hollow = Curves.Closed(
                On(0.05f, 0.2f), On(0.05f, 0.2f), On(0.4f, 1.5f), On(0.75f, 1.2f), On(1, 0.1f), On(1, 0.1f), On(0.6f, 0.3f), On(0.3f, 0.25f));
            scene.Canvas.DrawPath(hollow, shade);
            scene.Canvas.DrawPath(crest, edge);
        }
    }
}
