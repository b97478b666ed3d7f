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

    /// <summary>
    /// Open ground from the middle of the picture to the viewer, for those who stand in it. Mushrooms and stones keep to its sides.
    /// </summary>
    public static void Clearing(Scene scene)
    {
        var chance = scene.Chance(25);
        var grass = Colours.Of(98, 0.27f, 0.34f);
        var (far, near) = (grass.Mix(scene.Mood.Far, 0.45f), grass.Mix(scene.Mood.Near, 0.55f));
        float Edge(float x) => scene.Height * (0.50f + 0.012f * MathF.Sin(x / scene.Height * 3.1f) + 0.004f * MathF.Sin(x / scene.Height * 11));
        using (var ground = scene.Below(Edge, scene.Height * 0.02f))
        {
            scene.Spread(ground, far, far.Mix(near, 0.6f), near, scene.Mood.Near);
            Relief(scene, ground, Edge, far);
        }

        Greenery.Bushes(scene, chance, Edge);
        Greenery.Grass(scene, chance, Edge, far.Mix(near, 0.4f));
        // Tufts of grass, larger and fewer towards the viewer
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 120).Select(_ =>
        {
            float depth = MathF.Pow(chance.NextSingle(), 1.4f);
            return (new SKPoint(scene.Width * chance.NextSingle(), scene.Height * (0.53f + 0.46f * depth)), scene.Height * (0.005f + 0.013f * depth));
        }), near.Mix(far, 0.35f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-0.70f, 0.60f, 0.030f), (0.78f, 0.63f, 0.034f), (-0.83f, 0.76f, 0.060f), (0.86f, 0.88f, 0.080f),
        ])
            Barrens.Boulder(scene, chance, new SKPoint(scene.Width / 2 + x * scene.Height, y * scene.Height), size * scene.Height);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-0.64f, 0.615f, 0.030f), (-0.60f, 0.63f, 0.022f), (0.71f, 0.66f, 0.036f), (0.66f, 0.68f, 0.024f),
            (-0.73f, 0.82f, 0.060f), (-0.66f, 0.85f, 0.040f), (0.74f, 0.94f, 0.075f),
        ])
            Mushroom(scene, new SKPoint(scene.Width / 2 + x * scene.Height, y * scene.Height), size * scene.Height);
    }

    /// <summary>A toadstool, whose spots glimmer at night.</summary>
    private static void Mushroom(Scene scene, SKPoint foot, float tall)
    {
        SKPoint At(float across, float up) => new(foot.X + across * tall, foot.Y - up * tall);
        var (cap, stem) = (Colours.Of(8, 0.44f, 0.42f).Mix(scene.Mood.Near, 0.30f), scene.Mood.Moon.Mix(scene.Mood.Far, 0.55f));
        using (var shade = Brush.Solid(scene.InkColour.Fade(0.5f)))
            scene.Canvas.DrawOval(foot.X, foot.Y, tall * 0.5f, tall * 0.10f, shade);
        using (var flesh = Brush.Linear(At(-0.2f, 0), At(0.2f, 0), stem.Mix(scene.Mood.Near, 0.45f), stem))
            scene.Ink(Curves.Closed(At(-0.22f, 0), At(-0.12f, 0.3f), At(-0.12f, 0.62f), At(0.12f, 0.62f), At(0.12f, 0.3f), At(0.22f, 0)), flesh);
        using var hat = Curves.Closed(
            At(-0.62f, 0.50f), At(-0.56f, 0.78f), At(-0.22f, 1.06f), At(0.22f, 1.06f), At(0.56f, 0.78f), At(0.62f, 0.50f), At(0, 0.60f));
        using (var line = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.005f)))
            scene.Canvas.DrawPath(hat, line);
        scene.FillLit(hat, new SKPoint(-tall, tall * 0.4f), cap.Mix(scene.Mood.Moon, 0.40f), (0.07f, cap), (0.34f, cap.Mix(scene.InkColour, 0.40f)));
        using var spot = Brush.Solid(scene.Mood.Moon.Fade(0.75f));
        foreach (var (across, up, size) in (ReadOnlySpan<(float, float, float)>)[
            (-0.28f, 0.80f, 0.07f), (0.02f, 0.92f, 0.08f), (0.28f, 0.76f, 0.09f), (-0.06f, 0.70f, 0.05f),
        ])
            scene.Canvas.DrawOval(At(across, up).X, At(across, up).Y, size * tall, size * tall * 0.8f, spot);
    }

    public static void Crystals(Scene scene)
    {
        var chance = scene.Chance(29);
        for (int i = 0; i < 16; i++)
        {
            float x = scene.Width * (i + chance.NextSingle()) / 16;
            float middle = MathF.Abs(x / scene.Width * 2 - 1);
            float tall = scene.Height * (0.05f + 0.25f * middle * middle * (0.5f + chance.NextSingle() * 0.5f));
            CrystalGroup(scene, chance, new SKPoint(x, scene.Height * 0.985f), tall);
        }
    }

    /// <summary>A crystal with small ones at its foot, which glow.</summary>
    public static void CrystalGroup(Scene scene, Random chance, SKPoint foot, float tall)
    {
        float lean = (chance.NextSingle() - 0.5f) * 30;
        Light.Glow(scene.Canvas, foot - new SKPoint(0, tall * 0.06f), tall * 0.9f, scene.Mood.Low.Fade(0.45f));
        Crystal(scene, foot.X - tall * 0.16f, foot.Y, tall * (0.45f + 0.2f * chance.NextSingle()), tall * 0.10f, lean - 24);
        Crystal(scene, foot.X + tall * 0.18f, foot.Y, tall * (0.35f + 0.2f * chance.NextSingle()), tall * 0.09f, lean + 26);
        Crystal(scene, foot.X, foot.Y + tall * 0.02f, tall, tall * 0.16f, lean);
    }

    /// <summary>A smooth line of hills: a few waves of different length laid over each other.</summary>
    private static void Hills(Scene scene, int part, float level, float swing, SKColor crest, SKColor foot)
    {
        var chance = scene.Chance(part);
        var (a, b, c) = (chance.NextSingle() * 6, chance.NextSingle() * 6, chance.NextSingle() * 6);
        float Waves(float x) => scene.Height * (level + swing * (0.6f * MathF.Sin(x / scene.Height * 2.9f + a)
            + 0.3f * MathF.Sin(x / scene.Height * 6.1f + b) + 0.08f * MathF.Sin(x / scene.Height * 17 + c)));
        float Line(float x) => scene.Site is { } site
            ? float.Lerp(
                Waves(x), MathF.Max(Waves(x), site.Bottom + scene.Height * 0.008f),
                1 - Brushwork.Smooth(0.40f, 0.72f, MathF.Abs(x - site.MidX) / site.Width))
            : Waves(x);
        if (scene.IsSnowy)
            (crest, foot) = (crest.Mix(SnowParts.Shade, 0.62f), foot.Mix(SnowParts.Shade, 0.34f));
        using (var hills = scene.Below(Line, MathF.Max(2, scene.Height * 0.008f)))
        {
            scene.Spread(hills, crest, foot);
            Relief(scene, hills, Line, crest);
            if (scene.IsSnowy)
                SnowParts.Ripples(scene, scene.Chance(part + 30), hills);
        }

        Greenery.Grass(scene, chance, Line, crest);
        Greenery.Bushes(scene, chance, Line);
    }

    /// <summary>
    /// Light below the crest where the land falls towards the moon, and shade where it turns away. It is drawn small and spread, like all
    /// that is soft.
    /// </summary>
    private static void Relief(Scene scene, SKPath hills, Func<float, float> line, SKColor land)
    {
        const int Fine = 120;
        float unit = scene.Height / Fine, deep = Fine * 0.10f;
        int wide = (int)(scene.Width / unit) + 1, top = (int)(hills.Bounds.Top / unit) - 1;
        var (lit, shade) = (land.Mix(scene.Mood.Moon, 0.5f), land.Mix(scene.InkColour, 0.75f));
        using var small = SKSurface.Create(new SKImageInfo(wide, Fine - top));
        using SKPaint
            light = Brush.Down(0, 1, lit, lit.Fade(0.35f), lit.Fade(0.1f), lit.Fade(0)),
            dark = Brush.Down(0, 1, shade.Fade(0.4f), shade.Fade(0.8f), shade.Fade(0.5f), shade.Fade(0));
        for (int x = 0; x < wide; x++)
        {
            float place = x * unit, towards = Math.Clamp((scene.Moon.X - place) / scene.Height * 3, -1, 1);
            // A flat stretch has its light and shade too, in another place on each row of hills: their colours differ.
            float slope =
                (line(place + unit * 2) - line(place - unit * 2)) / unit / 4 * towards + 0.05f * MathF.Sin(place / scene.Height * 9 + land.Red);
            float near = 1 - 0.6f * MathF.Min(1, MathF.Abs(scene.Moon.X - place) / scene.Height);
            var paint = slope > 0 ? light : dark;
            paint.Color = SKColors.White.Fade(slope > 0 ? MathF.Min(slope * 4, 0.55f) * near : MathF.Min(-slope * 4, 0.6f));
            small.Canvas.Save();
            small.Canvas.Translate(x, line(place) / unit - top - 0.5f);
            small.Canvas.Scale(1, deep * (1 + 0.5f * MathF.Sin(place / scene.Height * 5)));
            small.Canvas.DrawRect(0, 0, 1, 1, paint);
            small.Canvas.Restore();
        }

        using var image = small.Snapshot();
        scene.Canvas.Save();
        scene.Canvas.ClipPath(hills, antialias: true);
        scene.Canvas.DrawImage(image, SKRect.Create(0, top * unit, wide * unit, (Fine - top) * unit), new SKSamplingOptions(SKFilterMode.Linear));
        scene.Canvas.Restore();
    }

    /// <summary>A chain of peaks, each with a side in the light and one in the shade, sinking into haze.</summary>
    private static void Range(Scene scene, Random chance, float foot, float rise, SKColor stone, SKColor haze)
    {
        float bottom = scene.Height * foot;
        var snow = scene.IsSnowy ? stone.Mix(SnowParts.On(scene), 0.85f) : stone.Mix(scene.Mood.Moon, 0.42f);
        if (scene.IsSnowy)
            stone = stone.Mix(SnowParts.On(scene), 0.28f);
        for (float x = -0.1f * scene.Height; x < scene.Width + 0.1f * scene.Height; x += scene.Height * (0.14f + 0.12f * chance.NextSingle()))
        {
            float tall = scene.Height * rise * (0.45f + 0.55f * chance.NextSingle());
            var (left, right) = (tall * (0.85f + 0.3f * chance.NextSingle()), tall * (0.85f + 0.3f * chance.NextSingle()));
            var top = new SKPoint(x, bottom - tall);
            SKPoint[] spine = [top, .. Enumerable.Range(1, 5).Select(
                i => new SKPoint(x + tall * (0.04f + 0.16f * (chance.NextSingle() - 0.35f)) * MathF.Sqrt(i), top.Y + tall * i / 5))];
            Side(scene, [.. spine, .. Slope(chance, new SKPoint(x - left, bottom), top)], stone.Mix(scene.Mood.Near, 0.22f), haze);
            Side(scene, [.. spine, .. Slope(chance, new SKPoint(x + right, bottom), top)], snow, haze);
            if (scene.IsSnowy)
                SnowParts.Cap(scene, chance, spine, left / tall, right / tall);
            for (int i = 1; i < spine.Length; i++)
            {
                Ridge(scene, chance, spine[i], -left / tall, tall * 0.55f, stone.Mix(scene.Mood.Near, 0.55f));
                Ridge(scene, chance, spine[i], right / tall, tall * 0.50f, stone.Mix(scene.Mood.Near, 0.10f));
            }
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

    /// <summary>A furrow that runs down from the spine of a peak and is lost in the haze.</summary>
    /// <param name="slope">How far it goes sideways on its way down.</param>
    private static void Ridge(Scene scene, Random chance, SKPoint from, float slope, float tall, SKColor shade)
    {
        float length = tall * (0.4f + 0.6f * chance.NextSingle()), aside = slope * length * (0.45f + 0.35f * chance.NextSingle());
        using var furrow = Polygon.Of(
        [
            from, from + new SKPoint(aside * 0.45f, length * 0.36f),
            from + new SKPoint(aside, length), from + new SKPoint(aside * 0.30f, length * 0.55f),
        ]);
        using var paint = Brush.Down(from.Y, from.Y + length, shade.Fade(0.42f), shade.Fade(0.28f), shade.Fade(0));
        scene.Canvas.DrawPath(furrow, paint);
    }

    private static void Side(Scene scene, SKPoint[] corners, SKColor top, SKColor haze)
    {
        using var side = Polygon.Of(corners);
        var bounds = side.Bounds;
        using (var paint = scene.Down(bounds.Top, bounds.Bottom, top, top.Mix(haze, 0.55f), haze))
            scene.Canvas.DrawPath(side, paint);
        using var marks = Bristles.OverGround();
        scene.Canvas.DrawPath(side, marks);
    }

    private static void Crystal(Scene scene, float x, float foot, float tall, float half, float lean)
    {
        scene.Canvas.Save();
        scene.Canvas.Translate(x, foot);
        scene.Canvas.RotateDegrees(lean);
        float fold = half * 0.2f;
        var (bright, glass) = (scene.Mood.Low.Mix(SKColors.White, 0.55f), scene.Mood.Low);
        using (var dark = Brush.Down(-tall, 0, glass, scene.Mood.Middle, scene.Mood.Near))
            scene.Ink(Polygon.Of([new(-half, 0), new(-half, -tall * 0.8f), new(0, -tall), new(half, -tall * 0.8f), new(half, 0)]), dark);
        using (var left = Polygon.Of([new(-half, 0), new(-half, -tall * 0.8f), new(0, -tall), new(fold, -tall * 0.74f), new(fold, 0)]))
        using (var light = Brush.Down(-tall, 0, bright, glass, scene.Mood.Near))
            scene.Canvas.DrawPath(left, light);
        // A crack and a gleam
        using (var gleam = Polygon.Of(
        [
            new(-half * 0.78f, -tall * 0.14f), new(-half * 0.78f, -tall * 0.76f),
            new(-half * 0.42f, -tall * 0.82f), new(-half * 0.50f, -tall * 0.42f),
        ]))
        using (var white = Brush.Down(-tall, 0, SKColors.White.Fade(0.5f), SKColors.White.Fade(0)))
            scene.Canvas.DrawPath(gleam, white);
        using (var edge = Brush.Down(-tall, 0, SKColors.White.Fade(0.65f), SKColors.White.Fade(0)).Line(MathF.Max(1, half * 0.08f)))
        {
            scene.Canvas.DrawLine(fold, -tall * 0.74f, fold, 0, edge);
            scene.Canvas.DrawLine(fold, -tall * 0.74f, half, -tall * 0.8f, edge);
        }

        scene.Canvas.Restore();
    }
}
