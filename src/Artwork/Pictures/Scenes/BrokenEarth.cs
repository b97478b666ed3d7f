using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The dark hole through which a creature has come up: cracks, slabs that lean outwards, and soil.</summary>
internal sealed class BrokenEarth : Footing
{
    private static readonly SKColor Soil = SKColor.Parse("4A3540");

    protected override float Least => 0.23f;

    protected override (float Wide, float Close) Shade => (0.35f, 0.40f);

    protected override void Draw(Random chance, bool isBefore)
    {
        if (isBefore)
        {
            DrawSoil(chance);
            DrawSlabs(chance, isBefore);
            DrawStones(chance, isBefore);
            return;
        }

        using (var dark = Brush.Down(Middle.Y - High, Middle.Y + High, SKColor.Parse("0A060E"), Deep))
            DrawHole(chance, dark);
        DrawSlabs(chance, isBefore);
    }

    /// <summary>The hole with the cracks around it, filled with what is in it.</summary>
    private void DrawHole(Random chance, SKPaint fill)
    {
        DrawCracks(chance);
        // The slabs hide where it ends.
        using var hole = Polygon.Of(
            [.. Enumerable.Range(0, 26).Select(i => Within(On(i * MathF.Tau / 26, 1.04f + 0.07f * chance.NextSingle()), Unit * 0.05f))]);
        Canvas.DrawPath(hole, fill);
    }

    /// <summary>Earth that was thrown up along the hole's near edge; it thins out over the ground.</summary>
    private void DrawSoil(Random chance)
    {
        const int Steps = 24;
        SKPoint Along(int step, float reach, float down) =>
            Within(On(MathF.PI * (0.46f + 1.08f * step / Steps), reach), Unit * 0.01f) + new SKPoint(0, Unit * down);
        SKPoint[] ridge = [.. Enumerable.Range(0, Steps + 1).Select(i => Along(i, 0.96f, -0.004f - 0.018f * chance.NextSingle()))];
        SKPoint[] skirt = [.. Enumerable.Range(0, Steps + 1).Reverse().Select(i => Along(i, 1.20f + 0.16f * chance.NextSingle(), 0.018f))];
        using (var soil = Polygon.Of([.. ridge, .. skirt]))
        using (var fill = Brush.Down(Middle.Y + High * 0.85f, skirt.Max(place => place.Y), Soil, Soil.Fade(0)))
            Canvas.DrawPath(soil, fill);
        using (var edge = Curves.Open(ridge))
        using (var line = Brush.Solid(Ink).Line(Unit * 0.005f))
            Canvas.DrawPath(edge, line);
        using var crumb = Brush.Solid(Soil.Mix(Ink, 0.55f));
        for (int i = 0; i < 26; i++)
        {
            var place = Along(chance.Next(Steps), 1.10f + 0.45f * chance.NextSingle(), 0.016f);
            float size = Unit * (0.002f + 0.004f * chance.NextSingle());
            Canvas.DrawOval(place.X, place.Y, size * 1.5f, size, crumb);
        }
    }
}
