using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Land and what grows on it, from the far mountains to the near ground.</summary>
internal static class LandParts
{
    public static void Mountains(Scene scene)
    {
        var chance = scene.Chance(20);
        Ridge(scene, chance, 0.52f, 0.22f, scene.Mood.Low.Mix(scene.Mood.Far, 0.45f), scene.Mood.Low);
        Ridge(scene, chance, 0.60f, 0.17f, scene.Mood.Far, scene.Mood.Far.Mix(scene.Mood.Low, 0.55f));
    }

    public static void FarHills(Scene scene) => Hills(scene, 21, 0.60f, 0.045f, scene.Mood.Far.Mix(scene.Mood.Low, 0.15f), scene.Mood.Far);

    public static void Hills(Scene scene)
    {
        Hills(scene, 22, 0.69f, 0.055f, scene.Mood.Far.Mix(scene.Mood.Near, 0.35f), scene.Mood.Far.Mix(scene.Mood.Near, 0.65f));
        Hills(scene, 23, 0.80f, 0.050f, scene.Mood.Far.Mix(scene.Mood.Near, 0.72f), scene.Mood.Near);
    }

    public static void Ground(Scene scene) => Hills(scene, 24, 0.88f, 0.022f, scene.Mood.Near, scene.Mood.Near.Mix(SKColors.Black, 0.5f));

    public static void Forest(Scene scene)
    {
        Pines(scene, 25, 0.73f, 0.15f, scene.Mood.Far.Mix(scene.Mood.Near, 0.45f), scene.Mood.Far.Mix(scene.Mood.Low, 0.2f));
        Pines(scene, 26, 0.87f, 0.21f, scene.Mood.Near.Mix(scene.Mood.Far, 0.22f), scene.Mood.Near);
    }

