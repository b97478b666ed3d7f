using Artwork.Pictures.Charts;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A walled yard of three by three plots with its gate to the right. At war a second one faces it across a river.</summary>
internal sealed class CampPainter(bool isAtWar) : Painter
{
    // The guild war's maps put their buildings on these plots.
    private const float CellWidth = 240, CampOffset = 540, Drop = 30;

    private const float GateHalf = 36, WallHeight = 26, WalkWidth = 14, Lean = 15, Course = 8;

    /// <summary>The height of a scene whose lines are as thick as those on a chart.</summary>
    private const float LineHeight = 640;

    private const float Spacing = 30;

    private static readonly SKSize PlotSize = new(92, 42);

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
        var river = Chart.Winding(new SKPoint(riverX + 20, -20), new SKPoint(riverX - 20, natural.Height + 20), 16, Chart.Chance(1));
        SKPoint[] ends = [.. yards.Select((yard, side) => new SKPoint(yard.MidX + (side == 0 ? CellWidth : -CellWidth), middle.Y + 22))];
        var road = Chart.Winding(ends[0], isAtWar ? ends[1] : new SKPoint(natural.Width, ends[0].Y), 4, Chart.Chance(2));

        DrawCountry(chart, yards);
        DrawRiver(chart, river);
        DrawGrowth(chart, yards, [.. river, .. road]);
        Array.ForEach(yards, yard => DrawYard(chart, yard));
        new Paving(chart, 18, PlotSize).Lay([road], ends);
        DrawBridge(chart, river.MinBy(point => MathF.Abs(point.Y - ends[0].Y)));
        foreach (var (side, yard) in yards.Index())
            DrawWall(chart, yard, gateX: side == 0 ? yard.Right : yard.Left, roofs: Tone.Find(side == 0 ? "blue" : "red")!);

