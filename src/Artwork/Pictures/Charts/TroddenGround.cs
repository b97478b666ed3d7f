using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Earth that many feet have trodden bare, with stones and grass along its edges. What touches runs into each other.</summary>
internal sealed class TroddenGround(Chart chart)
{
    private readonly List<(SKPoint[] Line, float Width)> ways = [];
    private readonly List<(SKPoint Centre, SKSize Reach)> plots = [];

    public void AddWay(SKPoint[] line, float width) => ways.Add((line, width));

    public void AddPlot(SKPoint centre, SKSize reach) => plots.Add((centre, reach));

    public void Draw()
    {
        var earth = chart.Colour(38, 0.66f, 0.22f);
        var edge = earth.Mix(chart.Colour(28, 0.2f, 0.2f), 0.55f);
        ReadOnlySpan<(float Wider, SKColor Colour)> layers =
            [(9, edge.Fade(0.25f)), (3, edge), (0, earth.Mix(edge, 0.35f)), (-4, earth), (-11, earth.Mix(SKColors.White, 0.08f)), (-24, earth.Mix(SKColors.White, 0.16f))];
        foreach (var (wider, colour) in layers)
        {
            foreach (var (line, width) in ways.Where(way => way.Width + wider * 2 > 4))
                chart.Stroke(line, colour, width + wider * 2);
            foreach (var (index, (centre, reach)) in plots.Index())
            {
                using var plot = Chart.Blob(centre, reach.Width + wider, reach.Height + wider * 0.6f, new Random(index));
                chart.Fill(plot, colour);
            }
        }

        DrawEdges(edge);
    }

    private void DrawEdges(SKColor edge)
    {
        var chance = new Random(ways.Count);
        var growth = new Growth(chart, chance);
        IEnumerable<SKPoint> rims = plots.SelectMany(plot => Enumerable.Range(0, 40).Select(i =>
        {
            float angle = MathF.Tau * i / 40, far = 0.98f + 0.12f * chance.NextSingle();
            return plot.Centre + new SKPoint(MathF.Cos(angle) * plot.Reach.Width * far, MathF.Sin(angle) * plot.Reach.Height * far);
        }));
        rims = rims.Concat(ways.SelectMany(way => way.Line.Where((_, step) => step % 3 == 0).SelectMany(point =>
            (SKPoint[])[point - new SKPoint(chance.Next(-9, 9), way.Width * 0.56f), point + new SKPoint(chance.Next(-9, 9), way.Width * 0.56f)])));
        foreach (var at in rims.Where(point => !IsTrodden(point)).OrderBy(point => point.Y))
        {
            if (chance.Next(5) == 0)
                Stone(at, 2.5f + 3.5f * chance.NextSingle(), edge);
            else
                growth.Tuft(at + new SKPoint(0, 4), 7 + 6 * chance.NextSingle(), chart.Colour(104, 0.36f + 0.14f * chance.NextSingle(), 0.32f));
        }
    }

    private bool IsTrodden(SKPoint at) =>
        plots.Exists(plot => new SKPoint((at.X - plot.Centre.X) / plot.Reach.Width, (at.Y - plot.Centre.Y) / plot.Reach.Height).Length < 0.95f)
        || ways.Exists(way => Array.Exists(way.Line, point => SKPoint.Distance(point, at) < way.Width * 0.5f));

    private void Stone(SKPoint at, float size, SKColor ink)
    {
        chart.Oval(at + new SKPoint(1, 1), size * 1.25f, size * 0.95f, ink);
        chart.Oval(at, size, size * 0.7f, chart.Colour(250, 0.5f, 0.06f));
        chart.Oval(at - new SKPoint(size * 0.25f, size * 0.25f), size * 0.55f, size * 0.34f, chart.Colour(50, 0.78f, 0.06f));
    }
}
