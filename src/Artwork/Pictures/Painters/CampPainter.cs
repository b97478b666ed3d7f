using Artwork.Pictures.Charts;
using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A walled yard of three by three plots with its gate to the right. At war a second one faces it across a river.</summary>
internal sealed class CampPainter(bool isAtWar) : Painter
{
    // The guild war's maps put their buildings on these plots.
    private const float CellWidth = 240, CampOffset = 540, Drop = 30;

    private const float Spacing = 30;

    protected override SKSizeI UsualSize => isAtWar ? new(2700, 1200) : new(1700, 1000);

    private float CellHeight => isAtWar ? 170 : 200;

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var natural = UsualSize;
        canvas.Scale(size.Width / natural.Width, size.Height / natural.Height);
        var chart = new Chart(canvas, natural, [], subject.Look.Hue);
        var middle = new SKPoint(natural.Width / 2f, natural.Height / 2f + Drop);
        SKRect[] yards = isAtWar ? [YardAt(middle.X - CampOffset), YardAt(middle.X + CampOffset)] : [YardAt(middle.X)];
        float riverX = isAtWar ? middle.X : middle.X + 590;
        SKPoint[] river = Chart.Winding(new SKPoint(riverX + 20, -20), new SKPoint(riverX - 20, natural.Height + 20), 16, Chart.Chance(1));
        // From the squares beside the gates
        SKPoint[] road = Chart.Winding(
            new SKPoint(yards[0].Right - 110, middle.Y + 14), new SKPoint(isAtWar ? yards[1].Left + 110 : natural.Width + 40, middle.Y + 14), 4, Chart.Chance(2));

        DrawCountry(chart, yards);
        DrawRiver(chart, river);
        DrawYards(chart, yards, road);
        using (var marks = Bristles.OverGround())
            canvas.DrawRect(SKRect.Create(natural), marks);
        DrawGrowth(chart, yards, [.. river, .. road]);
        DrawBridge(chart, river.MinBy(point => MathF.Abs(point.Y - middle.Y - 14)));
        foreach (var (side, yard) in yards.Index())
        {
            using var fence = new Palisade(chart, yard, Tone.Find(side == 0 ? "blue" : "red")!);
            fence.Draw(gateX: side == 0 ? yard.Right : yard.Left);
        }

