using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A scorpion from the front, with open claws and the last word above them.</summary>
internal sealed class ScorpionBody(Beast beast, SKColor coat) : IBeastBody
{
    /// <summary>From the back over the head, each link before the one that it grows from.</summary>
    private static readonly (float X, float Y, float Radius)[] Links =
        [(-6, 4, 17), (-24, -12, 16), (-40, -32, 15), (-46, -56, 14), (-40, -79, 13), (-24, -95, 12)];

    /// <summary>What it has to say, with the sting as its point.</summary>
    private static readonly SKPoint Word = new(14, -99);

    /// <summary>Nearer to the viewer than the rest.</summary>
    private static readonly SKMatrix Claws = SKMatrix.CreateScale(1.2f, 1.2f, 0, 44);

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColor.Parse("FFE8B0"), 0.5f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => 68;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            foreach (var (knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
                (new(46, 8), new(70, 46)), (new(44, 20), new(60, 58)), (new(36, 32), new(44, 64)),
            ])
                layers.Add(Limb.Along(
                    (P(side, 16, 30), 5), (P(side, knee.X, knee.Y), 4.2f),
                    (P(side, foot.X, foot.Y), 1.2f)), coat.Mix(Dusk, side > 0 ? 0.3f : 0.18f));
        }

        AddTail(layers);
        // The back, plate behind plate.
        for (int i = 0; i < 3; i++)
        {
            float y = 8 + i * 9, half = 22 + i * 4;
            layers.Add(Curves.Closed(
                [.. Mirror((half * 0.6f, y - 9), (half, y), (half * 0.94f, y + 14), (half * 0.5f, y + 20))]), coat.Mix(Dusk, 0.2f - i * 0.07f));
            layers.Tint(Curves.Closed(
                P(-1, half, y - 10), P(1, half, y - 10), P(1, half * 0.8f, y - 3), P(1, 0, y - 6), P(-1, half * 0.8f, y - 3)), pale.Fade(0.35f));
        }

        using (layers.Transform(Claws))
        {
            foreach (float side in Sides)
                AddClaw(layers, side);
        }

        layers.Add(Curves.Closed([.. Mirror((9, 22), (22, 25), (29, 38), (24, 52), (11, 58))]), coat.Mix(SKColors.White, 0.08f));
        layers.Cut(Curves.Open(P(1, 0, 24), P(1, 0, 32), P(1, 0, 40)), 0.9f);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 10, 40), 7, 6), 0.6f);
            layers.Add(Curves.Closed(
                P(side, 1, 50), P(side, 9, 48), P(side, 12, 56), P(side, 7, 65), P(side, 3, 66), P(side, 3, 66), P(side, 4, 58)), pale, 0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F03818"));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(9, 40, 5), (19, 34, 2.5f), (15, 29.6f, 1.9f)])
        {
            foreach (float side in Sides)
                BeastEye.Draw(
                    canvas, (across, down) => P(side, x + across, y + down), size, size > 4 ? 1.6f : 0,
                    size > 4 ? 3.6f : size, colour, 0.26f, beast.Glows && size > 4);
        }

        // A drop on the sting.
        var drop = Word + new SKPoint(37, 58);
        Light.Glow(canvas, drop, 13, SKColor.Parse("90F040").Fade(0.8f));
        using var venom = Brush.Radial(drop.X - 0.8f, drop.Y - 1, 3.4f, SKColors.White, SKColor.Parse("A8F050"), SKColor.Parse("3C9020"));
        canvas.DrawOval(drop.X, drop.Y, 2.5f, 3.2f, venom);
    }

    private void AddTail(Layers layers)
    {
        for (int i = 0; i < Links.Length; i++)
        {
            var (x, y, radius) = Links[i];
            float way = Limb.Direction(i == 0 ? new(0, 24) : new(Links[i - 1].X, Links[i - 1].Y), new(x, y));
            SKPoint F(float along, float across) => Limb.From(Limb.From(new(x, y), way, along * radius), way + 90, across * radius);
            layers.Add(Curves.Closed(
                F(-1, -0.5f), F(-0.4f, -1), F(0.7f, -0.95f), F(1, -0.3f), F(1, 0.3f),
                F(0.7f, 0.95f), F(-0.4f, 1), F(-1, 0.5f)), coat.Mix(Dusk, 0.2f - i * 0.03f));
            layers.Tint(Curves.Closed(F(-0.8f, -0.3f), F(0.9f, -0.3f), F(0.9f, 0.3f), F(-0.8f, 0.3f)), pale.Fade(0.35f));
        }

        SKPoint At(float x, float y) => Word + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(2, 14), At(2, 14), At(14, 34), At(36, 54), At(36, 54), At(34, 32), At(26, 8), At(26, 8)), dark);
        layers.Add(Curves.Closed(
            At(-30, -2), At(-28, -20), At(-10, -27), At(12, -27), At(32, -21), At(37, -2), At(30, 17), At(12, 23), At(-10, 23), At(-27, 17)), Linen);
        layers.Add(Curves.Closed(At(-3, -20), At(3, -22), At(10, -20), At(7, 4), At(3, 6), At(0, 4)), Red);
        layers.Add(Curves.Oval(At(3.4f, 13), 4.8f, 4.6f), Red);
    }

    private void AddClaw(Layers layers, float side)
    {
        layers.Add(Limb.Along((P(side, 20, 40), 7), (P(side, 44, 44), 8), (P(side, 58, 28), 7)), coat.Mix(Dusk, 0.08f));
        layers.Add(Curves.Closed(
            P(side, 62, 20), P(side, 74, 8), P(side, 76, -12), P(side, 66, -30), P(side, 66, -30),
            P(side, 66, -12), P(side, 58, 2), P(side, 52, 12)), coat.Mix(Dusk, 0.14f));
        layers.Add(Curves.Closed(
            P(side, 66, 26), P(side, 56, 34), P(side, 44, 24), P(side, 38, 4), P(side, 44, -18), P(side, 58, -30),
            P(side, 58, -30), P(side, 55, -14), P(side, 58, 0), P(side, 66, 10)), coat.Mix(SKColors.White, 0.07f));
        using var teeth = new SKPathBuilder();
        for (int i = 0; i < 4; i++)
            teeth.AddPoly([P(side, 55 + i * 0.6f, -16 + i * 5), P(side, 55.6f + i * 0.6f, -11 + i * 5), P(side, 60.5f, -13 + i * 5)], true);
        layers.Add(teeth.Detach(), pale, 0.7f);
        layers.Tint(Curves.Closed(P(side, 42, -8), P(side, 46, -14), P(side, 47, 6), P(side, 52, 20), P(side, 46, 18)), SKColors.White.Fade(0.2f));
    }
}
