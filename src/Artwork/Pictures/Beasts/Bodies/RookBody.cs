using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A tower on its way to the sea, with a bundle on its shoulder and a guard whom nobody asked.</summary>
internal sealed class RookBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Cloth = SKColor.Parse("D2413C"), Sock = SKColor.Parse("F2EBDD");

    /// <summary>It leans into its step.</summary>
    private static readonly SKMatrix Lean = SKMatrix.CreateRotationDegrees(7, 0, 50);

    public float Foot => 106;

    public void Add(Layers layers)
    {
        AddLeg(layers, new(18, 48), new(44, 62), new(48, 92), -14, 0.2f);
        using (layers.Transform(Lean))
        {
            AddView(layers, new(64, 3));
            AddArm(layers, new(30, 4), new(50, 22), new(61, 2), 0.2f);
            AddGuard(layers, new(8, -50));
        }

        AddLeg(layers, new(-12, 50), new(-14, 73), new(-40, 84), 42, 0);
        using var moved = layers.Transform(Lean);
        TowerWall.Add(layers, beast.Seed, stone, 1, 31, -38, 54);
        AddTurf(layers);
        layers.Add(Polygon.Of([new(-37, -40), new(39, -40), new(33, -27), new(-31, -27)]), stone.Mix(Dusk, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-31, -10, 12, 33])
            layers.Add(Polygon.Of([new(x - 7.6f, -62), new(x + 7.6f, -62), new(x + 7.6f, -40), new(x - 7.6f, -40)]), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-39, -49), new(41, -49), new(41, -36), new(-39, -36)]), stone.Mix(SKColors.White, 0.06f));
        foreach (float x in (ReadOnlySpan<float>)[-3, 21])
            layers.Dent(Curves.Oval(x, -8, 10, 9), 0.7f);
        AddBundle(layers, new(-22, 22), new(-66, -36));
        // Its arms come out of windows.
        layers.Add(Curves.Oval(-23, 0, 11, 11.6f), stone.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Oval(-23, 0, 7.6f, 8.2f), Ink, 0.8f);
        AddArm(layers, new(-24, 2), new(-45, 27), new(-22, 22), 0);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Lean);
        foreach (float x in (ReadOnlySpan<float>)[-3, 21])
            BeastEye.Draw(
                canvas, (across, y) => new(x + across, -8 + y), 7, 0, 5.6f, beast.ColourOf("eyes", SKColor.Parse("7A4A2A")), 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.4f);
        foreach (float x in (ReadOnlySpan<float>)[-3, 21])
        {
            using (var brow = Curves.Open(new(x - 8, -20), new(x, -26), new(x + 8, -20)))
                canvas.DrawPath(brow, line);
        }

        // Its door whistles.
        using var door = Curves.Closed(new(7, 30), new(7, 30), new(7, 18), new(14, 11), new(21, 18), new(21, 30), new(21, 30));
        using (var dark = Brush.Solid(SKColor.Parse("2A1420")))
            canvas.DrawPath(door, dark);
        canvas.DrawPath(door, line);
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float dim)
    {
        layers.Add(Tail.Along((shoulder, 6.4f), (elbow, 6), (wrist, 5.2f)), stone.Mix(Dusk, 0.14f + dim));
        Fist.Add(layers, wrist, wrist, -70, Limb.Direction(elbow, wrist), 1, Sock.Mix(Straw, 0.4f));
    }

    /// <summary>In a striped sock and a boot for long walks.</summary>
    /// <param name="turn">Of the boot, in degrees: with its tip up, or standing on it.</param>
    private void AddLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint ankle, float turn, float dim)
    {
        layers.Add(Tail.Along((hip, 11), (knee, 9.4f), (ankle, 7)), stone.Mix(Dusk, 0.22f + dim));
        var top = Limb.Towards(knee, ankle, 0.3f);
        layers.Add(Limb.Along((top, 9.4f), (ankle, 8)), Sock);
        float across = Limb.Direction(top, ankle) + 90;
        foreach (float share in (ReadOnlySpan<float>)[0.1f, 0.55f])
        {
            var at = Limb.Towards(top, ankle, share);
            layers.Trim(Curves.Open(Limb.From(at, across, 12), Limb.From(at, across, -12)), 3.4f, Cloth);
        }

        using var moved = layers.Move(ankle, turn);
        layers.Add(Curves.Closed(new(-10, -4), new(9, -5), new(12, 2), new(26, 4), new(28, 13), new(28, 13), new(-11, 13), new(-11, 13)), Leather);
        layers.Cut(Curves.Open(new(-11, 9.4f), new(8, 9), new(28, 9.4f)), 1.2f);
    }

    /// <summary>What it stood in comes along.</summary>
    private static void AddTurf(Layers layers)
    {
        layers.Add(Curves.Closed(
        [
            new(-37, 46), new(-20, 43), new(2, 46), new(22, 42), new(38, 46), .. Fur.Tufts(new(38, 54), new(2, 60), 5, 8),
            .. Fur.Tufts(new(-36, 54), new(2, 60), 5, -8).Reverse(),
        ]), SKColor.Parse("6FA83C"));
        foreach (var (x, colour) in (ReadOnlySpan<(float, string)>)[(-24, "FFF0F4"), (26, "F0C04A")])
            Countryside.AddFlower(layers, new(x, 45), 2.4f, SKColor.Parse(colour));
    }

    private static void AddBundle(Layers layers, SKPoint hand, SKPoint end)
    {
        layers.Add(Limb.Along((Limb.Towards(hand, end, -0.3f), 2.2f), (end, 2)), Wood);
        layers.Add(Curves.Closed(
            new(end.X - 6, end.Y + 2), new(end.X + 6, end.Y + 2), new(end.X + 20, end.Y + 14), new(end.X + 18, end.Y + 34), new(end.X, end.Y + 40),
            new(end.X - 18, end.Y + 34), new(end.X - 20, end.Y + 14)), Cloth);
        layers.Tint(Enumerable.Range(0, 12).Select(i =>
            Curves.Oval(end.X - 15 + i % 4 * 10 + i / 4 % 2 * 5, end.Y + 12 + i / 4 * 10, 2.4f, 2.4f)), Sock);
        layers.Fold((new(end.X, end.Y + 4), new(end.X - 8, end.Y + 14), new(end.X - 12, end.Y + 30), 3));
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(
                end, end, new(end.X + side * 8, end.Y - 12), new(end.X + side * 17, end.Y - 7), new(end.X + side * 10, end.Y + 3)), Cloth, 0.9f);
    }

    /// <summary>Of somewhere else, from a postcard.</summary>
    private static void AddView(Layers layers, SKPoint middle)
    {
        using var moved = layers.Move(middle, 9);
        layers.Add(Polygon.Of(new SKRect(-21, -33, 21, 0)), Sock.Mix(SKColors.White, 0.5f));
        layers.Tint(Polygon.Of(new SKRect(-18, -30, 18, -3)), SKColor.Parse("8AD8F4"));
        layers.Tint(Polygon.Of(new SKRect(-18, -14, 18, -3)), SKColor.Parse("2E86C8"));
        layers.Tint(Curves.Oval(-9, -23, 4.4f, 4.4f), SKColor.Parse("FFD850"));
        layers.Tint(Curves.Closed(new(-4, -3), new(2, -10), new(12, -11), new(20, -7), new(20, -3)), Straw.Mix(SKColors.White, 0.3f));
        layers.Cut(Curves.Open(new(9, -8), new(7, -16), new(10, -22)), 2, Leather);
        foreach (float way in (ReadOnlySpan<float>)[20, 165, -30, 215])
            layers.Cut(Curves.Open(new(10, -22), Limb.From(new(10, -25), way, 5), Limb.From(new(10, -20), way, 9)), 2.2f, SKColor.Parse("3E9A4A"));
    }

    /// <summary>He would like to know who gave the order.</summary>
    private static void AddGuard(Layers layers, SKPoint belt)
    {
        layers.Add(Limb.Along((belt, 1.3f), (new(belt.X - 12, belt.Y - 38), 1.3f)), Wood, 0.9f);
        layers.Add(Polygon.Of([new(belt.X - 16, belt.Y - 37), new(belt.X - 13, belt.Y - 49), new(belt.X - 8, belt.Y - 38)]), Steel, 0.9f);
        new Guest(layers, belt, 1, 5).Add(isLost: true, hasHelmet: true);
    }
}
