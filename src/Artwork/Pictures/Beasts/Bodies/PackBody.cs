using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A traveller's leather pack with a bedroll on top, a mug at its side and more pockets than needed.</summary>
internal sealed class PackBody(Beast beast, SKColor leather) : IBeastBody
{
    private static readonly SKColor Blanket = SKColor.Parse("4C7A8C"), Tin = SKColor.Parse("A8B4C4");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        layers.Cut(Curves.Oval(60, 22, 8, 10), 4, Tin.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([new(42, 10), new(60, 10), new(58, 36), new(44, 36)]), Tin);
        layers.Polish(0.8f);
        layers.Add(Curves.Closed(
            P(-1, 48, -26), P(1, 48, -26), P(1, 54, 10), P(1, 52, 62), P(1, 30, 68), P(-1, 30, 68), P(-1, 52, 62), P(-1, 54, 10)), leather);
        Fur.Lay(layers, beast.Seed, 60, 9, chance => (new SKPoint(chance.NextSingle() * 96 - 48, -20 + chance.NextSingle() * 80), 60), 1.2f);
        layers.Shade(Curves.Closed(P(1, 20, -20), P(1, 60, -20), P(1, 60, 70), P(1, 34, 70)), 0.22f);
        AddBedroll(layers);
        foreach (float side in Sides)
        {
            AddPocket(layers, side * 30 + 1, 30, 15, 17);
            layers.Add(Polygon.Of([P(side, 23, -44), P(side, 31, -44), P(side, 32, 12), P(side, 24, 12)]), leather.Mix(Dusk, 0.4f), 0.9f);
        }

        // The flap, with a stitched edge and a buckle.
        layers.Add(Curves.Closed(
            P(-1, 46, -32), P(-1, 46, -32), P(1, 46, -32), P(1, 46, -32), P(1, 50, -4), P(1, 40, 14), P(1, 0, 24), P(-1, 40, 14), P(
                -1, 50, -4)), leather.Mix(SKColors.White, 0.1f));
        layers.Trim(Curves.Open(P(-1, 47, -10), P(-1, 36, 10), P(1, 0, 18), P(1, 36, 10), P(1, 47, -10)), 2, leather.Mix(Dusk, 0.35f), Gold);
        layers.Fold((new(-34, -28), new(-30, -8), new(-22, 10), 4), (new(36, -28), new(32, -8), new(20, 12), 4));
        layers.Add(Polygon.Of([new(-7, -26), new(9, -26), new(8, 34), new(1, 42), new(-6, 34)]), leather.Mix(Dusk, 0.35f));
        layers.Add(Polygon.Of([new(-12, 8), new(14, 8), new(14, 28), new(-12, 28)]), Gold);
        layers.Polish(0.6f);
        layers.Tint(Polygon.Of([new(-6, 13), new(8, 13), new(8, 23), new(-6, 23)]), Dusk.Fade(0.85f));
        layers.Add(Limb.Along((new(1, 12), 1.6f), (new(1, 26), 1.6f)), Gold.Mix(SKColors.White, 0.3f), 0.6f);
    }

    public void DrawFeatures(SKCanvas canvas) => Light.Glint(canvas, new(-10, 10), 8, SKColors.White);

    private static void AddBedroll(Layers layers)
    {
        layers.Add(Limb.Along((P(-1, 46, -48), 16), (P(1, 46, -48), 16)), Blanket);
        layers.Fold((new(-40, -60), new(0, -64), new(40, -60), 5), (new(-44, -42), new(0, -38), new(44, -42), 5));
        foreach (float x in (ReadOnlySpan<float>)[-38, 2, 38])
            layers.Tint(Polygon.Of([new(x - 5, -70), new(x + 1, -70), new(x + 1, -26), new(x - 5, -26)]), SKColor.Parse("F4E6C4").Fade(0.8f));
        layers.Add(Curves.Oval(-54, -48, 10, 16), Blanket.Mix(SKColors.White, 0.2f));
        layers.Cut(Curves.Open(new(-54, -58), new(-60, -48), new(-54, -38), new(-49, -46), new(-53, -52)), 1.3f);
    }

    private void AddPocket(Layers layers, float x, float top, float half, float deep)
    {
        layers.Add(Curves.Closed(
            new(x - half, top), new(x - half, top), new(x + half, top), new(x + half, top), new(x + half + 2, top + deep), new(
                x + half - 3, top + deep * 1.7f),
            new(x - half + 3, top + deep * 1.7f), new(x - half - 2, top + deep)), leather.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(
            new(x - half - 2, top - 3), new(x - half - 2, top - 3), new(x + half + 2, top - 3), new(x + half + 2, top - 3), new(x + half, top + 8),
            new(x, top + 13), new(x - half, top + 8)), leather.Mix(SKColors.White, 0.04f), 0.9f);
        layers.Add(Curves.Oval(x, top + 7, 2.4f, 2.4f), Gold, 0.7f);
    }
}
