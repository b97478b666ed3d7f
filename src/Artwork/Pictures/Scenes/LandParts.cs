using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Land and what grows on it, from the far mountains to the near ground.</summary>
internal static class LandParts
{
    public static void Mountains(Scene scene)
    {
        var chance = scene.Chance(20);
        Range(scene, chance, 0.66f, 0.30f, scene.Mood.Low.Mix(scene.Mood.Far, 0.40f), scene.Mood.Low);
        Range(scene, chance, 0.72f, 0.24f, scene.Mood.Far.Mix(scene.Mood.Low, 0.12f), scene.Mood.Far.Mix(scene.Mood.Low, 0.55f));
    }

    public static void FarHills(Scene scene) => Hills(scene, 21, 0.60f, 0.045f, scene.Mood.Far.Mix(scene.Mood.Low, 0.15f), scene.Mood.Far);

    public static void Hills(Scene scene)
    {
        Hills(scene, 22, 0.69f, 0.055f, scene.Mood.Far.Mix(scene.Mood.Near, 0.35f), scene.Mood.Far.Mix(scene.Mood.Near, 0.65f));
        Hills(scene, 23, 0.80f, 0.050f, scene.Mood.Far.Mix(scene.Mood.Near, 0.72f), scene.Mood.Near);
    }

    public static void Ground(Scene scene) => Hills(scene, 24, 0.88f, 0.022f, scene.Mood.Near, scene.Mood.Near.Mix(SKColors.Black, 0.5f));

    /// <summary>Open ground from the middle of the picture to the viewer, for those who stand in it.</summary>
    public static void Clearing(Scene scene)
    {
        var chance = scene.Chance(25);
        var grass = Colours.Of(98, 0.27f, 0.34f);
        var (far, near) = (grass.Mix(scene.Mood.Far, 0.45f), grass.Mix(scene.Mood.Near, 0.55f));
        using (var ground = scene.Below(x => scene.Height * (0.50f + 0.012f * MathF.Sin(x / scene.Height * 3.1f) + 0.004f * MathF.Sin(x / scene.Height * 11)), scene.Height * 0.02f))
            scene.Fill(ground, far, far.Mix(near, 0.6f), near, scene.Mood.Near);
        // Tufts of grass, larger and fewer towards the viewer
        for (int i = 0; i < 260; i++)
        {
            float depth = MathF.Pow(chance.NextSingle(), 1.4f);
            var (x, y, size) = (scene.Width * chance.NextSingle(), scene.Height * (0.53f + 0.46f * depth), scene.Height * (0.006f + 0.016f * depth));
            using var blade = Brush.Solid((chance.Next(2) == 0 ? scene.Mood.Near : far.Mix(scene.Mood.Low, 0.4f)).Fade(0.45f)).Line(size * 0.16f);
            for (int lean = -1; lean <= 1; lean++)
                scene.Canvas.DrawLine(x + lean * size * 0.2f, y, x + lean * size * 0.6f, y - size * (lean == 0 ? 1.1f : 0.8f), blade);
        }
    }

    /// <summary>A paved road from the viewer's feet straight to the horizon, where it is lost in haze.</summary>
    public static void Road(Scene scene)
    {
        const int Rows = 26;
        var (middle, horizon) = (scene.Width / 2, scene.Height * 0.671f);
        float depth = scene.Height - horizon;
        SKPoint At(float across, float down) => new(middle + across * depth * 1.2f * down, horizon + depth * down);

        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.25f);
        using var bed = Polygon.Of([At(0, 0), At(1.06f, 1), At(-1.06f, 1)]);
        scene.Fill(bed, stone.Fade(0.5f), stone.Mix(scene.Mood.Near, 0.55f), stone.Mix(scene.Mood.Near, 0.8f));

