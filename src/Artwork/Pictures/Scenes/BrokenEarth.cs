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

    /// <summary>They lean outwards around the hole, the largest at its sides.</summary>
    private void DrawSlabs(Random chance, bool isBefore)
    {
        int count = Math.Max(5, (int)(Wide / Unit * 22));
        var turns = Enumerable.Range(0, count).Select(i => ((i + 0.5f + 0.7f * (chance.NextSingle() - 0.5f)) / count - 0.5f) * MathF.PI * 1.04f);
        foreach (float turn in isBefore ? turns.OrderBy(turn => -MathF.Abs(turn)) : turns.OrderBy(MathF.Abs))
        {
            float angle = isBefore ? MathF.PI - turn : turn, side = MathF.Sin(angle), size = 0.45f + 0.55f * chance.NextSingle();
            float half = Unit * (0.020f + 0.034f * size), tall = Unit * (0.030f + (0.030f + 0.050f * MathF.Abs(side)) * size);
            var foot = On(angle, isBefore ? 1.06f : 1) + new SKPoint(0, Unit * (isBefore ? 0.022f : 0.008f));
            DrawSlab(chance, foot, half, tall, side * tall * (0.4f + 0.5f * chance.NextSingle()));
        }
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

    private void DrawCracks(Random chance)
    {
        using SKPaint dark = Brush.Solid(Ink.Fade(0.85f)), edge = Brush.Solid(Stone.Mix(Moon, 0.3f).Fade(0.5f));
        const int Cracks = 11;
        for (int i = 0; i < Cracks; i++)
        {
            float angle = (i + 0.7f * chance.NextSingle()) * MathF.Tau / Cracks, bend = 0.16f * (chance.NextSingle() - 0.5f);
            SKPoint from = On(angle - 0.05f), to = On(angle + 0.05f), knee = Within(On(angle + bend, 1.16f), 0);
            SKPoint tip = Within(On(angle - bend * 0.5f, 1.28f + 0.25f * chance.NextSingle()), 0), down = new(0, Unit * 0.005f);
            using SKPath crack = Polygon.Of(from, knee - down, tip, knee + down, to);
            using SKPath light = Polygon.Of(from + down, knee, tip + down, knee + down + down, to + down);
            Canvas.DrawPath(light, edge);
            Canvas.DrawPath(crack, dark);
        }
    }

    private void DrawSlab(Random chance, SKPoint foot, float half, float tall, float lean)
    {
        foot = Within(foot, half * 1.6f + MathF.Abs(lean));
        float cut = half * (0.3f + 0.5f * chance.NextSingle()), drop = tall * (0.15f + 0.25f * chance.NextSingle()), thick = half * 0.42f;
        SKPoint At(float across, float up) => new(foot.X + across, foot.Y - up);
        SKPoint a = At(-half, 0), b = At(lean - half * 0.86f, tall - drop), c = At(lean + cut - half, tall);
        SKPoint d = At(lean + half * 0.8f, tall - drop * 0.4f), e = At(half, 0), back = new(thick, -thick * 0.5f);
        var stone = Stone.Mix(Deep, 0.15f + 0.25f * chance.NextSingle());
        using (var outline = Polygon.Of(a, b, b + back, c + back, d + back, e + back, e))
        using (var line = Brush.Solid(Ink).Line(Unit * 0.011f))
        using (var top = Brush.Solid(stone.Mix(Moon, 0.42f)))
        {
            Canvas.DrawPath(outline, line);
            Canvas.DrawPath(outline, top);
        }

        using (var face = Polygon.Of(a, b, c, d, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone, stone.Mix(Deep, 0.65f)))
            Canvas.DrawPath(face, fill);
        using (var flank = Polygon.Of(d, d + back, e + back, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone.Mix(Moon, 0.60f), stone.Mix(Moon, 0.12f)))
            Canvas.DrawPath(flank, fill);
        using var crack = Brush.Solid(Ink.Fade(0.7f)).Line(Unit * 0.0035f);
        Canvas.DrawLine(c, At(lean * 0.4f - half * 0.1f, tall * 0.45f), crack);
        Canvas.DrawLine(d, e, crack);
    }
}
