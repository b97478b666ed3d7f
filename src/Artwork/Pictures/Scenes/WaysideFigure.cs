using Artwork.Pictures.Beasts;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A tree or a heap of stones near the viewer, painted in layers as those are who walk past it.</summary>
internal sealed class WaysideFigure : LayeredFigure
{
    private static readonly SKColor Shade = SKColor.Parse("2A1040"), Bark = SKColor.Parse("7A5440");

    private readonly Random chance;

    private WaysideFigure(string glyph, SKRect area, Tone own) : base(own)
    {
        chance = new Random(Subject.SeedOf(glyph));
        var leaves = own.Base.Mix(SKColor.Parse("4E8A4A"), own == Tone.Find("orange") || own == Tone.Find("green") ? 0.1f : 0.6f);
        if (glyph == "oak")
            AddOak(leaves);
        else if (glyph == "pine-tree")
            AddPine(leaves);
        else
            AddStones(own.Base.Mix(SKColor.Parse("8C8694"), 0.5f));
        var whole = layers.Bounds;
        Stand(area, whole, whole.MidX, MathF.Min(area.Height / whole.Height, area.Width / whole.Width), MathF.Max(whole.Width, whole.Height) + 6);
    }

    /// <summary>What an outline shows, if we paint it.</summary>
    public static WaysideFigure? Find(string glyph, SKRect area, Tone own) => glyph is "oak" or "pine-tree" or "stone-pile" or "rock" ? new WaysideFigure(glyph, area, own) : null;

    protected override void DrawFeatures(SKCanvas canvas)
    {
    }

    private void AddOak(SKColor leaves)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-42, -14, 19), (42, -16, 19), (-24, -8, 18), (24, -8, 18)])
            Foliage.AddClump(layers, 1, x, y, size, leaves.Mix(Shade, 0.45f));
        layers.Add(Curves.Closed(new(-6, -30), new(-7, 8), new(-10, 34), new(-26, 50), new(-26, 54), new(-8, 50), new(2, 56), new(12, 50), new(30, 53), new(29, 49), new(12, 34), new(8, 10), new(16, -6), new(26, -20), new(20, -24), new(6, -6), new(4, -30)), Bark);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[(new(-3, 2), new(-4, 22), new(-12, 44)), (new(3, 8), new(2, 26), new(4, 46)), (new(6, 20), new(8, 34), new(18, 47))])
            layers.Cut(Curves.Open(from, bend, to), 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(0, -62, 24), (-28, -48, 24), (29, -50, 24), (-46, -28, 18), (47, -30, 18), (0, -36, 25)])
            Foliage.AddClump(layers, 1, x, y, size, leaves.Mix(Shade, 0.12f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-24, -24, 16), (22, -26, 17), (-14, -54, 16), (16, -62, 13)])
            Foliage.AddClump(layers, 1, x, y, size, leaves);
    }

    private void AddPine(SKColor needles)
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
                skirt.Add(new(aside * half * (i % 2 == 0 ? 1.04f : 0.94f), foot - 5 * aside * aside + (i % 2 == 0 ? 4 + 3 * chance.NextSingle() : -3)));
            }

            skirt.Add(new(-half * 0.45f, foot - 14));
            layers.Add(Curves.Closed([.. skirt]), needles.Mix(Shade, 0.26f - 0.04f * tier), 0.9f);
        }
    }

    /// <summary>Boulders with hewn faces: bright above, dark on the right, and moss where rain stays.</summary>
    private void AddStones(SKColor stone)
    {
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)[(6, -14, 30, 0.26f), (-34, 8, 23, 0.14f), (36, 12, 21, 0.18f), (-4, 21, 20, 0), (-56, 25, 10, 0.1f), (57, 26, 9, 0.05f)])
        {
            float lean = 0.16f * (chance.NextSingle() * 2 - 1);
            SKPoint At(float across, float down) => new(x + (across + lean * (1 - down)) * size, y + down * size);
            layers.Add(Curves.Closed(At(-1.06f, 0.8f), At(-1.16f, 0.72f), At(-1.04f, -0.1f), At(-1.0f, -0.18f), At(-0.50f, -0.80f), At(-0.44f, -0.84f), At(0.36f, -0.92f), At(0.44f, -0.90f), At(0.96f, -0.30f), At(1.0f, -0.22f), At(1.14f, 0.70f), At(1.06f, 0.8f)), stone.Mix(Shade, dim));
            SKPoint top = At(-0.46f, -0.82f), ridge = At(0.10f, -0.36f), corner = At(0.98f, -0.26f), foot = At(0.26f, 0.9f);
            layers.Tint(Polygon.Of([top, ridge, corner, At(0.5f, -1.1f), At(-0.4f, -1.1f)]), SKColors.White.Fade(0.16f));
            layers.Tint(Polygon.Of([ridge, corner, At(1.4f, 0.2f), At(1.4f, 1), foot]), Shade.Fade(0.34f));
            foreach (var line in (ReadOnlySpan<(SKPoint From, SKPoint To)>)[(top, ridge), (ridge, corner), (ridge, foot)])
                layers.Cut(Curves.Open(line.From, Limb.Towards(line.From, line.To, 0.5f) + new SKPoint(1, 1), Limb.Towards(line.From, line.To, 0.88f)), 0.8f);
            layers.Cut(Curves.Open(At(-0.84f, 0.2f), At(-0.56f, 0.34f), At(-0.40f, 0.16f)), 0.7f);
            if (size > 22)
                layers.Tint(Curves.Closed([At(-1.2f, 0), At(-0.5f, -1.1f), At(0, -1.1f), .. Fur.Tufts(At(-0.10f, -0.74f), At(-0.92f, 0.02f), 5, 4)]), SKColor.Parse("6E8E4A").Fade(0.75f));
        }
    }
}
