using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>For those whose roses see to it that nobody leaves early.</summary>
internal static class GardenParty
{
    private static readonly SKColor Stem = SKColor.Parse("3E7A3C"), Rose = SKColor.Parse("E8384C");

    /// <summary>A guest in thorns, who is to be admired. The hand below is at their origin.</summary>
    public static void AddSurvivor(Layers layers)
    {
        var guest = new Guest(layers, new(0, -26), 1.5f, 14);
        guest.AddLegs();
        guest.Add(SKColor.Parse("4AA0E0"), isLost: true);
        AddVine(layers, (new(-18, -2), 2.4f), (new(-8, -16), 2.6f), (new(14, -20), 2.6f), (new(10, -28), 2.4f), (new(-13, -27), 2.6f),
            (new(-10, -37), 2.4f), (new(13, -38), 2.4f), (new(20, -48), 1.6f));
        Countryside.AddBlossom(layers, new(21, -50), 5, Rose);
    }

    /// <summary>Guests in thorns, who have been here since spring.</summary>
    public static void AddSurvivors(Layers layers)
    {
        string[] paper = ["F0C04A", "4AA0E0", "F08AB0", "6AC08A"];
        foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(-70, 152, 4), (-26, 158, 9), (22, 154, 6), (68, 158, 10)])
            new Guest(layers, new(x, y), 1.7f, number).Add(SKColor.Parse(paper[number % 4]), isLost: true);
        Foliage.AddHedge(layers, 156, Stem);
        AddVine(layers, (new(-120, 150), 4), (new(-80, 140), 4.4f), (new(-44, 152), 4.4f), (new(-6, 138), 4.4f), (new(36, 150), 4.4f),
            (new(78, 138), 4.4f), (new(124, 152), 4));
        AddVine(layers, (new(-120, 178), 4.6f), (new(-64, 166), 5), (new(-10, 178), 5), (new(48, 166), 5), (new(124, 180), 4.6f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-92, 142), (-2, 140), (88, 140), (-50, 170), (46, 168)])
            Countryside.AddBlossom(layers, new(x, y), 9, Rose);
    }

    /// <summary>With thorns on both sides.</summary>
    private static void AddVine(Layers layers, params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        for (int i = 1; i < joints.Length; i++)
        {
            float way = Limb.Direction(joints[i - 1].Place, joints[i].Place), size = joints[i].Radius;
            foreach (var (share, side) in (ReadOnlySpan<(float, float)>)[(0.3f, -90), (0.7f, 90)])
            {
                var root = Limb.Towards(joints[i - 1].Place, joints[i].Place, share);
                layers.Add(Polygon.Of([Limb.From(root, way, size), Limb.From(root, way + 180, size), Limb.From(root, way + side * 0.8f, size * 3)]),
                    Horn, 0.8f);
            }
        }

        layers.Add(Tail.Along(joints), Stem, 0.9f);
    }
}
