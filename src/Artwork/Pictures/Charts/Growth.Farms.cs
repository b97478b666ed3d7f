using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>What people have planted, built and put out to graze.</summary>
internal sealed partial class Growth
{
    private const float FieldWidth = 26;

    /// <summary>From one field to the next, along its furrows and across them.</summary>
    private static readonly SKPoint nextAlong = new(FieldWidth * 2.16f, FieldWidth * 0.65f), nextAcross = new(-FieldWidth * 1.3f, FieldWidth * 0.91f);

    private readonly HashSet<SKPoint> fields = [];

    /// <summary>Where nothing grows that would hide what is there.</summary>
    private readonly List<SKRect> yards = [];

    public void KeepFree(SKRect yard) => yards.Add(yard);

    private bool IsInYard(SKPoint at, float reach = 0) => yards.Exists(yard => SKRect.Inflate(yard, reach, reach).Contains(at));

    /// <summary>Fields lie side by side with paths between them, so one begins only close to its place.</summary>
    private static SKPoint? FieldNear(SKPoint at)
    {
        const float Reach = 18;
        float area = nextAlong.X * nextAcross.Y - nextAlong.Y * nextAcross.X;
        float
            column = MathF.Round((at.X * nextAcross.Y - at.Y * nextAcross.X) / area),
            row = MathF.Round((nextAlong.X * at.Y - nextAlong.Y * at.X) / area);
        var place = new SKPoint(column * nextAlong.X + row * nextAcross.X, column * nextAlong.Y + row * nextAcross.Y);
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
        var houses = hamlet.Houses.ToList();
        Tree(houses[0] + new SKPoint(20, -9), 11, chart.Colour(112, 0.50f, 0.42f));
        Tree(houses[0] + new SKPoint(-24, -5), 9, chart.Colour(80, 0.54f, 0.42f));
        foreach (var house in houses.Where(house => house.Y < hamlet.Green.Y))
            Cottage(house, 13 + 3 * chance.NextSingle());
        Well(hamlet.Green + new SKPoint(0, 2));
        Paddock(hamlet.Paddock);
        foreach (var house in houses.Where(house => house.Y >= hamlet.Green.Y))
            Cottage(house, 14 + 2 * chance.NextSingle());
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

    /// <summary>A thatched house with a lit window.</summary>
    private void Cottage(SKPoint at, float half)
    {
        Shadow(at, half * 1.3f);
        SKColor wall = chart.IsGloomy ? Colours.Of(235, 0.66f, 0.06f) : chart.Colour(52, 0.88f, 0.12f), wood = chart.Colour(28, 0.38f, 0.2f);
        SKColor thatch = chart.IsGloomy ? Colours.Of(250, 0.34f, 0.12f) : chart.Colour(chance.Next(3) == 0 ? 22 : 44, 0.62f, 0.4f);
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
