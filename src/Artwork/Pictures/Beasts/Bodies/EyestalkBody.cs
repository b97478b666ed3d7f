using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An eye that lives in a larder, and all its young. They have seen who took the jam.</summary>
internal sealed class EyestalkBody(Beast beast, SKColor skin) : IBeastBody
{
    private const float Shelf = 84;

    /// <summary>The foot of each stalk, its bend, the eye and its size.</summary>
    private static readonly (SKPoint Foot, SKPoint Bend, SKPoint Eye, float Size)[] Small =
        [(new(8, 34), new(-22, 30), new(-42, 6), 11), (new(26, 34), new(54, 26), new(60, 0), 9.4f), (new(24, 36), new(40, 34), new(42, 20), 7)];

    private static readonly SKPoint Large = new(12, -34);

    private static readonly SKColor Glass = SKColor.Parse("D8ECF0"), Jam = SKColor.Parse("7A3AA0"), Gingham = SKColor.Parse("E8484E");

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("F0902A"));

    public float Foot => 96;

    public void Add(Layers layers)
    {
        AddThief(layers);
        AddShelf(layers);
        foreach (var (foot, bend, eye, size) in Small)
        {
            layers.Add(Tail.Along((foot, size * 0.8f), (bend, size * 0.62f), (eye, size * 0.5f)), skin.Mix(Dusk, 0.14f));
            AddBall(layers, eye, size);
        }

        layers.Add(Tail.Along((new(16, 44), 14), (new(10, 24), 11), (new(20, 6), 10), (new(12, -12), 12)), skin);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(10, 26), (15, 17), (19, 8)])
            layers.Cut(Curves.Open(new(x - 13, y - 2), new(x, y + 3), new(x + 13, y - 2)), 0.8f, skin.Mix(Dusk, 0.5f));
        AddBall(layers, Large, 31);
        AddLid(layers);
        AddJar(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var (_, _, eye, size) in Small)
            DrawIris(canvas, eye + Towards(eye, size * 0.34f), size * 0.52f);
        using (var veins = Brush.Solid(SKColor.Parse("C83848").Fade(0.7f)).Line(0.9f))
        {
            foreach (var (way, bend) in (ReadOnlySpan<(float, float)>)[(178, -7), (205, 6), (28, -8), (-4, 6), (60, 7), (6, -4)])
            {
                using var vein = Curves.Open(Limb.From(Large, way, 28), Limb.From(Large, way + bend, 23), Limb.From(Large, way - bend * 0.6f, 18));
                canvas.DrawPath(vein, veins);
                canvas.DrawLine(Limb.From(Large, way + bend * 0.6f, 24), Limb.From(Large, way + bend * 2, 20), veins);
            }
        }

        DrawIris(canvas, Large + Towards(Large, 9), 15);
    }

    /// <summary>They all look at the same place.</summary>
    private static SKPoint Towards(SKPoint eye, float far) => Limb.From(default, Limb.Direction(eye, new(-52, 60)), far);

    /// <summary>It goes on behind a card's frame.</summary>
    private static void AddShelf(Layers layers)
    {
        layers.IsLoose = layers.IsFramed;
        float half = layers.IsLoose ? 180 : 81;
        layers.Add(Polygon.Of([new(1 - half, Shelf), new(1 + half, Shelf), new(1 + half, Shelf + 12), new(1 - half, Shelf + 12)]), Wood);
        layers.Trim(Curves.Open(new(-1 - half, Shelf + 3), new(3 + half, Shelf + 3)), 4, Wood.Mix(SKColors.White, 0.3f));
        layers.IsLoose = false;
    }

    /// <summary>It is empty now, but for whoever lives there.</summary>
    private static void AddJar(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-10, 36), new(-10, 36), new(44, 36), new(44, 36), new(44, 42), new(54, 50), new(54, Shelf), new(54, Shelf), new(-20, Shelf),
            new(-20, Shelf), new(-20, 50), new(-10, 42)), Glass);
        layers.Tint(Curves.Closed(new(-30, 74), new(-10, 70), new(10, 76), new(34, 69), new(60, 75), new(60, 90), new(-30, 90)), Jam);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-10, 62, 4), (46, 58, 5), (44, 64, 3)])
            layers.Tint(Curves.Oval(x, y, size, size * 1.3f), Jam);
        layers.Tint(Curves.Closed(new(-14, 80), new(-15, 54), new(-10, 48), new(-9, 56), new(-10, 80)), SKColors.White.Fade(0.7f));
        layers.Add(Limb.Along((new(-11, 38), 4), (new(45, 38), 4)), Glass.Mix(SKColors.White, 0.5f));
        layers.Add(Polygon.Of([new(0, 52), new(36, 52), new(36, 72), new(0, 72)]), Linen);
        layers.Add(Curves.Closed(new(18, 68), new(10, 62), new(10, 56), new(18, 58), new(26, 56), new(26, 62)), Jam, 0.8f);
        layers.Tint(Polygon.Of([new(13, 58), new(18, 54), new(23, 58)]), SKColor.Parse("4A8A3C"));
    }

    /// <summary>The cloth from the jar, which suits it.</summary>
    private static void AddLid(Layers layers)
    {
        using var moved = layers.Move(new(16, -62), 9);
        layers.Add(Curves.Closed(
            new(-32, 4), new(-32, 4), new(-24, -16), new(0, -20), new(24, -16), new(32, 4), new(32, 4), new(22, 0), new(12, 6), new(0, 1),
            new(-12, 6), new(-22, 0)), Linen);
        for (int i = -3; i <= 3; i++)
        {
            layers.Tint(Polygon.Of([new(i * 10 - 2.4f, -30), new(i * 10 + 2.4f, -30), new(i * 10 + 2.4f, 20), new(i * 10 - 2.4f, 20)]),
                Gingham.Fade(0.6f));
            layers.Tint(Polygon.Of([new(-40, i * 10 - 2.4f), new(40, i * 10 - 2.4f), new(40, i * 10 + 2.4f), new(-40, i * 10 + 2.4f)]),
                Gingham.Fade(0.6f));
        }

        layers.Trim(Curves.Open(new(-28, -4), new(0, -9), new(28, -4)), 3, Gingham);
    }

    /// <summary>Behind the shelf, with a spoon and no explanation.</summary>
    private static void AddThief(Layers layers)
    {
        new Guest(layers, new(-52, Shelf + 3), 1.75f, 18).Add(isLost: true);
        foreach (var (x, y, across, down) in (ReadOnlySpan<(float, float, float, float)>)[
            (-58, 66, 2.6f, 1.9f), (-46.6f, 65, 2.2f, 1.6f), (-52, 70.4f, 3.4f, 1.4f),
        ])
            layers.Tint(Curves.Oval(x, y, across, down), Jam);
        layers.Add(Limb.Along((new(-35, 54), 1.5f), (new(-38, 36), 1.5f)), Steel, 0.9f);
        layers.Add(Curves.Oval(-39, 30, 4.4f, 6.4f), Steel, 0.9f);
        layers.Tint(Curves.Oval(-39, 29, 3, 4.4f), Jam);
    }

    /// <summary>White between two heavy lids.</summary>
    private void AddBall(Layers layers, SKPoint at, float size)
    {
        SKPoint S(float x, float y) => new(at.X + x * size, at.Y + y * size);
        layers.Add(Curves.Oval(at, size * 1.08f, size * 1.08f), skin.Mix(Dusk, 0.08f));
        layers.Add(Curves.Oval(at.X + size * 0.05f, at.Y + size * 0.03f, size * 0.93f, size * 0.93f), SKColor.Parse("F4ECE0"), 0.8f);
        layers.Add(Curves.Closed(
            S(-1.2f, 0), S(-1.12f, -0.8f), S(0, -1.3f), S(1.12f, -0.8f), S(1.2f, 0),
            S(0.7f, -0.42f), S(0.1f, -0.62f), S(-0.6f, -0.42f)), skin.Mix(SKColors.White, 0.1f), 0.9f);
        layers.Add(Curves.Closed(
            S(-1.2f, 0.1f), S(-0.6f, 0.62f), S(0.1f, 0.78f), S(0.7f, 0.6f),
            S(1.2f, 0.1f), S(1.1f, 0.85f), S(0, 1.28f), S(-1.1f, 0.85f)), skin, 0.9f);
    }

    private void DrawIris(SKCanvas canvas, SKPoint at, float size)
    {
        using (var rim = Brush.Solid(Ink))
            canvas.DrawCircle(at, size * 1.08f, rim);
        using (var colour = Brush.Radial(at.X, at.Y + size * 0.3f, size * 1.2f, iris.Mix(SKColors.White, 0.65f), iris, iris.Mix(Ink, 0.6f)))
            canvas.DrawCircle(at, size, colour);
        using (var rays = Brush.Solid(iris.Mix(Ink, 0.55f).Fade(0.6f)).Line(size * 0.06f))
        {
            for (int i = 0; i < 18 && size > 8; i++)
                canvas.DrawLine(Limb.From(at, i * 20, size * 0.5f), Limb.From(at, i * 20 + 4, size * 0.9f), rays);
        }

        using var black = Brush.Solid(Ink);
        canvas.DrawOval(at.X, at.Y, size * 0.3f, size * 0.56f, black);
        using var light = Brush.Solid(SKColors.White);
        canvas.DrawCircle(at.X - size * 0.34f, at.Y - size * 0.4f, size * 0.2f, light);
        using var faint = Brush.Solid(SKColors.White.Fade(0.5f));
        canvas.DrawCircle(at.X + size * 0.4f, at.Y + size * 0.42f, size * 0.11f, faint);
    }
}
