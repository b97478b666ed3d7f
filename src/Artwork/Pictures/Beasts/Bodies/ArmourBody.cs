using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A warlord's armour, which went on without him.</summary>
internal sealed class ArmourBody(Beast beast, SKColor steel) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("120A20"), Red = SKColor.Parse("A82438"), Horn = SKColor.Parse("EADBB8");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        // A torn cloak, then horns, then shoulders with spikes.
        layers.Add(Curves.Closed(
        [
            P(-1, 30, 10), P(1, 30, 10), P(1, 66, 30), .. Fur.Tufts(P(1, 80, 50), P(1, 74, 90), 3, 7),
            .. Fur.Tufts(P(-1, 80, 50), P(-1, 74, 90), 3, -7).Reverse(), P(-1, 66, 30),
        ]), Red);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 22, -36), 11), (P(side, 48, -40), 10), (P(side, 68, -58), 7.6f), (P(side, 66, -82), 4.4f), (P(side, 54, -98), 0.6f)), Horn);
            foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(42, -40, 82), (54, -45, 60), (64, -57, 30), (68, -72, 0)])
                layers.Cut(Curves.Open(
                    Limb.From(P(side, x, y), side > 0 ? way : 180 - way, 9), Limb.From(P(side, x, y), side > 0 ? way : 180 - way, -9)), 1);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(40, 14), (54, 16), (66, 26)])
                layers.Add(Polygon.Of([P(side, x - 5, y + 6), P(side, x + 4, y - 17), P(side, x + 5, y + 8)]), Horn.Mix(Dusk, 0.15f), 0.9f);
            layers.Add(Curves.Closed(
                P(side, 24, 30), P(side, 38, 14), P(side, 60, 16), P(side, 76, 36), P(side, 76, 54),
                P(side, 52, 48), P(side, 28, 50)), steel.Mix(Dusk, side > 0 ? 0.14f : 0.02f));
            layers.Cut(Curves.Open(P(side, 27, 42), P(side, 50, 38), P(side, 75, 46)), 2.6f, Gold);
        }

        layers.Add(Curves.Closed([.. Mirror((20, 26), (38, 40), (42, 62), (38, 90))]), steel.Mix(Dusk, 0.2f));
        layers.Cut(Curves.Open(P(1, 0, 40), P(1, 0, 56), P(1, 0, 84)), 1.4f);
        layers.Add(Polygon.Of([new(1, 44), new(11, 55), new(1, 70), new(-9, 55)]), Gold);
        layers.Add(Polygon.Of([new(1, 49), new(7, 55.5f), new(1, 64), new(-5, 55.5f)]), Red.Mix(SKColors.White, 0.15f), 0.8f);
        // Nothing is in the helmet.
        layers.Add(Curves.Closed([.. Mirror((22, -40), (30, -20), (28, 10), (16, 36), (6, 38))]), Ink);
        layers.Add(Curves.Closed(
            P(-1, 34, -10), P(-1, 37, -36), P(-1, 24, -60), P(1, 0, -70), P(1, 24, -60), P(1, 37, -36),
            P(1, 34, -10), P(1, 34, -10), P(1, 20, -12), P(1, 6, -18), P(1, 5, 12), P(1, 5, 12), P(-1, 5, 12),
            P(-1, 5, 12), P(-1, 6, -18), P(-1, 20, -12), P(-1, 34, -10)), steel.Mix(SKColors.White, 0.06f));
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 36, -14), P(side, 36, -14), P(side, 40, 12), P(side, 32, 38),
                P(side, 14, 52), P(side, 14, 52), P(side, 10, 24), P(side, 18, 8), P(side, 30, 2)), steel);
            layers.Cut(Curves.Open(P(side, 33, -2), P(side, 20, 10), P(side, 13, 26), P(side, 15, 46)), 1.8f, Gold);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(32, 8), (30, 22), (23, 35)])
                layers.Add(Curves.Oval(P(side, x, 0).X, y, 1.9f, 1.9f), Gold, 0.7f);
        }

        layers.Add(Polygon.Of([new(1, -74), new(10, -50), new(6, -20), new(1, 16), new(-4, -20), new(-8, -50)]), Gold);
        layers.Cut(Curves.Open(P(-1, 35, -20), P(-1, 20, -28), P(1, 0, -30), P(1, 20, -28), P(1, 35, -20)), 3, Gold);
        // He was hit there.
        layers.Cut(Curves.Open(new(-24, -58), new(-18, -48), new(-22, -38)), 1.4f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        foreach (float side in Sides)
        {
            var heart = P(side, 16, 0);
            Light.Glow(canvas, heart, 24, light.Fade(0.8f));
            using var eye = Curves.Closed(
                P(side, 7, 4), P(side, 7, 4), P(side, 14, -4), P(side, 27, -8), P(side, 27, -8), P(side, 22, 3), P(side, 14, 6));
            using var shine = Brush.Radial(heart.X, heart.Y, 13, SKColors.White, light.Mix(SKColors.White, 0.5f), light);
            canvas.DrawPath(eye, shine);
            // It smokes from them.
            using var wisp = Curves.Open(P(side, 25, -7), P(side, 34, -14), P(side, 32, -26), P(side, 40, -36));
            using var smoke = Brush.Solid(light.Fade(0.6f)).Line(2.4f);
            canvas.DrawPath(wisp, smoke);
        }
    }
}
