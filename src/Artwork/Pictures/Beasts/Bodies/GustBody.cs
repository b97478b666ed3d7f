using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A young wind that has found a door, behind which somebody would like to sleep.</summary>
internal sealed class GustBody(Beast beast, SKColor air) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("2A2A60"), Door = SKColor.Parse("C8503C");

    /// <summary>It leaves room for what it slams.</summary>
    private static readonly SKMatrix Aside = SKMatrix.CreateTranslation(-28, 0);

    public float Foot => 68;

    public void Add(Layers layers)
    {
        AddDoor(layers);
        using var moved = layers.Transform(Aside);
        // Coil upon coil, from the ground up.
        foreach (var (y, half, lean) in (ReadOnlySpan<(float, float, float)>)[(66, 8, 5), (56, 15, -2), (44, 23, 3), (31, 31, -1)])
            layers.Add(Curves.Closed(
                new(lean - half, y), new(lean - half * 0.5f, y - 8), new(lean + half * 0.6f, y - 9),
                new(lean + half * 1.1f, y - 2), new(lean + half * 0.5f, y + 7), new(lean - half * 0.7f, y + 7)), air.Mix(Shade, 0.06f + y * 0.002f));
        layers.Add(Tail.Along((new(-26, 16), 9), (new(-42, 26), 8), (new(-46, 6), 6), (new(-42, -2), 5)), air.Mix(Shade, 0.1f));
        // Hair that never lies down.
        foreach (var (root, bend, neck, tip) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint)>)
            [
                (new(-22, -24), new(-40, -26), new(-52, -16), new(-54, -20)), (new(-12, -34), new(-34, -46), new(-52, -40), new(-56, -50)),
                (new(2, -38), new(-18, -60), new(-40, -58), new(-56, -72)), (new(20, -32), new(8, -66), new(-18, -72), new(-36, -88)),
            ])
            layers.Add(Tail.Along((root, 12), (bend, 9), (neck, 5), (tip, 1.4f)), air.Mix(SKColors.White, 0.35f));
        layers.Add(Curves.Closed([.. Mirror((12, -46), (33, -38), (42, -12), (36, 14), (14, 26))]), air.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Closed(
            new(38, -8), new(36, -34), new(14, -50), new(-14, -50), new(-36, -34), new(-24, -34), new(-8, -38),
            new(-2, -30), new(10, -36), new(20, -26), new(28, -28)), air.Mix(SKColors.White, 0.4f), 0.9f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 25, 8), 12.5f, 11.5f), air.Mix(SKColors.White, 0.2f), 0.6f);
            layers.Tint(Curves.Oval(P(side, 26, 9), 7, 5.4f), SKColor.Parse("F08A8A").Fade(0.6f));
            layers.Dent(Curves.Oval(P(side, 13.5f, -11), 10, 10), 0.5f);
        }

        layers.Add(Tail.Along((new(26, 22), 9), (new(42, 30), 8), (new(54, 16), 7)), air.Mix(Shade, 0.06f), joint: new(26, 22));
        Fist.Add(layers, new(54, 13), new(59, 7), -85, -20, 1.2f, air.Mix(SKColors.White, 0.25f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Concat(Aside);
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 13.5f + x, -11 + y), 8.8f, 0.8f, 7.6f, beast.ColourOf("eyes", SKColor.Parse("3E78C0")), 0.5f,
                beast.Glows);
        using var mouth = Curves.Closed(P(-1, 16, 5), P(-1, 16, 5), P(1, 0, 9), P(1, 16, 5), P(1, 16, 5), P(1, 9, 21), P(-1, 9, 21));
        using (var hole = Brush.Solid(SKColor.Parse("5A1A3A")))
            canvas.DrawPath(mouth, hole);
        // The second ones aren't there yet.
        using (var white = Brush.Solid(SKColors.White))
        {
            foreach (float x in (ReadOnlySpan<float>)[-9, 3])
                canvas.DrawRect(x + 1, 7, 6, 5, white);
        }

        using (var rim = Brush.Solid(Ink).Line(1.4f))
            canvas.DrawPath(mouth, rim);
        canvas.Restore();
    }

    /// <summary>In its frame, which won't take many more.</summary>
    private static void AddDoor(Layers layers)
    {
        using (layers.Transform(SKMatrix.CreateRotationDegrees(5, 44, 66)))
        {
            AddNeighbour(layers, new(47, -66));
            layers.Add(Polygon.Of([new(14, -52), new(76, -52), new(76, 67), new(14, 67)]), Wood.Mix(SKColors.White, 0.14f));
            layers.Add(Polygon.Of([new(10, -60), new(80, -60), new(80, -50), new(10, -50)]), Wood.Mix(SKColors.White, 0.24f));
            foreach (float x in (ReadOnlySpan<float>)[19, 24.6f, 30.2f, 64, 69.6f, 75.2f])
                layers.Add(Limb.Along((new(x, -62), 2.9f), (new(x, -55), 2.6f)), Villagers.SkinOf(layers), 0.9f);
            layers.Add(Polygon.Of([new(21, -45), new(69, -45), new(69, 67), new(21, 67)]), Door);
            foreach (var (top, low) in (ReadOnlySpan<(float, float)>)[(-37, 2), (14, 58)])
            {
                foreach (float left in (ReadOnlySpan<float>)[27, 48])
                    layers.Add(Polygon.Of([new(left, top), new(left + 15, top), new(left + 15, low), new(left, low)]), Door.Mix(Dusk, 0.16f), 0.9f);
            }

            layers.Add(Polygon.Of([new(23, -12), new(33, -12), new(33, 28), new(23, 28)]), Gold.Mix(Dusk, 0.2f), 0.9f);
            layers.Add(Limb.Along((new(28, -7), 3.4f), (new(28, 23), 3.4f)), Gold);
            foreach (float y in (ReadOnlySpan<float>)[-34, 46])
                layers.Add(Polygon.Of([new(64, y), new(74, y - 2), new(74, y + 6), new(64, y + 7)]), Iron, 0.9f);
            layers.Cut(Curves.Open(new(62, -52), new(58, -36), new(64, -26), new(57, -10)), 1.6f);
            layers.Cut(Curves.Open(new(60, -34), new(50, -28), new(52, -20)), 1.3f);
        }

        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(92, -44, 20), (92, 30, 70), (6, -72, 100)])
            layers.Add(Polygon.Of([Limb.From(new(x, y), turn, 5), Limb.From(new(x, y), turn + 110, 4), Limb.From(new(x, y), turn + 230, 5)]), Wood,
                0.9f);
    }

    /// <summary>He has a word to say about it.</summary>
    private static void AddNeighbour(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        var cap = SKColor.Parse("4A78C8");
        Villagers.AddHead(layers, middle, 1.36f, null, new(-1.6f, 1));
        foreach (float side in Sides)
            layers.Pen((At(side * 14, -11), At(side * 8, -9), At(side * 1.4f, -5), 4));
        layers.Add(Curves.Closed(At(-16, -8), At(-15, -20), At(0, -27), At(18, -25), At(32, -12), At(34, 2), At(34, 2), At(22, -6), At(15, -9),
            At(0, -13)), cap);
        layers.Tint(new[] { At(-6, -18), At(6, -20), At(17, -16), At(26, -8) }.Select(at => Light.Star(at, 3.6f, 1.5f, 5)), SKColor.Parse("FFE08A"));
        layers.Add(Tail.Along((At(-17, -9), 3.2f), (At(0, -13), 3.4f), (At(17, -9), 3.2f)), Linen);
        layers.Add(Curves.Oval(At(34, 5), 4.6f, 4.6f), Linen);
    }
}
