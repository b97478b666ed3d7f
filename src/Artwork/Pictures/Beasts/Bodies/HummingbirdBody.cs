using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hummingbird in the air, looking to the right, with a throat that glitters.</summary>
internal sealed class HummingbirdBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.7f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));
    private readonly SKColor throat = beast.ColourOf("tips", coat.Mix(SKColors.White, 0.3f));

    public float Foot => 62;

    public void Add(Layers layers)
    {
        AddWing(layers, new(4, -2), -62, 0.9f, dark.Mix(Dusk, 0.2f));
        for (int i = 0; i < 5; i++)
            AddFeather(layers, new(-22, 30), 158 - i * 13, 40 - MathF.Abs(i - 1.5f) * 3, 5, i % 2 == 0 ? dark : throat);
        layers.Add(Curves.Closed(
            new(14, -36), new(30, -38), new(39, -28), new(37, -16), new(27, -8), new(28, 6), new(20, 24), new(0, 38),
            new(-24, 40), new(-34, 34), new(-34, 34), new(-22, 22), new(-8, 2), new(4, -14), new(6, -28)), coat);
        layers.Tint(Curves.Closed(new(44, -12), new(28, -8), new(14, 4), new(4, 24), new(-20, 34), new(-34, 50), new(40, 50)), pale);
        Fur.Lay(layers, beast.Seed, 70, 6, chance => (new SKPoint(-26 + chance.NextSingle() * 60, -34 + chance.NextSingle() * 70), 140), 0.8f);
        layers.Tint(Curves.Closed(new(42, -24), new(30, -22), new(18, -16), new(14, -2), new(26, 4), new(42, 0)), throat);
        Scales.Lay(layers, new SKRect(12, -24, 42, 6), 4, 1.2f);
        layers.Add(Curves.Closed(new(35, -29), new(44, -28), new(62, -31), new(82, -38), new(82, -38), new(62, -27), new(44, -23), new(35, -23)),
            SKColor.Parse("4A4458"), 0.9f);
        layers.Dent(Curves.Oval(26, -28, 6, 6), 0.6f);
        AddWing(layers, new(2, 4), -112, 1, dark);
    }

    public void DrawFeatures(SKCanvas canvas) =>
        BeastEye.Draw(canvas, (x, y) => new(26 - x, -28 + y), 4.6f, 0.4f, 4.2f, beast.ColourOf("eyes", SKColor.Parse("5A3420")), 0.6f, beast.Glows);

    private void AddWing(Layers layers, SKPoint root, float way, float size, SKColor colour)
    {
        for (int i = 6; i >= 0; i--)
            AddFeather(layers, root, way - 4 - i * 12, (76 - i * 7) * size, 7 * size, colour.Mix(throat, i * 0.07f));
        for (int i = 4; i >= 0; i--)
            AddFeather(layers, root, way - 8 - i * 15, (36 - i * 2) * size, 6.4f * size, coat.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Oval(root.X, root.Y, 8 * size, 8 * size), coat, 0);
    }

    private static void AddFeather(Layers layers, SKPoint from, float way, float length, float half, SKColor colour)
    {
        SKPoint F(float along, float across) => Limb.From(Limb.From(from, way, length * along), way + 90, half * across);
        layers.Add(Curves.Closed(
            F(0, 0.4f), F(0.55f, 1), F(0.9f, 0.7f), F(1.05f, -0.2f), F(0.85f, -0.8f), F(0.5f, -0.8f), F(0, -0.4f)), colour, 0.7f);
        layers.Cut(Curves.Open(F(0.4f, 0), F(0.92f, 0)), 0.45f, colour.Mix(Dusk, 0.5f));
    }
}
