using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>The paved ways of a map, and the round squares that they join.</summary>
/// <param name="half">Half the width of a way.</param>
/// <param name="square">Half the width and height of a square.</param>
internal sealed class Paving(Chart chart, float half, SKSize square)
{
    /// <summary>The points of a way are about this far apart.</summary>
    private const float Step = 6;

    private readonly Masonry stone = new(
        new Scene(chart.Canvas, chart.Size, Mood.Of(0) with { Near = chart.Colour(28, 0.30f, 0.2f) }, 0), Chart.Chance(10),
        chart.Colour(34, 0.64f, 0.2f), chart.Colour(40, 0.78f, 0.2f), chart.Colour(46, 0.92f, 0.16f));

    public void Lay(SKPoint[][] ways, SKPoint[] squares)
    {
        SKColor grass = chart.Colour(80, 0.34f, 0.25f), earth = chart.Colour(36, 0.56f, 0.22f);
        foreach (var (colour, room) in (ReadOnlySpan<(SKColor, float)>)[(grass.Fade(0.35f), 6), (stone.Scene.Mood.Near, 2.4f), (earth, 0)])
        {
            Array.ForEach(squares, centre => chart.Oval(centre, square.Width + room, square.Height + room, colour));
            Array.ForEach(ways, way => chart.Stroke(way, colour, 2 * (half + room)));
        }

        Array.ForEach(ways, LayWay);
        Array.ForEach(squares, centre => chart.Oval(centre, square.Width, square.Height, earth));
        Array.ForEach(squares, LaySquare);
    }

    /// <summary>Carries a way over water, on a wall with three arches.</summary>
    public void Bridge(SKPoint[] way, int step)
    {
        const float Reach = 40, Height = 22, Arch = 9;
        SKColor ink = chart.Colour(280, 0.14f, 0.2f), light = chart.Colour(300, 0.86f, 0.04f);
        var wall = stone with { Shade = chart.Colour(285, 0.46f, 0.08f), Body = chart.Colour(290, 0.68f, 0.06f), Lit = light };
        using (var outline = Polygon.Of([At(0, 0), At(Reach, 0), At(Reach * 2, 0), At(Reach * 2, Height), At(0, Height)]))
        {
            chart.Stroke(outline, ink, 4);
            chart.Fill(outline, wall.Joint);
        }

        wall.Lay(At, Reach * 2, Height, Height / 4, (along, down) => 0.8f - 0.02f * down - 0.003f * along, 1.6f);
        foreach (float middle in (ReadOnlySpan<float>)[Reach - 25, Reach, Reach + 25])
        {
            using var arch = Polygon.Of([.. Enumerable.Range(0, 9).Select(i => MathF.PI * i / 8).Select(
                angle => At(middle + Arch * MathF.Cos(angle), Height + 1 - (Arch + 6) * MathF.Sin(angle)))]);
            chart.Stroke(arch, light, 4);
            chart.Fill(arch, ink);
        }

        foreach (float side in (ReadOnlySpan<float>)[-half, half])
        {
            SKPoint[] rail = [.. Enumerable.Range(0, 15).Select(i => At(Reach * 2 * i / 14, side - half - 2))];
            chart.Stroke(rail, ink, 7);
            chart.Stroke(rail, wall.Body, 4);
            chart.Stroke([.. rail.Select(point => point - new SKPoint(0, 1.2f))], light, 1.6f);
        }

        SKPoint At(float along, float down) => On(way, step + (along - Reach) / Step, 0) + new SKPoint(0, half + down);
    }

    /// <summary>Its bed reaches beyond its ends.</summary>
    private void LayWay(SKPoint[] way) => stone.Lay(
        (along, across) => On(way, (along - half) / Step, across - half),
        (way.Length - 1) * Step + half * 2, half * 2, Course, (_, across) => 0.86f - 0.25f * across / half, 1.3f);

    /// <summary>In rings, flattened as the ground is seen at an angle.</summary>
    private void LaySquare(SKPoint centre)
    {
        float ring = Course * 2.4f;
        for (float radius = square.Width - 2; radius > ring; radius -= ring)
        {
            float outer = radius;
            SKPoint At(float along, float down) => centre + new SKPoint(
                MathF.Cos(along / outer) * (outer - down), MathF.Sin(along / outer) * (outer - down) * square.Height / square.Width);
            stone.Lay(At, MathF.Tau * outer, ring, ring, (along, _) => 0.62f - 0.2f * MathF.Cos(along / outer), 1.1f);
        }
    }

    private float Course => half * 2 / MathF.Max(3, MathF.Round(half / 3));

    /// <summary>A place on a line of points, or beside it.</summary>
    private static SKPoint On(SKPoint[] line, float step, float aside)
    {
        int from = Math.Clamp((int)step, 0, line.Length - 2);
        var way = line[Math.Min(from + 2, line.Length - 1)] - line[Math.Max(from - 1, 0)];
        return line[from] + Times(line[from + 1] - line[from], step - from) + Times(new SKPoint(-way.Y, way.X), aside / way.Length);

        static SKPoint Times(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
    }
}
