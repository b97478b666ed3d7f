using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>The small things that cover the world map: trees, peaks, reeds and the like, each standing on a point.</summary>
/// <param name="ways">Mountains in front of these stay so low that they hide none.</param>
internal sealed partial class Growth(Chart chart, Random chance, params SKPoint[] ways) : IDisposable
{
    /// <summary>Woods have thousands of them, so each colour is painted only once.</summary>
    private readonly Dictionary<SKColor, SKImage> pines = [];

    private readonly List<SKPoint> ponds = [];

    /// <summary>Draws one thing that fits the terrain, or leaves the spot bare.</summary>
    /// <param name="density">From 0 to 1, so that woods and ranges have clearings between them.</param>
    /// <param name="room">How high and how wide to either side a mountain may be here.</param>
    public void Draw(Terrain terrain, SKPoint at, float density, float room = 80)
    {
        var (lot, size) = (chance.NextSingle(), 0.8f + 0.5f * chance.NextSingle());
        if (IsInYard(at) || IsAnyBeside(ponds, at, new(38, 16)))
            return;
        float shade = MathF.Round(lot * 5) / 5;
        switch (terrain)
        {
            case Terrain.Peaks when IsOnRange(at, room):
                Mountain(
                    at, MathF.Min(room, 44 + 78 * density * size), chart.Colour(222 + 40 * lot, 0.60f, 0.10f), cap: chart.Colour(210, 0.97f, 0.03f));
                break;
            case Terrain.Embers when IsOnRange(at, room):
                Mountain(at, MathF.Min(room, 62 * size), chart.Colour(350, 0.38f, 0.14f), cap: lot < 0.4f ? Colours.Of(26, 0.74f, 0.6f) : null);
                break;
            case Terrain.Hills when IsOnRange(at, room):
                Mountain(at, MathF.Min(room, 30 + 34 * density * size), chart.Colour(40, 0.58f, 0.14f), cap: null);
                break;
            case Terrain.Forest when lot < 0.25f + density:
                Grove(at, 34 * size, chart.Colour(150, 0.40f + shade * 0.08f, 0.28f));
                break;
            case Terrain.Peaks or Terrain.Hills when lot < 0.05f + 0.3f * density:
                Pine(at, 34 * size, chart.Colour(150, 0.40f + shade * 0.08f, 0.28f));
                break;
            case Terrain.Glasswood when lot < 0.25f:
                Crystal(at, 34 * size, chart.Colour(lot < 0.1f ? 290 : 190, 0.84f, 0.3f));
                break;
            case Terrain.Glasswood when lot < 0.5f + density:
                Grove(at, 36 * size, chart.Colour(182, 0.56f + shade * 0.12f, 0.32f));
                break;
            case Terrain.Moor when lot < 0.22f && !IsAnyBeside(ponds, at, new(66, 26)) && !IsAnyBeside(ways, at, new(50, 26)):
                ponds.Add(at);
                Pond(at, 24 * size);
                break;
            case Terrain.Moor when lot < 0.8f:
                Tuft(at, 15 * size, chart.Colour(80, 0.62f, 0.24f));
                break;
            case Terrain.Fields when FieldNear(at) is { } field && !IsInYard(field, FieldWidth)
                && !IsAnyBeside(ways, field, new(FieldWidth * 1.5f, FieldWidth * 0.8f)) && fields.Add(field):
                Field(field, chart.Colour(lot < 0.4f ? 50 : lot < 0.6f ? 42 : 82, 0.76f - lot * 0.14f, 0.32f));
                break;
            case Terrain.Sands when lot < 0.2f:
                Dune(at, 32 * size);
                break;
            case Terrain.Sands when lot is > 0.2f and < 0.26f:
                Palm(at, 34 * size);
                break;
            case Terrain.Meadow or Terrain.River when lot > 0.985f && !chart.IsGloomy && !IsInYard(at, 160) && !IsAnyBeside(ways, at, new(50, 30)):
                KeepFree(SKRect.Create(at.X - 34, at.Y - 14, 68, 52));
                Flock(at);
                break;
            case Terrain.Meadow or Terrain.River or Terrain.Coast when lot < (density - 0.62f) * 2.4f:
                Tree(at, 12 * size, chart.Colour(lot < 0.06f ? 40 : 112, 0.50f, 0.42f));
                break;
            case Terrain.Coast when lot > 0.75f:
                Tuft(at, 12 * size, chart.Colour(66, 0.62f, 0.28f));
                break;
            case Terrain.Meadow or Terrain.River or Terrain.Hills when lot > 0.7f:
                Tuft(at, 7 * size, chart.Colour(110, 0.47f, 0.34f));
                break;
        }
    }

