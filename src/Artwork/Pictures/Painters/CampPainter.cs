using Artwork.Pictures.Charts;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A walled yard of three by three plots with its gate to the right. At war a second one faces it across a river.</summary>
internal sealed class CampPainter(bool isAtWar) : Painter
{
    // The guild war's maps put their buildings on these plots.
    private const float CellWidth = 240, CampOffset = 540, Drop = 30;

    private const float GateWidth = 46, WallHeight = 30;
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
        var (gate, goal) =
            (new SKPoint(yards[0].Right - 20, middle.Y + 10), new SKPoint(isAtWar ? yards[1].Left + 20 : natural.Width, middle.Y + 10));
        SKPoint[] road = Chart.Winding(gate, goal, 4, Chart.Chance(2));

        DrawCountry(chart, yards);
        DrawRiver(chart, river);
        DrawGrowth(chart, yards, [.. river, .. road]);
        Array.ForEach(yards, yard => DrawYard(chart, yard));
        new Paving(chart, 22, SKSize.Empty).Lay([road], []);
        DrawBridge(chart, river.MinBy(point => MathF.Abs(point.Y - gate.Y)));
        foreach (var (side, yard) in yards.Index())
            DrawWall(chart, yard, gateX: side == 0 ? yard.Right : yard.Left, roofs: Tone.Find(side == 0 ? "blue" : "red")!);