        SKRect YardAt(float x) =>
            SKRect.Inflate(SKRect.Create(new SKPoint(x, middle.Y - 14), SKSize.Empty), CellWidth * 1.5f + 26, CellHeight * 1.5f + 26);
    }

    private static void DrawCountry(Chart chart, SKRect[] yards)
    {
        chart.DrawSoftly(canvas =>
        {
            canvas.DrawColor(chart.GroundOf(Terrain.Forest));
            foreach (var (side, yard) in yards.Index())
                Chart.Glow(canvas, new SKPoint(yard.MidX, yard.MidY), 900, chart.GroundOf(side == 0 ? Terrain.Meadow : Terrain.Hills));
            Hills.Draw(chart, canvas);
        });
    }

    private static void DrawRiver(Chart chart, SKPoint[] river)
    {
        chart.Stroke(river, chart.GroundOf(Terrain.Sands).Fade(0.35f), 118);
        chart.Stroke(river, chart.GroundOf(Terrain.Sands), 92);
        chart.Stroke(river, chart.Colour(265, 0.20f, 0.16f), 78);
        chart.Stroke(river, chart.Colour(215, 0.36f, 0.24f), 74);
        chart.Stroke(river, chart.Colour(205, 0.52f, 0.32f), 62);
        var chance = Chart.Chance(4);
        foreach (var point in river.Where((_, step) => step % 4 == 0))
        {
            var at = point + new SKPoint(chance.Next(-22, 14), 0);
            chart.Stroke([at, at + new SKPoint(5, 3), at + new SKPoint(11, 0)], chart.Colour(195, 0.85f, 0.12f).Fade(0.6f), 2);
        }

        using var marks = Bristles.OverGround();
        chart.Canvas.DrawRect(SKRect.Create(chart.Size), marks);
    }

    private static void DrawBridge(Chart chart, SKPoint at)
    {
        var ink = chart.Colour(280, 0.14f, 0.2f);
        foreach (float y in (ReadOnlySpan<float>)[-30, 28])
        {
            for (float x = -54f; y < 0 && x <= 54; x += 12)
            {
                SKPoint upper = at + new SKPoint(x, -28 - Arch(x)), lower = at + new SKPoint(x, 24 - Arch(x));
                chart.Stroke([upper, lower], ink, 12);
                chart.Stroke([upper, lower], chart.Colour(28, 0.44f + 0.10f * MathF.Sin(x * 2.3f), 0.26f), 9.5f);
                chart.Stroke([upper - new SKPoint(3, 0), lower - new SKPoint(3, 0)], chart.Colour(36, 0.68f, 0.26f).Fade(0.5f), 1.4f);
            }

            SKPoint[] rail = [.. Enumerable.Range(-6, 13).Select(step => at + new SKPoint(step * 11, y - 8 - Arch(step * 11)))];
            foreach (float x in (ReadOnlySpan<float>)[-62, -31, 0, 31, 62])
                chart.Stroke([at + new SKPoint(x, y - 12 - Arch(x)), at + new SKPoint(x, y + 3 - Arch(x))], ink, 8);
            chart.Stroke(rail, ink, 9);
            chart.Stroke(rail, chart.Colour(28, 0.48f, 0.28f), 6);
            chart.Stroke([.. rail.Select(point => point - new SKPoint(0, 1.6f))], chart.Colour(38, 0.74f, 0.3f), 1.6f);
        }

        static float Arch(float x) => 8 * MathF.Cos(x / 42);
    }

    /// <summary>Row by row from the top, so that nearer things cover those behind them.</summary>
    private static void DrawGrowth(Chart chart, SKRect[] yards, SKPoint[] ways)
    {
        var chance = Chart.Chance(5);
        using var growth = new Growth(chart, Chart.Chance(6));
        for (float y = 0f; y < chart.Size.Height + Spacing; y += Spacing * 0.8f)
        {
            for (float x = 0f; x < chart.Size.Width; x += Spacing * 1.2f)
            {
                var at = new SKPoint(x + chance.NextSingle() * Spacing, y + chance.NextSingle() * Spacing * 0.6f);
                if (Array.Exists(yards, yard => SKRect.Inflate(yard, 44, 48).Contains(at)))
                    continue;
                float toWay = ways.Min(way => SKPoint.Distance(way, at));
                if (toWay < 76)
                    continue;
                float frayed = at.Y + chance.Next(-50, 50);
                var terrain = frayed < yards[0].Top - 70 ? Terrain.Peaks
                    : frayed > yards[0].Bottom - 120 && at.X < yards[0].MidX ? Terrain.Fields
                    : Array.Exists(yards, yard => SKRect.Inflate(yard, 110, 90).Contains(at)) ? Terrain.Meadow
                    : Terrain.Forest;
                growth.Draw(
                    terrain, at, density: 0.55f + 0.45f * MathF.Sin(at.X / 67) * MathF.Sin(at.Y / 49 + at.X / 190), room: MathF.Min(80, toWay - 50));
            }
        }
    }

    private void DrawYard(Chart chart, SKRect yard)
    {
        var centre = new SKPoint(yard.MidX, yard.MidY + 14);
        using (var lawn = Brush.Solid(chart.Colour(92, 0.58f, 0.28f).Fade(0.4f)))
            chart.Canvas.DrawRect(yard, lawn);
        var chance = Chart.Chance(7);
        using var growth = new Growth(chart, chance);
        for (int i = 0; i < 130; i++)
        {
            var at = new SKPoint(yard.Left + chance.NextSingle() * yard.Width, yard.Top + chance.NextSingle() * yard.Height);
            growth.Tuft(at, 5 + 4 * chance.NextSingle(), chart.Colour(110, 0.47f, 0.34f));
        }

        SKPoint[][] lanes =
        [
            .. Enumerable.Range(-1, 3).Select(row => Lane(Plot(-1, row), Plot(1, row))),
            .. Enumerable.Range(-1, 3).Select(column => Lane(Plot(column, -1), Plot(column, 1))),
        ];
        SKPoint[] places = [.. Enumerable.Range(0, 9).Select(cell => Plot(cell % 3 - 1, cell / 3 - 1))];
        new Paving(chart, 9, PlotSize).Lay(lanes, [.. places.Select(place => place + new SKPoint(0, 22))]);

        SKPoint Plot(int column, int row) => centre + new SKPoint(column * CellWidth, row * CellHeight);

        SKPoint[] Lane(SKPoint from, SKPoint to) => Chart.Winding(from + new SKPoint(0, 14), to + new SKPoint(0, 14), 7, chance);
    }

    /// <summary>
    /// Seen from the south and above, opposite the yard's middle: walls across show their front, those at its sides their inner face. The nearest
    /// come last.
    /// </summary>
    private static void DrawWall(Chart chart, SKRect yard, float gateX, Tone roofs)
    {
        // The nearer wall leaves the plots behind it free.
        float gate = yard.MidY + 24, bottom = yard.Bottom + 14;
        var scene = new Scene(chart.Canvas, new SKSize(chart.Size.Width, LineHeight), Mood.Of(250), 0);
        var stone = new Masonry(
            scene, Chart.Chance(8), chart.Colour(262, 0.32f, 0.14f), chart.Colour(268, 0.56f, 0.07f), chart.Colour(42, 0.86f, 0.16f));
        const float CornerSide = 144, GateSide = 88;
        using SKImage
            corner = BuildingFigure.Picture("watchtower", CornerSide, roofs, chart.Canvas),
            gatepost = BuildingFigure.Picture("stone-tower", GateSide, roofs, chart.Canvas);

        Across(yard.Top);
        Tower(corner, CornerSide, yard.Left, yard.Top);
        Tower(corner, CornerSide, yard.Right, yard.Top);
        foreach (float x in (ReadOnlySpan<float>)[yard.Left, yard.Right])
        {
            if (x != gateX)
            {
                Along(x, yard.Top + WallHeight + 8, bottom);
                continue;
            }

            Along(x, yard.Top + WallHeight + 8, gate - GateHalf);
            Tower(gatepost, GateSide, x, gate - GateHalf);
            Along(x, gate + GateHalf + 70, bottom);
            Tower(gatepost, GateSide, x, gate + GateHalf + 70);
        }

        Across(bottom);
        Tower(corner, CornerSide, yard.Left, bottom);
        Tower(corner, CornerSide, yard.Right, bottom);

        void Across(float foot)
        {
            using (var shade = Brush.Down(foot - 2, foot + 16, SKColors.Black.Fade(0.34f), SKColors.Black.Fade(0)))
                chart.Canvas.DrawRect(yard.Left, foot - 2, yard.Width, 18, shade);
            var walk = new SKRect(yard.Left, foot - WallHeight - WalkWidth, yard.Right, foot - WallHeight);
            scene.Ink(Polygon.Of(walk), stone.Joint);
            stone.Lay((along, down) => new(walk.Left + along, walk.Top + down), walk.Width, WalkWidth, WalkWidth / 2, (_, _) => 0.62f, 1.4f);
            CastleParts.Curtain(stone, new SKRect(yard.Left, foot - WallHeight, yard.Right, foot), Course);
        }

        void Along(float x, float top, float bottom)
        {
            int inwards = x < yard.MidX ? 1 : -1;
            float edge = x + inwards * WalkWidth / 2, foot = MathF.Max(edge + inwards * Lean, x + WalkWidth / 2);
            using (var shade = Brush.Linear(new(foot, 0), new(foot + 26, 0), SKColors.Black.Fade(0.32f), SKColors.Black.Fade(0)))
                chart.Canvas.DrawRect(foot, top, 26, bottom - top, shade);
            scene.Ink(Polygon.Of([Face(0, 0), Face(0, WallHeight), Face(bottom - top, WallHeight), Face(bottom - top, 0)]), stone.Joint);
            stone.Lay(Face, bottom - top, WallHeight, Course, (_, down) => (inwards > 0 ? 0.4f : 0.5f) - 0.2f * down / WallHeight);

            var walk = new SKRect(x - WalkWidth / 2, top - WallHeight, x + WalkWidth / 2, bottom - WallHeight);
            scene.Ink(Polygon.Of(walk), stone.Joint);
            stone.Lay((along, down) => new(walk.Left + down, walk.Top + along), walk.Height, WalkWidth, WalkWidth / 2, (_, _) => 0.62f, 1.4f);
            float outside = x - inwards * WalkWidth / 2;
            for (float y = walk.Top + Course; y < walk.Bottom; y += Course * 2.5f)
            {
                scene.Ink(Polygon.Of(new SKRect(outside - 4, y - Course * 1.4f, outside + 4, y + 4)), stone.Body.Mix(stone.Shade, 0.35f));
                using var cap = Brush.Solid(stone.Body.Mix(stone.Lit, 0.55f));
                chart.Canvas.DrawRect(outside - 4, y - Course * 1.4f, 8, Course, cap);
            }

            SKPoint Face(float along, float down) => new(edge + inwards * Lean * down / WallHeight, top - WallHeight + along + down);
        }

        void Tower(SKImage tower, float side, float x, float foot)
        {
            chart.Oval(new SKPoint(x + 14, foot + 2), 38, 11, SKColors.Black.Fade(0.28f));
            chart.Canvas.DrawImage(
                tower, SKRect.Create(x - side / 2, foot + 6 - side * 0.95f, side, side), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }
}