    public void Dispose()
    {
        foreach (var pine in pines.Values)
            pine.Dispose();
    }

    /// <summary>Three blades of grass or reed.</summary>
    public void Tuft(SKPoint at, float height, SKColor colour)
    {
        for (int blade = -1; blade <= 1; blade++)
            chart.Stroke([at + new SKPoint(blade * 2, 0), at + new SKPoint(blade * height * 0.45f, -height + Math.Abs(blade) * 2)], colour, 1.6f);
    }

    private static bool IsAnyBeside(IEnumerable<SKPoint> points, SKPoint at, SKSize room) =>
        points.Any(point => MathF.Abs(point.X - at.X) < room.Width && MathF.Abs(point.Y - at.Y) < room.Height);

    /// <summary>Mountains stand side by side in ranges with valleys between them, and not where only crumbs would fit.</summary>
    private static bool IsOnRange(SKPoint at, float room)
    {
        const float Apart = 88, Deep = 24, Least = 33;
        float across = at.Y + 0.2f * at.X + 60 * Billows.Drift(at.X / 190, at.Y / 190);
        return room > Least && across - MathF.Floor(across / Apart) * Apart < Deep;
    }

    private static SKColor Shaded(SKColor colour) => colour.Mix(Colours.Of(260, 0.16f, 0.2f), 0.42f);

    /// <summary>Of the lines around things, as around all figures.</summary>
    private static SKColor Ink(SKColor colour) => colour.Mix(Colours.Of(280, 0.14f, 0.2f), 0.78f);

    private void Shadow(SKPoint at, float width) => chart.Oval(at + new SKPoint(width * 0.3f, 0), width, width * 0.3f, SKColors.Black.Fade(0.2f));

    private void Face(SKColor colour, params SKPoint[] corners)
    {
        using var face = Polygon.Of(corners);
        chart.Fill(face, colour);
    }

    private void Tree(SKPoint at, float radius, SKColor leaves)
    {
        Shadow(at, radius);
        if (chart.IsGloomy)
        {
            DeadTree(at, radius * 2.6f);
            return;
        }

        var crown = at - new SKPoint(0, radius * 1.3f);
        chart.Stroke([at, crown], Ink(leaves), 5);
        chart.Stroke([at, crown], chart.Colour(28, 0.38f, 0.2f), 2.6f);
        float turn = chance.NextSingle();
        using (var edge = Leaves(crown, radius * 1.16f, turn))
            chart.Fill(edge, Ink(leaves));
        using (var dark = Leaves(crown, radius, turn))
            chart.Fill(dark, Shaded(leaves));
        using (var body = Leaves(crown - new SKPoint(radius * 0.16f, radius * 0.20f), radius * 0.76f, turn + 0.4f))
            chart.Fill(body, leaves);
        using var lit = Leaves(crown - new SKPoint(radius * 0.34f, radius * 0.42f), radius * 0.36f, turn);
        chart.Fill(lit, leaves.Mix(SKColors.White, 0.24f));
    }

    private void DeadTree(SKPoint at, float height)
    {
        var bark = chart.Colour(250, 0.84f, 0.06f);
        int side = chance.Next(2) * 2 - 1;
        SKPoint[][] boughs =
        [
            [at, At(0.05f, 0.4f), At(-0.04f, 0.72f), At(0.1f, 1)],
            [At(0.05f, 0.4f), At(0.3f, 0.62f), At(0.34f, 0.88f)], [At(0.3f, 0.62f), At(0.5f, 0.7f)],
            [At(0, 0.55f), At(-0.26f, 0.72f), At(-0.3f, 0.95f)], [At(-0.26f, 0.72f), At(-0.46f, 0.76f)],
        ];
        Array.ForEach(boughs, bough => chart.Stroke(bough, Ink(bark), 5.2f));
        Array.ForEach(boughs, bough => chart.Stroke(bough, bark, 2.4f));

        SKPoint At(float across, float up) => at + new SKPoint(side * across * height, -up * height);
    }

    private static SKPath Leaves(SKPoint centre, float radius, float turn)
    {
        const int Tips = 9;
        return Polygon.Of([.. Enumerable.Range(0, Tips * 2).Select(
            i => Light.Around(centre, radius * (i % 2 == 0 ? 1.07f : 0.86f), (i + turn) * MathF.PI / Tips))]);
    }

