using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>What beasts have with them who mean to be taken seriously.</summary>
internal static class Belongings
{
    /// <summary>A thick one that lies on its side, with its back to the left.</summary>
    public static void AddBook(Layers layers, float left, float right, float top, SKColor leather)
    {
        layers.Add(Polygon.Of([new(left, top), new(right, top), new(right, top + 16), new(left, top + 16)]), leather);
        layers.Add(Polygon.Of([new(left + 6, top + 3.4f), new(right + 1, top + 3.4f), new(right + 1, top + 12.6f), new(left + 6, top + 12.6f)]),
            SKColor.Parse("F0E0B8"), 0.7f);
        foreach (float y in (ReadOnlySpan<float>)[6, 8, 10])
            layers.Cut(Curves.Open(new(left + 7, top + y), new(right, top + y)), 0.4f, SKColor.Parse("B89868"));
        layers.Add(Polygon.Of([new(left - 1, top - 0.6f), new(left + 9, top - 0.6f), new(left + 9, top + 16.6f), new(left - 1, top + 16.6f)]),
            Gold, 0.7f);
    }

    /// <summary>A drawing of what somebody means to be: first one tree, then two, then all of them.</summary>
    public static void AddPlan(Layers layers, SKRect sheet)
    {
        var white = SKColor.Parse("F0F8FF");
        layers.Add(Curves.Closed(
            new(sheet.Left, sheet.Top), new(sheet.Left, sheet.Top), new(sheet.MidX, sheet.Top + 3), new(sheet.Right, sheet.Top),
            new(sheet.Right, sheet.Top), new(sheet.Right + 2, sheet.Bottom), new(sheet.Right + 2, sheet.Bottom), new(sheet.MidX, sheet.Bottom + 2),
            new(sheet.Left - 2, sheet.Bottom), new(sheet.Left - 2, sheet.Bottom)), SKColor.Parse("2F6CB8"));
        float unit = sheet.Width / 84, low = sheet.Top + 30 * unit;
        using var trees = new SKPathBuilder();
        foreach (var (x, high) in (ReadOnlySpan<(float, float)>)[(14, 9), (27, 15), (43, 20), (51, 25), (59, 21), (67, 26)])
        {
            float at = sheet.Left + x * unit, half = high * unit * 0.27f;
            trees.AddPoly([new(at - half, low - 3 * unit), new(at + half, low - 3 * unit), new(at, low - high * unit)], true);
            trees.AddPoly([new(at, low), new(at, low - 3 * unit)], false);
        }

        trees.AddPoly([new(sheet.Left + 5 * unit, low + 3 * unit), new(sheet.Right - 5 * unit, low + 3 * unit)], false);
        layers.Cut(trees.Detach(), 1.5f, white);
    }

    /// <summary>Somebody's worries, tied to a stick. They would rather have stayed.</summary>
    public static void AddBundle(Layers layers, SKPoint from, SKPoint to, SKColor cloth)
    {
        SKPoint At(float x, float y) => new(to.X - 5 + x, to.Y + y);
        layers.Add(Limb.Along((from, 2), (to, 2.2f)), Wood);
        layers.Add(Curves.Closed(At(-2, 4), At(2, 4), At(14, 12), At(19, 26), At(12, 39), At(-2, 42), At(-14, 38), At(-19, 26), At(-13, 12)), cloth);
        foreach (var at in (ReadOnlySpan<SKPoint>)[At(-12, 16), At(3, 13), At(14, 20), At(-15, 30), At(14, 34), At(-5, 39)])
            layers.Tint(Curves.Oval(at.X, at.Y, 2, 2), Linen);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Closed(At(0, 4), At(side * 8, -7), At(side * 15, -4), At(side * 12, 4), At(side * 4, 6)),
                cloth.Mix(SKColors.White, 0.14f), 0.9f);
            layers.Cut(Curves.Open(At(side * 3, 19), At(side * 6, 20), At(side * 9, 23)), 1.5f);
            layers.Tint(Curves.Oval(At(side * 5.6f, 0).X, At(0, 25.6f).Y, 1.9f, 2.4f), Ink);
        }

        layers.Cut(Curves.Open(At(-5, 35), At(0, 30), At(5, 35)), 1.5f);
    }

    /// <summary>A flag that flies to the left.</summary>
    public static void AddFlag(Layers layers, SKPoint foot, SKPoint top, SKColor cloth)
    {
        SKPoint At(float x, float y) => new(top.X + x, top.Y + y);
        layers.Add(Limb.Along((foot, 2.2f), (top, 1.8f)), Wood);
        layers.Add(Curves.Closed(
            At(-1, 3), At(-1, 3), At(-16, -2), At(-32, 6), At(-52, 2), At(-52, 2), At(-44, 17), At(-52, 32), At(-52, 32), At(-32, 36), At(-16, 28),
            At(-1, 33), At(-1, 33)), cloth);
        layers.Fold((At(-12, 2), At(-14, 16), At(-11, 29), 4), (At(-37, 5), At(-38, 18), At(-35, 34), 4));
        layers.Add(Curves.Oval(top.X, top.Y - 2, 3.4f, 3.4f), Gold, 0.9f);
    }
}
