using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Scenes;

/// <summary>What grows or lies near the viewer, painted in layers as those who walk past it are.</summary>
internal sealed class WaysideFigure : LayeredFigure
{
    public const string SnowyPine = "snowy-pine";

    private static readonly SKColor Bark = SKColor.Parse("7A5440");

    /// <summary>How an outline is painted. A few show what no outline does.</summary>
    private static readonly Dictionary<string, Action<WaysideFigure, Tone>> Plans = new()
    {
        ["oak"] = (figure, own) => figure.AddOak(LeavesOf(own)),
        ["young-oak"] = (figure, own) => figure.AddOak(LeavesOf(own)),
        ["pine-tree"] = (figure, own) => figure.AddPine(LeavesOf(own), isSnowy: false),
        [SnowyPine] = (figure, own) => figure.AddPine(LeavesOf(own), isSnowy: true),
        ["dead-wood"] = (figure, own) => figure.AddDeadTree(own.Base.Mix(Bark, 0.55f)),
        ["reed"] = (figure, own) => figure.AddReeds(own.Base.Mix(SKColor.Parse("5E8E4E"), 0.6f)),
        ["wheat"] = (figure, own) => figure.AddWheat(own.Base.Mix(SKColor.Parse("E0B24C"), 0.75f)),
        ["sheaves"] = (figure, own) => figure.AddSheaves(own.Base.Mix(SKColor.Parse("F0B84A"), 0.75f)),
        ["snowy-lantern"] = (figure, own) => figure.AddSnowyLantern(own),
        ["crystal-growth"] = (figure, own) => figure.AddCrystals(own.Base.Mix(own.Light, 0.3f)),
        ["stone-pile"] = (figure, own) => figure.AddStones(StoneOf(own)),
        ["rock"] = (figure, own) => figure.AddStones(StoneOf(own)),
    };

    private readonly Random chance;

    private WaysideFigure(string glyph, SKRect area, Tone own) : base(own)
    {
        chance = new Random(Subject.SeedOf(glyph));
        Plans[glyph](this, own);
        var whole = layers.Bounds;
        Stand(area, whole, whole.MidX, MathF.Min(area.Height / whole.Height, area.Width / whole.Width), MathF.Max(whole.Width, whole.Height) + 6);
    }

    public static bool Has(string glyph) => Plans.ContainsKey(glyph);

    /// <summary>What an outline shows, if we paint it.</summary>
    public static WaysideFigure? Find(string glyph, SKRect area, Tone own) =>
        Has(glyph) ? new WaysideFigure(glyph, area, own) : null;

    protected override void DrawFeatures(SKCanvas canvas)
    {
    }

    /// <summary>Green, but for trees in autumn.</summary>
    private static SKColor LeavesOf(Tone own) =>
        own.Base.Mix(SKColor.Parse("4E8A4A"), own == Tone.Find("orange") || own == Tone.Find("green") ? 0.1f : 0.6f);

    private static SKColor StoneOf(Tone own) => own.Base.Mix(SKColor.Parse("8C8694"), 0.5f);