    private void Pine(SKPoint at, float height, SKColor needles)
    {
        Shadow(at, height * 0.3f);
        if (!pines.TryGetValue(needles, out var pine))
            pines[needles] = pine = PaintPine(needles);
        var area = SKRect.Create(at.X - height * 0.4f, at.Y - height * 1.08f, height * 0.8f, height * 1.2f);
        chart.Canvas.DrawImage(pine, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Its foot is in the middle, a tenth above the lower edge.</summary>
    private SKImage PaintPine(SKColor needles)
    {
        const float Height = 40;
        float zoom = Brushwork.ZoomOf(chart.Canvas);
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(Height * 0.8f * zoom), (int)MathF.Ceiling(Height * 1.2f * zoom)));
        surface.Canvas.Scale(zoom);
        var (at, ink) = (new SKPoint(Height * 0.4f, Height * 1.08f), Ink(needles));
        for (int layer = 0; layer < 2; layer++)
        {
            for (int tier = 0; tier < 3; tier++)
            {
                var foot = at - new SKPoint(0, Height * tier * 0.24f);
                float reach = Height * (0.32f - tier * 0.07f);
                SKPoint top = foot - new SKPoint(0, Height * 0.52f), dent = new(0, Height * 0.05f);
                SKPoint[] skirt = [top, foot + new SKPoint(reach, 0), foot + new SKPoint(reach * 0.5f, 0) - dent, foot
                    + new SKPoint(0, Height * 0.02f), foot - new SKPoint(reach * 0.5f, 0) - dent, foot - new SKPoint(reach, 0)];
                if (layer == 0)
                {
                    using var edge = Polygon.Of(skirt);
                    using var line = Brush.Solid(ink).Line(2.6f);
                    surface.Canvas.DrawPath(edge, line);
                    continue;
                }

                Side(Shaded(needles), skirt);
                Side(needles, top, foot + new SKPoint(reach * 0.1f, 0), skirt[4], skirt[5]);
                Side(needles.Mix(SKColors.White, 0.2f), top, skirt[4] + new SKPoint(reach * 0.05f, -Height * 0.08f), skirt[5]);
            }
        }

        return surface.Snapshot();

        void Side(SKColor colour, params SKPoint[] corners)
        {
            using var shape = Polygon.Of(corners);
            using var paint = Brush.Solid(colour);
            surface.Canvas.DrawPath(shape, paint);
        }
    }

    /// <summary>Two pines, the smaller one behind.</summary>
    private void Grove(SKPoint at, float height, SKColor needles)
    {
        Pine(at + new SKPoint(chance.Next(2) * 30 - 15, -9), height * 0.84f, needles.Mix(Shaded(needles), 0.25f));
        Pine(at, height, needles);
    }

    /// <summary>A main summit among lower ones.</summary>
    private void Mountain(SKPoint at, float height, SKColor stone, SKColor? cap)
    {
        const float HalfWay = 12, Least = 26;
        foreach (var way in ways)
        {
            if (way.Y < at.Y)
                height = MathF.Min(height, at.Y - way.Y + MathF.Abs(at.X - way.X) - HalfWay);
        }

        if (height < Least)
            return;
        Shadow(at, height * 0.75f);
        int side = chance.Next(2) * 2 - 1;
        Rise(0.42f, -0.06f, 0.55f + 0.25f * chance.NextSingle(), 0.50f, cap);
        Rise(0, 0, 1, 0.58f + 0.20f * chance.NextSingle(), cap);
        Rise(-0.48f, 0.04f, 0.42f + 0.22f * chance.NextSingle(), 0.46f, null);

        // All measures are shares of the mountain's height.
        void Rise(float aside, float down, float tall, float half, SKColor? snow) =>
            Summit(at + new SKPoint(side * height * aside, height * down), height * tall, height * half, stone, snow);
    }

