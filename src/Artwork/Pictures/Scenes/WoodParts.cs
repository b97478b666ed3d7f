using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Pines, far and near.</summary>
internal static class WoodParts
{
    public static void Forest(Scene scene)
    {
        // Roofs look out over the trees before a town.
        var (down, tall) = scene.Site == null ? (0, 1f) : (0.055f, 0.7f);
        Row(scene, 25, 0.73f + down, 0.15f * tall, scene.Mood.Far.Mix(scene.Mood.Near, 0.45f), scene.Mood.Far.Mix(scene.Mood.Low, 0.2f));
        Row(scene, 26, 0.87f + down, 0.21f * tall, scene.Mood.Near.Mix(scene.Mood.Far, 0.22f), scene.Mood.Near);
    }

    /// <summary>Tall trees in the haze behind a clearing.</summary>
    public static void WoodEdge(Scene scene)
    {
        Row(scene, 35, 0.52f, 0.40f, scene.Mood.Far.Mix(scene.Mood.Low, 0.45f), scene.Mood.Low.Mix(scene.Mood.Far, 0.35f));
        Row(scene, 36, 0.53f, 0.27f, scene.Mood.Far.Mix(scene.Mood.Near, 0.3f), scene.Mood.Far.Mix(scene.Mood.Low, 0.2f));
        Row(scene, 37, 0.535f, 0.15f, scene.Mood.Near.Mix(scene.Mood.Far, 0.35f), scene.Mood.Near.Mix(scene.Mood.Far, 0.2f));
    }

    /// <summary>A few tall pines at the sides; the middle stays free for what happens there. They are one tree, painted once.</summary>
    public static void Pines(Scene scene)
    {
        const int Trees = 9;
        var chance = scene.Chance(27);
        float most = scene.Height * 0.46f;
        using var pine = Pine(scene, most, scene.IsSnowy);
        var places = Enumerable.Range(0, Trees).Select(i =>
            (X: scene.Width * (i % 2 == 0
                ? 0.17f * chance.NextSingle()
                : 1 - 0.17f * chance.NextSingle()), Tall: scene.Height * (0.22f + 0.24f * chance.NextSingle())));
        foreach (var (x, tall) in places.OrderBy(place => place.Tall))
        {
            float wide = tall * pine.Width / pine.Height;
            scene.Canvas.DrawImage(
                pine, SKRect.Create(x - wide / 2, scene.Height * 0.97f - tall, wide, tall), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }

    /// <summary>
    /// Trees under snow beside a field in the middle, as far as the picture is wide enough for them. The moon throws their shadows.
    /// </summary>
    public static void SnowyPines(Scene scene, Random chance)
    {
        const int Trees = 9;
        float margin = scene.Width / 2 - scene.Height * 0.68f;
        // A narrow picture would show no more than the tips of their branches.
        if (margin < scene.Height * 0.09f)
            return;
        using var pine = Pine(scene, scene.Height * 0.30f, isSnowy: true);
        using var shade = Brush.Solid(scene.Mood.Middle.Fade(0.30f));
        for (int i = 0; i < Trees; i++)
        {
            var (share, foot) = (chance.NextSingle(), scene.Height * (0.32f + 0.66f * i / Trees));
            float
                tall = scene.Height * (0.17f + 0.018f * i), wide = tall * pine.Width / pine.Height,
                x = i % 2 == 0 ? share * margin : scene.Width - share * margin;
            using (var shadow = Polygon.Of(
                [new(x - wide * 0.30f, foot - tall * 0.05f), new(x + wide * 0.30f, foot - tall * 0.03f), new(x - tall * 0.72f, foot + tall * 0.30f)]))
                scene.Canvas.DrawPath(shadow, shade);
            scene.Canvas.DrawImage(pine, SKRect.Create(x - wide / 2, foot - tall * 0.97f, wide, tall), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }

    private static SKImage Pine(Scene scene, float tall, bool isSnowy = false)
    {
        float zoom = Brushwork.ZoomOf(scene.Canvas);
        var size = new SKSizeI((int)(tall * 0.62f * zoom) + 1, (int)(tall * zoom) + 1);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        // Figures are lit from the left.
        if (scene.Moon.X > scene.Width / 2)
            surface.Canvas.Scale(-1, 1, size.Width / 2f, 0);
        using var tree = WaysideFigure.Find(
            isSnowy ? WaysideFigure.SnowyPine : "pine-tree", SKRect.Inflate(SKRect.Create(size), -3, -3), Tone.Find("night")!)!;
        var shade = isSnowy ? SnowParts.Shade : scene.Mood.Far;
        tree.Draw(surface.Canvas, new Lighting(scene.Mood.Moon, scene.Mood.Moon, shade, shade));
        // Snow stays bright and gets blue towards the ground.
        var (top, foot) = isSnowy ? (SnowParts.Shade.Fade(0.12f), SnowParts.Shade.Mix(scene.Mood.Middle, 0.5f).Fade(0.45f))
            : (scene.Mood.Near.Mix(scene.Mood.Far, 0.3f).Fade(0.45f), scene.Mood.Near.Fade(0.9f));
        using var night = Brush.Down(0, size.Height, top, foot).Mode(SKBlendMode.SrcATop);
        surface.Canvas.DrawPaint(night);
        return surface.Snapshot();
    }

    /// <summary>A line of them along rising and falling ground.</summary>
    public static void Row(Scene scene, int part, float level, float tall, SKColor top, SKColor foot)
    {
        var chance = scene.Chance(part);
        float Ground(float x) => scene.Height * (level + 0.02f * MathF.Sin(x / scene.Height * 3 + part));
        // Undergrowth fills the gaps between the lowest branches.
        using var land = scene.Below(x => Ground(x) - scene.Height * tall
            * (0.24f + 0.04f * MathF.Sin(x / scene.Height * 23 + part) + 0.03f * MathF.Sin(x / scene.Height * 71)), scene.Height * 0.006f);
        using SKPathBuilder builder = new(), lights = new();
        builder.AddPath(land);
        for (float x = 0f; x < scene.Width; x += scene.Height * tall * (0.12f + 0.16f * chance.NextSingle()))
            AddPine(scene, builder, lights, chance, x, Ground(x), scene.Height * tall * (0.55f + 0.45f * chance.NextSingle()));
        using SKPath trees = builder.Detach(), branches = lights.Detach();
        scene.Fill(trees, top, foot);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(land, SKClipOperation.Difference, antialias: true);
        using (var moonlight = Brush.Down(trees.Bounds.Top, scene.Height, top.Mix(scene.Mood.Moon, 0.30f), foot.Mix(scene.Mood.Moon, 0.12f), foot))
            scene.Canvas.DrawPath(branches, moonlight);
        scene.Canvas.Restore();
    }

    /// <param name="lights">Takes the side of its branches that the moon shines on.</param>
    private static void AddPine(Scene scene, SKPathBuilder builder, SKPathBuilder lights, Random chance, float x, float foot, float tall)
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
                var (tip, notch) = (branch[^2], tier == 1 ? points[0] : branch[^3]);
                if (tier < 5 && side > 0 == x < scene.Moon.X)
                    lights.AddPoly([tip, notch, new(tip.X * 0.45f + notch.X * 0.55f, (tip.Y + notch.Y) / 2 + tall * 0.014f)], true);
            }

            branch.Add(new SKPoint(x + side * tall * 0.015f, foot - tall * 0.06f));
            branch.Add(new SKPoint(x + side * tall * 0.015f, foot));
            if (side < 0)
                branch.Reverse();
            points.AddRange(branch);
        }

        builder.AddPoly([.. points], true);
    }
}
