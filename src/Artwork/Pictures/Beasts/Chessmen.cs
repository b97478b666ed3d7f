using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Those who have more to fear than others on a board.</summary>
internal static class Chessmen
{
    /// <summary>Where a knight stands.</summary>
    public const float Floor = 122;

    /// <summary>Where a pawn stands that is nearer than the knight.</summary>
    public const float Near = Floor + 6;

    /// <summary>What somebody has turned for a knight to stand on.</summary>
    public static void AddBase(Layers layers, SKColor stone)
    {
        const float Middle = -18;
        layers.Add(Curves.Closed(
            new(Middle - 34, 46), new(Middle + 34, 46), new(Middle + 24, 66), new(Middle + 30, 88), new(Middle + 48, 104), new(Middle - 48, 104),
            new(Middle - 30, 88), new(Middle - 24, 66)), stone.Mix(Dusk, 0.08f));
        foreach (var (top, low, half, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (106, Floor, 54, stone), (97, 108, 47, Gold), (42, 53, 40, stone), (51, 58, 33, Gold),
        ])
        {
            float middle = (top + low) / 2, thick = (low - top) / 2;
            layers.Add(Limb.Along((new(Middle - half + thick, middle), thick), (new(Middle + half - thick, middle), thick)), colour);
            layers.Polish(0.3f);
        }
    }

    /// <summary>Of a knight, as somebody has carved it, from below upwards.</summary>
    public static void AddMane(Layers layers, SKColor stone)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-56, 32), (-53, 14), (-48, -4), (-40, -21), (-28, -35), (-13, -43)])
        {
            layers.Add(Curves.Oval(x, y, 13, 12), stone);
            layers.Cut(Curves.Open(new(x - 7, y + 2), new(x - 4, y - 6), new(x + 4, y - 5), new(x + 3, y + 2)), 1.2f);
        }
    }

    /// <summary>He would rather not look round.</summary>
    public static void AddPawn(Layers layers, SKPoint foot, float size, SKColor stone)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        layers.Add(Curves.Closed(At(-7, 34), At(7, 34), At(8, 22), At(15, 10), At(19, 8), At(-19, 8), At(-15, 10), At(-8, 22)), stone);
        layers.Add(Curves.Closed(At(-20, 0), At(-20, 0), At(-21, 8), At(0, 11), At(21, 8), At(20, 0), At(20, 0)), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Spot(0, 34, 13, 3.6f), stone.Mix(SKColors.White, 0.16f));
        layers.Add(Spot(0, 49, 14.4f, 14.4f), stone);
        foreach (float x in (ReadOnlySpan<float>)[-1, 9])
        {
            layers.Add(Spot(x, 51, 4, 5), SKColors.White, 0.8f);
            // As far back as eyes can look.
            layers.Tint(Spot(x - 2, 52, 1.7f, 2.2f), Ink);
        }

        layers.Pen((At(-5, 60), At(-1, 62), At(3, 60), 1.8f * size), (At(7, 60), At(10, 62), At(13, 58), 1.8f * size));
        layers.Cut(Curves.Open(At(0, 41), At(3, 43), At(5, 41), At(8, 43), At(10, 41)), 1.5f);
        layers.Add(Curves.Closed(At(-8, 62), At(-8, 62), At(-12, 57), At(-9, 53), At(-5, 56)), SKColor.Parse("8AD0F8"), 0.7f);
    }

    /// <summary>That of a queen, on somebody who hasn't asked for it.</summary>
    public static void AddCrown(Layers layers, SKPoint middle, float turn)
    {
        using var moved = layers.Move(middle, turn);
        SKPoint[] tips = [new(-27, -18), new(-14, -25), new(0, -28), new(14, -25), new(27, -18)];
        layers.Add(Polygon.Of([
            new(-20, 6), tips[0], new(-17, -8), tips[1], new(-6, -11), tips[2], new(6, -11), tips[3], new(17, -8), tips[4], new(20, 6),
        ]), Gold);
        foreach (var tip in tips)
            layers.Add(Curves.Oval(tip, 3.4f, 3.4f), Linen, 0.8f);
        layers.Trim(Curves.Open(new(-22, 2), new(0, 6), new(22, 2)), 4, Red);
    }
}
