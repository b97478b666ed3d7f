using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A ghost that comes through the keyhole, blows out your candle and shows you the door.</summary>
internal sealed class DraughtBody(Beast beast, SKColor mist) : IBeastBody
{
    private const float Floor = 88;

    private static readonly SKColor Paint = SKColor.Parse("4E7A5A"), Wool = SKColor.Parse("5A4A9A"), Shade = SKColor.Parse("2A1850");

    private static readonly SKPoint Keyhole = new(30, 30);

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        layers.AddPlace(AddDoor);
        AddGhost(layers);
        AddSleeper(layers);
        // What it blows at the flame.
        for (int i = 0; i < 7; i++)
            layers.AddGlow(new(-42 - i * 7, 2 + i * 2.4f), 7 + i * 1.6f, SKColors.White.Fade(0.34f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        using var hollow = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            SKPoint S(float x, float y) => new(-26 + side * x * (side > 0 ? 1.08f : 0.9f), -31 + y);
            using var socket = Curves.Closed(S(4, 4), S(10, -3), S(19, -9), S(20, 5), S(12, 11), S(5, 9));
            canvas.DrawPath(socket, hollow);
            canvas.Save();
            canvas.ClipPath(socket, antialias: true);
            var centre = S(12, 3.4f);
            Light.Glow(canvas, centre, 11, light);
            using (var spark = Brush.Radial(centre.X, centre.Y, 4.6f, SKColors.White, light.Mix(SKColors.White, 0.5f), light))
                canvas.DrawCircle(centre, 4.2f, spark);
            canvas.Restore();
        }

        canvas.DrawOval(-31, -4, 4.6f, 5.6f, hollow);
    }

    private static void AddDoor(Layers layers)
    {
        layers.Add(Polygon.Of([new(-10, -92), new(78, -92), new(78, Floor), new(-10, Floor)]), Wood.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(0, -84), new(70, -84), new(70, Floor), new(0, Floor)]), Paint);
        foreach (var (top, low) in (ReadOnlySpan<(float, float)>)[(-74, -6), (46, 80)])
        {
            foreach (float x in (ReadOnlySpan<float>)[8, 40])
                layers.Add(Polygon.Of([new(x, top), new(x + 24, top), new(x + 24, low), new(x, low)]), Paint.Mix(Dusk, 0.16f), 0.9f);
        }

        layers.Add(Curves.Closed(new(23, 10), new(30, 4), new(37, 10), new(37, 38), new(30, 44), new(23, 38)), Gold);
        layers.Add(Curves.Oval(30, 14, 6, 6), Gold.Mix(SKColors.White, 0.25f));
        layers.Add(Curves.Oval(Keyhole, 3, 3.6f), Ink, 0.6f);
    }

    private void AddGhost(Layers layers)
    {
        layers.Add(Tail.Along((Keyhole, 1.6f), (new(22, 40), 4), (new(6, 50), 9), (new(-14, 42), 17), (new(-24, 16), 26), (new(-22, -22), 31)),
            mist);
        foreach (var (from, over, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-36, 8), new(-28, 36), new(4, 50)), (new(-20, 12), new(-14, 34), new(10, 48)), (new(-2, 6), new(0, 28), new(16, 44)),
        ])
            layers.Fold((from, over, to, 6));
        layers.Tint(Curves.Closed(new(-60, 40), new(-20, 50), new(10, 34), new(40, 24), new(40, 70), new(-60, 70)), Shade.Fade(0.25f));
        // Its cheeks are full of wind.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-50, -6), (-8, -6)])
        {
            layers.Add(Curves.Oval(x, y, 15, 13.6f), mist.Mix(SKColors.White, 0.1f));
            layers.Bloom(new(x - 2, y - 2), 10, 9, SKColors.White.Fade(0.5f));
        }

        layers.Add(Curves.Closed(new(-40, -24), new(-16, -24), new(-18, -4), new(-24, 6), new(-31, 8), new(-38, 6), new(-44, -4)),
            mist.Mix(SKColors.White, 0.1f), 0);
        layers.Add(Tail.Along((new(0, 8), 7), (new(22, 4), 6), (new(36, -16), 5.4f)), mist.Mix(SKColors.White, 0.06f), joint: new(0, 8));
        Fist.AddPointing(layers, new(42, -24), -24, 1.25f, mist.Mix(SKColors.White, 0.1f));
        AddNightcap(layers);
    }

    private static void AddNightcap(Layers layers)
    {
        layers.Add(Tail.Along((new(-24, -62), 22), (new(-8, -74), 16), (new(20, -82), 10), (new(44, -74), 6), (new(56, -62), 3)), Wool);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-34, -66, 6), (-12, -78, 5), (-10, -60, 4), (12, -80, 5), (32, -78, 4)])
            layers.Tint(Light.Star(new(x, y), size, size * 0.42f, 5), Gold);
        layers.Add(Curves.Closed(new(-58, -42), new(-52, -55), new(-24, -58), new(4, -55), new(10, -42), new(5, -38), new(-24, -45), new(-52, -38)),
            Linen);
        layers.Add(Curves.Oval(59, -58, 7, 7), Linen);
    }

    /// <summary>He only wanted to see who was there.</summary>
    private static void AddSleeper(Layers layers)
    {
        layers.AddGlow(new(-88, 22), 20, SKColor.Parse("FFB838").Fade(0.6f));
        using var moved = layers.Move(new(-50, Floor), size: 1.3f);
        foreach (float x in (ReadOnlySpan<float>)[-8, 8])
            layers.Add(Limb.Along((new(x, -5), 3.4f), (new(x + 2, -2), 3.4f)), Villagers.SkinOf(layers), 0.9f);
        layers.Add(Curves.Closed(new(-19, -5), new(-19, -5), new(-13, -30), new(0, -35), new(13, -30), new(19, -5), new(19, -5), new(0, -2)),
            Linen);
        layers.Fold((new(-4, -28), new(-8, -18), new(-10, -6), 3), (new(5, -28), new(8, -18), new(10, -6), 3));
        Villagers.AddHead(layers, new(1, -43), 1, SKColor.Parse("8A5030"), new(0.8f, -1.4f));
        layers.Add(Polygon.Of([new(-25, -48), new(-19, -48), new(-19, -34), new(-25, -34)]), SKColor.Parse("F8EBD0"));
        layers.Add(Curves.Oval(-22, -33, 7.4f, 2.4f), Gold);
        layers.Add(Limb.Along((new(-9, -26), 3.4f), (new(-17, -20), 3.2f), (new(-21, -27), 2.8f)), Linen);
        layers.Add(Curves.Oval(-22, -29.6f, 3.2f, 3.2f), Villagers.SkinOf(layers), 0.9f);
        layers.Add(Curves.Closed(new(-24, -48), new(-21, -51), new(-27, -55), new(-37, -54), new(-37, -54), new(-30, -49)), SKColor.Parse("FFB838"),
            0.8f);
    }
}
