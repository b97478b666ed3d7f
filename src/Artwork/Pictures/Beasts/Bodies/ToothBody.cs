using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A tooth that fell out in a fight, and won it.</summary>
internal sealed class ToothBody(Beast beast, SKColor enamel) : IBeastBody
{
    private static readonly SKColor Glove = SKColor.Parse("C8303C");

    public float Foot => 70;

    public void Add(Layers layers)
    {
        // Its roots are legs.
        foreach (float side in Sides)
            layers.Add(Tail.Along(
                (P(side, 18, 24), 18), (P(side, 24, 46), 13), (P(side, 24, 66), 8),
                (P(side, 30, 78), 4)), enamel.Mix(Dusk, side > 0 ? 0.2f : 0.1f));
        layers.Add(Curves.Closed(
            P(-1, 42, -10), P(-1, 44, -42), P(-1, 26, -56), P(1, 0, -44), P(1, 26, -56), P(1, 44, -42),
            P(1, 42, -10), P(1, 40, 22), P(1, 26, 40), P(1, 0, 34), P(-1, 26, 40), P(-1, 40, 22)), enamel);
        layers.Tint(
            Curves.Closed(new(-36, -14), new(-34, -40), new(-20, -48), new(-26, -34), new(-28, -10), new(-28, 14)), SKColors.White.Fade(0.75f));
        layers.Add(Curves.Closed(
            new(34, -44), new(34, -44), new(44, -34), new(36, -30), new(42, -24), new(60, -26), new(60, -60)), SKColor.Parse("3A0A18"), 0);
        // One eye is blue, and a plaster holds the rest.
        layers.Tint(Curves.Oval(16, -8, 13, 12), SKColor.Parse("7A5AA8").Fade(0.6f));
        var stance = layers.Place;
        layers.Place = stance.PreConcat(SKMatrix.CreateRotationDegrees(-28, -20, -30));
        layers.Add(Curves.Closed(new(-34, -34), new(-32, -36), new(-8, -36), new(-6, -34), new(-6, -26), new(-8, -24), new(-32, -24), new(-34, -26)),
            SKColor.Parse("E8B48A"), 0.9f);
        layers.Tint(Polygon.Of([new(-25, -38), new(-15, -38), new(-15, -22), new(-25, -22)]), SKColor.Parse("F8DCC0"));
        layers.Place = stance;
        foreach (var (side, y) in (ReadOnlySpan<(float, float)>)[(-1, -4), (1, -18)])
        {
            layers.Add(Tail.Along((P(side, 38, 12), 4.6f), (P(side, 54, 20), 4.2f), (P(side, 60, y + 14), 4)), enamel.Mix(Dusk, 0.08f));
            layers.Add(Curves.Closed(
                P(side, 48, y), P(side, 52, y - 16), P(side, 68, y - 18), P(side, 76, y - 4), P(side, 70, y + 10), P(side, 52, y + 10)), Glove);
            layers.Add(Curves.Oval(P(side, 52, 0).X, y - 2, 5.4f, 7), Glove.Mix(SKColors.White, 0.12f), 0.9f);
            layers.Add(Polygon.Of([P(side, 52, y + 8), P(side, 70, y + 8), P(side, 69, y + 15), P(side, 53, y + 15)]), SKColor.Parse("F2ECE6"), 0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("7A4A2A"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 14 + x, -8 + y), 7.4f, 2, 5.4f, colour, 0.5f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 15 + x, -7 + y), 6.6f, 1.4f, 2.6f, colour, 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.4f);
        canvas.DrawLine(P(-1, 5, -15), P(-1, 23, -22), line);
        canvas.DrawLine(P(1, 6, -14), P(1, 23, -18), line);
        using var grin = Curves.Closed(new(-14, 12), new(-14, 12), new(0, 15), new(19, 8), new(19, 8), new(14, 20), new(0, 23), new(-10, 20));
        using (var white = Brush.Solid(SKColors.White))
            canvas.DrawPath(grin, white);
        using var rim = Brush.Solid(Ink).Line(1.5f);
        canvas.DrawPath(grin, rim);
        foreach (float x in (ReadOnlySpan<float>)[-5, 3, 11])
            canvas.DrawLine(x, 13, x, 22, rim);
    }
}
