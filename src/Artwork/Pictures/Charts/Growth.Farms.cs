using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>What people have planted, built and put out to graze.</summary>
internal partial class Growth
{
    private const float FieldWidth = 26;

    /// <summary>From one field to the next, along its furrows and across them.</summary>
    private static readonly SKPoint NextAlong = new(FieldWidth * 2.16f, FieldWidth * 0.65f), NextAcross = new(-FieldWidth * 1.3f, FieldWidth * 0.91f);

    private readonly HashSet<SKPoint> fields = [];

    /// <summary>Where nothing grows that would hide what is there.</summary>
    private readonly List<SKRect> yards = [];

    public void KeepFree(SKRect yard) => yards.Add(yard);

    private bool IsInYard(SKPoint at, float reach = 0) => yards.Exists(yard => SKRect.Inflate(yard, reach, reach).Contains(at));

    /// <summary>Fields lie side by side with paths between them, so one begins only close to its place.</summary>
    private static SKPoint? FieldNear(SKPoint at)
    {
        const float Reach = 18;
        float area = NextAlong.X * NextAcross.Y - NextAlong.Y * NextAcross.X;
        float
            column = MathF.Round((at.X * NextAcross.Y - at.Y * NextAcross.X) / area),
            row = MathF.Round((NextAlong.X * at.Y - NextAlong.Y * at.X) / area);
        var place = new SKPoint(column * NextAlong.X + row * NextAcross.X, column * NextAlong.Y + row * NextAcross.Y);
        return SKPoint.Distance(place, at) < Reach ? place : null;
    }

    private void Field(SKPoint at, SKColor crop)
    {
        var (along, across) = (new SKPoint(FieldWidth, FieldWidth * 0.3f), new SKPoint(-FieldWidth * 0.6f, FieldWidth * 0.42f));
        float rise = Over(at - along).Y - Over(at + along).Y + 2 * along.Y;
        var light = rise > 0 ? crop.Mix(SKColors.White, MathF.Min(0.3f, rise * 0.03f)) : crop.Mix(Shaded(crop), MathF.Min(0.5f, -rise * 0.05f));
        using (var edge = Polygon.Of([.. Furrow(-1), .. Furrow(1).Reverse()]))
        {
            chart.Fill(edge, light.Fade(0.86f));
            chart.Stroke(edge, Ink(crop).Fade(0.7f), 1.6f);
        }

        for (int furrow = -2; furrow <= 2; furrow++)
            chart.Stroke(Furrow(furrow / 2.6f), Shaded(crop).Fade(0.5f), 1.3f);

        SKPoint[] Furrow(float aside) => [.. Enumerable.Range(-2, 5).Select(
            step => Over(at + new SKPoint(along.X * step / 2 + across.X * aside, along.Y * step / 2 + across.Y * aside)))];

        // Neighbours lie on the same hills.
        static SKPoint Over(SKPoint point) => point + new SKPoint(0, 13 * Billows.Drift(point.X / 95, point.Y / 80));
    }

    public void Draw(Hamlet hamlet)
    {
        var (roof, other) = RoofsOf(hamlet);
        var back = hamlet.Yards.First().At;
        Tree(back + new SKPoint(24, -9), 11, chart.Colour(112, 0.50f, 0.42f));
        Tree(back + new SKPoint(-28, -5), 9, chart.Colour(80, 0.54f, 0.42f));
        foreach (var (what, at) in hamlet.Yards)
        {
            switch (what)
            {
                case Yard.Well:
                    Well(at);
                    break;
                case Yard.Cottage:
                    Cottage(at, 13 + 3 * chance.NextSingle(), Plaster, chance.Next(3) == 0 ? other : roof);
                    break;
                case Yard.Chapel:
                    Chapel(at, roof);
                    break;
                case Yard.Barn:
                    Cottage(at, 23, chart.Colour(12, 0.46f, 0.32f), other);
                    break;
                case Yard.Haystack:
                    Haystack(at, 9 + 2 * chance.NextSingle());
                    break;
                case Yard.Garden:
                    Field(at, chart.Colour(90, 0.62f, 0.34f));
                    Field(at + NextAlong, chart.Colour(50, 0.66f, 0.34f));
                    break;
                case Yard.Orchard:
                    for (int i = 0; i < 6; i++)
                        Tree(at + new SKPoint(i % 3 * 19 - 19 - i / 3 * 6, i / 3 * 17 - 5), 7, chart.Colour(i % 4 == 1 ? 24 : 96, 0.54f, 0.42f));
                    break;
                case Yard.Paddock:
                    Paddock(at);
                    break;
            }
        }
    }

