using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Paved ways between the round squares on which things stand.</summary>
/// <param name="half">Of a road's width.</param>
/// <param name="square">Half the width and height of a square, flat as the ground is seen.</param>
internal sealed class Paving(Chart chart, float half, SKSize square)
{
    /// <summary>How far the points of a road lie apart.</summary>
    private const float Step = 6;

    private const float Ring = 12;

    public void Draw(SKPoint[][] roads, SKPoint[] squares)
    {
        SKColor grass = chart.Colour(80, 0.34f, 0.25f), edge = chart.Colour(28, 0.30f, 0.2f), earth = chart.Colour(36, 0.56f, 0.22f);
        foreach (var (colour, room) in (ReadOnlySpan<(SKColor, float)>)[(grass.Fade(0.35f), 6), (edge, 2.4f), (earth, 0)])
        {
            Array.ForEach(squares, place => chart.Oval(place, square.Width + room, square.Height + room, colour));
            Array.ForEach(roads, road => chart.Stroke(road, colour, 2 * (half + room)));
        }

        var mood = Mood.Of(0) with { Near = edge };
        var stone = new Masonry(new Scene(chart.Canvas, chart.Size, mood, 0), Chart.Chance(10), chart.Colour(34, 0.64f, 0.2f), chart.Colour(40, 0.78f, 0.2f), chart.Colour(46, 0.92f, 0.16f));
        float row = half < Ring ? half * 2 / 3 : half / 2;
        foreach (var road in roads)
            stone.Lay((along, across) => On(road, along / Step, across - half), (road.Length - 1) * Step, half * 2, row, (_, across) => 0.86f - 0.25f * across / half, 1.3f);
        float flat = square.Height / square.Width;
        foreach (var place in squares)
        {
            for (float radius = square.Width - 2; radius > Ring; radius -= Ring)
            {
                float outer = radius;
                stone.Lay((along, down) => place + new SKPoint(MathF.Cos(along / outer) * (outer - down), MathF.Sin(along / outer) * (outer - down) * flat), MathF.Tau * outer, Ring, Ring, (along, _) => 0.62f - 0.2f * MathF.Cos(along / outer), 1.1f);
            }
        }
    }

    /// <summary>A place on a line of points, or beside it.</summary>
    private static SKPoint On(SKPoint[] line, float step, float aside)
    {
        int from = Math.Clamp((int)step, 0, line.Length - 2);
        var way = line[Math.Min(from + 2, line.Length - 1)] - line[Math.Max(from - 1, 0)];
        return line[from] + Times(line[from + 1] - line[from], step - from) + Times(new SKPoint(-way.Y, way.X), aside / way.Length);

        static SKPoint Times(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
    }
}