        SKRect YardAt(float x) =>
            SKRect.Inflate(SKRect.Create(new SKPoint(x, middle.Y - 14), SKSize.Empty), CellWidth * 1.5f + 26, CellHeight * 1.5f + 26);
    }

    private static void DrawCountry(Chart chart, SKRect[] yards)
    {
        chart.Canvas.DrawColor(chart.GroundOf(Terrain.Forest));
        foreach (var (side, yard) in yards.Index())
            chart.Glow(new SKPoint(yard.MidX, yard.MidY), 900, chart.GroundOf(side == 0 ? Terrain.Meadow : Terrain.Hills));

        var chance = Chart.Chance(3);
        for (int i = 0; i < 1400; i++)
        {
            float width = 10 + 34 * chance.NextSingle();
            var at = new SKPoint(chance.NextSingle() * chart.Size.Width, chance.NextSingle() * chart.Size.Height);
            chart.Oval(at, width, width * 0.35f, (i % 2 == 0 ? SKColors.Black : SKColors.White).Fade(0.035f));
        }
    }

    private static void DrawRiver(Chart chart, SKPoint[] river)
    {
        chart.Stroke(river, chart.GroundOf(Terrain.Sands), 96);
        chart.Stroke(river, chart.Colour(215, 0.36f, 0.24f), 74);
        chart.Stroke(river, chart.Colour(205, 0.52f, 0.32f), 62);
        var chance = Chart.Chance(4);
        foreach (var point in river.Where((_, step) => step % 4 == 0))
        {
            var at = point + new SKPoint(chance.Next(-22, 14), 0);
            chart.Stroke([at, at + new SKPoint(5, 3), at + new SKPoint(11, 0)], chart.Colour(195, 0.85f, 0.12f).Fade(0.6f), 2);
        }
    }

    private static void DrawBridge(Chart chart, SKPoint at)
    {
        for (float x = -54f; x <= 54; x += 12)
            chart.Stroke([at + new SKPoint(x, -24), at + new SKPoint(x, 24)], chart.Colour(30, (x + 54) % 24 == 0 ? 0.46f : 0.53f, 0.26f), 12);
        foreach (float y in (float[])[-30, 28])
            chart.Stroke([at + new SKPoint(-62, y), at + new SKPoint(0, y - 7), at + new SKPoint(62, y)], chart.Colour(25, 0.28f, 0.2f), 6);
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

    private void DrawYard(Chart chart, SKRect yard)
    {
        var centre = new SKPoint(yard.MidX, yard.MidY + 14);
        using (var lawn = Brush.Solid(chart.Colour(92, 0.58f, 0.28f).Fade(0.7f)))
            chart.Canvas.DrawRect(yard, lawn);
        var chance = Chart.Chance(7);
        var growth = new Growth(chart, chance);
        for (int i = 0; i < 420; i++)
            growth.Draw(
                Terrain.Meadow, new SKPoint(yard.Left + chance.NextSingle() * yard.Width, yard.Top + chance.NextSingle() * yard.Height), density: 0);

        SKPoint[][] lanes =
        [
            .. Enumerable.Range(-1, 3).Select(row => Lane(Plot(-1, row), Plot(1, row))),
            .. Enumerable.Range(-1, 3).Select(column => Lane(Plot(column, -1), Plot(column, 1))),
            Lane(centre, new SKPoint(yard.MidX < chart.Size.Width / 2 + 1 ? yard.Right : yard.Left, centre.Y)),
        ];
        SKPoint[] plots = [.. Enumerable.Range(0, 9).Select(cell => Plot(cell % 3 - 1, cell / 3 - 1))];
        new Paving(chart, 12, new SKSize(96, 46)).Lay(lanes, [.. plots.Select(plot => plot + new SKPoint(0, 22))]);

        SKPoint Plot(int column, int row) => centre + new SKPoint(column * CellWidth, row * CellHeight);

        SKPoint[] Lane(SKPoint from, SKPoint to) => Chart.Winding(from + new SKPoint(0, 14), to + new SKPoint(0, 14), 7, chance);
    }

    private static void DrawWall(Chart chart, SKRect yard, float gateX, Tone roofs)
    {
        const float Step = 13, Tall = 134;
        using var turret = BuildingFigure.Picture("watchtower", Tall, roofs, chart.Canvas);
        float gateY = yard.MidY + 22;
        var chance = Chart.Chance(8);
        for (float x = yard.Left; x <= yard.Right; x += Step)
            Stake(new SKPoint(x, yard.Top));
        foreach (float x in (float[])[yard.Left, yard.Right])
        {
            Turret(new SKPoint(x, yard.Top + 6));
            for (float y = yard.Top + 24; y <= yard.Bottom; y += Step * 0.8f)
            {
                if (x != gateX || MathF.Abs(y - gateY - 12) > GateWidth)
                    Stake(new SKPoint(x + chance.Next(-2, 3), y));
            }
        }

        Turret(new SKPoint(gateX, gateY - GateWidth + 14));
        Turret(new SKPoint(gateX, gateY + GateWidth + 52));
        for (float x = yard.Left; x <= yard.Right; x += Step)
            Stake(new SKPoint(x, yard.Bottom));
        Turret(new SKPoint(yard.Left, yard.Bottom + 6));
        Turret(new SKPoint(yard.Right, yard.Bottom + 6));

        void Stake(SKPoint foot)
        {
            float height = WallHeight + chance.Next(8);
            Inked(
                chart.Colour(30, 0.42f + chance.NextSingle() * 0.12f, 0.24f), foot, (-6, 0), (-6, 8 - height), (0, -height), (6, 8 - height), (6, 0));
        }

        void Turret(SKPoint foot)
        {
            chart.Oval(foot + new SKPoint(8, 0), 30, 9, SKColors.Black.Fade(0.22f));
            chart.Canvas.DrawImage(turret, SKRect.Create(foot.X - Tall / 2, foot.Y + 4 - Tall * 0.95f, Tall, Tall), new SKSamplingOptions(SKFilterMode.Linear));
        }

        void Inked(SKColor colour, SKPoint foot, params (float X, float Y)[] corners)
        {
            using var shape = Polygon.Of([.. corners.Select(corner => foot + new SKPoint(corner.X, corner.Y))]);
            chart.Fill(shape, colour);
            chart.Stroke(shape, chart.Colour(280, 0.18f, 0.12f), 1.8f);
        }
    }
}
