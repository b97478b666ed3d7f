using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>A fence of pointed stakes around a yard, with towers at its corners and beside its gate.</summary>
internal sealed class Palisade(Chart chart, SKRect yard, Tone roofs) : IDisposable
{
    private const float Thick = 7, Step = 14, Height = 34, GateWidth = 46, Tower = 118;

    private readonly Random chance = Chart.Chance(8);
    private readonly SKImage tower = BuildingFigure.Picture("watchtower", Tower, roofs, chart.Canvas, chart.IsGloomy ? chart.Colour(0, 0.4f, 0.2f) : null);
    private readonly SKColor ink = chart.Colour(280, 0.14f, 0.14f);

    public void Dispose() => tower.Dispose();

    /// <param name="gateX">The side on which its gate stands open.</param>
    public void Draw(float gateX)
    {
        float gateY = yard.MidY + 22;
        DrawRow(yard.Top);
        foreach (float x in (float[])[yard.Left, yard.Right])
        {
            DrawTower(new SKPoint(x, yard.Top + 8));
            for (float y = yard.Top + 26; y <= yard.Bottom; y += Step)
            {
                if (x == gateX && MathF.Abs(y - gateY - 12) <= GateWidth)
                    continue;
                chart.Oval(new SKPoint(x + 9, y), 10, 6, SKColors.Black.Fade(0.14f));
                DrawStake(new SKPoint(x + chance.Next(-1, 2), y));
            }
        }

        DrawTower(new SKPoint(gateX, gateY - GateWidth + 14));
        DrawTower(new SKPoint(gateX, gateY + GateWidth + 52));
        DrawRow(yard.Bottom);
        DrawTower(new SKPoint(yard.Left, yard.Bottom + 8));
        DrawTower(new SKPoint(yard.Right, yard.Bottom + 8));
    }

    private void DrawRow(float y)
    {
        chart.Stroke([new(yard.Left, y + 3), new(yard.Right, y + 3)], SKColors.Black.Fade(0.2f), 11);
        for (float x = yard.Left; x <= yard.Right; x += Step)
            DrawStake(new SKPoint(x, y));
        var rope = chart.Colour(38, 0.72f, 0.26f);
        SKPoint[] tie = [.. Enumerable.Range(0, (int)(yard.Width / Step * 2) + 1).Select(i => new SKPoint(yard.Left + i * Step / 2, y - Height * 0.45f + (i % 2 == 0 ? 1.2f : -0.8f)))];
        chart.Stroke(tie, ink, 5);
        chart.Stroke(tie, rope, 2.4f);
    }

    private void DrawStake(SKPoint foot)
    {
        float tall = Height + chance.Next(8), shoulder = 11 - tall;
        var wood = chart.Colour(26, 0.44f + chance.NextSingle() * 0.1f, 0.22f);
        using SKPath body = Shape((-Thick, 0), (-Thick, shoulder), (0, -tall), (Thick, shoulder), (Thick, 0)),
            shade = Shape((Thick * 0.25f, 0), (Thick * 0.15f, shoulder - 2), (0, -tall), (Thick, shoulder), (Thick, 0)),
            light = Shape((-Thick, -2), (-Thick, shoulder), (0, -tall), (-Thick * 0.45f, shoulder + 2), (-Thick * 0.5f, -2));
        chart.Stroke(body, ink, 2.6f);
        chart.Fill(body, wood);
        chart.Fill(shade, wood.Mix(ink, 0.42f));
        chart.Fill(light, wood.Mix(chart.Colour(46, 0.92f, 0.2f), 0.42f));

        SKPath Shape(params (float X, float Y)[] corners) => Polygon.Of([.. corners.Select(corner => foot + new SKPoint(corner.X, corner.Y))]);
    }

    private void DrawTower(SKPoint foot)
    {
        chart.Oval(foot + new SKPoint(10, 0), 30, 9, SKColors.Black.Fade(0.25f));
        chart.Canvas.DrawImage(tower, SKRect.Create(foot.X - Tower / 2, foot.Y - Tower * 0.95f, Tower, Tower), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
