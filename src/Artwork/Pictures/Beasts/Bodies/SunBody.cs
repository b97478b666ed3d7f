using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A sun whose rays are leaves, with the calm face of one who has seen every morning.</summary>
internal sealed class SunBody(Beast beast, SKColor leaf) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("2C1418");
    private static readonly SKColor Parched = SKColor.Parse("C49A60");

    /// <summary>It leans over what it is doing.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateRotationDegrees(9);

    private readonly SKColor gold = beast.ColourOf("pale", SKColor.Parse("F2BC48"));

    public float Foot => 84;

    public (float Left, float Right) Core => (-60, 60);

    public void Add(Layers layers)
    {
        AddRays(layers);
        using (layers.Transform(Nod))
            AddFace(layers);
        if (!layers.IsFramed)
            return;
        AddHill(layers);
        AddArms(layers);
    }

    /// <summary>Leaves that all bend one way, as if it had just turned round.</summary>
    private void AddRays(Layers layers)
    {
        foreach (var (count, far, half, share) in (ReadOnlySpan<(int, float, float, float)>)[
            (11, 78, 13, 0.62f), (11, 64, 12, 0.22f), (13, 49, 9, 0),
        ])
        {
            for (int i = 0; i < count; i++)
            {
                float way = i * 360f / count + far, length = far * (i % 2 == 0 ? 1 : 0.92f);
                SKPoint At(float distance, float across) =>
                    Limb.From(Limb.From(default, way + distance * 0.22f, distance), way + 90 + distance * 0.3f, across);
                layers.Add(Curves.Closed(
                    At(24, -half * 0.7f), At(length * 0.6f, -half), At(length * 0.84f, -half * 0.6f), At(length, 2), At(length, 2),
                    At(length * 0.8f, half * 0.8f), At(length * 0.56f, half), At(24, half * 0.7f)), leaf.Mix(gold, share), 1);
                if (far > 50)
                    layers.Cut(Curves.Open(At(30, 0), At(length * 0.7f, 0), At(length * 0.92f, 1)), 0.7f, leaf.Mix(SKColor.Parse("1A3020"), 0.6f));
            }
        }
    }

    /// <summary>It rises behind one, wherever the land has waited too long for spring.</summary>
    private void AddHill(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-100, 74), new(-62, 54), new(-24, 42), new(16, 42), new(58, 54), new(100, 80), new(100, 140), new(100, 140), new(-100, 140),
            new(-100, 140)),
            Parched);
        layers.Pen(
            (new(-50, 64), new(-44, 76), new(-54, 92), 2), (new(-46, 78), new(-34, 80), new(-28, 94), 1.8f),
            (new(-24, 62), new(-16, 72), new(-22, 84), 1.8f), (new(-56, 104), new(-40, 108), new(-34, 128), 2),
            (new(-30, 96), new(-18, 104), new(-18, 122), 1.8f), (new(-36, 110), new(-26, 108), new(-18, 108), 1.4f));
        layers.Bloom(new(-4, 40), 74, 26, SKColor.Parse("FFF0A0"));
        layers.Add(Curves.Closed(
        [
            new(100, 78), new(60, 55), new(40, 51), .. Fur.Tufts(new(24, 62), new(0, 92), 4, -6), .. Fur.Tufts(new(0, 92), new(-10, 140), 5, -6),
            new(100, 140), new(100, 140),
        ]), SKColor.Parse("5FA83E"), 0.8f);
        Fur.Lay(layers, beast.Seed, 90, 7, chance => (new SKPoint(chance.NextSingle() * 80 - 8, 56 + chance.NextSingle() * 76), -84), 1.6f);
        Countryside.AddCottage(layers, new(-42, 94), 0.9f);
        foreach (var (x, y, size, colour) in (ReadOnlySpan<(float, float, float, string)>)[
            (54, 78, 2.6f, "FFF4E0"), (44, 94, 3, "F5C04A"), (58, 104, 3.4f, "F58AA8"), (32, 110, 3.2f, "FFF4E0"), (8, 112, 2.8f, "9A7AE0"),
            (46, 120, 3, "F58AA8"),
        ])
            Countryside.AddFlower(layers, new(x, y), size, SKColor.Parse(colour));
    }

    /// <summary>One rests on the hill, a finger of the other wakes the first flower.</summary>
    private void AddArms(Layers layers)
    {
        var skin = leaf.Mix(gold, 0.25f);
        var flower = new SKPoint(16, 86);
        Countryside.AddFlower(layers, flower, 6, SKColor.Parse("F58AA8"));
        layers.AddGlow(flower, 20, SKColor.Parse("FFE98A").Fade(0.8f));
        layers.Add(Limb.Along((new(-50, 51), 6), (new(-24, 53), 5)), skin);
        new PaintedHand(layers, new(-24, 53), new(-15, 52), 14, 1.2f, skin, null).Add(Hand.Resting, 4);
        layers.Add(Limb.Along((new(51, 52), 6), (new(38, 64), 5)), skin);
        new PaintedHand(layers, new(38, 64), new(32, 70), 134, 1.2f, skin, null).Add(Hand.Pointing, 134);
        foreach (float side in Sides)
        {
            foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-50, 24), (40, 24), (-6, 28), (-28, 22), (18, 22)])
                AddLeaf(layers, new(side * 63, 45), (side > 0 ? 140 : 8) + turn, length, 6, leaf.Mix(gold, 0.3f));
        }
    }

    /// <summary>At the sleeve of an arm.</summary>
    private static void AddLeaf(Layers layers, SKPoint from, float way, float length, float half, SKColor colour)
    {
        SKPoint At(float along, float across) => Limb.From(Limb.From(from, way, along * length), way + 90, across * half);
        layers.Add(Curves.Closed(At(-0.3f, 0.6f), At(0.4f, 1), At(1, 0), At(1, 0), At(0.4f, -1), At(-0.3f, -0.6f)), colour, 0.9f);
        layers.Cut(Curves.Open(At(0, 0), At(0.8f, 0)), 0.6f, colour.Mix(Dusk, 0.5f));
    }

    private void AddFace(Layers layers)
    {
        layers.Add(Curves.Oval(0, 0, 37, 37), gold.Mix(Shade, 0.3f));
        layers.Add(Curves.Oval(0, 0, 32.5f, 32.5f), gold, 0.7f);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(side * 19 + 1, 9, 6.4f, 4.6f), SKColor.Parse("F0683C").Fade(0.45f));
            layers.Tint(Curves.Closed(P(side, 4, -10), P(side, 12, -14), P(side, 20, -9), P(side, 15, -1), P(side, 7, -1)), Shade.Fade(0.22f));
            layers.Dent(Curves.Closed(P(side, 4, -10), P(side, 12, -14), P(side, 20, -9), P(side, 15, -1), P(side, 7, -1)), 0.6f);
            layers.Dent(Curves.Closed(P(side, 6, 6), P(side, 10, 8), P(side, 14, 18), P(side, 10, 19)), 0.4f);
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 3, -13), P(side, 3, -13), P(side, 12, -20), P(side, 22, -14), P(side, 22, -14), P(side, 12, -16.5f)),
                leaf.Mix(SKColor.Parse("1A3020"), 0.3f), 0.6f);

        layers.Add(Curves.Closed(P(1, -1.5f, -10), P(1, 2.5f, -10), P(1, 4, 0), P(1, 7.4f, 6), P(1, 4, 9), P(1, -3, 9), P(1, -5, 6), P(1, -2.4f, 0)),
            gold.Mix(SKColors.White, 0.2f), 0.5f);
        // A leaf on the forehead.
        layers.Add(Curves.Closed(P(1, 0, -31), P(1, 0, -31), P(1, 6, -25), P(1, 0, -17), P(1, 0, -17), P(-1, 6, -25)), leaf, 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11.6f + x, -6 + y), 5.8f, 0.6f, 3.8f, beast.ColourOf("eyes", SKColor.Parse("4A9A3A")), 0.42f, beast.Glows);
        using var lips = Curves.Closed(
            P(-1, 10, 15), P(-1, 10, 15), P(-1, 3, 13.4f), P(1, 0, 14.6f),
            P(1, 3, 13.4f), P(1, 10, 15), P(1, 10, 15), P(1, 4, 21.5f), P(-1, 4, 21.5f));
        using (var colour = Brush.Down(13, 22, SKColor.Parse("B8502C"), SKColor.Parse("E88A4C")))
            canvas.DrawPath(lips, colour);
        using var between = Curves.Open(P(-1, 11.5f, 13.8f), P(-1, 4, 17.4f), P(1, 0, 16.8f), P(1, 4, 17.4f), P(1, 11.5f, 13.8f));
        using var line = Brush.Solid(Ink).Line(1.2f);
        canvas.DrawPath(between, line);
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 1.4f, y);
}
