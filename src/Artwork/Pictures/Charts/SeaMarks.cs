using Artwork.Pictures.Painters;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>What is to be seen on a map's sea: a compass rose and boats.</summary>
internal sealed class SeaMarks(Chart chart, Coast coast)
{
    private const float Border = 120, Grid = 60;

    private static readonly string[] Boats = ["shooner-sailboat", "sailboat", "drakkar"];

    public void Draw()
    {
        (SKPoint At, float Room)[] spots = [.. Spots().OrderByDescending(spot => spot.Room)];
        if (spots is not [var widest, ..])
            return;
        DrawCompass(widest.At, MathF.Min(78, widest.Room * 0.6f));
        List<SKPoint> taken = [widest.At];
        foreach (var (at, _) in spots.Where(spot => spot.Room < 120))
        {
            if (taken.TrueForAll(other => SKPoint.Distance(other, at) > 420))
            {
                DrawBoat(at, taken.Count);
                taken.Add(at);
            }
        }
    }

    /// <summary>Free water, and how far it reaches.</summary>
    private IEnumerable<(SKPoint At, float Room)> Spots()
    {
        SKPoint[] kept = [.. chart.Places.Where(place => place.Terrain == Terrain.Sea).Select(Chart.PointOf)];
        for (float y = Border; y <= chart.Size.Height - Border; y += Grid)
        {
            for (float x = Border; x <= chart.Size.Width - Border; x += Grid)
            {
                var at = new SKPoint(x, y);
                float room = kept.Select(place => SKPoint.Distance(place, at) / 2).Append(coast.DistanceTo(at)).Min();
                if (room > 80 && !coast.IsLand(x, y))
                    yield return (at, room);
            }
        }
    }

    private void DrawCompass(SKPoint centre, float radius)
    {
        SKColor light = chart.Colour(48, 0.86f, 0.2f), dark = chart.Colour(222, 0.22f, 0.2f);
        foreach (float ring in (ReadOnlySpan<float>)[0.72f, 0.64f])
        {
            using var line = Brush.Solid(light.Fade(0.6f)).Line(radius * 0.025f);
            chart.Canvas.DrawCircle(centre, radius * ring, line);
        }

        for (int point = 0; point < 8; point++)
        {
            // The diagonal ones lie below.
            int way = point * 2 % 8 + (point < 4 ? 1 : 0);
            float reach = radius * (way % 2 == 1 ? 0.6f : way == 6 ? 1.15f : 1), angle = way * MathF.Tau / 8;
            var tip = Light.Around(centre, reach, angle);
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                using var half = Polygon.Of(centre, Light.Around(centre, radius * 0.2f, angle + side * MathF.Tau / 16), tip);
                chart.Stroke(half, dark, 2);
                chart.Fill(half, side < 0 ? light : dark.Mix(light, 0.35f));
            }
        }
    }

    private void DrawBoat(SKPoint at, int number)
    {
        float side = 32 + number * 7 % 4 * 6;
        for (int wave = 0; wave < 3; wave++)
        {
            float half = side * (0.5f - wave * 0.1f);
            chart.Stroke(
                [at + new SKPoint(-half, wave * 4 - 2), at + new SKPoint(0, wave * 4 + 1), at + new SKPoint(half, wave * 4 - 2)],
                chart.Colour(195, 0.92f, 0.06f).Fade(0.5f), 1.8f);
        }

        var (area, tone) = (SKRect.Create(at.X - side / 2, at.Y - side, side, side), Tone.Find(chart.IsGloomy ? "grey" : "red")!);
        using var boat = new Depiction(Boats[number % Boats.Length], area, tone);
        chart.Canvas.Save();
        chart.Canvas.Scale(number % 2 * 2 - 1, 1, at.X, at.Y);
        boat.Draw(chart.Canvas, chart.IsGloomy ? chart.Colour(0, 0.4f, 0.2f) : null);
        chart.Canvas.Restore();
    }
}
