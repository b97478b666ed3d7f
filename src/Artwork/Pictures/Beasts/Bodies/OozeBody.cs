using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Slime that has swallowed a few things, among them whoever came to clean it up: it wears the gloves now.</summary>
internal sealed class OozeBody(Beast beast, SKColor slime) : IBeastBody
{
    private static readonly SKColor Rim = SKColor.Parse("10220E"), Shade = SKColor.Parse("0E2A2A"),
        Rubber = SKColor.Parse("F4C030");

    public float Foot => 117;

    public float Bust => 50;

    public (float Left, float Right) Core => (-74, 78);

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((30, 92), (68, 94), (88, 106), (72, 116), (20, 118))]), slime.Mix(Shade, 0.25f));
        layers.Add(Tail.Along((new(-28, 34), 17), (new(-50, 40), 13), (new(-63, 24), 9), (new(-65, 4), 7)), slime.Mix(Shade, 0.06f));
        layers.Add(Tail.Along((new(30, 28), 18), (new(56, 22), 13), (new(66, -10), 9.6f), (new(70, -34), 7.6f)), slime.Mix(Shade, 0.16f));
        layers.Add(Curves.Closed([.. Mirror((12, -58), (30, -48), (40, -18), (42, 16), (46, 56), (58, 92), (44, 110), (14, 112))]), slime);
        // Seen through it: what was in the cellar.
        foreach (var (glyph, x, y, size, turn) in (ReadOnlySpan<(string, float, float, float, float)>)[
            ("barrel", -22, 78, 34, -16), ("wine-bottle", 26, 70, 38, 24), ("fishbone", -18, 46, 24, 10), ("boots", 8, 94, 26, -8),
        ])
            layers.Tint(Glyphs.Fit(glyph, SKRect.Create(x - size / 2, y - size / 2, size, size), turn), Shade.Fade(0.42f));
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 16; i++)
        {
            float size = 1.4f + 3.6f * chance.NextSingle(), x = chance.NextSingle() * 74 - 36, y = -46 + chance.NextSingle() * 150;
            layers.Tint(Curves.Oval(x, y, size, size), SKColors.White.Fade(0.2f));
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.3f, size * 0.3f), SKColors.White.Fade(0.7f));
        }

        layers.Tint(
            Curves.Closed(new(-26, -40), new(-14, -52), new(-4, -52), new(-16, -42), new(-28, -16), new(-32, -20)), SKColors.White.Fade(0.5f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, -18), 12, 11), 0.7f);
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[(-30, 2, 22), (-10, 34, 14), (30, 6, 18), (12, 36, 20)])
            layers.Add(Tail.Along(
                (new(x, y), 3), (new(x, y + length * 0.7f), 2.6f), (new(x, y + length), 4.4f)), slime.Mix(SKColors.White, 0.18f), 0.6f);
        AddBucket(layers);
        AddMop(layers);
        AddGlove(layers, new(72, -42), -52);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8E040"));
        foreach (float side in Sides)
        {
            using var eye = Curves.Closed(
                P(side, 5, -14), P(side, 5, -14), P(side, 12, -26), P(side, 27, -30), P(side, 27, -30), P(side, 25, -14), P(side, 14, -8));
            Light.Glow(canvas, P(side, 16, -18), 20, colour.Fade(0.6f));
            using (var rim = Brush.Solid(Rim).Line(2.4f))
                canvas.DrawPath(eye, rim);
            using var shine = Brush.Radial(P(side, 16, 0).X, -17, 13, SKColors.White, colour, colour.Mix(SKColor.Parse("E04010"), 0.7f));
            canvas.DrawPath(eye, shine);
        }

        using var mouth = Curves.Closed(
            P(-1, 30, 0), P(-1, 30, 0), P(-1, 16, 8), P(1, 0, 5), P(1, 16, 8), P(1, 30, 0),
            P(1, 30, 0), P(1, 28, 22), P(1, 10, 32), P(-1, 10, 32), P(-1, 28, 22));
        using (var hole = Brush.Radial(1, 16, 30, SKColor.Parse("04140A"), SKColor.Parse("0E3A1C")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        // Threads of slime between the lips.
        using (var thread = Brush.Solid(slime.Mix(SKColors.White, 0.2f)))
        {
            foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-18, 5), (-4, 3.4f), (8, 5.4f), (20, 3.6f)])
            {
                using (var strand = Curves.Closed(
                    new(x - wide, -4), new(x + wide, -4), new(x + wide * 0.2f, 16), new(x + wide, 40), new(x - wide, 40), new(x - wide * 0.2f, 16)))
                    canvas.DrawPath(strand, thread);
            }
        }

        canvas.Restore();
        using var edge = Brush.Solid(Rim).Line(1.8f);
        canvas.DrawPath(mouth, edge);
    }

    /// <summary>It came to catch what dripped.</summary>
    private static void AddBucket(Layers layers)
    {
        using var moved = layers.Move(new(-4, -46), -9);
        layers.Add(Curves.Closed(
            new(-33, 0), new(-33, 0), new(-22, -42), new(-22, -42), new(0, -46), new(22, -42), new(22, -42), new(33, 0), new(33, 0),
            new(0, 7)), Steel);
        layers.Polish(0.7f);
        foreach (float y in (ReadOnlySpan<float>)[-34, -14])
            layers.Trim(Curves.Open(new(-40, y), new(0, y + 5), new(40, y)), 2, Steel.Mix(Dusk, 0.3f));
        layers.Add(Tail.Along((new(-34, 0), 3), (new(0, 7), 3.4f), (new(34, 0), 3)), Steel.Mix(SKColors.White, 0.2f));
        layers.AddThread(Curves.Open(new(-33, 0), new(-20, 17), new(14, 19), new(33, 0)), 1.7f, Iron);
    }

    /// <summary>And this to wipe it up.</summary>
    private static void AddMop(Layers layers)
    {
        using var moved = layers.Move(new(7, 0));
        layers.Add(Limb.Along((new(-64, 104), 3.4f), (new(-78, -76), 3.2f)), Wood);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-104, -52), (-54, -54), (-96, -42), (-62, -44), (-87, -36), (-72, -37), (-80, -34)])
            layers.Add(Tail.Along((new(-79, -80), 5), (new((x - 79) / 2 - (x < -79 ? 8 : -8), -74), 5), (new(x, y), 4.4f)), Linen, 0.9f);
        layers.Add(Limb.Along((new(-88, -80), 5), (new(-70, -82), 5)), Red);
        Fist.Add(layers, new(-71, -2), new(-72.6f, -10), -95, -95, 1.9f, Rubber);
        layers.Add(Limb.Along((new(-82, 5), 4), (new(-61, 4), 4)), Rubber.Mix(SKColors.White, 0.2f));
    }

    /// <summary>Its nails have gone through.</summary>
    private void AddGlove(Layers layers, SKPoint wrist, float way)
    {
        Hulk.AddReach(layers, wrist, way, 1.35f, Rubber, slime.Mix(Shade, 0.6f));
        layers.Add(Limb.Along(
            (Limb.From(Limb.From(wrist, way, -8), way + 90, 10), 4), (Limb.From(Limb.From(wrist, way, -8), way - 90, 10), 4)),
            Rubber.Mix(SKColors.White, 0.2f));
    }
}
