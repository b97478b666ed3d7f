using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A coffin for two, with the lid ajar.</summary>
internal sealed class CoffinBody(Beast beast, SKColor wood) : IBeastBody
{
    private static readonly SKColor Velvet = SKColor.Parse("A02840"), Dark = SKColor.Parse("1A0C26");

    public float Foot => 66;

    public void Add(Layers layers)
    {
        layers.Add(Shape(4, 0, 1.14f), wood.Mix(Dusk, 0.3f));
        layers.Add(Shape(0, 0, 1.06f), wood);
        layers.Add(Shape(0, 0, 0.9f), Velvet);
        for (int row = 0; row < 5; row++)
            for (int i = -1; i <= 1; i++)
                layers.Add(Curves.Oval(i * 20 + row % 2 * 10 - 4, -52 + row * 26, 2, 2), Gold, 0.7f);
        layers.Add(Shape(0, 0, 0.72f), Dark, 0.7f);
        // The lid leans beside it, so that there is a view.
        var stance = layers.Place;
        layers.Place = stance.PreConcat(SKMatrix.CreateTranslation(43, 6)).PreConcat(SKMatrix.CreateRotationDegrees(9))
            .PreConcat(SKMatrix.CreateScale(0.62f, 1));
        layers.Add(Shape(5, 0, 1.04f), wood.Mix(Dusk, 0.35f));
        layers.Add(Shape(0, 0, 1.04f), wood.Mix(SKColors.White, 0.08f));
        layers.Cut(Shape(0, 0, 0.84f), 1.4f, Gold);
        Fur.Lay(layers, beast.Seed, 50, 20, chance => (new SKPoint(chance.NextSingle() * 70 - 35, -60 + chance.NextSingle() * 120), 90), 1.5f);
        layers.Add(Polygon.Of([new(0, -46), new(16, -26), new(0, -6), new(-16, -26)]), Gold, 0.9f);
        foreach (float y in (ReadOnlySpan<float>)[14, 22])
            layers.Cut(Curves.Open(new(-14, y), new(14, y)), 2.4f, Gold);
        layers.Place = stance;
        // Somebody's fingers on the edge.
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((new(-38 + i * 0.6f, -6 + i * 6), 2.6f), (new(-24, -5 + i * 6), 2.6f)), SKColor.Parse("CFE0C0"), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.Eyes;
        foreach (var (x, y, size, own) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-4, -34, 5.6f, colour), (-2, -4, 4.4f, SKColor.Parse("78D828")),
        ])
            foreach (float side in Sides)
                BeastEye.Draw(
                    canvas, (across, down) => new(x + side * (size * 1.7f + across), y + down), size, 1, size * 0.74f, own, 0.28f, glows: true);
    }

    /// <summary>Six-sided, broad at the shoulders.</summary>
    private static SKPath Shape(float x, float y, float size) => Polygon.Of(
        [
            new(x - 20 * size, y - 72 * size), new(x + 20 * size, y - 72 * size), new(x + 40 * size, y - 30 * size),
            new(x + 22 * size, y + 74 * size), new(x - 22 * size, y + 74 * size), new(x - 40 * size, y - 30 * size),
        ]);
}