        var chance = scene.Chance(30);
        using var paint = Brush.Solid(stone);
        for (int row = 0; row < Rows; row++)
        {
            var (near, far) = (1 / (1 + row * 0.13f * (1 + row * 0.08f)), 1 / (1 + (row + 0.84f) * 0.13f * (1 + (row + 0.84f) * 0.08f)));
            for (float left = -1f; left < 0.9f;)
            {
                float right = MathF.Min(1, left + 0.14f + 0.16f * chance.NextSingle());
                using var slab = Polygon.Of([At(left, near), At(right - 0.025f, near), At(right - 0.025f, far), At(left, far)]);
                paint.Color = stone.Mix(scene.Mood.Near, 0.15f + near * 0.3f + 0.2f * chance.NextSingle());
                scene.Canvas.DrawPath(slab, paint);
                left = right;
            }
        }
    }

    /// <summary>The way from the castle's gate to the viewer, in the light of the gate and of lanterns along it.</summary>
    public static void LanternRoad(Scene scene)
    {
        const float Flat = 0.30f;
        // From the gate to the viewer: the middle, as shares of the height from the picture's middle, the level and half the width.
        (float X, float Y, float Half)[] way = [(-0.076f, 0.690f, 0.018f), (-0.072f, 0.712f, 0.030f), (0.02f, 0.734f, 0.050f), (0.18f, 0.742f, 0.075f), (0.33f, 0.760f, 0.115f), (0.34f, 0.820f, 0.17f), (0.16f, 0.91f, 0.25f), (-0.02f, 1.04f, 0.36f)];
        SKPoint At(float place, float side)
        {
            // Across the way, as the eye sees flat ground
            var (x, y, half) = Middle(place);
            var (ahead, behind) = (Middle(place + 0.05f), Middle(place - 0.05f));
            var (along, down) = (ahead.X - behind.X, (ahead.Y - behind.Y) / Flat);
            float length = MathF.Sqrt(along * along + down * down);
            return new(scene.Width / 2 + scene.Height * (x - side * half * down / length), scene.Height * (y + side * half * along / length * Flat));
        }

        (float X, float Y, float Half) Middle(float place)
        {
            place = Math.Clamp(place, 0, way.Length - 1);
            int i = Math.Min((int)place, way.Length - 2);
            float t = place - i;
            var (a, b, c, d) = (way[Math.Max(0, i - 1)], way[i], way[i + 1], way[Math.Min(way.Length - 1, i + 2)]);
            float Smooth(float p, float q, float r, float s) => q + 0.5f * t * (r - p + t * (2 * p - 5 * q + 4 * r - s + t * (3 * (q - r) + s - p)));
            return (Smooth(a.X, b.X, c.X, d.X), Smooth(a.Y, b.Y, c.Y, d.Y), Smooth(a.Half, b.Half, c.Half, d.Half));
        }

        const int Steps = 56;
        float end = way.Length - 1;
        var sides = Enumerable.Range(0, Steps + 1).Select(i => end * i / Steps).ToList();
        using var road = Polygon.Of([.. sides.Select(place => At(place, -1)), .. sides.AsEnumerable().Reverse().Select(place => At(place, 1))]);
        using (var halo = Brush.Solid(scene.Mood.Lamp.Fade(0.16f)).Blur(scene.Height * 0.018f))
            scene.Canvas.DrawPath(road, halo);
        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.42f);
        using (var bed = Brush.Down(scene.Height * 0.70f, scene.Height, scene.Mood.Lamp, stone, stone.Mix(scene.Mood.Near, 0.35f), stone.Mix(scene.Mood.Near, 0.72f), scene.Mood.Near))
            scene.Canvas.DrawPath(road, bed);

        var chance = scene.Chance(34);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(road, antialias: true);
        for (float place = 1.4f; place < end; place += 0.115f)
        {
            for (float side = -1.05f + 0.1f * chance.NextSingle(); side < 1;)
            {
                float wide = 0.16f + 0.14f * chance.NextSingle();
                using var slab = Polygon.Of([At(place, side), At(place, side + wide - 0.03f), At(place + 0.095f, side + wide - 0.03f), At(place + 0.095f, side)]);
                using var paint = Brush.Solid((chance.Next(2) == 0 ? scene.Mood.Near : scene.Mood.Lamp).Fade(0.05f + 0.13f * chance.NextSingle()));
                scene.Canvas.DrawPath(slab, paint);
                side += wide;
            }
        }

        scene.Canvas.Restore();
        foreach (var (place, side) in (ReadOnlySpan<(float, float)>)[(1.7f, -1.7f), (2.75f, -1.5f), (2.2f, 1.5f)])
            Lantern(scene, At(place, side), 0.030f + 0.013f * place);
        Light.Glow(scene.Canvas, At(0.2f, 0), scene.Height * 0.11f, scene.Mood.Lamp.Fade(0.7f));
    }

    private static void Lantern(Scene scene, SKPoint foot, float share)
    {
        float tall = scene.Height * share, half = tall * 0.10f;
        scene.Canvas.Save();
        scene.Canvas.Scale(1, 0.3f, foot.X, foot.Y);
        Light.Glow(scene.Canvas, foot, tall * 1.6f, scene.Mood.Lamp.Fade(0.55f));
        scene.Canvas.Restore();
        using (var post = Brush.Solid(scene.Mood.Near.Mix(SKColors.Black, 0.3f)))
        {
            scene.Canvas.DrawRect(foot.X - half * 0.25f, foot.Y - tall, half * 0.5f, tall, post);
            using var roof = Polygon.Of([new(foot.X - half * 1.5f, foot.Y - tall * 1.22f), new(foot.X, foot.Y - tall * 1.42f), new(foot.X + half * 1.5f, foot.Y - tall * 1.22f)]);
            scene.Canvas.DrawPath(roof, post);
        }

        var light = new SKPoint(foot.X, foot.Y - tall * 1.1f);
        Light.Glow(scene.Canvas, light, tall * 0.9f, scene.Mood.Lamp.Fade(0.6f));
        using var glass = Brush.Down(light.Y - half, light.Y + half, SKColor.Parse("FFF4C8"), scene.Mood.Lamp);
        scene.Canvas.DrawRoundRect(light.X - half, light.Y - half * 1.2f, half * 2, half * 2.4f, half * 0.3f, half * 0.3f, glass);
    }

    public static void Forest(Scene scene)
    {
        Pines(scene, 25, 0.73f, 0.15f, scene.Mood.Far.Mix(scene.Mood.Near, 0.45f), scene.Mood.Far.Mix(scene.Mood.Low, 0.2f));
        Pines(scene, 26, 0.87f, 0.21f, scene.Mood.Near.Mix(scene.Mood.Far, 0.22f), scene.Mood.Near);
    }

    /// <summary>Tall trees in the haze behind a clearing.</summary>
    public static void WoodEdge(Scene scene)
    {
        Pines(scene, 35, 0.52f, 0.40f, scene.Mood.Far.Mix(scene.Mood.Low, 0.45f), scene.Mood.Low.Mix(scene.Mood.Far, 0.35f));
        Pines(scene, 36, 0.53f, 0.27f, scene.Mood.Far.Mix(scene.Mood.Near, 0.3f), scene.Mood.Far.Mix(scene.Mood.Low, 0.2f));
        Pines(scene, 37, 0.535f, 0.15f, scene.Mood.Near.Mix(scene.Mood.Far, 0.35f), scene.Mood.Near.Mix(scene.Mood.Far, 0.2f));
    }

    /// <summary>A few tall pines at the sides; the middle stays free for what happens there.</summary>
    public static void Pines(Scene scene)
    {
        var chance = scene.Chance(27);
        using var builder = new SKPathBuilder();
        for (int i = 0; i < 9; i++)
        {
            float aside = scene.Width * (i % 2 == 0 ? 0.17f * chance.NextSingle() : 1 - 0.17f * chance.NextSingle());
            AddPine(builder, chance, aside, scene.Height * 0.97f, scene.Height * (0.22f + 0.24f * chance.NextSingle()));
        }

        using var trees = builder.Detach();
        scene.Fill(trees, scene.Mood.Near.Mix(scene.Mood.Far, 0.25f), scene.Mood.Near);
    }

    public static void Lake(Scene scene) => Water(scene, scene.Height * 0.70f);

    /// <summary>Open water from the middle of the picture to the viewer, for what floats on it.</summary>
    public static void Sea(Scene scene) => Water(scene, scene.Height * 0.50f);

    private static void Water(Scene scene, float top)
    {
        using (var water = Brush.Down(top, scene.Height, scene.Mood.Low.Mix(scene.Mood.Middle, 0.3f), scene.Mood.Middle, scene.Mood.High))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height - top, water);

        var chance = scene.Chance(28);
        using var glitter = Brush.Solid(scene.Mood.Moon);
        for (int i = 0; i < 70; i++)
        {
            float depth = chance.NextSingle();
            float spread = scene.Height * (0.03f + 0.16f * depth);
            float length = scene.Height * (0.01f + 0.05f * depth * chance.NextSingle());
            float x = scene.Moon.X + (chance.NextSingle() + chance.NextSingle() - 1) * spread;
            glitter.Color = scene.Mood.Moon.Fade(0.10f + 0.30f * chance.NextSingle());
            scene.Canvas.DrawRect(x - length / 2, top + depth * depth * (scene.Height - top), length, MathF.Max(1, scene.Height * 0.002f), glitter);
        }
    }

    /// <summary>A moonlit slope of snow, seen from above, with a wood along its upper edge. It is most of the picture.</summary>
    public static void SnowSlope(Scene scene)
    {
        const float Edge = 0.095f;
        var (white, blue) = (scene.Mood.Middle.Mix(SKColors.AliceBlue, 0.85f), scene.Mood.Middle.Mix(SKColors.LightSteelBlue, 0.8f));
        Pines(scene, 31, Edge - 0.02f, 0.12f, scene.Mood.Far.Mix(scene.Mood.Near, 0.3f), scene.Mood.Far);
        Pines(scene, 32, Edge, 0.08f, scene.Mood.Near.Mix(scene.Mood.Far, 0.4f), scene.Mood.Near);

        var chance = scene.Chance(33);
        for (int drift = 0; drift < 6; drift++)
        {
            var (shift, level) = (chance.NextSingle() * 6, Edge + 0.02f + drift * drift * 0.028f);
            using var snow = scene.Below(
                x => scene.Height * (level + 0.014f * MathF.Sin(x / scene.Height * 2.3f + shift) + 0.006f * MathF.Sin(x / scene.Height * 5.9f + shift)),
                MathF.Max(2, scene.Height * 0.008f));
            scene.Fill(snow, white.Mix(blue, 0.25f * MathF.Abs(drift - 2) / 3), blue.Mix(white, 0.55f), blue.Mix(scene.Mood.Middle, 0.12f));
        }

        SnowyPines(scene, chance, white);
    }

    /// <summary>Trees beside a field in the middle, as far as the picture is wide enough for them.</summary>
    private static void SnowyPines(Scene scene, Random chance, SKColor snow)
    {
        const int Trees = 9;
        float margin = scene.Width / 2 - scene.Height * 0.68f;
        using var shade = Brush.Solid(scene.Mood.Near.Fade(0.3f)).Blur(scene.Height * 0.01f);
        for (int i = 0; i < Trees && margin > 0; i++)
        {
            var (share, foot) = (chance.NextSingle(), scene.Height * (0.32f + 0.66f * i / Trees));
            float tall = scene.Height * (0.14f + 0.015f * i);
            float x = i % 2 == 0 ? share * margin : scene.Width - share * margin;
            scene.Canvas.DrawOval(x, foot, tall * 0.24f, tall * 0.05f, shade);
            using var builder = new SKPathBuilder();
            AddPine(builder, chance, x, foot, tall);
            using var tree = builder.Detach();
            using var paint = Brush.Down(foot - tall, foot, snow, scene.Mood.Far.Mix(snow, 0.35f), scene.Mood.Far.Mix(scene.Mood.Near, 0.5f), scene.Mood.Near);
            scene.Canvas.DrawPath(tree, paint);
        }
    }

    public static void Crystals(Scene scene)
    {
        var chance = scene.Chance(29);
        for (int i = 0; i < 16; i++)
        {
            float x = scene.Width * (i + chance.NextSingle()) / 16;
            float middle = MathF.Abs(x / scene.Width * 2 - 1);
            float tall = scene.Height * (0.05f + 0.25f * middle * middle * (0.5f + chance.NextSingle() * 0.5f));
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

    /// <summary>A chain of peaks, each with a side in the light and one in the shade, sinking into haze.</summary>
    private static void Range(Scene scene, Random chance, float foot, float rise, SKColor stone, SKColor haze)
    {
        float bottom = scene.Height * foot;
        var snow = stone.Mix(scene.Mood.Moon, 0.42f);
        for (float x = -0.1f * scene.Height; x < scene.Width + 0.1f * scene.Height; x += scene.Height * (0.14f + 0.12f * chance.NextSingle()))
        {
            float tall = scene.Height * rise * (0.45f + 0.55f * chance.NextSingle());
            var (left, right) = (tall * (0.85f + 0.3f * chance.NextSingle()), tall * (0.85f + 0.3f * chance.NextSingle()));
            var top = new SKPoint(x, bottom - tall);
            SKPoint[] spine = [top, .. Enumerable.Range(1, 5).Select(i => new SKPoint(x + tall * (0.04f + 0.16f * (chance.NextSingle() - 0.35f)) * MathF.Sqrt(i), top.Y + tall * i / 5))];
            Side(scene, [.. spine, .. Slope(chance, new SKPoint(x - left, bottom), top)], stone.Mix(scene.Mood.Near, 0.22f), haze);
            Side(scene, [.. spine, .. Slope(chance, new SKPoint(x + right, bottom), top)], snow, haze);
        }

        using var mist = Brush.Solid(haze);
        scene.Canvas.DrawRect(0, bottom - 1, scene.Width, scene.Height - bottom + 1, mist);
    }

    private static IEnumerable<SKPoint> Slope(Random chance, SKPoint foot, SKPoint top)
    {
        yield return foot;
        for (int i = 1; i < 6; i++)
        {
            float share = i / 6f;
            float bump = (top.X - foot.X) * 0.07f * (chance.NextSingle() - 0.3f);
            yield return new SKPoint(foot.X + (top.X - foot.X) * share + bump, foot.Y + (top.Y - foot.Y) * share);
        }
    }

    private static void Side(Scene scene, SKPoint[] corners, SKColor top, SKColor haze)
    {
        using var side = Polygon.Of(corners);
        var bounds = side.Bounds;
        using var paint = Brush.Down(bounds.Top, bounds.Bottom, top, top.Mix(haze, 0.55f), haze);
        scene.Canvas.DrawPath(side, paint);
    }

    private static void Pines(Scene scene, int part, float level, float tall, SKColor top, SKColor foot)
    {
        var chance = scene.Chance(part);
        float Ground(float x) => scene.Height * (level + 0.02f * MathF.Sin(x / scene.Height * 3 + part));
        using var land = scene.Below(x => Ground(x) - scene.Height * tall * 0.1f, scene.Height * 0.02f);
        using var builder = new SKPathBuilder();
        builder.AddPath(land);
        for (float x = 0f; x < scene.Width; x += scene.Height * tall * (0.12f + 0.16f * chance.NextSingle()))
            AddPine(builder, chance, x, Ground(x), scene.Height * tall * (0.55f + 0.45f * chance.NextSingle()));
        using var trees = builder.Detach();
        scene.Fill(trees, top, foot);
    }

    private static void AddPine(SKPathBuilder builder, Random chance, float x, float foot, float tall)
    {
        const int Tiers = 6;
        var points = new List<SKPoint> { new(x, foot - tall) };
        for (int side = 1; side >= -1; side -= 2)
        {
            var branch = new List<SKPoint>();
            for (int tier = 1; tier <= Tiers; tier++)
            {
                float y = foot - tall * (1 - tier / (float)Tiers * 0.93f);
                float reach = tall * 0.21f * tier / Tiers * (0.85f + 0.3f * chance.NextSingle());
                branch.Add(new SKPoint(x + side * reach, y + tall * 0.02f));
                branch.Add(new SKPoint(x + side * reach * 0.45f, y - tall * 0.01f));
            }

            branch.Add(new SKPoint(x + side * tall * 0.015f, foot - tall * 0.06f));
            branch.Add(new SKPoint(x + side * tall * 0.015f, foot));
            if (side < 0)
                branch.Reverse();
            points.AddRange(branch);
        }

        builder.AddPoly([.. points], true);
    }

    private static void Crystal(Scene scene, float x, float foot, float tall, float half, float lean)
    {
        scene.Canvas.Save();
        scene.Canvas.Translate(x, foot);
        scene.Canvas.RotateDegrees(lean);
        using var left = Polygon.Of([new(-half, 0), new(-half, -tall * 0.8f), new(0, -tall), new(half * 0.2f, -tall * 0.74f), new(half * 0.2f, 0)]);
        using var right = Polygon.Of([new(half * 0.2f, 0), new(half * 0.2f, -tall * 0.74f), new(0, -tall), new(half, -tall * 0.8f), new(half, 0)]);
        using (var light = Brush.Down(-tall, 0, scene.Mood.Low.Mix(SKColors.White, 0.55f), scene.Mood.Low, scene.Mood.Near))
            scene.Canvas.DrawPath(left, light);
        using (var dark = Brush.Down(-tall, 0, scene.Mood.Low, scene.Mood.Middle, scene.Mood.Near))
            scene.Canvas.DrawPath(right, dark);
        scene.Canvas.Restore();
    }

}
