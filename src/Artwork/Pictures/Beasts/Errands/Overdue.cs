using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What comes back to a library by itself.</summary>
internal static class Overdue
{
    private const float Desk = 87;

    /// <summary>Onto the librarian's desk.</summary>
    public static void Add(Layers layers)
    {
        layers.AddPlace(AddDesk);
        AddRunner(layers, new(-61, Desk - 39), 1, 1, SKColor.Parse("C8583C"));
        AddRunner(layers, new(65, Desk - 38), 0.94f, -1, SKColor.Parse("3E8A78"));
    }

    /// <summary>With more of them on the floor before it.</summary>
    private static void AddDesk(Layers layers)
    {
        const float Floor = 204;
        layers.Add(Polygon.Of([new(-160, Desk), new(160, Desk), new(160, Floor), new(-160, Floor)]), Wood.Mix(Dusk, 0.35f));
        foreach (float x in (ReadOnlySpan<float>)[-60, 64])
            layers.Trim(Curves.Open(new(x - 46, Desk + 26), new(x + 46, Desk + 26), new(x + 46, Desk + 26), new(x + 46, Floor)), 2, Wood);
        layers.Add(Polygon.Of([new(-160, Floor), new(160, Floor), new(160, Floor + 70), new(-160, Floor + 70)]), SKColor.Parse("3A2C58"));
        foreach (var (x, y, size, colour) in (ReadOnlySpan<(float, float, float, string)>)[
            (-68, 168, 1.34f, "5A7AC0"), (-18, 182, 1.08f, "D8983C"), (28, 170, 1.38f, "8A5AA8"), (78, 184, 1.08f, "C8583C"),
        ])
            AddRunner(layers, new(x, y), size, 1, SKColor.Parse(colour));
        layers.Add(Polygon.Of([new(-160, Desk - 11), new(160, Desk - 11), new(160, Desk + 11), new(-160, Desk + 11)]), Wood.Mix(Linen, 0.2f));
    }

    /// <summary>A book that is out of breath.</summary>
    /// <param name="way">1 to the right, -1 to the left.</param>
    private static void AddRunner(Layers layers, SKPoint middle, float size, float way, SKColor leather)
    {
        using var moved = layers.Move(middle);
        using var turned = layers.Transform(SKMatrix.CreateScale(size * way, size).PreConcat(SKMatrix.CreateRotationDegrees(12)));
        foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-5, 18), new(-12, 26), new(-23, 22)), (new(5, 18), new(15, 22), new(16, 33)),
        ])
        {
            layers.Add(Limb.Along((hip, 2), (knee, 2), (foot, 1.8f)), leather.Mix(Dusk, 0.3f), 0.8f);
            layers.Add(Limb.Along((foot, 3), (foot + new SKPoint(5, 1), 2.6f)), Leather, 0.8f);
        }

        layers.Add(Limb.Along((new(-13, 0), 1.9f), (new(-22, 6), 1.9f), (new(-26, -2), 1.8f)), leather.Mix(Dusk, 0.3f), 0.8f);
        layers.Add(Polygon.Of([new(-11, -22), new(17, -22), new(17, 19), new(-11, 19)]), Linen, 0.9f);
        layers.Add(Polygon.Of([new(-15, -24), new(13, -24), new(13, 20), new(-15, 20)]), leather);
        layers.Trim(Curves.Open(new(-11, -26), new(-11, 22)), 2.4f, Gold);
        foreach (float x in (ReadOnlySpan<float>)[-3, 7])
        {
            layers.Add(Curves.Oval(x, -8, 4.2f, 5), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(x + 1.4f, -7, 1.8f, 2.4f), Ink);
            layers.Pen((new(x - 4, -14 - (x > 0 ? 2 : 0)), new(x, -17), new(x + 4, -14 - (x > 0 ? 0 : 2)), 1.8f));
        }

        // The smaller ones are out of breath, the others wail.
        layers.Add(Curves.Oval(3, 6, size < 1.1f ? 4.6f : 6.4f, size < 1.1f ? 3.6f : 5), SKColor.Parse("5A1426"), 0.8f);
        if (size >= 1.1f)
            layers.Tint(Curves.Oval(3, 10, 4.6f, 3), SKColor.Parse("E87078"));
        layers.Add(Limb.Along((new(11, 3), 1.9f), (new(20, 8), 1.9f), (new(25, 0), 1.8f)), leather.Mix(Dusk, 0.3f), 0.8f);
        layers.Add(Curves.Closed(new(-16, -17), new(-16, -17), new(-21, -19), new(-25, -14), new(-20, -10)), SKColor.Parse("8AD0F8"), 0.7f);
    }
}