        SKRect YardAt(float x) =>
            SKRect.Inflate(SKRect.Create(new SKPoint(x, middle.Y - 14), SKSize.Empty), CellWidth * 1.5f + 26, CellHeight * 1.5f + 26);
    }

    private static void DrawCountry(Chart chart, SKRect[] yards)
    {
        chart.Canvas.DrawColor(chart.GroundOf(Terrain.Forest));
        foreach (var (side, yard) in yards.Index())
            chart.Glow(new SKPoint(yard.MidX, yard.MidY), 900, chart.GroundOf(side == 0 ? Terrain.Meadow : Terrain.Hills));

        // Dabs of the brush that are larger than a bunch of grass
        var chance = Chart.Chance(3);
        SKColor[] dabs = [SKColors.Black.Fade(0.05f), chart.Colour(70, 0.8f, 0.4f).Fade(0.07f), chart.Colour(150, 0.3f, 0.3f).Fade(0.09f)];
        for (int i = 0; i < 1200; i++)
        {
            float width = 12 + 44 * chance.NextSingle();
            chart.Oval(new SKPoint(chance.NextSingle() * chart.Size.Width, chance.NextSingle() * chart.Size.Height), width, width * 0.32f, dabs[i % dabs.Length]);
        }
    }

    private static void DrawRiver(Chart chart, SKPoint[] river)
    {
        SKColor bank = chart.Colour(44, 0.62f, 0.2f), water = chart.Colour(205, 0.42f, 0.26f);
        chart.Stroke(river, bank.Mix(SKColors.Black, 0.35f).Fade(0.35f), 112);
        chart.Stroke(river, bank, 96);
        chart.Stroke(river, bank.Mix(water, 0.55f).Mix(SKColors.Black, 0.35f), 80);
        chart.Stroke(river, water.Mix(chart.Colour(185, 0.8f, 0.2f), 0.35f), 72);
        chart.Stroke(river, water, 58);
        chart.Stroke(river, water.Mix(SKColors.Black, 0.16f), 30);
        var chance = Chart.Chance(4);
        foreach (var point in river.Where((_, step) => step % 2 == 0))
        {
            var (at, length) = (point + new SKPoint(chance.Next(-28, 16), chance.Next(-6, 6)), 6 + 12 * chance.NextSingle());
            chart.Stroke([at, at + new SKPoint(length * 0.5f, 2.5f), at + new SKPoint(length, 0)], chart.Colour(190, 0.9f, 0.1f).Fade(0.25f + 0.4f * chance.NextSingle()), 1.8f);
        }

        var growth = new Growth(chart, chance);
        foreach (var point in river.Where((_, step) => step % 3 == 0))
            growth.Tuft(point + new SKPoint(chance.Next(2) == 0 ? -46 : 44, 8), 13 + 8 * chance.NextSingle(), chart.Colour(85, 0.42f + 0.15f * chance.NextSingle(), 0.3f));
    }

    private void DrawYards(Chart chart, SKRect[] yards, SKPoint[] road)
    {
        var chance = Chart.Chance(7);
        var growth = new Growth(chart, chance);
        foreach (var yard in yards)
        {
            using (var lawn = Brush.Solid(chart.Colour(80, 0.60f, 0.32f).Fade(0.3f)))
                chart.Canvas.DrawRect(yard, lawn);
            for (int i = 0; i < 420; i++)
                growth.Draw(Terrain.Meadow, new SKPoint(yard.Left + chance.NextSingle() * yard.Width, yard.Top + chance.NextSingle() * yard.Height), density: 0);
        }

        new Paving(chart, 22, SKSize.Empty).Lay([road], []);
        foreach (var yard in yards)
        {
            var centre = new SKPoint(yard.MidX, yard.MidY + 28);
            SKPoint Plot(int column, int row) => centre + new SKPoint(column * CellWidth, row * CellHeight);
            SKPoint[][] lanes =
            [
                .. Enumerable.Range(-1, 3).Select(row => Chart.Winding(Plot(-1, row), Plot(1, row), 7, chance)),
                .. Enumerable.Range(-1, 3).Select(column => Chart.Winding(Plot(column, -1), Plot(column, 1), 7, chance)),
            ];
            new Paving(chart, 12, new SKSize(96, 46)).Lay(lanes, [.. Enumerable.Range(0, 9).Select(cell => Plot(cell % 3 - 1, cell / 3 - 1) + new SKPoint(0, 8))]);
        }
    }

    private static void DrawBridge(Chart chart, SKPoint at)
    {
        SKColor ink = chart.Colour(280, 0.14f, 0.14f), wood = chart.Colour(28, 0.50f, 0.24f), light = chart.Colour(44, 0.88f, 0.24f);
        var chance = Chart.Chance(9);
        chart.Oval(at + new SKPoint(0, 34), 46, 12, SKColors.Black.Fade(0.3f));
        Rail(-25);
        for (float x = -60; x <= 60; x += 12)
        {
            var (top, foot) = (at + new SKPoint(x, -26 + chance.Next(3)), at + new SKPoint(x, 25 + chance.Next(3)));
            var plank = wood.Mix(chance.Next(2) == 0 ? ink : light, 0.16f * chance.NextSingle());
            chart.Stroke([top, foot], ink, 13);
            chart.Stroke([top, foot], plank, 9.5f);
            chart.Stroke([top - new SKPoint(3, 0), foot - new SKPoint(3, 0)], plank.Mix(light, 0.35f), 2);
        }

        Rail(30);

        void Rail(float y)
        {
            SKPoint[] beam = [at + new SKPoint(-66, y - 12), at + new SKPoint(0, y - 17), at + new SKPoint(66, y - 12)];
            foreach (float x in (float[])[-62, -21, 21, 62])
            {
                SKPoint[] post = [at + new SKPoint(x, y), at + new SKPoint(x, y - 18)];
                chart.Stroke(post, ink, 10);
                chart.Stroke(post, wood, 6);
            }

            chart.Stroke(beam, ink, 8);
            chart.Stroke(beam, wood.Mix(light, 0.3f), 4.4f);
        }
    }

    /// <summary>Row by row from the top, so that nearer things cover those behind them.</summary>
    private static void DrawGrowth(Chart chart, SKRect[] yards, SKPoint[] ways)
    {
        var chance = Chart.Chance(5);
        var growth = new Growth(chart, Chart.Chance(6));
        for (float y = 0f; y < chart.Size.Height + Spacing; y += Spacing * 0.8f)
        {
            for (float x = 0f; x < chart.Size.Width; x += Spacing * 1.2f)
            {
                var at = new SKPoint(x + chance.NextSingle() * Spacing, y + chance.NextSingle() * Spacing * 0.6f);
                if (Array.Exists(yards, yard => SKRect.Inflate(yard, 44, 48).Contains(at))
                    || Array.Exists(ways, way => SKPoint.Distance(way, at) < 76))
                    continue;
                float frayed = at.Y + chance.Next(-50, 50);
                var terrain = frayed < yards[0].Top - 70 ? Terrain.Peaks
                    : frayed > yards[0].Bottom - 120 && at.X < yards[0].MidX ? Terrain.Fields
                    : Array.Exists(yards, yard => SKRect.Inflate(yard, 110, 90).Contains(at)) ? Terrain.Meadow
                    : Terrain.Forest;
                growth.Draw(terrain, at, density: 0.55f + 0.45f * MathF.Sin(at.X / 67) * MathF.Sin(at.Y / 49 + at.X / 190));
            }
        }
    }
}
