using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mushroom with a sword in it that only the right one can draw, and a fork. It stands in the soup already.</summary>
internal sealed class MushroomBody(Beast beast, SKColor cap) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F6EAD0"));

    public float Foot => 94;

    public (float Left, float Right) Core => (-72, 72);

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            AddPot(layers);
        AddSword(layers);
        AddFork(layers);
        AddYoung(layers);
        layers.Add(Curves.Closed([.. Mirror((16, -14), (22, 6), (27, 34), (32, 58), (30, 84))]), pale);
        Fur.Lay(layers, beast.Seed, 40, 14, chance => (new SKPoint(chance.NextSingle() * 54 - 26, 20 + chance.NextSingle() * 40), 90), 0.9f);
        AddGills(layers);
        layers.Add(Curves.Closed(
            P(-1, 68, -17), P(-1, 66, -40), P(-1, 40, -68), P(1, 0, -78), P(1, 40, -68),
            P(1, 66, -40), P(1, 68, -17), P(1, 34, -25), P(1, 0, -27), P(-1, 34, -25)), cap);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-42, -38, 8), (-18, -58, 9), (-10, -36, 6), (18, -48, 10), (44, -40, 7), (30, -66, 5), (2, -71, 5), (-56, -26, 4.4f),
        ])
        {
            layers.Tint(Curves.Oval(x + 0.8f, y + 1.4f, size, size * 0.8f), cap.Mix(Dusk, 0.4f));
            layers.Tint(Curves.Oval(x, y, size, size * 0.78f), pale);
        }

        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 11.4f, 21), 8, 8), 0.5f);
        if (layers.IsFramed)
            AddSoup(layers);
    }

    /// <summary>One beside it.</summary>
    private void AddYoung(Layers layers)
    {
        layers.Add(Curves.Closed(new(40, 42), new(54, 42), new(56, 58), new(58, 76), new(38, 76), new(40, 58)), pale.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(new(28, 44), new(32, 26), new(47, 18), new(64, 26), new(68, 44), new(48, 48)), cap.Mix(Dusk, 0.1f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(40, 33, 3.4f), (52, 28, 4), (60, 38, 2.8f)])
            layers.Tint(Curves.Oval(x, y, size, size * 0.8f), pale);
    }

    /// <summary>With a ruff below them.</summary>
    private void AddGills(Layers layers)
    {
        layers.Add(Curves.Closed(
        [
            P(-1, 17, -8), P(1, 17, -8), .. Fur.Tufts(P(1, 27, 2), P(1, 0, 9), 4, 4), .. Fur.Tufts(P(-1, 27, 2), P(1, 0, 9), 4, -4).Reverse(),
        ]), pale.Mix(SKColors.White, 0.3f), 0.9f);
        layers.Add(Curves.Closed(
            P(-1, 64, -20), P(1, 0, -28), P(1, 64, -20), P(1, 40, -5), P(1, 0, -1), P(-1, 40, -5)), pale.Mix(SKColor.Parse("C08860"), 0.4f));
        for (int i = -7; i <= 7; i++)
            layers.Cut(Curves.Open(new(1 + i * 2.6f, -2), new(1 + i * 8, -22)), 0.8f, pale.Mix(Dusk, 0.5f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("7A4A2A"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 11.4f + x, 21 + y), 7.4f, 0, 7.2f, colour, 0.58f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 11.4f + x, 21 + y), 7.4f, 2, 5, colour, 0.58f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.2f);
        using (var brow = Curves.Open(P(1, 4, 13), P(1, 12, 9), P(1, 21, 9)))
            canvas.DrawPath(brow, line);
        using var mouth = Curves.Open(new(-9, 36), new(-4, 41), new(3, 38), new(7, 34), new(13, 37));
        canvas.DrawPath(mouth, line);
    }

    /// <summary>It shines, as such swords do.</summary>
    private static void AddSword(Layers layers)
    {
        SKPoint tip = new(16, -60), pommel = new(32, -124);
        float way = Limb.Direction(tip, pommel);
        SKPoint At(float along, float aside) => Limb.From(Limb.From(tip, way, along), way + 90, aside);
        layers.Add(Polygon.Of([At(0, -5), At(36, -5), At(36, 5), At(0, 5)]), Steel.Mix(SKColors.White, 0.5f));
        layers.Cut(Curves.Open(At(0, 0), At(36, 0)), 1.2f, Steel.Mix(Dusk, 0.2f));
        layers.Add(Limb.Along((At(42, 0), 3.2f), (At(56, 0), 3)), Leather);
        layers.Add(Curves.Closed(At(33, -17), At(33, -17), At(37, -8), At(36, 0), At(37, 8), At(33, 17), At(33, 17), At(42, 16), At(42, 0),
            At(42, -16)), Gold);
        layers.Add(Curves.Oval(At(61, 0), 5.4f, 5.4f), Gold);
        layers.Add(Curves.Oval(At(61, 0), 2.6f, 2.6f), Red, 0.7f);
        layers.AddGlow(At(30, 0), 46, SKColor.Parse("FFE890").Fade(0.6f));
    }

    private static void AddFork(Layers layers)
    {
        SKPoint tip = new(-36, -54), end = new(-72, -108);
        float way = Limb.Direction(tip, end);
        SKPoint At(float along, float aside) => Limb.From(Limb.From(tip, way, along), way + 90, aside);
        foreach (float aside in (ReadOnlySpan<float>)[-7.5f, -2.5f, 2.5f, 7.5f])
            layers.Add(Limb.Along((At(0, aside), 1.5f), (At(24, aside), 1.8f)), Steel);
        layers.Add(Curves.Closed(At(21, -10), At(21, -10), At(21, 10), At(21, 10), At(32, 8), At(38, 2.4f), At(38, -2.4f), At(32, -8)), Steel);
        layers.Add(Limb.Along((At(36, 0), 2.4f), (At(66, 0), 4)), Steel.Mix(SKColors.White, 0.2f));
    }

    /// <summary>Its back, with the handle.</summary>
    private static void AddPot(Layers layers)
    {
        layers.Add(Curves.Oval(1, 54, 62, 12), Iron.Mix(Dusk, 0.4f));
        layers.Add(Curves.Oval(1, 56, 57, 9), SKColor.Parse("E8A040"), 0.8f);
    }

    /// <summary>With all that goes well with mushrooms.</summary>
    private static void AddSoup(Layers layers)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-40, 57), (-26, 61)])
        {
            layers.Add(Curves.Oval(x, y, 8, 4.6f), SKColor.Parse("F07830"), 0.9f);
            layers.Tint(Curves.Oval(x, y - 0.4f, 4, 2.2f), SKColor.Parse("FFB060"));
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 58, 66), P(side, 72, 60), P(side, 82, 66), P(side, 80, 78), P(side, 62, 82)), Iron.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            P(-1, 63, 54), P(-1, 63, 54), P(-1, 40, 65), P(1, 0, 68), P(1, 40, 65), P(1, 63, 54), P(1, 63, 54), P(1, 64, 100), P(1, 50, 136),
            P(1, 0, 146), P(-1, 50, 136), P(-1, 64, 100)), Iron);
        layers.Polish(0.5f);
        layers.Trim(Curves.Open(P(-1, 64, 56), P(-1, 40, 67), P(1, 0, 70), P(1, 40, 67), P(1, 64, 56)), 4, Iron.Mix(SKColors.White, 0.3f));
    }
}
