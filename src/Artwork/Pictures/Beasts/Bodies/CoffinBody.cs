using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A coffin for two who are on holiday. The lid has a window, with the sea in it.</summary>
internal sealed class CoffinBody(Beast beast, SKColor wood) : IBeastBody
{
    private const float Floor = 90;

    private static readonly SKColor Velvet = SKColor.Parse("A02840"), Quilt = SKColor.Parse("6AA0D8"), Sea = SKColor.Parse("3F9AC8"),
        Sky = SKColor.Parse("A8E0F4"), Sun = SKColor.Parse("FFE070");

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddLid(layers);
        using (layers.Move(new(-26, 6)))
        {
            layers.Add(Shape(-4, 1.1f), wood.Mix(Dusk, 0.35f));
            layers.Add(Shape(0, 1.08f), wood);
            Fur.Lay(layers, beast.Seed, 40, 20, chance => (new SKPoint(chance.NextSingle() * 100 - 50, -70 + chance.NextSingle() * 140), 90), 1.5f);
            layers.Add(Shape(0, 0.93f), Velvet);
            for (int i = -1; i <= 1; i++)
                layers.Add(Curves.Oval(i * 18, -58, 2, 2), Gold, 0.7f);
            AddGuests(layers);
        }

        AddGarden(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
    }

    private static void AddGuests(Layers layers)
    {
        layers.Add(Curves.Closed(new(-38, -24), new(-36, -46), new(0, -50), new(36, -46), new(38, -24), new(30, -8), new(-30, -8)), Linen);
        Bones.AddSkull(layers, new(-18, -27), 1.35f, SKColor.Parse("FFC030"), new(1.5f, 0));
        Bones.AddSkull(layers, new(17, -25), 1.35f, SKColor.Parse("78D828"), new(1.5f, 0), 2);
        // The cap of one, the curlers of the other.
        layers.Add(Curves.Closed(new(-34, -33), new(-30, -48), new(-14, -54), new(2, -50), new(8, -36), new(8, -36), new(-2, -42), new(-18, -38)),
            Quilt.Mix(Dusk, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-26, -14, -2])
            layers.Tint(Polygon.Of([new(x, -60), new(x + 5, -60), new(x + 4, -30), new(x - 1, -30)]), Linen);
        layers.Add(Curves.Oval(8, -35, 4, 4), Linen, 0.9f);
        layers.Add(Limb.Along((new(-34, -34), 3), (new(-18, -39), 3), (new(-4, -37), 3)), Linen, 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(7, -41), (17, -45), (27, -41)])
            layers.Add(Limb.Along((new(x - 3, y), 3.4f), (new(x + 3, y), 3.4f)), SKColor.Parse("F08AB0"), 0.9f);
        layers.Add(Polygon.Of([new(-36, -6), new(-20, -9), new(0, -6), new(20, -9), new(36, -6), new(22, 66), new(-22, 66)]), Quilt);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-20, 14), (2, 10), (20, 16), (-10, 32), (12, 34), (-2, 54)])
            layers.Tint(Light.Star(new(x, y), 5, 2.2f, 5), Linen);
        layers.Trim(Curves.Open(new(-38, -5), new(-20, -8), new(0, -5), new(20, -8), new(38, -5)), 6, Linen);
        foreach (float x in (ReadOnlySpan<float>)[-26, -10, 10, 26])
        {
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((new(x - 3 + i * 3, -8), 1.7f), (new(x - 3 + i * 3, -1), 1.4f)), Bones.Colour, 0.7f);
        }
    }

    /// <summary>It leans beside them, so that both can see.</summary>
    private void AddLid(Layers layers)
    {
        using var moved = layers.Move(new(48, 8), 6);
        using var narrowed = layers.Transform(SKMatrix.CreateScale(0.86f, 1));
        layers.Add(Shape(4, 1.05f), wood.Mix(Dusk, 0.35f));
        layers.Add(Shape(0, 1.05f), wood.Mix(SKColors.White, 0.1f));
        Fur.Lay(layers, beast.Seed, 50, 20, chance => (new SKPoint(chance.NextSingle() * 80 - 40, -60 + chance.NextSingle() * 130), 90), 1.5f);
        layers.Add(Polygon.Of([new(-24, -52), new(26, -52), new(26, 6), new(-24, 6)]), Linen);
        layers.Add(Polygon.Of([new(-20, -48), new(22, -48), new(22, 2), new(-20, 2)]), Sky, 0.9f);
        layers.Tint(Curves.Oval(8, -32, 8, 8), Sun);
        layers.Tint(Polygon.Of([new(-30, -20), new(30, -20), new(30, 10), new(-30, 10)]), Sea);
        layers.Tint(Polygon.Of([new(-12, -22), new(-2, -22), new(-4, -18), new(-10, -18)]), Linen);
        layers.Tint(Polygon.Of([new(-7, -38), new(-7, -23), new(2, -23)]), SKColors.White);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-16, -12), (6, -14), (-4, -6), (14, -7)])
            layers.Tint(Limb.Along((new(x, y), 0.7f), (new(x + 7, y), 0.7f)), SKColors.White.Fade(0.7f));
        layers.Add(Limb.Along((new(1, -48), 1.4f), (new(1, 2), 1.4f)), Linen, 0.8f);
        // A box of geraniums.
        foreach (var (x, colour) in (ReadOnlySpan<(float, string)>)[(-20, "E8483C"), (-8, "F58AA8"), (4, "E8483C"), (15, "F0C04A"), (25, "E8483C")])
        {
            Foliage.AddClump(layers, 4, x, 10, 7, SKColor.Parse("4A8A3C"));
            Countryside.AddBlossom(layers, new(x, 5), 4, SKColor.Parse(colour));
        }

        layers.Add(Polygon.Of([new(-30, 12), new(32, 12), new(28, 24), new(-26, 24)]), Red);
    }

    private static void AddGarden(Layers layers)
    {
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[
            (-68, 62, "F0C04A"), (-56, 54, "E8486A"), (34, 58, "F0C04A"), (46, 52, "E8486A"), (58, 60, "F58AA8"),
        ])
        {
            layers.Cut(Curves.Open(new(x, y), new(x + 1, Floor)), 2, SKColor.Parse("3F8A3C"));
            Countryside.AddTulip(layers, new(x, y), 5, SKColor.Parse(colour));
        }

        foreach (float x in (ReadOnlySpan<float>)[-74, -62, -50, -38, -26, -14, -2, 10, 22, 34, 46, 58, 70])
            layers.Add(Polygon.Of([new(x - 4, Floor), new(x - 4, 68), new(x, 62), new(x + 4, 68), new(x + 4, Floor)]), Linen);
        layers.Add(Polygon.Of([new(-80, 74), new(78, 74), new(78, 79), new(-80, 79)]), Linen);
    }

    /// <summary>Six-sided, broad at the shoulders.</summary>
    private static SKPath Shape(float x, float size) => Polygon.Of(
        [
            new(x - 24 * size, -72 * size), new(x + 24 * size, -72 * size), new(x + 46 * size, -30 * size),
            new(x + 24 * size, 74 * size), new(x - 24 * size, 74 * size), new(x - 46 * size, -30 * size),
        ]);
}