    private void AddOak(SKColor leaves)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-42, -14, 19), (42, -16, 19), (-24, -8, 18), (24, -8, 18)])
            Foliage.AddClump(layers, 1, x, y, size, leaves.Mix(Dusk, 0.45f));
        layers.Add(Curves.Closed(
            new(-6, -30), new(-7, 8), new(-10, 34), new(-26, 50), new(-26, 54), new(-8, 50), new(2, 56), new(12, 50), new(30, 53),
            new(29, 49), new(12, 34), new(8, 10), new(16, -6), new(26, -20), new(20, -24), new(6, -6), new(4, -30)), Bark);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-3, 2), new(-4, 22), new(-12, 44)), (new(3, 8), new(2, 26), new(4, 46)), (new(6, 20), new(8, 34), new(18, 47)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (0, -62, 24), (-28, -48, 24), (29, -50, 24), (-46, -28, 18), (47, -30, 18), (0, -36, 25),
        ])
            Foliage.AddClump(layers, 1, x, y, size, leaves.Mix(Dusk, 0.12f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-24, -24, 16), (22, -26, 17), (-14, -54, 16), (16, -62, 13)])
            Foliage.AddClump(layers, 1, x, y, size, leaves);
    }

    private void AddPine(SKColor needles, bool isSnowy)
    {
        const int Tiers = 6, Tips = 7;
        layers.Add(Curves.Closed(new(-5, 20), new(-6, 44), new(-14, 55), new(0, 52), new(14, 55), new(6, 44), new(5, 20)), Bark);
        for (int tier = 0; tier < Tiers; tier++)
        {
            float foot = 42 - tier * 19, half = 36 - tier * 5.2f, top = foot - 36 + tier * 1.5f;
            List<SKPoint> skirt = [new(0, top), new(0, top), new(half * 0.45f, foot - 14)];
            for (int i = 0; i <= Tips * 2; i++)
            {
                float aside = 1 - (float)i / Tips;
                skirt.Add(new(
                    aside * half * (i % 2 == 0 ? 1.04f : 0.94f), foot - 5 * aside * aside + (i % 2 == 0 ? 4 + 3 * chance.NextSingle() : -3)));
            }

            skirt.Add(new(-half * 0.45f, foot - 14));
            layers.Add(Curves.Closed([.. skirt]), needles.Mix(Dusk, 0.26f - 0.04f * tier), 0.9f);
            if (isSnowy)
                layers.Tint(Polygon.Of([new(0, top - 9), .. Enumerable.Range(0, 9).Select(i => new SKPoint(
                    half * (1.15f - i * 0.2875f),
                    foot + 1 - (i % 2 == 0 ? 0 : 7) - 0.06f * half * MathF.Abs(4 - i)))]), SKColor.Parse("EEF4FF").Fade(0.92f));
        }
    }

    /// <summary>Bare boughs that fork and thin out, the far ones first.</summary>
    private void AddDeadTree(SKColor bark)
    {
        foreach (var (from, over, to, thick) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, float)>)[
            (new(-30, -40), new(-50, -44), new(-62, -62), 3.4f),
            (new(-36, -56), new(-30, -72), new(-36, -90), 2.8f), (new(-50, -46), new(-62, -42), new(-70, -48), 1.9f),
            (new(22, -42), new(44, -46), new(60, -38), 3.2f),
            (new(30, -60), new(44, -70), new(48, -88), 2.8f), (new(46, -45), new(56, -54), new(66, -58), 1.9f),
            (new(0, -58), new(14, -74), new(12, -98), 2.8f), (new(-4, -76), new(-16, -86), new(-18, -100), 1.9f)])
            AddBough(from, over, to, thick, bark.Mix(Dusk, 0.22f));
        AddBough(new(3, -16), new(22, -38), new(32, -80), 6.4f, bark.Mix(Dusk, 0.08f));
        AddBough(new(-2, -14), new(-24, -32), new(-42, -74), 7.0f, bark);
        AddBough(new(7, 10), new(20, -4), new(24, -18), 3.6f, bark.Mix(Dusk, 0.1f));
        layers.Add(Curves.Closed(
            new(-3, -60), new(-7, -34), new(-10, -12), new(-9, 12), new(-13, 34), new(-32, 50), new(-30, 55), new(-9, 50), new(2, 57),
            new(12, 50), new(34, 55), new(32, 50), new(13, 33), new(9, 8), new(10, -10), new(5, -34), new(-2, -92), new(-5, -92)), bark);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-4, -24), new(-4, 14), new(-14, 42)), (new(2, -14), new(2, 22), new(4, 47)),
            (new(6, 14), new(8, 32), new(18, 46)), (new(-2, -64), new(0, -44), new(1, -26)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 0.9f);
        layers.Tint(Curves.Oval(-1, 3, 3.4f, 6), Dusk.Fade(0.85f));
    }

    private void AddBough(SKPoint from, SKPoint over, SKPoint to, float thick, SKColor bark)
    {
        float across = Limb.Direction(from, to) + 90;
        layers.Add(Curves.Closed(
            Limb.From(from, across, thick * 1.2f), Limb.From(over, across, thick * 0.72f), to, to,
            Limb.From(over, across, -thick * 0.72f), Limb.From(from, across, -thick * 1.2f)), bark, 0.9f);
    }

    /// <summary>Cattails between their leaves.</summary>
    private void AddReeds(SKColor leaf)
    {
        foreach (var (foot, lean, tall, isHead) in (ReadOnlySpan<(float, float, float, bool)>)[
            (-16, -44, 74, false), (18, 42, 70, false), (-4, -22, 96, false), (12, 16, 100, false),
            (-10, -16, 112, true), (8, 12, 128, true), (20, 34, 96, true), (-20, -36, 92, true),
            (-22, -62, 50, false), (24, 60, 48, false), (2, 4, 76, false), (-12, -34, 58, false), (14, 34, 56, false)])
        {
            SKPoint from = new(foot, 54), tip = new(foot + lean, 54 - tall), over = new(foot + lean * 0.25f, 54 - tall * 0.55f);
            if (!isHead)
            {
                // Long leaves bend over.
                layers.Add(Curves.Closed(
                    new(from.X - 3.2f, from.Y), new(over.X - 4.4f, over.Y), tip, tip,
                    new(over.X + 3.4f, over.Y - 3), new(from.X + 3.2f, from.Y)), leaf.Mix(Dusk, 0.30f * chance.NextSingle()), 0.8f);
                layers.Cut(Curves.Open(from, over, Limb.Towards(over, tip, 0.75f)), 0.5f);
                continue;
            }

            AddBough(from, over, Limb.Towards(tip, from, -0.16f), 1.5f, leaf.Mix(Dusk, 0.2f));
            var bottom = Limb.Towards(tip, over, 0.55f);
            layers.Add(Limb.Along((bottom, 4.4f), (Limb.Towards(bottom, tip, 0.5f), 4.8f), (tip, 4.0f)), SKColor.Parse("8A5430"), 0.9f);
        }
    }

    /// <summary>A tuft of ripe ears, as it is left at a field's edge.</summary>
    private void AddWheat(SKColor straw)
    {
        foreach (var (lean, tall) in (ReadOnlySpan<(float, float)>)[(-46, 74), (45, 77), (-23, 98), (23, 102), (0, 114), (-13, 64), (14, 68)])
        {
            var tip = new SKPoint(lean * 1.25f, 54 - tall);
            float way = Limb.Direction(new(lean * 0.85f, 54 - tall * 0.6f), tip);
            SKPoint foot = new(lean * 0.22f, 54), bend = new(lean * 0.42f, 54 - tall * 0.4f);
            AddBough(foot, bend, Limb.From(tip, way, -34), 2.2f, straw.Mix(SKColor.Parse("6E9A3C"), 0.6f));
            var colour = straw.Mix(Dusk, 0.12f * chance.NextSingle());
            AddGrain(tip, way, colour);
            for (int row = 1; row <= 3; row++)
            {
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    AddGrain(Limb.From(tip, way, -12 * row), way + side * 32, colour);
            }
        }
    }

    /// <summary>Three sheaves that lean against each other, as reapers leave them.</summary>
    private void AddSheaves(SKColor straw)
    {
        foreach (var (x, lean, dim) in (ReadOnlySpan<(float, float, float)>)[(-27, 13, 0.16f), (28, -13, 0.22f), (0, 2, 0)])
        {
            SKPoint At(float across, float up) => new(x + across + lean * up / 60, 54 - up);
            var colour = straw.Mix(Dusk, dim);
            for (int i = 0; i < 11; i++)
            {
                // The outer ears bend over.
                float aside = (i % 2 == 0 ? 1 : -1) * (5 - i / 2) / 5f, tall = 84 - 16 * aside * aside + 5 * chance.NextSingle();
                SKPoint root = At(aside * 13, 52), tip = At(aside * 30, tall);
                AddBough(At(aside * 6, 34), At(aside * 9, 46), root, 1.6f, colour.Mix(Dusk, 0.2f));
                var middle = Limb.Towards(root, tip, 0.45f);
                layers.Add(Curves.Closed(root, middle + new SKPoint(5, 0), tip, tip, middle - new SKPoint(5, 0), root), colour, 0.7f);
                layers.Cut(Curves.Open(root, Limb.Towards(root, tip, 0.7f)), 0.5f);
            }

            layers.Add(Curves.Closed(
                At(-21, 0), At(-22, 1), At(-11, 30), At(-14, 54), At(-13, 56), At(0, 60), At(13, 56), At(14, 54), At(11, 30), At(22, 1), At(21, 0),
                At(8, 3), At(-6, -2)), colour.Mix(Dusk, 0.12f), 0.9f);
            foreach (float aside in (ReadOnlySpan<float>)[-0.7f, -0.3f, 0.1f, 0.45f, 0.8f])
                layers.Cut(Curves.Open(At(aside * 19, 3), At(aside * 9, 30), At(aside * 13, 53)), 0.6f);
            layers.Add(Curves.Closed(
                At(-12, 36), At(0, 32), At(12, 36), At(13, 30), At(12, 28), At(0, 25), At(-12, 28), At(-13, 30)), SKColor.Parse("9A5A34"), 0.8f);
        }
    }

    /// <summary>It has hung outside since the last snowfall.</summary>
    private void AddSnowyLantern(Tone own)
    {
        layers.AddFigure("old-lantern", SKRect.Create(-50, -50, 100, 100), 0, own);
        layers.Add(Curves.Closed(
            new(-21, -21), new(-20, -27), new(-11, -34), new(0, -36), new(11, -34), new(20, -27), new(21, -21), new(15, -23), new(10, -18),
            new(3, -23), new(-5, -20), new(-12, -24)), SKColor.Parse("EEF4FF"), 0.9f);
    }

    private void AddGrain(SKPoint foot, float way, SKColor colour)
    {
        var tip = Limb.From(foot, way, 19);
        layers.Add(Curves.Closed(foot, Limb.From(foot, way - 40, 10), tip, tip, Limb.From(foot, way + 40, 10), foot), colour, 0.7f);
    }

    /// <summary>Crystals that have grown from one root, the tallest in the middle. Each has a bright, a plain and a dark face.</summary>
    private void AddCrystals(SKColor glass)
    {
        foreach (var (foot, lean, tall, half, dim) in (ReadOnlySpan<(float, float, float, float, float)>)[
            (-14, -24, 96, 10, 0.30f), (18, 20, 104, 11, 0.24f), (-30, -46, 62, 9, 0.20f), (34, 44, 66, 9, 0.16f),
            (0, -4, 132, 14, 0.04f), (-17, -16, 58, 9, 0.06f), (18, 15, 50, 8, 0), (-40, -58, 34, 7, 0.1f), (42, 60, 36, 7, 0.08f)])
        {
            SKPoint At(float across, float up) => Limb.From(Limb.From(new(foot, 52), lean - 90, up * tall), lean, across * half);
            layers.Add(Polygon.Of([At(-0.9f, -0.06f), At(-1, 0.78f), At(-0.1f, 1), At(1, 0.74f), At(0.9f, -0.06f)]), glass.Mix(Dusk, dim));
            SKPoint ridge = At(0.25f, 0.70f), root = At(0.25f, -0.06f);
            layers.Tint(Polygon.Of([At(-1.2f, -0.1f), At(-1.2f, 0.8f), At(-0.1f, 1.05f), ridge, root]), SKColors.White.Fade(0.26f));
            layers.Tint(Polygon.Of([ridge, At(-0.1f, 1.05f), At(1.2f, 0.76f)]), SKColors.White.Fade(0.42f));
            layers.Tint(Polygon.Of([ridge, At(1.2f, 0.74f), At(1.2f, -0.1f), root]), Dusk.Fade(0.30f));
            layers.Cut(Curves.Open(ridge, Limb.Towards(ridge, root, 0.5f), root), 0.6f);
        }
    }

    /// <summary>Boulders with hewn faces: bright above, dark on the right, and moss where rain stays.</summary>
    private void AddStones(SKColor stone)
    {
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)[
            (6, -14, 30, 0.26f), (-34, 8, 23, 0.14f), (36, 12, 21, 0.18f), (-4, 21, 20, 0), (-56, 25, 10, 0.1f), (57, 26, 9, 0.05f),
        ])
        {
            float lean = 0.16f * (chance.NextSingle() * 2 - 1);
            SKPoint At(float across, float down) => new(x + (across + lean * (1 - down)) * size, y + down * size);
            layers.Add(Curves.Closed(
                At(-1.06f, 0.8f), At(-1.16f, 0.72f), At(-1.04f, -0.1f), At(-1.0f, -0.18f), At(-0.50f, -0.80f), At(-0.44f, -0.84f),
                At(0.36f, -0.92f), At(0.44f, -0.90f), At(0.96f, -0.30f), At(1.0f, -0.22f), At(1.14f, 0.70f), At(1.06f, 0.8f)), stone.Mix(Dusk, dim));
            SKPoint top = At(-0.46f, -0.82f), ridge = At(0.10f, -0.36f), corner = At(0.98f, -0.26f), foot = At(0.26f, 0.9f);
            layers.Tint(Polygon.Of([top, ridge, corner, At(0.5f, -1.1f), At(-0.4f, -1.1f)]), SKColors.White.Fade(0.16f));
            layers.Tint(Polygon.Of([ridge, corner, At(1.4f, 0.2f), At(1.4f, 1), foot]), Dusk.Fade(0.34f));
            foreach (var line in (ReadOnlySpan<(SKPoint From, SKPoint To)>)[(top, ridge), (ridge, corner), (ridge, foot)])
                layers.Cut(Curves.Open(
                    line.From, Limb.Towards(line.From, line.To, 0.5f) + new SKPoint(1, 1), Limb.Towards(line.From, line.To, 0.88f)), 0.8f);
            layers.Cut(Curves.Open(At(-0.84f, 0.2f), At(-0.56f, 0.34f), At(-0.40f, 0.16f)), 0.7f);
            if (size > 22)
                layers.Tint(
                    Curves.Closed([At(-1.2f, 0), At(-0.5f, -1.1f), At(0, -1.1f), .. Fur.Tufts(At(-0.10f, -0.74f), At(-0.92f, 0.02f), 5, 4)]),
                    SKColor.Parse("6E8E4A").Fade(0.75f));
        }
    }
}
