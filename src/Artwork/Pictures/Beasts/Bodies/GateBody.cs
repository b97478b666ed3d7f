using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// An arch of hewn stones. In it are two leaves of metal with a lock, a door of planks, a grate, a niche, or light that leads elsewhere.
/// </summary>
internal sealed class GateBody(Beast beast, string kind, SKColor own) : IBeastBody
{
    private const float Half = 35, Spring = -22, Sill = 54;

    private static readonly SKColor Stone = SKColor.Parse("9A92A0");
    private static readonly SKColor Ivy = SKColor.Parse("5C8A3E");

    public float Foot => 66;

    public void Add(Layers layers)
    {
        AddFrame(layers);
        if (kind == "portal")
            layers.Add(Opening(0), own.Mix(Dusk, 0.55f));
        else if (kind == "gate")
            AddLeaves(layers);
        else if (kind == "grate")
            AddGrate(layers);
        else if (kind == "niche")
            AddNiche(layers);
        else
            AddPlanks(layers);
        if (beast.Has("chain"))
            AddChains(layers);
        // The arch throws its shadow on what it holds.
        using (var inner = Opening(5))
        using (var whole = Opening(-1))
            layers.Shade(whole.Op(inner, SKPathOp.Difference), 0.5f);
        for (int i = 0; i < 2; i++)
        {
            float half = 50 + i * 9, top = Sill + i * 6;
            layers.Add(
                Polygon.Of([new(-half, top), new(half, top), new(half + 2, top + 7), new(-half - 2, top + 7)]), Stone.Mix(Dusk, 0.08f + 0.1f * i));
            layers.Tint(Polygon.Of([new(-half, top), new(half, top), new(half, top + 2.4f), new(-half, top + 2.4f)]), SKColors.White.Fade(0.35f));
        }

        if (beast.Has("moss"))
            AddIvy(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        if (kind == "gate")
        {
            // Somebody has left a light on behind the lock.
            Light.Glow(canvas, new(0, 8), 15, SKColor.Parse("FFE9A0").Fade(0.75f));
            using var hole = Brush.Solid(SKColor.Parse("FFF6D0"));
            canvas.DrawCircle(0, 6, 2.4f, hole);
            canvas.DrawRect(-1.1f, 6, 2.2f, 7, hole);
            return;
        }

        if (kind != "portal")
            return;
        canvas.Save();
        using (var opening = Opening(1))
            canvas.ClipPath(opening, antialias: true);
        Light.Glow(canvas, new(0, 2), 70, own.Mix(SKColors.White, 0.3f));
        Light.Glow(canvas, new(0, 2), 30, SKColors.White.Fade(0.9f));
        // It turns around its heart.
        for (int arm = 0; arm < 5; arm++)
        {
            SKPoint On(float reach) => Limb.From(new(0, 2), arm * 72 + reach * 3.6f, reach);
            using var line = Curves.Open(On(8), On(18), On(30), On(44), On(60));
            using var light = Brush.Solid(SKColors.White.Fade(0.45f)).Line(3.4f).Blur(1.2f);
            canvas.DrawPath(line, light);
        }

        canvas.Restore();
        Light.Glow(canvas, new(0, 52), 46, own.Mix(SKColors.White, 0.3f).Fade(0.5f));
    }

    private void AddFrame(Layers layers)
    {
        foreach (float side in Sides)
        {
            for (int i = 0; i < 5; i++)
            {
                float top = Spring + i * 15.2f, reach = Half + 15 + (i % 2 == 0 ? 4 : 0);
                layers.Add(
                    Polygon.Of([new(side * Half, top), new(side * reach, top), new(side * reach, top + 15.2f), new(side * Half, top + 15.2f)]),
                    Stone.Mix(Dusk, 0.06f + 0.14f * ((i + (side > 0 ? 1 : 0)) % 3) / 2));
            }
        }

        const int Wedges = 9;
        for (int i = 0; i < Wedges; i++)
        {
            bool isKey = i == Wedges / 2;
            float from = 180f * i / Wedges, to = 180f * (i + 1) / Wedges;
            float inner = isKey ? Half - 4 : Half, outer = Half + (isKey ? 24 : i % 2 == 0 ? 19 : 15);
            layers.Add(
                Polygon.Of(On(from, inner), On((from + to) / 2, inner), On(to, inner), On(to, outer), On(from, outer)),
                isKey ? Stone.Mix(SKColors.White, 0.25f) : Stone.Mix(Dusk, 0.05f + 0.09f * (i % 3)));
        }

        Fur.Lay(layers, beast.Seed, 10, 8, chance => (new SKPoint(chance.NextSingle() * 10 - 5, -72 + 12 * chance.NextSingle()), 70));
        var jewel = kind == "wicket" ? Iron : own;
        layers.Add(Polygon.Of([new(0, -78), new(6.4f, -69), new(0, -59), new(-6.4f, -69)]), jewel.Mix(SKColors.White, 0.2f));
        layers.Tint(Polygon.Of([new(0, -78), new(6.4f, -69), new(0, -69)]), SKColors.White.Fade(0.5f));
        layers.Tint(Polygon.Of([new(0, -59), new(6.4f, -69), new(0, -69)]), Dusk.Fade(0.3f));
    }

    private void AddLeaves(Layers layers)
    {
        layers.Add(Opening(0), own);
        layers.Polish(0.55f);
        foreach (float side in Sides)
        {
            // Panels between bars with rivets; the highest one follows the arch.
            foreach (var (top, bottom) in (ReadOnlySpan<(float, float)>)[(-14, 14), (20, 46)])
            {
                layers.Add(
                    Polygon.Of([new(side * 6, top), new(side * 29, top), new(side * 29, bottom), new(side * 6, bottom)]), own.Mix(Dusk, 0.16f),
                    0.9f);
                layers.Polish(0.5f);
                layers.Add(Polygon.Of([
                    new(side * 17.5f, top + 4), new(side * 25, (top + bottom) / 2), new(side * 17.5f, bottom - 4),
                    new(side * 10, (top + bottom) / 2)]), own.Mix(SKColors.White, 0.22f), 0.8f);
            }

            layers.Add(Curves.Closed(
                new(side * 6, -20), new(side * 6, -20), new(side * 6, -46), new(side * 9, -50), new(side * 24, -42), new(side * 29, -20),
                new(side * 29, -20)), own.Mix(Dusk, 0.16f), 0.9f);
            layers.Polish(0.5f);
            foreach (float y in (ReadOnlySpan<float>)[-17, 17, 50])
            {
                foreach (float x in (ReadOnlySpan<float>)[9, 17.5f, 26])
                    layers.Add(Curves.Oval(side * x, y, 1.6f, 1.6f), own.Mix(SKColors.White, 0.5f), 0.6f);
            }

            layers.Cut(Curves.Oval(side * 12, 17, 4, 5.4f), 3.6f);
            layers.Cut(Curves.Oval(side * 12, 17, 4, 5.4f), 1.7f, Gold.Mix(SKColors.White, 0.3f));
        }

        layers.Cut(Curves.Open(new(0, -56), new(0, Sill)), 1.8f);
        layers.Add(Curves.Closed(new(-9, -6), new(9, -6), new(11, 8), new(0, 22), new(-11, 8)), Gold.Mix(SKColors.White, 0.12f));
        layers.Tint(Curves.Oval(0, 7, 4.4f, 5.4f), Dusk.Fade(0.8f));
    }

    private void AddPlanks(Layers layers)
    {
        layers.Add(Opening(0), own);
        foreach (float x in (ReadOnlySpan<float>)[-21, -7, 7, 21])
            layers.Cut(Curves.Open(new(x, -56), new(x, Sill)), 1.3f);
        Fur.Lay(layers, beast.Seed, 80, 20, chance => (new SKPoint(chance.NextSingle() * 68 - 34, -52 + chance.NextSingle() * 104), 90), 1.6f);
        foreach (float y in (ReadOnlySpan<float>)[-20, 34])
        {
            layers.Add(Curves.Closed(
                new(-35, y), new(-35, y), new(14, y), new(22, y - 4), new(30, y + 4), new(22, y + 12), new(14, y + 8), new(-35, y + 8),
                new(-35, y + 8)), Iron, 0.9f);
            foreach (float x in (ReadOnlySpan<float>)[-28, -14, 0, 13])
                layers.Add(Curves.Oval(x, y + 4, 1.9f, 1.9f), Iron.Mix(SKColors.White, 0.45f), 0.6f);
        }

        // A barred window, behind which it is dark, and a ring to pull.
        layers.Add(Curves.Closed(
            new(-11, -26), new(-11, -26), new(-11, -38), new(0, -47), new(11, -38), new(11, -26), new(11, -26)), SKColor.Parse("140A1C"));
        foreach (float x in (ReadOnlySpan<float>)[-4, 4])
            layers.Cut(Curves.Open(new(x, -44), new(x, -26)), 1.8f, Iron.Mix(SKColors.White, 0.2f));
        layers.Cut(Curves.Oval(22, 12, 4.6f, 6), 4);
        layers.Cut(Curves.Oval(22, 12, 4.6f, 6), 2, Iron.Mix(SKColors.White, 0.3f));
    }

    /// <summary>Bars before the dark.</summary>
    private void AddGrate(Layers layers)
    {
        layers.Add(Opening(0), Dusk.Mix(SKColors.Black, 0.45f));
        var light = own.Mix(SKColors.White, 0.25f);
        foreach (float x in (ReadOnlySpan<float>)[-25, -12.5f, 0, 12.5f, 25])
        {
            float top = Spring - MathF.Sqrt(Half * Half - x * x);
            layers.Add(Polygon.Of(
                [new(x - 2.4f, top), new(x + 2.4f, top), new(x + 2.4f, Sill - 7), new(x, Sill - 1), new(x - 2.4f, Sill - 7)]), own, 0.8f);
        }

        foreach (float y in (ReadOnlySpan<float>)[-24, 4, 32])
        {
            layers.Add(Polygon.Of([new(-Half, y), new(Half, y), new(Half, y + 5), new(-Half, y + 5)]), own, 0.8f);
            foreach (float x in (ReadOnlySpan<float>)[-25, -12.5f, 0, 12.5f, 25])
                layers.Add(Curves.Oval(x, y + 2.5f, 1.6f, 1.6f), light, 0.5f);
        }
    }

    /// <summary>A place in the wall for something to stand in.</summary>
    private void AddNiche(Layers layers)
    {
        layers.Add(Opening(0), own.Mix(Dusk, 0.72f));
        foreach (float y in (ReadOnlySpan<float>)[-38, -20, -2, 16])
            layers.Cut(Curves.Open(new(-Half, y), new(Half, y)), 1);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[
            (-6, -56), (-16, -38), (12, -38), (-4, -20), (22, -20), (-20, -2), (8, -2), (-6, 16), (20, 16),
        ])
            layers.Cut(Curves.Open(new(x, y), new(x, y + 18)), 1);
        layers.Add(Polygon.Of([new(-Half + 6, 34), new(Half - 6, 34), new(Half, Sill), new(-Half, Sill)]), Stone.Mix(Dusk, 0.35f));
    }

