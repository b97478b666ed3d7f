using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A king who has just been woken. He shows what he had put in writing, and hasn't let go of his bear.</summary>
internal sealed class PharaohBody(Beast beast, SKColor gold) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("3A1830"), Slab = SKColor.Parse("E0C898");

    private readonly SKColor blue = beast.ColourOf("tips", SKColor.Parse("2E62A8"));

    public float Foot => 164;

    public float Bust => 66;

    public (float Left, float Right) Core => (-72, 72);

    public void Add(Layers layers)
    {
        AddCoffin(layers);
        AddBear(layers);
        AddRequest(layers);
        AddHeadcloth(layers);
        AddFace(layers);
        AddBeard(layers);
        layers.Add(Curves.Closed(
            P(-1, 29, -34), P(1, 0, -46), P(1, 29, -34), P(1, 29, -26), P(1, 0, -38), P(-1, 29, -26)), gold.Mix(SKColors.White, 0.2f));
        AddCobra(layers);
    }

    /// <summary>In stripes.</summary>
    private void AddHeadcloth(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((14, -66), (36, -54), (46, -24), (50, 14), (54, 52), (28, 62), (22, 30))]), gold);
        for (int i = 0; i < 12; i++)
        {
            float y = -62 + i * 11;
            foreach (float side in Sides)
                layers.Tint(Polygon.Of([P(side, 0, y - 6), P(side, 62, y + 8), P(side, 62, y + 13.4f), P(side, 0, y - 0.6f)]), blue);
        }
    }

    private void AddFace(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((12, -44), (25, -38), (28, -16), (26, 6), (17, 24), (7, 30))]), gold.Mix(SKColors.White, 0.12f));
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 28, -6), 4.4f, 8), gold.Mix(SKColors.White, 0.05f));
            layers.Dent(Curves.Closed(P(side, 5, -12), P(side, 13, -16), P(side, 23, -11), P(side, 14, -4)), 0.7f);
            layers.Dent(Curves.Closed(P(side, 8, 4), P(side, 12, 6), P(side, 15, 16), P(side, 11, 18)), 0.4f);
            // Paint around the eyes.
            layers.Tint(Curves.Closed(
                P(side, 3, -9), P(side, 12, -18), P(side, 24, -14), P(side, 33, -12), P(side, 33, -8), P(side, 22, -7), P(side, 12, -3)), blue);
            layers.Tint(
                Curves.Closed(P(side, 2, -15), P(side, 13, -23), P(side, 27, -28), P(side, 28, -23), P(side, 14, -17), P(side, 3, -10)), Ink);
            // He needs more sleep than this.
            layers.Tint(
                Curves.Closed(P(side, 5, -3), P(side, 13, 0), P(side, 22, -4), P(side, 21, 3), P(side, 13, 6), P(side, 6, 2)), Dusk.Fade(0.5f));
        }

        layers.Add(Curves.Closed(P(-1, 2.6f, -12), P(1, 2.6f, -12), P(1, 4, 2), P(1, 7, 8), P(1, 0, 11), P(-1, 7, 8), P(-1, 4, 2)),
            gold.Mix(SKColors.White, 0.25f), 0.7f);
    }

    private void AddBeard(Layers layers)
    {
        layers.Add(Curves.Closed(P(-1, 6, 27), P(1, 6, 27), P(1, 7, 48), P(1, 9, 58), P(-1, 9, 58), P(-1, 7, 48)), blue.Mix(Shade, 0.2f));
        foreach (float y in (ReadOnlySpan<float>)[33, 40, 47, 54])
            layers.Cut(Curves.Open(P(-1, 8, y), P(1, 0, y + 2), P(1, 8, y)), 1.6f, gold);
    }

    /// <summary>On the brow.</summary>
    private void AddCobra(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-5, -40), new(-9, -56), new(-8, -68), new(1, -74), new(10, -68), new(11, -56), new(7, -40)), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed(new(-3, -44), new(-4, -58), new(1, -64), new(6, -58), new(5, -44)), SKColor.Parse("B83848"), 0.8f);
        layers.Add(Curves.Oval(1, -74, 5.4f, 5), gold.Mix(SKColors.White, 0.2f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -10 + y), 6.6f, 2.4f, 3.8f, beast.ColourOf("eyes", SKColor.Parse("40C8F8")), 0.28f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawCircle(P(side, 2, -75), 0.9f, ink);
        using var mouth = Curves.Closed(
            P(-1, 12, 22), P(-1, 12, 22), P(-1, 9, 13), P(1, 0, 11), P(1, 9, 13), P(1, 12, 22), P(1, 12, 22), P(1, 0, 26));
        using (var edge = Brush.Solid(Ink).Line(2))
            canvas.DrawPath(mouth, edge);
        canvas.DrawPath(mouth, ink);
        using var teeth = Brush.Solid(SKColor.Parse("FFF2D8"));
        for (int i = -2; i <= 2; i++)
            canvas.DrawRect(1 + i * 3.4f - 1.4f, 13.2f + MathF.Abs(i) * 0.5f, 2.8f, 3.4f, teeth);
    }

    /// <summary>He has put his feet through it.</summary>
    private void AddCoffin(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 18, 124), 11), (P(side, 20, 148), 10)), Linen);
            for (int i = 0; i < 3; i++)
                layers.Cut(Curves.Open(P(side, 8, 138 + i * 5), P(side, 20, 142 + i * 5), P(side, 32, 136 + i * 5)), 0.9f, Linen.Mix(Dusk, 0.5f));
            // Slippers.
            layers.Add(Curves.Closed(P(side, 6, 148), P(side, 30, 146), P(side, 42, 154), P(side, 38, 163), P(side, 8, 163)), Red);
            layers.Add(Puff.Of(P(side, 26, 0).X, 150, 6), Linen, 0.9f);
        }

        layers.Add(Curves.Closed([.. Mirror((30, 26), (66, 32), (76, 54), (58, 104), (42, 138), (36, 142))]), gold.Mix(Shade, 0.1f));
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(62, blue), (74, Red), (86, blue)])
            layers.Trim(Curves.Open(P(-1, 70, y - 16), P(-1, 30, y), P(1, 30, y), P(1, 70, y - 16)), 7, colour, gold);
        layers.Add(Polygon.Of([P(-1, 11, 92), P(1, 11, 92), P(1, 9, 138), P(-1, 9, 138)]), blue);
        foreach (var (glyph, y) in (ReadOnlySpan<(string, float)>)[("eye-of-horus", 96), ("ankh", 110), ("scarab-beetle", 124)])
            layers.Tint(Glyphs.Fit(glyph, SKRect.Create(-6, y, 14, 12)), gold.Mix(SKColors.White, 0.3f));
        foreach (float side in Sides)
        {
            for (int i = 0; i < 4; i++)
                layers.Cut(Curves.Open(P(side, 14, 100 + i * 10), P(side, 34, 98 + i * 10), P(side, 60 - i * 4, 88 + i * 10)), 2, blue);
        }
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 16, 14, 12, 12, 9), Linen, joint: shoulder);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(shoulder, elbow), (elbow, wrist)])
        {
            for (int i = 1; i < 5; i++)
            {
                var place = Limb.Towards(from, to, i * 0.2f);
                float across = Limb.Direction(from, to) + 70;
                layers.Cut(Curves.Open(Limb.From(place, across, 11), Limb.From(place, across + 180, 11)), 0.9f, Linen.Mix(Dusk, 0.5f));
            }
        }

        layers.Add(Limb.Along((Limb.Towards(elbow, wrist, 0.8f), 10.4f), (wrist, 9.6f)), gold);
    }

    /// <summary>Wrapped as he is.</summary>
    private void AddBear(Layers layers)
    {
        Belongings.AddBear(layers, new(-86, 66), 1, SKColor.Parse("B87848"), Linen);
        AddArm(layers, new(-44, 44), new(-70, 100), new(-84, 92));
        Fist.Add(layers, new(-87, 90), new(-95, 86), -70, 205, 1.6f, gold);
    }

    /// <summary>No music before the end of the world.</summary>
    private void AddRequest(Layers layers)
    {
        using (layers.Move(new(98, -36), 8))
        {
            layers.Add(Curves.Closed(
                new(-30, 44), new(-30, 44), new(-31, -30), new(-22, -46), new(0, -51), new(22, -46), new(31, -30), new(30, 44), new(30, 44)), Slab);
            layers.Trim(Curves.Open(new(-25, 38), new(-25, -28), new(-16, -41), new(0, -45), new(16, -41), new(25, -28), new(25, 38)), 1.4f, gold);
            layers.Tint(Glyphs.Fit("bed", new SKRect(-19, -40, 19, -6)), Ink);
            layers.Tint(Glyphs.Fit("bugle-call", new SKRect(-18, -4, 18, 28)), Ink);
            layers.Cut(Curves.Open(new(-18, 28), new(18, -4)), 5, Red);
        }

        AddArm(layers, new(44, 44), new(90, 62), new(96, 22));
        Fist.Add(layers, new(96, 18), new(95, 8), 8, -90, 1.8f, gold);
    }
}
