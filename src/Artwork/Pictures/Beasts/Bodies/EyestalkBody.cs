using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An eye that has grown on a stalk, among its young.</summary>
internal sealed class EyestalkBody(Beast beast, SKColor skin) : IBeastBody
{
    /// <summary>The foot of each stalk, its bend, the eye and its size.</summary>
    private static readonly (SKPoint Foot, SKPoint Bend, SKPoint Eye, float Size)[] Small =
        [(new(-14, 62), new(-42, 40), new(-46, 10), 10), (new(12, 62), new(42, 48), new(50, 22), 9), (new(-8, 64), new(-26, 54), new(-26, 38), 6.4f)];

    private static readonly SKPoint Large = new(2, -24);

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("F0902A"));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (var (foot, bend, eye, size) in Small)
        {
            layers.Add(Tail.Along((foot, size * 0.8f), (bend, size * 0.62f), (eye, size * 0.5f)), skin.Mix(Dusk, 0.14f));
            AddBall(layers, eye, size);
        }

        layers.Add(Tail.Along((new(2, 78), 16), (new(-6, 50), 12), (new(8, 24), 10), (new(2, -2), 12)), skin);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-2, 58), (-4, 48), (0, 38), (6, 28), (6, 18)])
            layers.Cut(Curves.Open(new(x - 13, y - 2), new(x, y + 3), new(x + 13, y - 2)), 0.8f, skin.Mix(Dusk, 0.5f));
        AddBall(layers, Large, 31);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var (_, _, eye, size) in Small)
            DrawIris(canvas, eye + new SKPoint(size * 0.16f, 0), size * 0.56f);
        using (var veins = Brush.Solid(SKColor.Parse("C83848").Fade(0.7f)).Line(0.9f))
            foreach (var (way, bend) in (ReadOnlySpan<(float, float)>)[(150, 8), (178, -7), (205, 6), (28, -8), (-4, 6), (120, -6), (60, 7)])
            {
                using var vein = Curves.Open(Limb.From(Large, way, 28), Limb.From(Large, way + bend, 23), Limb.From(Large, way - bend * 0.6f, 18));
                canvas.DrawPath(vein, veins);
                canvas.DrawLine(Limb.From(Large, way + bend * 0.6f, 24), Limb.From(Large, way + bend * 2, 20), veins);
            }

        DrawIris(canvas, Large + new SKPoint(5, 1), 16);
    }

    /// <summary>White between two heavy lids.</summary>
    private void AddBall(Layers layers, SKPoint at, float size)
    {
        SKPoint S(float x, float y) => new(at.X + x * size, at.Y + y * size);
        layers.Add(Curves.Oval(at.X, at.Y, size * 1.08f, size * 1.08f), skin.Mix(Dusk, 0.08f));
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
            for (int i = 0; i < 18 && size > 8; i++)
                canvas.DrawLine(Limb.From(at, i * 20, size * 0.5f), Limb.From(at, i * 20 + 4, size * 0.9f), rays);
        using var black = Brush.Solid(Ink);
        canvas.DrawOval(at.X, at.Y, size * 0.3f, size * 0.56f, black);
        using var light = Brush.Solid(SKColors.White);
        canvas.DrawCircle(at.X - size * 0.34f, at.Y - size * 0.4f, size * 0.2f, light);
        using var faint = Brush.Solid(SKColors.White.Fade(0.5f));
        canvas.DrawCircle(at.X + size * 0.4f, at.Y + size * 0.42f, size * 0.11f, faint);
    }
}