    private SKColor Plaster => chart.IsGloomy ? Colours.Of(235, 0.66f, 0.06f) : chart.Colour(52, 0.88f, 0.12f);

    /// <summary>Most houses have the first: straw, slate, reed or tiles.</summary>
    private (SKColor Roof, SKColor Other) RoofsOf(Hamlet hamlet)
    {
        SKColor
            straw = Roof(44, 0.62f, 0.4f), tiles = Roof(16, 0.56f, 0.42f), slate = Roof(222, 0.52f, 0.16f), reed = Roof(34, 0.48f, 0.24f);
        return (hamlet.Number % 5) switch
        {
            0 => (straw, tiles),
            1 => (slate, reed),
            2 => (reed, straw),
            3 => (tiles, slate),
            _ => (straw, reed),
        };

        SKColor Roof(float hue, float lightness, float strength) =>
            chart.IsGloomy ? Colours.Of(250, lightness * 0.6f, 0.12f) : chart.Colour(hue, lightness, strength);
    }

    private void Well(SKPoint at)
    {
        SKColor stone = chart.Colour(40, 0.74f, 0.06f), roof = chart.Colour(18, 0.52f, 0.36f);
        foreach (float side in (ReadOnlySpan<float>)[-5, 5])
            chart.Stroke([at + new SKPoint(side, -3), at + new SKPoint(side, -16)], Ink(stone), 2.4f);
        chart.Oval(at, 8.6f, 5.4f, Ink(stone));
        chart.Oval(at - new SKPoint(0, 0.4f), 6.8f, 3.8f, stone);
        chart.Oval(at - new SKPoint(0, 1.6f), 4.6f, 1.9f, Ink(stone));
        SKPoint[] gable = [at + new SKPoint(-9, -14), at + new SKPoint(0, -22), at + new SKPoint(9, -14)];
        using (var edge = Polygon.Of(gable))
            chart.Stroke(edge, Ink(roof), 3);
        Face(roof, gable);
    }

    /// <summary>A house with a lit window.</summary>
    private void Cottage(SKPoint at, float half, SKColor wall, SKColor thatch)
    {
        Shadow(at, half * 1.3f);
        var wood = chart.Colour(28, 0.38f, 0.2f);
        using (var edge = Polygon.Of(At(-1, 0), At(1.1f, 0), At(1.3f, -0.7f), At(0.7f, -1.75f), At(-0.5f, -1.75f), At(-1.25f, -0.75f)))
            chart.Stroke(edge, Ink(thatch), 3.4f);
        Face(wall, At(-1, 0), At(0.1f, 0), At(0.1f, -0.8f), At(-0.5f, -1.6f), At(-1, -0.8f));
        Face(Shaded(wall), At(0.1f, 0), At(1.1f, 0), At(1.1f, -0.8f), At(0.1f, -0.8f));
        Face(thatch, At(-0.5f, -1.75f), At(0.7f, -1.75f), At(1.3f, -0.7f), At(0.2f, -0.7f));
        Face(thatch.Mix(SKColors.White, 0.25f), At(-0.5f, -1.75f), At(-0.3f, -1.75f), At(-1.1f, -0.7f), At(-1.25f, -0.75f));
        Face(wood, At(-0.65f, 0), At(-0.25f, 0), At(-0.25f, -0.6f), At(-0.65f, -0.6f));
        var lamp = chart.IsGloomy ? Colours.Of(4, 0.66f, 0.7f) : Colours.Of(56, 0.90f, 0.4f);
        Face(lamp, At(0.45f, -0.2f), At(0.8f, -0.2f), At(0.8f, -0.52f), At(0.45f, -0.52f));

        SKPoint At(float across, float up) => at + new SKPoint(half * across, half * up);
    }

