using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hummingbird who waters a meadow, with a throat that glitters. Nobody has told it when to stop.</summary>
internal sealed class HummingbirdBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.7f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));
    private readonly SKColor throat = beast.ColourOf("tips", coat.Mix(SKColors.White, 0.3f));

    /// <summary>The bird is above its flowers.</summary>
    private static readonly SKMatrix Height = SKMatrix.CreateTranslation(-26, -40).PreConcat(SKMatrix.CreateScale(0.74f, 0.74f));

    public float Foot => 64;

    public (float Left, float Right) Core => (-62, 64);

    public void Add(Layers layers)
    {
        using (layers.Transform(Height))
            AddBird(layers);
        AddCan(layers);
        AddMeadow(layers);
    }

    private void AddBird(Layers layers)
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

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Height);
        BeastEye.Draw(canvas, (x, y) => new(26 - x, -28 + y), 4.6f, 0.4f, 4.2f, beast.ColourOf("eyes", SKColor.Parse("5A3420")), 0.6f, beast.Glows);
    }

    /// <summary>It hangs from the beak by its handle, and tips.</summary>
    private static void AddCan(Layers layers)
    {
        SKColor tin = SKColor.Parse("4AA0D8"), water = SKColor.Parse("BCE8FF");
        using (layers.Move(new(42, -62), 24))
        {
            layers.Add(Tail.Along((new(-13, 16), 2), (new(-10, 0), 2), (new(2, -4), 2), (new(13, 4), 2), (new(13, 16), 2)), tin.Mix(Dusk, 0.2f));
            layers.Add(Limb.Along((new(12, 32), 3.4f), (new(30, 14), 2.4f)), tin.Mix(Dusk, 0.1f));
            layers.Add(Polygon.Of([new(24, 10), new(34, 19), new(38, 10), new(31, 4)]), Gold);
            layers.Add(Curves.Closed(new(-16, 14), new(-16, 14), new(0, 11), new(16, 14), new(16, 14), new(18, 40), new(18, 40), new(0, 44),
                new(-18, 40), new(-18, 40)), tin);
            layers.Polish(0.6f);
            layers.Trim(Curves.Open(new(-17, 33), new(0, 37), new(17, 33)), 2.4f, Gold);
        }

        // Each stream falls in an arc of its own, onto the tulips.
        for (int i = 0; i < 13; i++)
        {
            float fall = (i + 0.5f) / 13, stream = i * 2 % 5 - 2;
            var drop = new SKPoint(71 + fall * 3 + stream * (1.4f + fall * 3.4f), -38 + fall * fall * 56);
            layers.Add(Limb.Along((drop, 0.7f), (drop + new SKPoint(0.6f + stream * 0.3f, 5), 1.5f + fall * 0.7f)), water, 0.6f);
        }
    }

    /// <summary>Too high up for a sheep to climb down.</summary>
    private static void AddMeadow(Layers layers)
    {
        AddFlowers(layers,
            (-70, 44, 10, "F0C04A"), (76, 40, 11, "8A6AE0"), (-22, 46, 11, "FFF0F4"), (50, 26, 15, "F0603C"), (-46, 26, 14, "4AA0E8"));
        Countryside.AddSheep(layers, new(12, 30), 1.1f);
        AddFlowers(layers,
            (10, 50, 17, "F58AC0"), (-66, 84, 15, "F0603C"), (74, 80, 15, "FFF0F4"), (-28, 84, 16, "F0C04A"), (42, 86, 17, "4AA0E8"),
            (6, 106, 16, "8A6AE0"), (-50, 118, 15, "F58AC0"), (66, 122, 15, "F0C04A"), (30, 130, 13, "F0603C"), (-18, 134, 13, "FFF0F4"));
    }

    private static void AddFlowers(Layers layers, params ReadOnlySpan<(float X, float Y, float Size, string Colour)> flowers)
    {
        var stem = SKColor.Parse("4E9A3E");
        foreach (var (x, y, size, colour) in flowers)
        {
            layers.Add(Tail.Along((new(x, y), size * 0.2f), (new(x + size * 0.4f, y + 44), size * 0.24f), (new(x, 150), size * 0.3f)), stem);
            foreach (float side in Halves.Sides)
                layers.Add(Curves.Closed(new(x, y + 52), new(x, y + 52), new(x + side * size, y + 26), new(x + side * size * 2, y + 24),
                    new(x + side * size * 2, y + 24), new(x + side * size * 1.4f, y + 44)), stem.Mix(SKColors.White, 0.12f), 0.9f);
            // Each looks its own way.
            using var moved = layers.Move(new(x, y), x * 0.4f);
            // The red and violet ones are tulips.
            if (colour is "F0603C" or "8A6AE0")
            {
                Countryside.AddTulip(layers, new(0, 0), size, SKColor.Parse(colour));
            }
            else
            {
                using var tilted = layers.Transform(SKMatrix.CreateScale(1.1f, 0.62f + (x + y) % 3 * 0.12f));
                Countryside.AddBlossom(layers, new(0, 0), size, SKColor.Parse(colour));
            }
        }
    }

    private void AddWing(Layers layers, SKPoint root, float way, float size, SKColor colour)
    {
        for (int i = 6; i >= 0; i--)
            AddFeather(layers, root, way - 4 - i * 12, (76 - i * 7) * size, 7 * size, colour.Mix(throat, i * 0.07f));
        for (int i = 4; i >= 0; i--)
            AddFeather(layers, root, way - 8 - i * 15, (36 - i * 2) * size, 6.4f * size, coat.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Oval(root, 8 * size, 8 * size), coat, 0);
    }

    private static void AddFeather(Layers layers, SKPoint from, float way, float length, float half, SKColor colour)
    {
        SKPoint F(float along, float across) => Limb.From(Limb.From(from, way, length * along), way + 90, half * across);
        layers.Add(Curves.Closed(
            F(0, 0.4f), F(0.55f, 1), F(0.9f, 0.7f), F(1.05f, -0.2f), F(0.85f, -0.8f), F(0.5f, -0.8f), F(0, -0.4f)), colour, 0.7f);
        layers.Cut(Curves.Open(F(0.4f, 0), F(0.92f, 0)), 0.45f, colour.Mix(Dusk, 0.5f));
    }
}
