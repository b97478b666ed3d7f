using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// Cloth that hangs in folds. Each has a lit side, a body and a shaded side with hard edges between, as strokes of a broad brush have.
/// </summary>
/// <param name="light">Lies on the lit sides.</param>
internal sealed class Drapery(Scene scene, SKColor cloth, SKColor light)
{
    private const int Steps = 10;

    private static readonly SKColor Gold = SKColor.Parse("D9A548");

    /// <summary>A pair of heavy curtains at the sides.</summary>
    public static void Curtains(Scene scene)
    {
        var velvet = Colours.Of(345, 0.40f, 0.50f).Mix(scene.Mood.Middle, 0.36f);
        new Drapery(scene, velvet, velvet.Mix(scene.Mood.Moon, 0.5f)).DrawPair(0.30f, 0.58f, 7);
    }

    /// <summary>Two long banners with a crown on a shield.</summary>
    public static void Banners(Scene scene)
    {
        const int Folds = 4;
        var dyed = new Drapery(scene, scene.Mood.Cloth.Mix(scene.Mood.Low, 0.35f), scene.Mood.Moon);
        float half = scene.Height * 0.067f, tall = scene.Height * 0.50f;
        foreach (float place in (ReadOnlySpan<float>)[0.15f, 0.85f])
        {
            float x = scene.Width * place;
            scene.Paint(new SKRect(x - half * 1.5f, 0, x + half * 1.8f, tall * 1.08f), () =>
            {
                using (var shade = Brush.Solid(scene.InkColour.Fade(0.5f)).Blur(scene.Height * 0.010f))
                    scene.Canvas.DrawRect(x - half * 0.9f, 0, half * 2.1f, tall, shade);
                SKPoint At(float across, float down) =>
                    new(x + (across * 2 - 1) * half, down * (tall - scene.Height * 0.07f * MathF.Abs(across * 2 - 1)));
                dyed.Hang(At, Folds);
                using (var hem = Brush.Solid(Gold.Mix(scene.Mood.Near, 0.25f)).Line(scene.Height * 0.0045f))
                using (var edge = Polygon.Of([At(0.09f, -0.05f), At(0.09f, 0.965f), At(0.5f, 0.965f), At(0.91f, 0.965f), At(0.91f, -0.05f)]))
                    scene.Canvas.DrawPath(edge, hem);
                using var emblem = Glyphs.Fit("ShieldCrown", SKRect.Create(x - half * 0.58f, scene.Height * 0.245f, half * 1.16f, half * 1.36f));
                using (var ink = Brush.Solid(scene.InkColour.Fade(0.8f)).Line(scene.Height * 0.006f))
                    scene.Canvas.DrawPath(emblem, ink);
                using var thread = Brush.Linear(
                    new(x - half, 0), new(x + half, 0), Gold.Mix(SKColors.White, 0.25f), Gold, Gold.Mix(scene.Mood.Near, 0.5f));
                scene.Canvas.DrawPath(emblem, thread);
            });
        }
    }

