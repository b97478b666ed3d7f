using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Where a boss waits: a round floor of old slabs in a ruined abbey, with a fire's light behind whoever stands on it.</summary>
internal static class LairParts
{
    public static void Lair(Scene scene)
    {
        var chance = scene.Chance(95);
        var fire = scene.Mood.Lamp.Mix(scene.Mood.Low, 0.45f);
        Light.Shine(scene.Canvas, At(scene, 0, 0.60f), scene.Height * 0.62f, fire.Mix(SKColors.Black, 0.45f).Fade(0.6f));
        scene.Paint(() =>
        {
            var far = Masonry.Of(scene, chance, 0.42f);
            Window(far, -0.43f, 0.715f, 0.105f, 0.34f, 1);
            Window(far, 0.41f, 0.715f, 0.100f, 0.27f, -1);
            Window(far, 0.62f, 0.715f, 0.105f, 0.36f, 1);
            Light.Glow(scene.Canvas, At(scene, 0, 0.64f), scene.Height * 0.52f, fire.Fade(0.42f));
            var slab = scene.Mood.Low.Mix(scene.Mood.Far, 0.55f);
            var floor = new RoundFloor(
                new Masonry(scene, chance, slab.Mix(scene.Mood.Near, 0.72f), slab.Mix(scene.Mood.Near, 0.34f), slab.Mix(scene.Mood.Lamp, 0.30f)),
                At(scene, 0, 0.775f), scene.Height * 0.52f, 0.19f);
            floor.Draw(scene.Height * 0.022f);
            floor.DrawCracks();
            var near = Masonry.Of(scene, chance);
            Window(near, -0.72f, 0.82f, 0.185f, 0.68f, -1);
            Window(near, 0.82f, 0.82f, 0.165f, 0.58f, 1);
            Greenery.Tussocks(scene, chance, Enumerable.Range(0, 90).Select(i =>
            {
                float
                    side = i % 2 == 0 ? -1 : 1, x = 0.50f + 0.45f * chance.NextSingle(),
                    down = 0.80f + 0.17f * chance.NextSingle() * chance.NextSingle();
                return (At(scene, side * x, down), scene.Height * (0.007f + 0.07f * (down - 0.78f)));
            }), scene.Mood.Far.Mix(scene.Mood.Near, 0.45f));
            // Two that leave the middle free
            Barrens.Tree(scene, new Random(11), At(scene, -0.50f, 0.82f), 0.62f, -16);
            Barrens.Tree(scene, new Random(4), At(scene, 0.60f, 0.83f), 0.56f, 12);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
                (-0.62f, 0.825f, 0.040f), (0.52f, 0.815f, 0.030f), (0.69f, 0.845f, 0.060f), (0.78f, 0.865f, 0.038f),
                (-0.86f, 0.90f, 0.090f), (0.88f, 0.94f, 0.100f), (-0.73f, 0.96f, 0.050f), (0.72f, 0.98f, 0.055f)])
                Barrens.Boulder(scene, chance, At(scene, x, y), size * scene.Height);
        });
    }

    /// <summary>A place by its distance from the picture's middle and its level, as shares of the height.</summary>
    private static SKPoint At(Scene scene, float x, float y) => new(scene.Width / 2 + x * scene.Height, y * scene.Height);

    /// <summary>What time has left of a wall around a pointed window.</summary>
    /// <param name="half">Half its width; the other measures are shares of the height as well.</param>
    /// <param name="high">The side that still stands: 1 is the right one.</param>
    private static void Window(Masonry stone, float middle, float foot, float half, float tall, int high)
    {
        const int Steps = 9;
        var (scene, chance) = (stone.Scene, stone.Chance);
        float course = half * 0.155f, sill = foot - tall * 0.16f, spring = foot - tall * 0.56f, inner = half * 0.60f;
        // The broken edge follows the joints of the stones.
        var edge = new List<SKPoint> { At(scene, middle - half, foot + 0.02f) };
        for (int i = 0; i < Steps; i++)
        {
            float across = 2f * i / (Steps - 1) - 1, share = 0.5f + 0.5f * across * high;
            float level = foot - tall * (0.50f + 0.44f * Brushwork.Smooth(0.30f, 0.52f, share) + 0.06f * share) + course * chance.Next(0, 2);
            float left = middle + half * (across - 1f / Steps), right = middle + half * (across + 1f / Steps);
            edge.AddRange([At(scene, MathF.Max(left, middle - half), level), At(scene, MathF.Min(right, middle + half), level + course * 0.2f)]);
        }

        edge.Add(At(scene, middle + half, foot + 0.02f));
        using SKPath
            whole = Polygon.Of([.. edge]), gap = Masonry.PointedArch(At(scene, middle, sill), inner * scene.Height, (sill - spring) * scene.Height),
            wall = whole.Op(gap, SKPathOp.Difference);
        using (var line = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.003f)))
            scene.Canvas.DrawPath(wall, line);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(wall, antialias: true);
        using (var joint = Brush.Solid(stone.Joint))
            scene.Canvas.DrawPath(wall, joint);
        var corner = At(scene, middle - half, foot - tall * 1.06f);
        float towards = middle < 0 ? 1 : -1;
        stone.Lay((along, down) => corner + new SKPoint(along, down), half * 2 * scene.Height, tall * 1.1f * scene.Height, course * scene.Height,
            (along, down) => 0.30f + 0.30f * towards * (along / scene.Height / half - 1) - 0.25f * (down / scene.Height / tall - 0.5f), 1.9f);
        stone.Frame(gap, half * 0.20f * scene.Height);
        scene.Canvas.Restore();
    }
}