    /// <summary>Its edges and the ridge that runs down to the viewer are broken; the left side lies in the light.</summary>
    private void Summit(SKPoint at, float height, float half, SKColor stone, SKColor? cap)
    {
        const int Parts = 4;
        SKPoint top = at + new SKPoint(half * 0.4f * (chance.NextSingle() - 0.5f), -height), foot = at + new SKPoint(half * 0.25f, height * 0.07f);
        SKPoint[] left = Edge(at - new SKPoint(half, 0), 0.10f), right = Edge(at + new SKPoint(half, 0), 0.10f), ridge = Edge(foot, 0.22f);
        using (var edge = Polygon.Of([.. left, .. right.Reverse(), foot]))
            chart.Stroke(edge, Ink(stone), 3.4f);
        Face(Shaded(stone), [.. ridge, .. right.Reverse()]);
        Face(stone, [.. ridge, .. left.Reverse()]);
        for (int i = 1; i < Parts; i++)
        {
            // Spurs on both sides of the ridge
            SKPoint from = ridge[i], down = new(0, height * (0.14f + 0.12f * chance.NextSingle()));
            Face(Shaded(Shaded(stone)), from, Between(from, right[Parts], 0.40f) + down, Between(from, right[Parts], 0.16f) + down);
            Face(stone.Mix(SKColors.White, 0.24f), from, Between(from, left[i], 0.30f), Between(from, left[Parts], 0.42f));
        }

        if (cap is not { } snow)
            return;
        float deep = 0.5f + 0.5f * chance.NextSingle();
        SKPoint[] hem = [Between(top, right[2], deep), Between(ridge[1], right[1], 0.5f), Between(ridge[1], ridge[2], deep)];
        Face(snow.Mix(Shaded(stone), 0.4f), top, right[1], hem[0], hem[1], hem[2], ridge[1]);
        Face(snow, top, ridge[1], hem[2], Between(ridge[1], left[1], 0.4f),
            Between(left[1], ridge[2], 0.3f), Between(left[1], left[2], deep), left[1]);

        SKPoint[] Edge(SKPoint end, float rough) => [.. Enumerable.Range(0, Parts + 1).Select(i =>
        {
            float notch = i % Parts == 0 ? 0 : (i % 2 * 2 - 1) * 0.6f + chance.NextSingle() - 0.5f;
            return Between(top, end, (float)i / Parts) + new SKPoint(half * rough * notch, 0);
        })];
    }

    private void Crystal(SKPoint at, float height, SKColor glass)
    {
        var top = at + new SKPoint(height * 0.2f * (chance.NextSingle() - 0.5f), -height);
        var foot = at + new SKPoint(height * 0.05f, height * 0.12f);
        SKPoint left = at - new SKPoint(height * 0.26f, 0), right = at + new SKPoint(height * 0.26f, 0);
        using (var edge = Polygon.Of(top, right, foot, left))
            chart.Stroke(edge, Ink(glass), 3.4f);
        Face(Shaded(glass), top, right, foot);
        Face(glass, top, foot, left);
        Face(glass.Mix(SKColors.White, 0.22f), top, Between(top, foot, 0.7f), Between(top, left, 0.8f));
    }

    private static SKPoint Between(SKPoint from, SKPoint to, float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));

    private void Pond(SKPoint at, float half)
    {
        using (var water = Chart.Blob(at, half, half * 0.34f, chance))
        {
            chart.Stroke(water, chart.Colour(110, 0.30f, 0.2f), 3.4f);
            chart.Fill(water, chart.Colour(205, 0.46f, 0.24f));
        }

        chart.Oval(at + new SKPoint(-half * 0.2f, -half * 0.06f), half * 0.56f, half * 0.11f, chart.Colour(190, 0.66f, 0.16f));
        Tuft(at + new SKPoint(half * 0.8f, half * 0.16f), half * 0.6f, chart.Colour(80, 0.62f, 0.24f));
    }

    /// <summary>Bright towards the sun, with its shade behind the crest.</summary>
    private void Dune(SKPoint at, float half)
    {
        SKPoint left = at - new SKPoint(half, 0), top = at + new SKPoint(half * 0.15f, -half * 0.34f), right = at + new SKPoint(half, half * 0.05f);
        var foot = at + new SKPoint(half * 0.3f, half * 0.08f);
        using SKPath shade = Curves.Closed(top, right, foot), sun = Curves.Closed(left, Between(left, top, 0.6f), top, foot);
        chart.Fill(shade, chart.Colour(34, 0.50f, 0.2f).Fade(0.45f));
        chart.Fill(sun, chart.Colour(52, 0.86f, 0.2f).Fade(0.55f));
    }

    private void Palm(SKPoint at, float height)
    {
        Shadow(at, height * 0.3f);
        SKColor bark = chart.Colour(36, 0.50f, 0.18f), leaves = chart.Colour(118, 0.55f, 0.36f);
        var crown = at + new SKPoint(height * 0.14f, -height * 0.8f);
        SKPoint[] trunk = [at, Between(at, crown, 0.5f) + new SKPoint(height * 0.05f, 0), crown];
        chart.Stroke(trunk, Ink(bark), 5.4f);
        chart.Stroke(trunk, bark, 2.8f);
        foreach (var (colour, width) in (ReadOnlySpan<(SKColor, float)>)[(Ink(leaves), 6.5f), (leaves, 3.6f)])
        {
            foreach (float angle in (ReadOnlySpan<float>)[-0.3f, 0.5f, 2.6f, 3.4f, 4.7f])
            {
                var tip = Light.Around(crown, height * 0.42f, angle);
                chart.Stroke([crown, Between(crown, tip, 0.6f) - new SKPoint(0, height * 0.07f), tip], colour, width);
            }
        }
    }
}
