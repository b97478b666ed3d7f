using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An ogre who sits over his meal. Where others leave bones, he leaves buttons, and he has bitten on another one.</summary>
internal sealed class GourmetBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Tooth = SKColor.Parse("FFF2D8"), Felt = SKColor.Parse("5E7A4A");

    private static readonly SKColor[] Buttons =
        [SKColor.Parse("E3A93C"), SKColor.Parse("4F8ED0"), SKColor.Parse("D2483E"), SKColor.Parse("F0E4D0"), SKColor.Parse("5FAF6A")];

    private readonly SKColor breeches = beast.ColourOf("dark", Leather);
    private readonly SKColor pale = skin.Mix(SKColor.Parse("FFF0E0"), 0.3f);

    public float Foot => 150;

    public float Bust => 76;

    public void Add(Layers layers)
    {
        AddBelly(layers);
        AddNapkin(layers);
        foreach (float side in Sides)
            AddLeg(layers, side);
        AddHeap(layers);
        AddFork(layers);
        AddArm(layers, new(-54, 10), new(-96, 46), new(-99, 14));
        Fist.Add(layers, new(-99, 10), new(-101, -2), -92, -90, 2.1f, skin);
        Hulk.AddBand(layers, new(-96, 46), new(-98.5f, 17), 14, 6, Straw, Wood);
        AddArm(layers, new(56, 10), new(100, 40), new(95, 4));
        AddButton(layers, new(89, -43), 17, Buttons[0]);
        Fist.Add(layers, new(94, 0), new(91, -13), -96, -100, 2.1f, skin);
        Hulk.AddBand(layers, new(100, 40), new(95.5f, 8), 14, 6, Straw, Wood);
        AddHead(layers);
        AddHat(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 14 + x, -40 + y), 5.4f, 1.4f, 3.4f, beast.Eyes, 0.26f, beast.Glows);
        DrawPout(canvas);
    }

    private void AddBelly(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((14, -30), (46, -22), (66, 12), (82, 62), (78, 108), (50, 132), (14, 136))]), skin);
        layers.Tint(Curves.Closed([.. Mirror((20, 30), (50, 44), (62, 78), (48, 112), (14, 122))]), pale);
        layers.Cut(Curves.Open(P(-1, 5, 88), P(1, 0, 95), P(1, 5, 88)), 2.2f, skin.Mix(Dusk, 0.6f));
        layers.Add(Curves.Closed([.. Mirror((14, 113), (52, 108), (82, 88), (81, 110), (52, 135), (14, 139))]), breeches);
    }

    private static void AddNapkin(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-46, -6), new(-46, -6), new(1, 2), new(48, -6), new(48, -6), new(32, 38), new(1, 74), new(1, 74), new(-30, 38)),
            Linen.Mix(SKColors.White, 0.3f));
        foreach (float x in (ReadOnlySpan<float>)[-24, 0, 24])
        {
            layers.Tint(Polygon.Of([new(x - 2, -10), new(x + 3, -10), new(x + 3, 78), new(x - 2, 78)]), Red.Fade(0.75f));
            layers.Tint(Polygon.Of([new(-50, x + 26), new(50, x + 26), new(50, x + 31), new(-50, x + 31)]), Red.Fade(0.75f));
        }
    }

    /// <summary>Stretched out, with the sole to the viewer.</summary>
    private void AddLeg(Layers layers, float side)
    {
        var sole = P(side, 66, 120);
        layers.Add(Limb.Along((P(side, 44, 112), 25), (P(side, 62, 116), 25)), breeches, joint: P(side, 34, 108));
        for (int i = 0; i < 4; i++)
            layers.Add(Curves.Oval(P(side, 48 + i * 12, 97 + MathF.Abs(i - 1.4f) * 2.4f), 7.4f - i * 0.7f, 8 - i * 0.7f), skin, 0.9f);
        layers.Add(Curves.Oval(sole.X, sole.Y + 4, 25, 26), skin);
        layers.Tint(Curves.Oval(sole.X, sole.Y - 5, 18, 11), pale);
        layers.Tint(Curves.Oval(sole.X, sole.Y + 17, 12, 9), pale);
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist) =>
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 22, 20, 16, 14, 10), skin, joint: Limb.Towards(shoulder, elbow, -0.4f));

    /// <summary>With all that is left of a traveller.</summary>
    private static void AddFork(Layers layers)
    {
        layers.Add(Limb.Along((new(-100, 144), 4.4f), (new(-102, -50), 4)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[-15, -5, 5, 15])
            layers.Add(Limb.Along((new(-102 + x * 0.8f, -54), 3), (new(-103 + x, -108), 2)), Steel, 0.9f);
        layers.Add(Curves.Closed(new(-121, -72), new(-84, -72), new(-86, -54), new(-102, -44), new(-118, -54)), Steel, 0.9f);
        layers.Add(Curves.Closed(
            new(-122, -108), new(-122, -108), new(-102, -110), new(-102, -110), new(-100, -94), new(-82, -90), new(-76, -80),
            new(-78, -76), new(-78, -76), new(-124, -76), new(-124, -76), new(-122, -92)), SKColor.Parse("8E4E2C"));
        layers.Trim(Curves.Open(new(-126, -78), new(-102, -77), new(-76, -78)), 3.4f, SKColor.Parse("4A2C20"));
        foreach (float y in (ReadOnlySpan<float>)[-102, -96])
            layers.Cut(Curves.Open(new(-112, y), new(-102, y + 1)), 1.4f, Linen);
    }

    private static void AddButton(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        layers.Add(Curves.Oval(middle, size, size), colour);
        layers.Cut(Curves.Oval(middle, size * 0.7f, size * 0.7f), size * 0.1f, colour.Mix(Dusk, 0.5f));
        layers.Tint([.. new[] { 45f, 135, 225, 315 }.Select(way => Limb.From(middle, way, size * 0.32f)).Select(hole =>
            Curves.Oval(hole, size * 0.14f, size * 0.14f))], Ink);
    }

    /// <summary>Between the feet.</summary>
    private void AddHeap(Layers layers)
    {
        var chance = new Random(beast.Seed);
        for (int row = 0; row < 4; row++)
        {
            for (int i = 0; i < 2 + row; i++)
                AddButton(layers, new((i - (1 + row) / 2f) * 13 + chance.NextSingle() * 4, 114 + row * 9 + chance.NextSingle() * 3),
                    8 + 2 * chance.NextSingle(), Buttons[chance.Next(Buttons.Length)]);
        }
    }

    /// <summary>Broad, with small ears and more than one chin.</summary>
    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 42, -34), 9, 11), skin.Mix(Dusk, 0.06f));
            layers.Dent(Curves.Oval(P(side, 43, -33), 4.6f, 6), 0.5f);
        }

        layers.Add(Curves.Closed([.. Mirror((18, -14), (42, -12), (44, 4), (28, 14), (8, 17))]), skin.Mix(Dusk, 0.08f));
        layers.Add(Curves.Closed([.. Mirror((12, -70), (30, -62), (38, -42), (44, -20), (38, -2), (18, 7), (6, 8))]),
            skin.Mix(SKColors.White, 0.06f));
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 14, -40), 9, 7), 0.7f);
            layers.Add(Curves.Closed(P(side, 4, -46), P(side, 12, -52), P(side, 26, -54), P(side, 26, -50), P(side, 13, -46), P(side, 5, -41)),
                breeches, 0.9f);
        }

        layers.Add(Curves.Oval(1, -27, 12, 9), skin.Mix(SKColor.Parse("E06070"), 0.3f), 0.9f);
    }

    /// <summary>It was on somebody's head.</summary>
    private static void AddHat(Layers layers)
    {
        layers.Add(Tail.Along((new(10, -76), 2.4f), (new(24, -92), 4), (new(42, -98), 1)), Red);
        layers.Add(Curves.Closed(new(-18, -64), new(-16, -82), new(-6, -90), new(1, -85), new(9, -90), new(18, -80), new(20, -64)), Felt);
        layers.Trim(Curves.Open(new(-20, -69), new(0, -67), new(22, -69)), 4, Leather);
        layers.Add(Curves.Closed(
            new(-32, -65), new(-18, -69), new(0, -66), new(20, -69), new(34, -65), new(18, -59), new(0, -58), new(-16, -59)),
            Felt.Mix(SKColors.White, 0.08f));
    }

    /// <summary>The corners of his mouth hang, and two teeth stand up from below.</summary>
    private static void DrawPout(SKCanvas canvas)
    {
        using var mouth = Curves.Closed(
            P(-1, 27, 1), P(-1, 27, 1), P(-1, 14, -11), P(1, 0, -14), P(1, 14, -11), P(1, 27, 1), P(1, 27, 1), P(1, 12, -2), P(-1, 12, -2));
        using SKPaint throat = Brush.Solid(SKColor.Parse("3A0A18")), rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(mouth, throat);
        canvas.DrawPath(mouth, rim);
        using var white = Brush.Down(-22, 0, Tooth, SKColor.Parse("D8C090"));
        foreach (float side in Sides)
        {
            using var tooth = Curves.Closed(
                P(side, 12, -2), P(side, 12, -2), P(side, 13, -10), P(side, 17, -18), P(side, 17, -18), P(side, 20, -8), P(side, 20, -1),
                P(side, 20, -1));
            canvas.DrawPath(tooth, rim);
            canvas.DrawPath(tooth, white);
        }
    }
}
