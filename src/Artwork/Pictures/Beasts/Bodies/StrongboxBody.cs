using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A collector's chest, open just wide enough to show that there are cards in it.</summary>
internal sealed class StrongboxBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("2A1040"), Gold = SKColor.Parse("E3A93C");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        // The lid leans back, and its inside is dark.
        layers.Add(Curves.Closed(
            P(-1, 56, -8), P(-1, 56, -8), P(-1, 60, -42), P(-1, 44, -62), P(1, 44, -62), P(1, 60, -42), P(1, 56, -8), P(1, 56, -8)), own);
        Fur.Lay(layers, beast.Seed, 40, 20, chance => (new SKPoint(chance.NextSingle() * 100 - 50, -58 + chance.NextSingle() * 24), 0), 1.3f);
        layers.Add(Curves.Closed(
            P(-1, 50, -10), P(-1, 50, -10), P(-1, 52, -32), P(-1, 38, -44), P(1, 38, -44), P(1, 52, -32), P(1, 50, -10),
            P(1, 50, -10)), own.Mix(Shade, 0.75f));
        layers.Trim(
            Curves.Open(P(-1, 55, -8), P(-1, 58, -38), P(-1, 42, -54), P(1, 42, -54), P(1, 58, -38), P(1, 55, -8)), 5, Gold,
            Gold.Mix(SKColors.White, 0.5f));
        foreach (var (x, top, turn, colour) in (ReadOnlySpan<(float, float, float, string)>)
            [(-30, -40, -16, "2F78D2"), (30, -42, 15, "CB3438"), (-11, -50, -6, "459A34"), (12, -52, 6, "8A4AD0")])
            AddCard(layers, x, top, turn, SKColor.Parse(colour));
        layers.Add(Polygon.Of([P(-1, 58, 2), P(1, 58, 2), P(1, 52, 62), P(-1, 52, 62)]), own.Mix(SKColors.White, 0.06f));
        foreach (float y in (ReadOnlySpan<float>)[22, 42])
            layers.Cut(Curves.Open(P(-1, 58, y), P(1, 58, y)), 1);
        Fur.Lay(layers, beast.Seed + 1, 60, 18, chance => (new SKPoint(chance.NextSingle() * 110 - 54, 8 + chance.NextSingle() * 50), 0), 1.4f);
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 36, 2), P(side, 49, 2), P(side, 45, 62), P(side, 33, 62)]), Gold);
            foreach (float y in (ReadOnlySpan<float>)[18, 34, 52])
                layers.Add(Curves.Oval(P(side, 41.5f, 0).X, y, 2, 2), Gold.Mix(SKColors.White, 0.45f), 0.7f);
        }

        layers.Add(Polygon.Of([P(-1, 61, -4), P(1, 61, -4), P(1, 60, 8), P(-1, 60, 8)]), Gold);
        layers.Polish(0.6f);
        layers.Add(Polygon.Of([P(-1, 54, 55), P(1, 54, 55), P(1, 53, 63), P(-1, 53, 63)]), Gold.Mix(Shade, 0.15f));
        layers.Add(Curves.Closed(
            P(-1, 12, -2), P(-1, 12, -2), P(-1, 12, 20), P(1, 0, 32), P(1, 12, 20), P(1, 12, -2), P(1, 12, -2)), Gold.Mix(SKColors.White, 0.25f));
        layers.Tint(Curves.Oval(1, 9, 3.4f, 3.4f), Shade);
        layers.Tint(Polygon.Of([new(-0.4f, 9), new(2.4f, 9), new(4, 20), new(-2, 20)]), Shade);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(1, -22), 58, SKColor.Parse("FFE9A0").Fade(0.5f));
        Light.Glint(canvas, new(-38, -2), 9, SKColors.White);
        Light.Glint(canvas, new(26, -52), 10, SKColors.White);
    }

    private static void AddCard(Layers layers, float x, float top, float turn, SKColor colour)
    {
        SKPoint At(float across, float down) => Limb.From(Limb.From(new(x, top), turn, across), turn + 90, down);
        layers.Add(Polygon.Of(At(-14, 0), At(14, 0), At(14, 50), At(-14, 50)), Gold);
        layers.Add(Polygon.Of(At(-11.4f, 2.6f), At(11.4f, 2.6f), At(11.4f, 50), At(-11.4f, 50)), colour, 0.6f);
        layers.Add(Light.Star(At(0, 18), 8, 3.2f, 8), SKColor.Parse("FFE9A0"), 0.5f);
    }
}
