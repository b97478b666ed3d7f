using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A sea dragon that breaks like a wave, at the time that its alarm clock says.</summary>
internal static class Tide
{
    private static readonly SKMatrix Head = Wyrm.HeadAt(new(62, -34), 58, 1.36f, 1.1f);

    public static readonly Errand Errand = new(176, AddBody, AddBefore) { Bust = 90, Core = IBeastBody.Uncut, Head = Head };

    private static readonly (SKPoint Place, float Radius)[] Body =
    [
        (new(-14, 220), 50), (new(-40, 164), 50), (new(-58, 108), 44), (new(-56, 46), 37), (new(-30, -14), 31), (new(14, -44), 26),
        (new(56, -38), 22),
    ];

    private static void AddBody(Layers layers, Coat coat)
    {
        AddFin(layers, coat.Pale);
        Wyrm.AddNeck(layers, coat, 0, coat.Pale, Body);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        var near = coat.Own.Mix(SKColors.White, 0.06f);
        AddClock(layers, new(8, 46), 34);
        layers.Add(Limb.Arm(new(-62, 100), new(-28, 140), new(6, 102), 23, 20, 14, 13, 10), near, joint: new(-66, 94));
        Scales.Lay(layers, new SKRect(-70, 96, 46, 170), 7, 0.8f);
        Wyrm.AddClaws(layers, new(7, 99), -86, 1, near);
    }

    /// <summary>The fin along its back.</summary>
    private static void AddFin(Layers layers, SKColor pale)
    {
        var all = Tail.Bend(Body);
        var edge = new List<SKPoint>();
        var rays = new List<SKPath>();
        for (int i = 3; i < all.Count - 3; i += 3)
        {
            float way = Limb.Direction(all[i - 1].Place, all[i + 1].Place);
            SKPoint root = Limb.From(all[i].Place, way - 90, all[i].Radius), tip = Limb.From(root, way - 62, 40);
            edge.AddRange([Limb.From(root, way - 110, 17), tip, tip]);
            rays.Add(Curves.Open(root, Limb.From(root, way - 76, 22), Limb.From(root, way - 64, 35)));
        }

        layers.Add(Curves.Closed([.. edge, .. all.Skip(2).Reverse().Select(joint => joint.Place)]), pale);
        layers.Cut(rays, 0.9f);
    }

    /// <summary>It rings at high water.</summary>
    private static void AddClock(Layers layers, SKPoint middle, float radius)
    {
        SKPoint At(float x, float y) => new(middle.X + x * radius, middle.Y + y * radius);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Limb.Along((At(side * 0.5f, 0.8f), 2.4f), (At(side * 0.8f, 1.25f), 2)), Gold, 0.9f);
            layers.Add(Curves.Closed(At(side * 0.2f, -1), At(side * 0.3f, -1.4f), At(side * 0.8f, -1.4f), At(side * 1.1f, -0.8f),
                At(side * 0.9f, -0.6f)), Gold);
        }

        layers.Add(Curves.Oval(middle, radius, radius), Red);
        layers.Add(Curves.Oval(middle, radius * 0.78f, radius * 0.78f), Linen, 0.9f);
        for (int i = 0; i < 12; i++)
            layers.Tint(Curves.Oval(At(MathF.Cos(i * MathF.PI / 6) * 0.62f, MathF.Sin(i * MathF.PI / 6) * 0.62f), 1.3f, 1.3f), Ink);
        layers.Cut(Polygon.Line(At(0, -0.56f), At(0, 0.4f)), 2.2f, Ink);
    }
}