    /// <summary>Two of them cross before the door.</summary>
    private static void AddChains(Layers layers)
    {
        const int Links = 13;
        foreach (float side in Sides)
        {
            for (int i = 0; i < Links; i++)
            {
                float share = (i + 0.5f) / Links;
                var place = Limb.Towards(new(side * (Half + 2), -28), new(-side * (Half + 2), 42), share);
                float thick = i % 2 == 0 ? 3.1f : 1.5f;
                layers.Cut(Curves.Oval(place, 3.6f, thick), 3.4f);
                layers.Cut(Curves.Oval(place, 3.6f, thick), 1.8f, Iron.Mix(SKColors.White, 0.45f));
            }
        }
    }

    /// <summary>It has grown over a shoulder of the arch and up its other foot.</summary>
    private void AddIvy(Layers layers)
    {
        var chance = new Random(beast.Seed);
        foreach (var (from, over, to, count) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, int)>)
            [(new(-52, 62), new(-60, 20), new(-44, -12), 13), (new(50, -20), new(46, -48), new(22, -66), 11)])
        {
            layers.Cut(Curves.Open(from, over, to), 1.3f, Ivy.Mix(Dusk, 0.5f));
            for (int i = 0; i < count; i++)
            {
                float share = (i + 0.5f) / count;
                var place = Limb.From(
                    Limb.Towards(Limb.Towards(from, over, share), Limb.Towards(over, to, share), share), chance.NextSingle() * 360, 5);
                float size = 3.4f + 2 * chance.NextSingle(), way = chance.NextSingle() * 360;
                layers.Add(Curves.Closed(
                    Limb.From(place, way, size * 1.5f), Limb.From(place, way, size * 1.5f), Limb.From(place, way + 100, size),
                    Limb.From(place, way + 180, size * 0.6f), Limb.From(place, way - 100, size)), Ivy.Mix(Dusk, 0.3f * chance.NextSingle()), 0.7f);
            }
        }
    }

    private static SKPath Opening(float within) => Polygon.Of([
        new(-Half + within, Sill), .. Enumerable.Range(0, 17).Select(i => On(180f * i / 16, Half - within)), new(Half - within, Sill)]);

    private static SKPoint On(float way, float reach) => Limb.From(new(0, Spring), way + 180, reach);
}
