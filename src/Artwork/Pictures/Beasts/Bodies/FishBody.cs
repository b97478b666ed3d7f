using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An anglerfish with its mouth open behind its lantern.</summary>
internal sealed class FishBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Gum = SKColor.Parse("B8404A");
    private static readonly SKPoint Lantern = new(30, -58), Eye = new(25, -13);

    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.45f));

    public float Foot => 62;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 36, 8), P(side, 56, -10), P(side, 76, -14), P(side, 76, -14), P(side, 70, 2), P(side, 78, 14),
                P(side, 78, 14), P(side, 66, 20), P(side, 68, 34), P(side, 68, 34), P(side, 50, 32), P(side, 36, 30)), dark);
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(72, -11), new(74, 13), new(64, 30)])
                layers.Cut(Curves.Open(P(side, 40, 16), P(side, tip.X, tip.Y)), 0.8f);
        }

        for (int i = -2; i <= 2; i++)
            layers.Add(Curves.Closed(
                new(i * 15 - 6, -20 + i * i * 3), new(i * 15 - 6, -20 + i * i * 3), new(i * 21, -47 + i * i * 5),
                new(i * 21, -47 + i * i * 5), new(i * 15 + 7, -20 + i * i * 3), new(i * 15 + 7, -20 + i * i * 3)), dark);
        layers.Add(Curves.Closed([.. Mirror((16, -34), (42, -22), (52, 8), (46, 40), (24, 62))]), coat);
        AddSpots(layers);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, Eye.X, 0).X, Eye.Y, 9, 8), 0.7f);
        layers.Add(Maw(1.16f), coat.Mix(SKColors.White, 0.14f), 0.8f);
        layers.Add(Tail.Along((new(1, -26), 3.4f), (new(-6, -50), 2.6f), (new(8, -72), 2), (new(25, -70), 1.5f), (Lantern, 1.2f)), coat, 0.9f);
        layers.Add(Curves.Oval(Lantern.X, Lantern.Y, 7, 7), SKColor.Parse("FFE890"), 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.Eyes;
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, Eye.X + x, Eye.Y + y), 6.4f, 1.6f, 4.6f, colour, 0.26f, beast.Glows);
        using var maw = Maw(1);
        using (var throat = Brush.Radial(1, 26, 34, SKColor.Parse("1A0410"), SKColor.Parse("4A0C1C"), Gum))
            canvas.DrawPath(maw, throat);
        canvas.Save();
        canvas.ClipPath(maw, antialias: true);
        using (var tongue = Brush.Solid(SKColor.Parse("D0606A")))
            canvas.DrawOval(1, 52, 15, 10, tongue);
        canvas.Restore();
        DrawTeeth(canvas, maw);
        Light.Glow(canvas, Lantern, 30, SKColor.Parse("FFE070").Fade(0.85f));
        Light.Glow(canvas, Lantern, 10, SKColors.White);
    }

    private static SKPath Maw(float size) =>
        Curves.Closed([.. Mirror((12, 1), (32, 4), (41, 22), (30, 44), (12, 53))
            .Select(p => new SKPoint(1 + (p.X - 1) * size, 26 + (p.Y - 26) * size))]);

    /// <summary>All around the mouth, pointing inwards.</summary>
    private static void DrawTeeth(SKCanvas canvas, SKPath maw)
    {
        const int Count = 19;
        using var measure = new SKPathMeasure(maw, true);
        using var teeth = new SKPathBuilder();
        for (int i = 0; i < Count; i++)
        {
            float at = measure.Length * i / Count, half = measure.Length / Count * 0.36f;
            SKPoint
                from = measure.GetPosition(MathF.Max(at - half, 0)),
                to = measure.GetPosition(MathF.Min(at + half, measure.Length)), root = measure.GetPosition(at);
            // Those above and below are the longest.
            float length = (i % 2 == 0 ? 19 : 12) * (0.45f + 0.55f * MathF.Abs(root.Y - 26) / 27);
            var heart = new SKPoint(1 + (root.X - 1) * 0.5f, 26);
            teeth.AddPoly([from, to, Limb.From(root, Limb.Direction(root, heart), length)], true);
        }

        using var path = teeth.Detach();
        using (var edge = Brush.Solid(Ink).Line(1.2f))
            canvas.DrawPath(path, edge);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        canvas.DrawPath(path, white);
    }

    private void AddSpots(Layers layers)
    {
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 16; i++)
        {
            float size = 1.4f + 2.4f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 90 - 44, -30 + chance.NextSingle() * 70, size * 1.3f, size), dark.Fade(0.7f));
        }
    }
}
