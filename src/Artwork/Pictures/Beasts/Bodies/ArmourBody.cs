using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A warlord's armour, which went on without him.</summary>
internal sealed class ArmourBody(Beast beast, SKColor steel) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("120A20"), Red = SKColor.Parse("A82438"), Horn = SKColor.Parse("EADBB8");

    /// <summary>Where the helmet floats.</summary>
    private static readonly SKMatrix Above = SKMatrix.CreateScale(0.84f, 0.84f, 1, -40);

    public float Foot => 182;

    public float Bust => 104;

    private SKColor Spirit => beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public void Add(Layers layers)
    {
        // A torn cloak.
        layers.Add(Curves.Closed(
        [
            P(-1, 34, 68), P(1, 34, 68), P(1, 64, 66), .. Fur.Tufts(P(1, 74, 84), P(1, 66, 152), 4, 8),
            .. Fur.Tufts(P(1, 62, 160), P(-1, 62, 160), 9, 12),
            .. Fur.Tufts(P(-1, 74, 84), P(-1, 66, 152), 4, -8).Reverse(), P(-1, 64, 66),
        ]), Red);
        layers.Fold((new(-46, 70), new(-54, 110), new(-46, 156), 8), (new(48, 70), new(56, 110), new(48, 156), 8),
            (new(1, 110), new(4, 130), new(1, 160), 8));
        foreach (float side in Sides)
            AddGreave(layers, side);
        AddCuirass(layers);
        foreach (float side in Sides)
            AddShoulder(layers, side);
        AddSword(layers);
        AddGauntlet(layers, new(88, 52), new(90, 22), -80);
        AddGauntlet(layers, new(-80, 78), new(-80, 108), 180);
        using var moved = layers.Transform(Above);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 22, -36), 11), (P(side, 48, -40), 10), (P(side, 68, -58), 7.6f), (P(side, 66, -82), 4.4f), (P(side, 54, -98), 0.6f)), Horn);
            foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(42, -40, 82), (54, -45, 60), (64, -57, 30), (68, -72, 0)])
                layers.Cut(Curves.Open(
                    Limb.From(P(side, x, y), side > 0 ? way : 180 - way, 9), Limb.From(P(side, x, y), side > 0 ? way : 180 - way, -9)), 1);
        }

        AddHelmet(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Above);
        var light = Spirit;
        foreach (float side in Sides)
        {
            var heart = P(side, 16, 0);
            Light.Glow(canvas, heart, 24, light.Fade(0.8f));
            using var eye = Curves.Closed(
                P(side, 7, 4), P(side, 7, 4), P(side, 14, -4), P(side, 27, -8), P(side, 27, -8), P(side, 22, 3), P(side, 14, 6));
            using var shine = Brush.Radial(heart.X, heart.Y, 13, SKColors.White, light.Mix(SKColors.White, 0.5f), light);
            canvas.DrawPath(eye, shine);
            // Smoke rises from them.
            using var wisp = Curves.Open(P(side, 25, -7), P(side, 34, -14), P(side, 32, -26), P(side, 40, -36));
            using var smoke = Brush.Solid(light.Fade(0.6f)).Line(2.4f);
            canvas.DrawPath(wisp, smoke);
        }
    }

    private void AddGreave(Layers layers, float side)
    {
        layers.AddGlow(P(side, 26, 130), 24, Spirit.Fade(0.5f));
        layers.Add(Curves.Closed(
            P(side, 14, 142), P(side, 28, 132), P(side, 42, 142), P(side, 38, 162), P(side, 54, 168), P(side, 56, 176), P(side, 56, 176),
            P(side, 14, 176), P(side, 14, 176)), steel.Mix(Dusk, 0.12f));
        layers.Polish(0.4f);
        layers.Cut(Curves.Open(P(side, 14, 163), P(side, 28, 160), P(side, 44, 165)), 1.2f);
        layers.Add(Polygon.Of([P(side, 28, 126), P(side, 38, 140), P(side, 28, 150), P(side, 18, 140)]), Gold, 0.9f);
    }

    /// <summary>It hangs where warlords hang what they don't need any more.</summary>
    private void AddCuirass(Layers layers)
    {
        for (int i = 0; i < 2; i++)
        {
            foreach (float side in Sides)
                layers.Add(Curves.Closed(
                    P(side, 1, 104), P(side, 34, 100), P(side, 46 - i * 6, 126 - i * 10), P(side, 42 - i * 6, 136 - i * 10),
                    P(side, 20, 140 - i * 10),
                    P(side, 2, 130 - i * 8)), steel.Mix(Dusk, 0.2f - i * 0.1f));
        }

        layers.Add(Curves.Closed([.. Mirror((24, 62), (44, 58), (52, 74), (44, 96), (38, 112), (14, 116))]), steel);
        layers.Polish(0.35f);
        layers.Trim(Curves.Open(P(-1, 42, 108), P(1, 0, 114), P(1, 42, 108)), 4, Gold);
        layers.Cut(Curves.Open(P(1, 0, 76), P(1, 0, 92), P(1, 0, 110)), 1.4f);
        layers.Add(Curves.Oval(1, 65, 32, 11), Ink);
        layers.Trim(Curves.Open(P(-1, 30, 62), P(-1, 20, 72), P(1, 20, 72), P(1, 30, 62)), 3, Gold);
        layers.Add(Tail.Along((new(1, 56), 1.7f), (new(1, 49), 1.7f), (new(7, 44), 1.7f), (new(8, 36), 1.7f), (new(1, 31), 1.7f),
            (new(-6, 35), 1.7f)),
            Steel.Mix(SKColors.White, 0.3f), 0.9f);
        layers.Add(Limb.Along((new(-28, 70), 2), (new(30, 70), 2)), Wood.Mix(Straw, 0.3f), 0.9f);
        layers.Add(Tail.Along((new(-42, 70), 3.4f), (new(-18, 59), 3.6f), (new(1, 54), 4), (new(20, 59), 3.6f), (new(44, 70), 3.4f)),
            Wood.Mix(Straw, 0.4f));
        layers.Add(Polygon.Of([new(1, 80), new(12, 91), new(1, 106), new(-10, 91)]), Gold);
        layers.Add(Polygon.Of([new(1, 85), new(8, 91.5f), new(1, 100), new(-6, 91.5f)]), Red.Mix(SKColors.White, 0.15f), 0.8f);
    }

    private void AddShoulder(Layers layers, float side)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(42, 50), (56, 50), (69, 60)])
            layers.Add(Polygon.Of([P(side, x - 5, y + 6), P(side, x + 5, y - 19), P(side, x + 6, y + 8)]), Horn.Mix(Dusk, 0.15f), 0.9f);
        layers.Add(Curves.Closed(
            P(side, 30, 66), P(side, 40, 48), P(side, 62, 50), P(side, 78, 68), P(side, 76, 88), P(side, 54, 82), P(side, 34, 82)),
            steel.Mix(Dusk, side > 0 ? 0.14f : 0.02f));
        layers.Polish(0.3f);
        layers.Trim(Curves.Open(P(side, 31, 77), P(side, 54, 74), P(side, 78, 82)), 3, Gold);
    }

    /// <summary>It holds, without an arm.</summary>
    private void AddGauntlet(Layers layers, SKPoint cuff, SKPoint palm, float axis)
    {
        float ahead = Limb.Direction(cuff, palm);
        layers.AddGlow(Limb.From(cuff, ahead + 180, 8), 20, Spirit.Fade(0.6f));
        layers.Add(Curves.Closed(
            Limb.From(cuff, ahead + 90, 15), Limb.From(cuff, ahead + 90, 15), Limb.From(palm, ahead + 100, 10), Limb.From(palm, ahead - 100, 10),
            Limb.From(cuff, ahead - 90, 15), Limb.From(cuff, ahead - 90, 15)), steel);
        layers.Polish(0.4f);
        layers.Trim(Curves.Open(Limb.From(Limb.From(cuff, ahead, 3), ahead + 90, 18), Limb.From(Limb.From(cuff, ahead, 3), ahead - 90, 18)), 3, Gold);
        Fist.Add(layers, Limb.From(palm, ahead + 180, 4), palm, axis, ahead, 1.9f, steel.Mix(Dusk, 0.12f));
    }

    private void AddSword(Layers layers)
    {
        using var moved = layers.Move(new(90, 22), 7);
        layers.Add(Limb.Along((new(0, 26), 3.4f), (new(0, -16), 3.4f)), Leather);
        layers.Add(Curves.Oval(0, 29, 5.4f, 5.4f), Gold);
        layers.Add(Polygon.Of([new(-10, -22), new(-12, -92), new(0, -116), new(12, -92), new(10, -22)]), steel.Mix(SKColors.White, 0.3f));
        layers.Tint(Polygon.Of([new(0, -20), new(0, -116), new(14, -92), new(12, -20)]), Dusk.Fade(0.3f));
        layers.Add(Polygon.Of([new(11, -52), new(5, -56), new(12, -62)]), Ink, 0);
        layers.Add(Curves.Closed(new(-26, -24), new(-26, -24), new(0, -18), new(26, -24), new(26, -24), new(22, -14), new(0, -10), new(-22, -14)),
            Gold);
    }

    private void AddHelmet(Layers layers)
    {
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
                layers.Add(Curves.Oval(P(side, x, y), 1.9f, 1.9f), Gold, 0.7f);
        }

        layers.Add(Polygon.Of([new(1, -74), new(10, -50), new(6, -20), new(1, 16), new(-4, -20), new(-8, -50)]), Gold);
        layers.Cut(Curves.Open(P(-1, 35, -20), P(-1, 20, -28), P(1, 0, -30), P(1, 20, -28), P(1, 35, -20)), 3, Gold);
        // He was hit there.
        layers.Cut(Curves.Open(new(-24, -58), new(-18, -48), new(-22, -38)), 1.4f);
    }
}
