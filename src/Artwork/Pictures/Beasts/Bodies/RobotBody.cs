using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A steward of brass, who has been wound up once too often and serves with all four hands.</summary>
internal sealed class RobotBody(Beast beast, SKColor brass) : IBeastBody
{
    private static readonly SKColor Copper = SKColor.Parse("B4643C"), Tails = SKColor.Parse("3A3354"), Fuse = SKColor.Parse("FFC850");

    private static readonly SKPoint Bomb = new(88, -74), Spark = new(106, -98);

    private readonly SKColor light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 124;

    public float Bust => 50;

    public void Add(Layers layers)
    {
        AddKey(layers);
        AddTails(layers);
        AddLeg(layers, new(-17, 50), new(-34, 72), new(-50, 96), 30);
        AddLeg(layers, new(18, 50), new(40, 70), new(36, 104), 0);
        AddArm(layers, new(-42, 24), new(-74, 44), new(-50, 60), 0.14f);
        AddNapkin(layers);
        AddArm(layers, new(44, 24), new(76, 40), new(100, 22), 0.14f);
        AddPincer(layers, new(100, 22), -34);
        AddChest(layers);
        AddArm(layers, new(-46, 0), new(-82, 2), new(-80, -30), 0);
        AddKnife(layers);
        AddPincer(layers, new(-80, -30), -90);
        AddArm(layers, new(48, 0), new(84, 2), new(86, -28), 0);
        AddTray(layers);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 32, -14), P(side, 46, -20), P(side, 60, -10), P(side, 62, 8), P(side, 46, 12), P(side, 34, 4)),
                brass.Mix(SKColors.White, 0.1f));
            layers.Add(Curves.Oval(P(side, 48, -4), 3, 3), Copper, 0.8f);
        }

        layers.Add(Limb.Along((new(1, -12), 11), (new(1, -18), 11)), Steel.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed(
            P(-1, 14, -10), P(1, 0, -4), P(1, 14, -10), P(1, 14, -10), P(1, 14, 6), P(1, 14, 6),
            P(1, 0, 0), P(-1, 14, 6), P(-1, 14, 6), P(-1, 14, -10)), Red, 0.9f);
        AddHead(layers);
    }

    /// <summary>They fly, for he never stands still.</summary>
    private static void AddTails(Layers layers)
    {
        layers.Add(Curves.Closed(new(-36, 20), new(-20, 50), new(-34, 84), new(-70, 104), new(-70, 104), new(-62, 70), new(-50, 34)), Tails);
        layers.Add(Curves.Closed(new(30, 20), new(40, 50), new(6, 80), new(-24, 108), new(-24, 108), new(-26, 76), new(-10, 40)),
            Tails.Mix(Dusk, 0.3f));
    }

    /// <summary>With a gauge, which is far in the red.</summary>
    private void AddChest(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((16, -12), (38, -8), (44, 12), (36, 38), (24, 54))]), brass);
        layers.Polish(0.3f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 14, -12), P(side, 38, -10), P(side, 47, 12), P(side, 39, 42), P(side, 26, 60), P(side, 26, 60), P(side, 24, 36),
                P(side, 29, 10)),
                Tails);
            layers.Add(Polygon.Of([P(side, 15, -12), P(side, 33, -8), P(side, 36, 4), P(side, 31, 6), P(side, 32, 14), P(side, 24, 24)]),
                Tails.Mix(SKColors.White, 0.16f), 0.9f);
        }

        layers.Add(Curves.Oval(1, 24, 18, 18), Copper);
        layers.Add(Curves.Oval(1, 24, 14, 14), SKColor.Parse("F6EBD2"), 0.9f);
        layers.Tint(Curves.Closed(new(1, 24), new(1, 24), new(14, 10), new(20, 20), new(17, 32), new(17, 32)), SKColor.Parse("E05040"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            var at = P(side, 11, -40);
            Light.Glow(canvas, at, 22, light.Fade(0.8f));
            using var eye = Brush.Radial(at.X, at.Y, 8, SKColors.White, light.Mix(SKColors.White, 0.4f), light, light.Mix(Ink, 0.5f));
            canvas.DrawCircle(at, 7.4f, ink);
            canvas.DrawCircle(at, 6.2f, eye);
            canvas.DrawCircle(at, 1.7f, ink);
            DrawSteam(canvas, P(side, 32, -38), side);
        }

        using (var needle = Brush.Solid(Ink).Line(1.8f))
            canvas.DrawLine(1, 24, 13, 22, needle);
        canvas.DrawCircle(1, 24, 2.4f, ink);
        using var mark = Brush.Solid(Ink).Line(0.9f);
        for (int i = 0; i < 9; i++)
            canvas.DrawLine(Limb.From(new(1, 24), 150 + i * 30, 10), Limb.From(new(1, 24), 150 + i * 30, 12.8f), mark);
        // It glows behind the grille.
        using var mouth = Curves.Closed(P(-1, 13, -26), P(1, 13, -26), P(1, 11, -18), P(-1, 11, -18));
        canvas.DrawPath(mouth, ink);
        using (var fire = Brush.Solid(SKColor.Parse("FF9A30")))
        {
            for (int i = -2; i <= 2; i++)
                canvas.DrawRoundRect(i * 4.4f - 0.4f, -25, 2.8f, 5.6f, 1, 1, fire);
        }

        Light.Glow(canvas, Spark, 16, Fuse.Fade(0.9f));
        Light.Glint(canvas, Spark, 9, SKColors.White);
    }

    /// <summary>Out of his ears.</summary>
    private static void DrawSteam(SKCanvas canvas, SKPoint from, float side)
    {
        foreach (var (x, y, size, strength) in (ReadOnlySpan<(float, float, float, float)>)[(5, -1, 3, 0.9f), (13, -6, 4.6f, 0.7f),
            (23, -14, 6, 0.45f)])
        {
            using var puffs = new SKPathBuilder();
            foreach (var (aside, down, share) in (ReadOnlySpan<(float, float, float)>)[(-0.8f, 0.2f, 0.6f), (0, -0.5f, 0.8f), (0.8f, 0, 0.7f),
                (0.1f, 0.4f, 0.7f)])
                puffs.AddCircle(from.X + side * (x + aside * size), from.Y + y + down * size, share * size);
            using var steam = puffs.Detach();
            using var white = Brush.Solid(SKColors.White.Fade(strength));
            canvas.DrawPath(steam, white);
        }
    }

    /// <summary>In his back, where it still turns.</summary>
    private static void AddKey(Layers layers)
    {
        layers.Add(Limb.Along((new(-10, -10), 4), (new(-42, -74), 4)), Steel);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(-46 + side * 14, -84 - side * 6, 14, 12), Steel);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(-46 + side * 15, -84 - side * 6, 6.4f, 5.4f), Steel.Mix(Dusk, 0.75f), 0.8f);
    }

    /// <param name="turn">Of the shoe, in degrees.</param>
    private void AddLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint ankle, float turn)
    {
        layers.Add(Limb.Along((hip, 8), (knee, 7)), Steel.Mix(Dusk, 0.25f));
        layers.Add(Limb.Along((knee, 8), (ankle, 9)), brass.Mix(Dusk, 0.1f));
        layers.Add(Curves.Oval(knee, 6, 6), Copper);
        using var moved = layers.Move(ankle, turn);
        layers.Add(Curves.Closed(new(-11, 2), new(-4, -1), new(10, 1), new(28, 8), new(34, 20), new(34, 20), new(-12, 20), new(-12, 20)),
            Ink.Mix(SKColors.White, 0.26f));
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(new(-11, -4), new(11, -4), new(14, 6), new(4, 11), new(-11, 9)), Linen, 0.9f);
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float shade)
    {
        float across = Limb.Direction(shoulder, elbow) + 90;
        layers.Add(Limb.Along((shoulder, 7), (elbow, 6)), Steel.Mix(Dusk, 0.2f + shade));
        layers.Cut(Enumerable.Range(1, 4).Select(i => Limb.Towards(shoulder, elbow, i * 0.22f)).Select(at =>
            Curves.Open(Limb.From(at, across, 8), Limb.From(at, across, -8))), 1);
        layers.Add(Limb.Along((elbow, 9), (wrist, 10)), brass.Mix(Dusk, shade));
        layers.Add(Curves.Oval(elbow, 6, 6), Copper);
    }

    /// <param name="ahead">In degrees, where it reaches.</param>
    private static void AddPincer(Layers layers, SKPoint wrist, float ahead)
    {
        foreach (float finger in Sides)
        {
            SKPoint At(float along, float aside) => Limb.From(Limb.From(wrist, ahead, along), ahead + finger * 90, aside);
            layers.Add(Curves.Closed(At(4, 2), At(6, 13), At(19, 14), At(27, 2), At(27, 2), At(15, 6)), Steel);
        }
    }

    /// <summary>The guests have ordered nothing of the kind.</summary>
    private static void AddTray(Layers layers)
    {
        layers.Add(Curves.Closed(new(74, -34), new(98, -34), new(100, -44), new(86, -48), new(72, -44)), Steel.Mix(Dusk, 0.15f));
        layers.Add(Limb.Along((new(Spark.X - 4, Spark.Y + 3), 1.4f), (new(Bomb.X + 10, Bomb.Y - 17), 1.4f)), Straw, 0.9f);
        layers.Add(Polygon.Of([new(Bomb.X + 3, Bomb.Y - 18), new(Bomb.X + 11, Bomb.Y - 23), new(Bomb.X + 17, Bomb.Y - 14),
            new(Bomb.X + 9, Bomb.Y - 9)]), Iron);
        layers.Add(Curves.Oval(Bomb, 20, 20), SKColor.Parse("3A3A50"));
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(new(50, -54), new(50, -54), new(124, -54), new(124, -54), new(116, -47), new(58, -47)),
            Steel.Mix(SKColors.White, 0.3f));
        layers.Polish(0.6f);
    }

    private static void AddKnife(Layers layers)
    {
        layers.Add(Limb.Along((new(-80, -34), 3.6f), (new(-80, -56), 3.6f)), Wood);
        layers.Add(Curves.Closed(new(-87, -58), new(-87, -58), new(-73, -58), new(-73, -58), new(-72, -88), new(-82, -112), new(-82, -112),
            new(-88, -88)),
            Steel.Mix(SKColors.White, 0.3f));
        layers.Polish(0.6f);
    }

    /// <summary>Over the arm, as is proper.</summary>
    private static void AddNapkin(Layers layers)
    {
        layers.Add(Curves.Closed(new(-74, 40), new(-60, 42), new(-50, 52), new(-50, 52), new(-52, 84), new(-52, 84), new(-64, 80), new(-78, 82),
            new(-78, 82),
            new(-80, 56)), Linen.Mix(SKColors.White, 0.5f));
        layers.Fold((new(-68, 46), new(-70, 62), new(-68, 78), 4), (new(-58, 50), new(-60, 66), new(-58, 80), 3));
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 27, -36), 6, 9), Copper);
        layers.Add(Curves.Closed([.. Mirror((10, -66), (24, -58), (28, -42), (26, -22), (16, -12))]), brass.Mix(SKColors.White, 0.06f));
        layers.Add(Curves.Closed(
            P(-1, 27, -52), P(1, 0, -57), P(1, 27, -52), P(1, 27, -52), P(1, 28, -46),
            P(1, 28, -46), P(1, 0, -51), P(-1, 28, -46), P(-1, 28, -46), P(-1, 27, -52)), Copper, 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(16, -51), (8, -53), (22, -24)])
        {
            foreach (float side in Sides)
                layers.Add(Curves.Oval(P(side, x, y), 1.9f, 1.9f), brass.Mix(SKColors.White, 0.35f), 0.7f);
        }

        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 11, -40), 10, 10), Steel, 0.9f);
        // A moustache of steel, as befits a steward, and a cap that lets off steam.
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 0, -30), P(side, 10, -32), P(side, 23, -26), P(side, 30, -33), P(side, 30, -33),
                P(side, 26, -20), P(side, 12, -23), P(side, 0, -26)), Steel.Mix(Dusk, 0.35f), 0.9f);
        layers.Add(Curves.Closed(P(-1, 7, -62), P(-1, 8, -72), P(1, 8, -72), P(1, 7, -62)), Copper);
    }
}
