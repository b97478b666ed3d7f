using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A candle that burns at both ends, and has just found out about a third.</summary>
internal sealed class TaperBody(SKColor wax) : IBeastBody
{
    /// <summary>Where its flames stand, and which way they burn: -1 is downwards.</summary>
    private static readonly (SKPoint Foot, float Way)[] Fires = [(new(1, -62), 1), (new(1, 58), -1), (new(38, -8), 1)];

    public float Foot => 118;

    public void Add(Layers layers)
    {
        AddCradle(layers);
        layers.Add(Limb.Along((new(1, -64), 1.4f), (new(1, 60), 1.4f)), Ink, 0);
        layers.Add(Polygon.Of([new(-20, -52), new(22, -52), new(22, 48), new(-20, 48)]), wax);
        // What has run down, and what has run up.
        foreach (float way in Sides)
        {
            SKPoint At(float x, float y) => new(1 + x * way, -2 - y * way);
            layers.Add(Curves.Closed(
                At(-23, 52), At(-12, 56), At(12, 56), At(23, 52), At(24, 34), At(20, 33), At(17, 43), At(10, 43), At(7, 36), At(3, 43), At(-8, 44),
                At(-13, 26), At(-18, 26), At(-22, 40)), wax.Mix(SKColors.White, 0.5f), 0.9f);
        }

        // No candle has a wick there.
        layers.Add(Tail.Along((new(20, 0), 1.3f), (new(30, 1), 1.3f), (new(37, -3), 1.3f), (new(38, -12), 1.2f)), Ink, 0.5f);
        AddFace(layers);
        foreach (var (foot, way) in Fires)
            layers.Add(Flame(foot, way), SKColor.Parse("FFB838"), 0.8f);
        layers.Add(Limb.Along((new(-20, 26), 4.4f), (new(22, 26), 4.4f)), Gold);
        layers.Polish(0.5f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var (foot, way) in Fires)
        {
            Light.Glow(canvas, new(foot.X, foot.Y - 12 * way), 34, SKColor.Parse("FFB840").Fade(0.8f));
            using var fire = Flame(foot, way);
            using var shine = Brush.Radial(foot.X, foot.Y - 4 * way, 22, SKColors.White, SKColor.Parse("FFE890"), SKColor.Parse("FF9A28"));
            canvas.DrawPath(fire, shine);
        }
    }

    private static SKPath Flame(SKPoint foot, float way)
    {
        SKPoint At(float x, float y) => new(foot.X + x * way, foot.Y + y * way);
        return Curves.Closed(At(1, -36), At(1, -36), At(11, -16), At(9, -2), At(0, 2), At(-9, -2), At(-10, -14));
    }

    /// <summary>It hangs between two arms of iron, as a globe does, so that it can burn below too.</summary>
    private static void AddCradle(Layers layers)
    {
        layers.Add(Curves.Closed(new(-34, 118), new(-34, 118), new(-28, 108), new(0, 102), new(30, 108), new(36, 118), new(36, 118)), Iron);
        layers.Add(Tail.Along(
            (new(-22, 26), 3.4f), (new(-46, 28), 4), (new(-48, 64), 4.4f), (new(-26, 94), 5), (new(1, 103), 6), (new(28, 94), 5), (new(50, 64), 4.4f),
            (new(48, 28), 4), (new(24, 26), 3.4f)), Iron);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 47, 26), 6, 6), Gold, 0.9f);
    }

    /// <summary>All of it looks at the third.</summary>
    private static void AddFace(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 8.6f, -16), 7, 8.4f), SKColors.White, 0.9f);
            layers.Tint(Curves.Oval(P(side, 8.6f, 0).X + 3, -14.6f, 3.2f, 4), Ink);
            layers.Tint(Curves.Oval(P(side, 8.6f, 0).X + 2, -16.4f, 1, 1.2f), SKColors.White);
            layers.Pen((P(side, 3, -28), P(side, 9, -33), P(side, 15, -28), 2));
        }

        layers.Add(Curves.Oval(4, 6, 4.4f, 5.6f), SKColor.Parse("6A1828"), 0.9f);
    }
}
