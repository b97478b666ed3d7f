using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What lives under beds: all fur and mouth, and rather worried.</summary>
internal sealed class ThingBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.5f));

    public float Foot => 62;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 18, -36), 7), (P(side, 28, -52), 6), (P(side, 44, -58), 3.6f), (P(side, 52, -52), 0.8f)), SKColor.Parse("EADBB8"));
            layers.Add(Curves.Closed([P(side, 38, 6), P(side, 56, 8), .. Fur.Tufts(P(side, 66, 18),
                P(side, 66, 46), 3, side * 6), P(side, 58, 58), P(side, 44, 56), P(side, 40, 30)]), coat.Mix(Dusk, side > 0 ? 0.2f : 0.1f));
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((P(side, 48 + i * 7, 54), 4), (P(side, 47 + i * 8, 63), 2.4f)), pale, 0.9f);
        }

        layers.Add(Curves.Closed(
        [
            P(-1, 14, -48), P(1, 14, -48), .. Fur.Tufts(P(1, 24, -44), P(1, 50, 6), 5, 8),
            .. Fur.Tufts(P(1, 52, 12), P(1, 44, 60), 4, 8), P(1, 20, 74), P(-1, 20, 74),
            .. Fur.Tufts(P(-1, 52, 12), P(-1, 44, 60), 4, -8).Reverse(), .. Fur.Tufts(P(-1, 24, -44), P(-1, 50, 6), 5, -8).Reverse(),
        ]), coat);
        Fur.Lay(layers, beast.Seed, 130, 10, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(1, 8), way, 14 + 34 * chance.NextSingle()), way * 0.4f + 54);
        }, 1.5f);
        var chance = new Random(beast.Seed + 1);
        for (int i = 0; i < 9; i++)
            layers.Tint(
                Curves.Oval(chance.NextSingle() * 84 - 41, -40 + chance.NextSingle() * 96, 4 + 4 * chance.NextSingle(), 4 + 3 * chance.NextSingle()),
                coat.Mix(Dusk, 0.35f).Fade(0.7f));
        layers.Add(Maw(1.12f), pale, 0.8f);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-17, 14), (17, 16)])
            layers.Add(Curves.Oval(x + 1, -24, size, size), coat.Mix(SKColors.White, 0.12f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var maw = Maw(1);
        using (var throat = Brush.Radial(1, 24, 36, SKColor.Parse("1A0410"), SKColor.Parse("5A1028"), SKColor.Parse("A03048")))
            canvas.DrawPath(maw, throat);
        canvas.Save();
        canvas.ClipPath(maw, antialias: true);
        using (var tongue = Brush.Solid(SKColor.Parse("E0707A")))
            canvas.DrawOval(1, 48, 18, 12, tongue);
        using var teeth = new SKPathBuilder();
        for (int i = -4; i <= 4; i++)
        {
            float bend = i * i * 0.5f;
            teeth.AddPoly(
                [new(i * 8.6f - 3.4f, -2 - bend), new(i * 8.6f + 5.4f, -2 - bend), new(i * 8.4f + 1, 16 - bend * 1.6f - i % 2 * i % 2 * 4)], true);
            teeth.AddPoly([new(i * 8.6f - 7, 52 - bend), new(i * 8.6f + 1, 52 - bend), new(i * 8.4f - 3, 36 - bend)], true);
        }

        using (var path = teeth.Detach())
        using (var edge = Brush.Solid(Ink).Line(1.2f))
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
        {
            canvas.DrawPath(path, edge);
            canvas.DrawPath(path, white);
        }

        canvas.Restore();
        using (var rim = Brush.Solid(Ink).Line(1.7f))
            canvas.DrawPath(maw, rim);
        foreach (var (middle, size) in (ReadOnlySpan<(float, float)>)[(-17, 10), (17, 11.6f)])
        {
            using var white = Brush.Radial(middle + 1, -26, size * 1.4f, SKColors.White, SKColor.Parse("F4ECE0"), SKColor.Parse("B8A8C0"));
            using var ink = Brush.Solid(Ink);
            canvas.DrawCircle(middle + 1, -24, size + 1.2f, ink);
            canvas.DrawCircle(middle + 1, -24, size, white);
            // They look up, to where somebody sleeps.
            var at = new SKPoint(middle + 2.6f, -27.4f);
            using var colour = Brush.Radial(
                at.X, at.Y + 1.4f, size * 0.6f, SKColor.Parse("FFE890"), beast.ColourOf("eyes", SKColor.Parse("F0902A")), SKColor.Parse("7A3A10"));
            canvas.DrawCircle(at, size * 0.52f, colour);
            canvas.DrawCircle(at, size * 0.22f, ink);
            using var light = Brush.Solid(SKColors.White);
            canvas.DrawCircle(at.X - size * 0.2f, at.Y - size * 0.22f, size * 0.13f, light);
        }
    }

    private static SKPath Maw(float size) =>
        Curves.Closed([.. Mirror(
            (12, 2), (34, -3), (43, 4), (38, 30), (22, 50), (8, 54)).Select(p => new SKPoint(1 + (p.X - 1) * size, 25 + (p.Y - 25) * size))]);
}