    /// <summary>A few tall pines at the sides; the middle stays free for what happens there.</summary>
    public static void Pines(Scene scene)
    {
        var chance = scene.Chance(27);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 9; i++)
        {
            var aside = scene.Width * (i % 2 == 0 ? 0.17f * chance.NextSingle() : 1 - 0.17f * chance.NextSingle());
            AddPine(builder, chance, aside, scene.Height * 0.97f, scene.Height * (0.22f + 0.24f * chance.NextSingle()));
        }
        using var trees = builder.Detach();
        scene.Fill(trees, scene.Mood.Near.Mix(scene.Mood.Far, 0.25f), scene.Mood.Near);
    }

    public static void Lake(Scene scene)
    {
        var top = scene.Height * 0.70f;
        using (var water = Brush.Down(top, scene.Height, scene.Mood.Low.Mix(scene.Mood.Middle, 0.3f), scene.Mood.Middle, scene.Mood.High))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height - top, water);

        var chance = scene.Chance(28);
        using var glitter = Brush.Solid(scene.Mood.Moon);
        for (var i = 0; i < 70; i++)
        {
            var depth = chance.NextSingle();
            var spread = scene.Height * (0.03f + 0.16f * depth);
            var length = scene.Height * (0.01f + 0.05f * depth * chance.NextSingle());
            var x = scene.Moon.X + (chance.NextSingle() + chance.NextSingle() - 1) * spread;
            glitter.Color = scene.Mood.Moon.Fade(0.10f + 0.30f * chance.NextSingle());
            scene.Canvas.DrawRect(x - length / 2, top + depth * depth * (scene.Height - top), length, MathF.Max(1, scene.Height * 0.002f), glitter);
        }
    }

    public static void Crystals(Scene scene)
    {
        var chance = scene.Chance(29);
        for (var i = 0; i < 16; i++)
        {
            var x = scene.Width * (i + chance.NextSingle()) / 16;
            var middle = MathF.Abs(x / scene.Width * 2 - 1);
            var tall = scene.Height * (0.05f + 0.25f * middle * middle * (0.5f + chance.NextSingle() * 0.5f));
            Crystal(scene, x, scene.Height * 0.98f, tall, tall * 0.16f, (chance.NextSingle() - 0.5f) * 40);
        }
    }

    /// <summary>A smooth line of hills: a few waves of different length laid over each other.</summary>
    private static void Hills(Scene scene, int part, float level, float swing, SKColor crest, SKColor foot)
    {
        var chance = scene.Chance(part);
        var (a, b, c) = (chance.NextSingle() * 6, chance.NextSingle() * 6, chance.NextSingle() * 6);
        using var hills = scene.Below(
            x => scene.Height * (level + swing * (0.6f * MathF.Sin(x / scene.Height * 2.9f + a) + 0.3f * MathF.Sin(x / scene.Height * 6.1f + b) + 0.08f * MathF.Sin(x / scene.Height * 17 + c))),
            MathF.Max(2, scene.Height * 0.008f));
        scene.Fill(hills, crest, foot);
    }

    private static void Ridge(Scene scene, Random chance, float level, float rise, SKColor peak, SKColor foot)
    {
        var heights = new float[129];
        for (var step = 128; step > 0; step /= 2)
            for (var i = step / 2; step > 1 && i < 128; i += step)
                heights[i] = (heights[i - step / 2] + heights[i + step / 2]) / 2 + (chance.NextSingle() - 0.38f) * step / 64f;
        var reach = scene.Width / 128;
        var top = heights.Max();
        float Y(int i) => scene.Height * (level + rise * 0.4f - rise * heights[i] / MathF.Max(top, 0.3f));
        using var ridge = scene.Below(x => Y(Math.Clamp((int)MathF.Round(x / reach), 0, 128)), reach);
        scene.Fill(ridge, peak, foot);

        using var slopes = new SKPathBuilder();
        for (var i = 2; i < 126; i++)
        {
            if (heights[i] < heights[i - 1] || heights[i] < heights[i + 1] || heights[i] < heights[i - 2] || heights[i] < heights[i + 2]) continue;
            var depth = scene.Height * rise * (0.12f + 0.35f * MathF.Max(heights[i], 0) / top);
            var x = i * reach;
            slopes.AddPoly([new(x, Y(i)), new(x + reach, Y(i + 1)), new(x + reach * 2, Y(i + 2)), new(x + reach * 2.6f, Y(i) + depth), new(x + reach * 1.1f, Y(i) + depth * 0.6f), new(x + reach * 0.6f, Y(i) + depth * 0.95f)], true);
        }
        using var lit = slopes.Detach();
        using var light = Brush.Solid(scene.Mood.Moon.Fade(0.13f));
        scene.Canvas.DrawPath(lit, light);
    }

    private static void Pines(Scene scene, int part, float level, float tall, SKColor top, SKColor foot)
    {
        var chance = scene.Chance(part);
        using var builder = new SKPathBuilder();
        for (var x = 0f; x < scene.Width; x += scene.Height * tall * (0.12f + 0.16f * chance.NextSingle()))
        {
            var ground = scene.Height * (level + 0.02f * MathF.Sin(x / scene.Height * 3 + part));
            AddPine(builder, chance, x, ground, scene.Height * tall * (0.55f + 0.45f * chance.NextSingle()));
        }
        builder.AddRect(new SKRect(0, scene.Height * level - 1, scene.Width, scene.Height));
        using var trees = builder.Detach();
        scene.Fill(trees, top, foot);
    }

    private static void AddPine(SKPathBuilder builder, Random chance, float x, float foot, float tall)
    {
        const int Tiers = 6;
        var points = new List<SKPoint> { new(x, foot - tall) };
        for (var side = 1; side >= -1; side -= 2)
        {
            var branch = new List<SKPoint>();
            for (var tier = 1; tier <= Tiers; tier++)
            {
                var y = foot - tall * (1 - tier / (float)Tiers * 0.93f);
                var reach = tall * 0.21f * tier / Tiers * (0.85f + 0.3f * chance.NextSingle());
                branch.Add(new SKPoint(x + side * reach, y + tall * 0.02f));
                branch.Add(new SKPoint(x + side * reach * 0.45f, y - tall * 0.01f));
            }
            branch.Add(new SKPoint(x + side * tall * 0.015f, foot - tall * 0.06f));
            branch.Add(new SKPoint(x + side * tall * 0.015f, foot));
            if (side < 0) branch.Reverse();
            points.AddRange(branch);
        }
        builder.AddPoly([.. points], true);
    }

    private static void Crystal(Scene scene, float x, float foot, float tall, float half, float lean)
    {
        scene.Canvas.Save();
        scene.Canvas.Translate(x, foot);
        scene.Canvas.RotateDegrees(lean);
        using var left = Face([new(-half, 0), new(-half, -tall * 0.8f), new(0, -tall), new(half * 0.2f, -tall * 0.74f), new(half * 0.2f, 0)]);
        using var right = Face([new(half * 0.2f, 0), new(half * 0.2f, -tall * 0.74f), new(0, -tall), new(half, -tall * 0.8f), new(half, 0)]);
        using (var light = Brush.Down(-tall, 0, scene.Mood.Low.Mix(SKColors.White, 0.55f), scene.Mood.Low, scene.Mood.Near)) scene.Canvas.DrawPath(left, light);
        using (var dark = Brush.Down(-tall, 0, scene.Mood.Low, scene.Mood.Middle, scene.Mood.Near)) scene.Canvas.DrawPath(right, dark);
        scene.Canvas.Restore();
    }

    private static SKPath Face(SKPoint[] corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        return builder.Detach();
    }
}