    /// <summary>A tower with a spire before a long nave.</summary>
    private void Chapel(SKPoint at, SKColor roof)
    {
        const float Half = 8, High = 30;
        Cottage(at + new SKPoint(13, 0), 18, Plaster, roof);
        SKPoint foot = at - new SKPoint(10, -2), eaves = foot - new SKPoint(0, High), top = eaves - new SKPoint(0, 24);
        using (var edge = Polygon.Of(
            foot - new SKPoint(Half, 0), foot + new SKPoint(Half, 0), eaves + new SKPoint(Half + 2, 0), top, eaves - new SKPoint(Half + 2, 0)))
            chart.Stroke(edge, Ink(roof), 3.4f);
        Face(Plaster, foot - new SKPoint(Half, 0), foot + new SKPoint(1, 0), eaves + new SKPoint(1, 0), eaves - new SKPoint(Half, 0));
        Face(Shaded(Plaster), foot + new SKPoint(1, 0), foot + new SKPoint(Half, 0), eaves + new SKPoint(Half, 0), eaves + new SKPoint(1, 0));
        Face(roof.Mix(SKColors.White, 0.15f), top, eaves + new SKPoint(1, 1), eaves - new SKPoint(Half + 2, 0));
        Face(Shaded(roof), top, eaves + new SKPoint(Half + 2, 0), eaves + new SKPoint(1, 1));
        chart.Oval(eaves + new SKPoint(-3.4f, 9), 2.2f, 3.6f, Ink(Plaster));
        chart.Stroke([foot - new SKPoint(3.4f, 1), foot - new SKPoint(3.4f, 7)], Ink(Plaster), 4.4f);
        chart.Oval(top, 2, 2, chart.Colour(46, 0.80f, 0.5f));
    }

    private void Haystack(SKPoint at, float half)
    {
        Shadow(at, half * 1.2f);
        var straw = chart.Colour(48, 0.70f, 0.42f);
        using SKPath
            heap = Curves.Closed(At(-1, 0), At(-0.8f, -0.9f), At(0, -1.8f), At(0.8f, -0.9f), At(1, 0), At(0, 0.25f)),
            lit = Curves.Closed(At(-0.8f, -0.1f), At(-0.65f, -0.85f), At(-0.05f, -1.6f), At(0.05f, -0.8f), At(-0.1f, 0));
        chart.Stroke(heap, Ink(straw), 3.2f);
        chart.Fill(heap, straw.Mix(Shaded(straw), 0.5f));
        chart.Fill(lit, straw);

        SKPoint At(float across, float down) => at + new SKPoint(half * across, half * down);
    }

    /// <summary>A flock behind a fence.</summary>
    private void Paddock(SKPoint at)
    {
        var half = new SKSize(41, 18);
        chart.Oval(at, half.Width, half.Height, chart.Colour(76, 0.68f, 0.34f).Fade(0.5f));
        SKPoint[] posts = [.. Chart.Rim(at, half)];
        SKColor wood = chart.Colour(30, 0.62f, 0.26f), ink = Ink(wood);
        Fence(posts[12..], posts[0]);
        Flock(at - new SKPoint(0, 6));
        Fence(posts[..12], posts[12]);

        void Fence(SKPoint[] row, SKPoint end)
        {
            SKPoint[] rail = [.. row.Append(end).Select(post => post - new SKPoint(0, 5))];
            chart.Stroke(rail, ink, 4);
            chart.Stroke(rail, wood, 2);
            foreach (var post in row.Where((_, i) => i % 2 == 0))
            {
                chart.Stroke([post + new SKPoint(0, 1), post - new SKPoint(0, 9)], ink, 4.4f);
                chart.Stroke([post, post - new SKPoint(0, 8)], wood, 2.2f);
            }
        }
    }

    /// <summary>Three sheep.</summary>
    private void Flock(SKPoint at)
    {
        SKColor wool = chart.Colour(60, 0.95f, 0.04f), ink = Ink(wool);
        for (int i = 0; i < 3; i++)
        {
            var sheep = at + new SKPoint(i * 17 - 17, i % 2 * 10 + chance.Next(3));
            int way = chance.Next(2) * 2 - 1;
            Shadow(sheep + new SKPoint(0, 6), 7);
            foreach (float leg in (ReadOnlySpan<float>)[-3, 3])
                chart.Stroke([sheep + new SKPoint(leg, 0), sheep + new SKPoint(leg, 6.5f)], ink, 2);
            chart.Oval(sheep, 7.4f, 5.6f, ink);
            chart.Oval(sheep - new SKPoint(0, 0.6f), 5.9f, 4.2f, wool);
            chart.Oval(sheep + new SKPoint(way * 7, -1.5f), 3, 3.4f, ink);
        }
    }
}
