using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An anglerfish with its mouth open. Its lantern lights the way to a house that stands on its tongue.</summary>
internal sealed class FishBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Gum = SKColor.Parse("B8404A"), Throat = SKColor.Parse("4A0C1C"), Fire = SKColor.Parse("FFE890");
    private static readonly SKPoint Lantern = new(44, -74), Eye = new(34, -22);

    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.45f));

    public float Foot => 96;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 48, 10), P(side, 68, -14), P(side, 90, -28), P(side, 90, -28), P(side, 82, -4), P(side, 94, 8),
                P(side, 94, 8), P(side, 80, 18), P(side, 84, 38), P(side, 84, 38), P(side, 62, 40), P(side, 48, 38)), dark);
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(85, -23), new(89, 8), new(79, 33)])
                layers.Cut(Curves.Open(P(side, 52, 20), P(side, tip.X, tip.Y)), 0.8f);
        }

        for (int i = -2; i <= 2; i++)
            layers.Add(Curves.Closed(
                new(i * 18 - 8, -34 + i * i * 4), new(i * 18 - 8, -34 + i * i * 4), new(i * 26, -66 + i * i * 6),
                new(i * 26, -66 + i * i * 6), new(i * 18 + 9, -34 + i * i * 4), new(i * 18 + 9, -34 + i * i * 4)), dark);
        layers.Add(Curves.Closed([.. Mirror((22, -50), (54, -36), (66, 8), (62, 58), (36, 96))]), coat);
        AddSpots(layers);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, Eye.X, 0).X, Eye.Y, 12, 10), 0.7f);
        layers.Add(Maw(1.13f), coat.Mix(SKColors.White, 0.14f), 0.8f);
        layers.Add(Maw(1), Throat);
        layers.Bloom(new(1, 38), 40, 26, Ink);
        layers.Tint(Curves.Closed(new(-34, 66), new(-16, 55), new(1, 57), new(18, 55), new(36, 66), new(30, 90), new(-28, 90)),
            Gum.Mix(SKColors.White, 0.2f));
        Countryside.AddCottage(layers, new(-1, 56), 1.55f);
        layers.Add(Tail.Along(
            (new(1, -40), 4.4f), (new(-10, -66), 3.4f), (new(4, -96), 2.8f), (new(34, -104), 2.2f), (new(46, -94), 1.8f),
            (Lantern - new SKPoint(0, 12), 1.4f)),
            coat, 0.9f);
        AddLantern(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, Eye.X + x, Eye.Y + y), 8.4f, 2.4f, 6, beast.Eyes, 0.26f, beast.Glows);
        using (var maw = Maw(1))
            DrawTeeth(canvas, maw);
        Light.Glow(canvas, Lantern, 44, SKColor.Parse("FFE070").Fade(0.8f));
        Light.Glow(canvas, Lantern, 10, SKColors.White);
    }

    /// <summary>Such as hangs at the doors of inns.</summary>
    private static void AddLantern(Layers layers)
    {
        SKPoint At(float x, float y) => Lantern + new SKPoint(x, y);
        layers.Add(Polygon.Of([At(-8, -8), At(8, -8), At(10, 11), At(-10, 11)]), Fire);
        layers.Cut(Curves.Open(At(0, -8), At(0, 11)), 1.4f);
        layers.Add(Polygon.Of([At(-13, -7), At(-4, -16), At(4, -16), At(13, -7)]), Iron);
        layers.Add(Polygon.Of([At(-13, 10), At(13, 10), At(9, 16), At(-9, 16)]), Iron);
    }

    private static SKPath Maw(float size) =>
        Curves.Closed([.. Mirror((14, 2), (42, 4), (54, 30), (42, 66), (16, 80))
            .Select(p => new SKPoint(1 + (p.X - 1) * size, 40 + (p.Y - 40) * size))]);

    /// <summary>All around the mouth, pointing inwards.</summary>
    private static void DrawTeeth(SKCanvas canvas, SKPath maw)
    {
        const int Count = 21;
        using var measure = new SKPathMeasure(maw, true);
        using var teeth = new SKPathBuilder();
        for (int i = 0; i < Count; i++)
        {
            float at = measure.Length * i / Count, half = measure.Length / Count * 0.36f;
            SKPoint
                from = measure.GetPosition(MathF.Max(at - half, 0)),
                to = measure.GetPosition(MathF.Min(at + half, measure.Length)), root = measure.GetPosition(at);
            // Those above and below are the longest.
            float length = (i % 2 == 0 ? 22 : 14) * (0.45f + 0.55f * MathF.Abs(root.Y - 40) / 38);
            var heart = new SKPoint(1 + (root.X - 1) * 0.5f, 40);
            teeth.AddPoly([from, to, Limb.From(root, Limb.Direction(root, heart), length)], true);
        }

        using var path = teeth.Detach();
        using (var edge = Brush.Solid(Ink).Line(1.4f))
            canvas.DrawPath(path, edge);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        canvas.DrawPath(path, white);
    }

    private void AddSpots(Layers layers)
    {
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 18; i++)
        {
            float size = 1.6f + 2.8f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 110 - 54, -44 + chance.NextSingle() * 90, size * 1.3f, size), dark.Fade(0.7f));
        }
    }
}
