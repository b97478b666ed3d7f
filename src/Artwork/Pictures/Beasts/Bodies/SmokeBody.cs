using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A gentleman of smoke, who is a teapot as long as somebody wants tea. Only his hat is real.</summary>
internal sealed class SmokeBody(Beast beast, SKColor hat) : IBeastBody
{
    private static readonly SKColor Tea = SKColor.Parse("C8702C"), China = SKColor.Parse("F8F4FA");

    private readonly SKColor smoke = beast.ColourOf("pale", SKColor.Parse("8A78B4"));

    public float Foot => 80;

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            AddPortraits(layers);
        // One arm is the handle, the other the spout.
        layers.Add(Tail.Along((new(34, 6), 7), (new(58, -2), 7), (new(70, 16), 6.6f), (new(60, 36), 6.4f), (new(46, 38), 6)), smoke.Mix(Dusk, 0.1f));
        layers.Add(Tail.Along((new(-34, 34), 16), (new(-52, 24), 10), (new(-58, 0), 7.4f), (new(-70, -14), 6.4f)), smoke.Mix(Dusk, 0.06f));
        layers.Add(Polygon.Of([new(-80, -14), new(-71, -25), new(-62, -15), new(-72, -6)]), smoke.Mix(SKColors.White, 0.2f));
        layers.Add(Curves.Closed([.. Mirror((16, -22), (38, -12), (50, 14), (46, 42), (26, 60))]), smoke);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-42, 20), new(-26, 54), new(10, 55)), (new(44, 24), new(34, 50), new(10, 48)), (new(-30, -8), new(-6, -16), new(28, -8)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 2, smoke.Mix(SKColors.White, 0.35f));
        AddCloud(layers);
        AddCup(layers, new(-72, 50));
        AddTie(layers);
        // And a moustache.
        foreach (float side in Sides)
            layers.Add(Tail.Along((P(side, 2, 22), 3.6f), (P(side, 12, 26), 3.8f), (P(side, 24, 22), 2.4f), (P(side, 27, 14), 0.8f)),
                smoke.Mix(Dusk, 0.5f), 0.9f);
        AddHat(layers);
    }

    /// <summary>He ends where smoke does.</summary>
    private void AddCloud(Layers layers)
    {
        using (var cloud = new SKPathBuilder())
        {
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
                (-88, 64, 7), (-76, 66, 9), (-62, 69, 9), (-50, 72, 8), (54, 72, 8), (-37, 68, 10), (41, 67, 11),
                (-20, 64, 13), (22, 63, 13), (1, 67, 14), (1, 73, 10), (-26, 73, 8),
                (30, 73, 8),
            ])
                cloud.AddCircle(x, y, size);
            layers.Add(cloud.Detach(), smoke.Mix(SKColors.White, 0.4f));
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-28, 66, 7), (6, 66, 8), (36, 67, 6)])
            layers.Cut(Curves.Open(new(x - size, y), new(x - size * 0.6f, y - size), new(x + size * 0.8f, y - size * 0.7f),
                new(x + size * 0.5f, y + 2), new(x - 1, y + 1)), 1.2f, smoke.Mix(Dusk, 0.2f));
    }

    /// <summary>With a collar, to keep up appearances.</summary>
    private static void AddTie(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 0, 40), P(side, 15, 33), P(side, 22, 43), P(side, 9, 50)]), China, 0.9f);
            layers.Add(Curves.Closed(P(side, 2, 45), P(side, 15, 37), P(side, 19, 46), P(side, 15, 55)), Red, 0.9f);
        }

        layers.Add(Curves.Oval(1, 46, 4, 4.6f), Red.Mix(SKColors.White, 0.15f), 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 14 + x, 5 + y), 6.6f, 1.4f, 4.6f, beast.Eyes, 0.26f, beast.Glows);
        // A glass for the one that looks closer.
        foreach (var (width, colour) in (ReadOnlySpan<(float, SKColor)>)[(3.6f, Ink), (2, Gold.Mix(SKColors.White, 0.3f))])
        {
            using var rim = Brush.Solid(colour).Line(width);
            canvas.DrawCircle(P(1, 14, 5), 11, rim);
        }
    }

    /// <summary>Others have known him as a swan, or as a chair. It was always the same hat.</summary>
    private void AddPortraits(Layers layers)
    {
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-61, -58, -4), (65, -52, 5)])
        {
            using var moved = layers.Move(new(x, y), turn);
            layers.Add(Polygon.Of([new(-20, -24), new(20, -24), new(20, 24), new(-20, 24)]), Gold);
            layers.Add(Polygon.Of([new(-15, -19), new(15, -19), new(15, 19), new(-15, 19)]), SKColor.Parse("F0DDB8"), 0.8f);
            if (x < 0)
            {
                layers.Add(Tail.Along((new(4, 10), 6), (new(-6, 4), 3), (new(-3, -4), 2.6f), (new(-7, -7), 3.2f)), smoke, 0.8f);
                layers.Add(Curves.Closed(new(-9, 8), new(2, 4), new(13, 3), new(13, 3), new(10, 14), new(0, 16), new(-8, 14)), smoke, 0.8f);
                layers.Add(Polygon.Of([new(-9, -8), new(-14, -5), new(-9, -5)]), Tea, 0.6f);
            }
            else
            {
                layers.Add(Curves.Closed(new(-8, 8), new(-9, -8), new(0, -10), new(9, -8), new(8, 8)), smoke, 0.8f);
                foreach (float side in Sides)
                    layers.Add(Limb.Along((new(side * 10, 4), 3.4f), (new(side * 10, 13), 3)), smoke, 0.8f);
                layers.Add(Polygon.Of([new(-9, 7), new(9, 7), new(9, 14), new(-9, 14)]), smoke.Mix(SKColors.White, 0.2f), 0.8f);
            }

            layers.AddFigure("fedora", x < 0 ? new SKRect(-14, -17, 3, -6) : new SKRect(-9, -18, 10, -6), 0, Materials.ToneOf(hat));
        }
    }

    private void AddHat(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-44, -64), new(-28, -66), new(-12, -56), new(24, -42), new(42, -42), new(50, -26), new(44, -12), new(22, -12), new(-12, -20),
            new(-36, -38), new(-47, -54)), hat);
        layers.Add(Curves.Closed(
            new(-23, -48), new(-23, -48), new(-14, -62), new(-10, -78), new(2, -84), new(10, -72), new(20, -66), new(28, -70), new(30, -60),
            new(28, -30), new(28, -30), new(2, -32)), hat);
        layers.Cut(Curves.Open(new(8, -73), new(12, -66), new(20, -64)), 1.6f);
        layers.Trim(Curves.Open(new(-24, -51), new(0, -36), new(32, -34)), 6, Red);
    }

    /// <summary>With what he pours.</summary>
    private static void AddCup(Layers layers, SKPoint foot)
    {
        layers.Add(Tail.Along((new(-76, -12), 2.4f), (new(-80, 4), 2.2f), (new(-78, 26), 2)), Tea, 0.9f);
        Belongings.AddCup(layers, foot, 1, SKColor.Parse("6A8AD8"));
    }
}