    /// <summary>Curtains that are tied back, so that the middle stays free. Measures are shares of the picture's height.</summary>
    public void DrawPair(float wide, float tie, int folds)
    {
        foreach (bool isMirrored in (ReadOnlySpan<bool>)[false, true])
        {
            scene.Canvas.Save();
            if (isMirrored)
                scene.Canvas.Scale(-1, 1, scene.Width / 2, 0);
            scene.Paint(new SKRect(0, 0, scene.Height * wide * 1.05f, scene.Height), () =>
            {
                Hang((across, down) => Scaled(wide * (across * Reach(down) - 0.04f), down * 1.02f - 0.01f), folds);
                DrawCord(Scaled(wide * -0.04f, tie - 0.012f), Scaled(wide * Reach(tie), tie + 0.008f));
            });
            scene.Canvas.Restore();
        }

        SKPoint Scaled(float x, float y) => new(x * scene.Height, y * scene.Height);

        // Full above, gathered by the cord, and wider again below it
        float Reach(float down) => down < tie
            ? float.Lerp(0.36f, 1.04f, MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(down / tie, 2.4f))))
            : 0.36f + 0.20f * Brushwork.Smooth(0, 0.30f, down - tie);
    }

    /// <param name="at">Where a place of the cloth is in the picture, by the share across and down.</param>
    public void Hang(Func<float, float, SKPoint> at, int folds)
    {
        var (lit, body, shade) = (cloth.Mix(light, 0.20f), cloth.Mix(scene.Mood.Near, 0.22f), cloth.Mix(scene.Mood.Near, 0.62f));
        scene.Ink(Strip(0, 1), shade);
        for (int i = 0; i < folds; i++)
        {
            // Folds are of different breadth, and lean a little.
            float left = Edge(i), wide = Edge(i + 1) - left;
            Fill(left + wide * 0.10f, left + wide * 0.72f, body);
            Fill(left + wide * 0.22f, left + wide * 0.46f, lit);
            using var crease = Line(left);
            using var ink = Brush.Solid(scene.InkColour.Fade(0.55f)).Line(MathF.Max(1, scene.Height * 0.0022f));
            if (i > 0)
                scene.Canvas.DrawPath(crease, ink);
        }

        float Edge(int fold) => (fold + (fold > 0 && fold < folds ? 0.22f * MathF.Sin(fold * 2.6f) : 0)) / folds;

        void Fill(float from, float to, SKColor colour)
        {
            using var strip = Strip(from, to);
            using var paint = Brush.Solid(colour);
            scene.Canvas.DrawPath(strip, paint);
        }

        SKPath Strip(float from, float to) => Polygon.Of([
            .. Enumerable.Range(0, Steps + 1).Select(i => at(from, (float)i / Steps)),
            .. Enumerable.Range(1, 5).Select(i => at(float.Lerp(from, to, i / 6f), 1)),
            .. Enumerable.Range(0, Steps + 1).Select(i => at(to, 1 - (float)i / Steps))]);

        SKPath Line(float across) => Curves.Open([.. Enumerable.Range(0, Steps + 1).Select(i => at(across, (float)i / Steps))]);
    }

    /// <summary>A twisted cord that holds the cloth, with a tassel at its end.</summary>
    public void DrawCord(SKPoint from, SKPoint to)
    {
        float thick = scene.Height * 0.016f;
        var metal = Gold.Mix(scene.Mood.Near, 0.15f);
        using (var ink = Brush.Solid(scene.InkColour).Line(thick + scene.Height * 0.005f))
            scene.Canvas.DrawLine(from, to, ink);
        using (var cord = Brush.Solid(metal).Line(thick))
            scene.Canvas.DrawLine(from, to, cord);
        using (var twist = Brush.Solid(metal.Mix(scene.Mood.Near, 0.6f)).Line(thick * 0.16f))
        {
            for (float way = 0.05f; way < 1; way += 0.11f)
                scene.Canvas.DrawLine(
                    Limb.Towards(from, to, way) + new SKPoint(0, -thick * 0.45f),
                    Limb.Towards(from, to, way + 0.06f) + new SKPoint(0, thick * 0.45f), twist);
        }

        var knot = Limb.Towards(from, to, 0.72f) + new SKPoint(0, thick * 0.6f);
        float tall = thick * 4.4f, half = thick * 0.75f;
        using (var threads = Brush.Linear(
            knot - new SKPoint(half, 0), knot + new SKPoint(half, 0), metal.Mix(SKColors.White, 0.3f), metal, metal.Mix(scene.Mood.Near, 0.55f)))
            scene.Ink(Curves.Closed(
                knot + new SKPoint(-half * 0.3f, 0), knot + new SKPoint(half * 0.3f, 0), knot + new SKPoint(half * 0.6f, tall * 0.3f),
                knot + new SKPoint(half * 1.1f, tall), knot + new SKPoint(half * 1.1f, tall), knot + new SKPoint(-half * 1.1f, tall),
                knot + new SKPoint(-half * 1.1f, tall), knot + new SKPoint(-half * 0.6f, tall * 0.3f)), threads);
        using var band = Brush.Solid(scene.InkColour.Fade(0.6f)).Line(thick * 0.2f);
        scene.Canvas.DrawLine(knot + new SKPoint(-half * 0.6f, tall * 0.28f), knot + new SKPoint(half * 0.6f, tall * 0.28f), band);
    }
}
