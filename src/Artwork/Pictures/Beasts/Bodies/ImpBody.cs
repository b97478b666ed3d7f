using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A little devil who plays with fire, or a prince on a throne that he has yet to grow into, as he has into the crown.</summary>
internal sealed class ImpBody(Beast beast, string kind, SKColor skin) : IBeastBody
{
    private static readonly SKColor Red = SKColor.Parse("A82840"), Horn = SKColor.Parse("EADBB8"), Ermine = SKColor.Parse("F4EEE6");

    public float Foot => 66;

    private readonly bool isPrince = kind == "prince";

    public void Add(Layers layers)
    {
        if (isPrince)
            AddThrone(layers);
        else
            Wings.Add(layers, new(1, 52), 0.72f, skin.Mix(Dusk, 0.1f), Red);
        // A tail with a mind of its own.
        layers.Add(Tail.Along(
            (new(18, 52), 4), (new(44, 58), 3.4f), (new(58, 36), 3), (new(46, 22), 2.4f), (new(54, 8), 1.6f)), skin.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(46, 10), new(56, -8), new(63, 11), new(55, 7)]), skin.Mix(Dusk, 0.2f));
        if (isPrince)
            AddRobe(layers);
        else
            AddTrunk(layers);
        AddHead(layers);
        if (isPrince)
            AddCrown(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        if (!isPrince)
        {
            Light.Glow(canvas, new(-45, -14), 34, SKColor.Parse("FFB040").Fade(0.8f));
            using var flame = Flame();
            using var fire = Brush.Radial(-45, -9, 17, SKColors.White, SKColor.Parse("FFE890"), SKColor.Parse("FF8A20"));
            canvas.DrawPath(flame, fire);
        }

        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -13 + y), 7.8f, 2, side > 0 ? 6 : 5,
                beast.Eyes, 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.7f);
        // One sulks, the other doesn't.
        float bend = isPrince ? 4.6f : -5;
        using (var mouth = Curves.Open(P(-1, 10, 3.4f + bend), P(-1, 4, 3.4f), P(1, 4, 3.4f), P(1, 10, 3.4f + bend)))
            canvas.DrawPath(mouth, line);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        foreach (float side in Sides)
        {
            using var fang = Polygon.Of([P(side, 4, 4), P(side, 8, 6), P(side, 6.4f, 11)]);
            canvas.DrawPath(fang, line);
            canvas.DrawPath(fang, white);
        }
    }

    private static void AddThrone(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 54, 84), P(-1, 54, 84), P(-1, 52, 0), P(-1, 58, -50), P(-1, 34, -66),
            P(1, 0, -96), P(1, 34, -66), P(1, 58, -50), P(1, 52, 0), P(1, 54, 84), P(1, 54, 84)), Gold);
        layers.Add(Curves.Closed(
            P(-1, 43, 84), P(-1, 43, 84), P(-1, 42, 0), P(-1, 46, -42), P(-1, 26, -56), P(1, 0, -76),
            P(1, 26, -56), P(1, 46, -42), P(1, 42, 0), P(1, 43, 84), P(1, 43, 84)), Red.Mix(Dusk, 0.3f));
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 55, 0).X, -56, 7, 7), Gold.Mix(SKColors.White, 0.15f));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(34, -34), (36, -8), (36, 18)])
                layers.Add(Curves.Oval(P(side, x, 0).X, y, 2.2f, 2.2f), Gold, 0.7f);
        }
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 22, -16), P(side, 36, -26), P(side, 54, -24), P(side, 54, -24),
                P(side, 44, -8), P(side, 30, 2), P(side, 20, 2)), skin.Mix(Dusk, 0.05f));
            layers.Tint(Curves.Closed(
                P(side, 28, -13), P(side, 37, -20), P(side, 48, -20), P(side, 48, -20), P(side, 40, -9), P(side, 30, -4)), Red.Mix(skin, 0.5f));
            // A crown sits between them.
            layers.Add(isPrince
                ? Tail.Along((P(side, 25, -32), 6), (P(side, 38, -35), 5), (P(side, 47, -44), 3), (P(side, 46, -55), 0.6f))
                : Tail.Along((P(side, 17, -34), 6), (P(side, 26, -44), 5), (P(side, 28, -56), 3), (P(side, 24, -64), 0.6f)), Horn);
        }

        layers.Add(Curves.Closed([.. Mirror((12, -46), (28, -36), (33, -14), (26, 8), (12, 20), (5, 22))]), skin);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 22, 0).X, 0, 5.4f, 4), Red.Fade(0.35f));
            layers.Dent(Curves.Oval(P(side, 13, 0).X, -13, 9, 8), 0.7f);
            layers.Add(Curves.Closed(
                P(side, 3, -19), P(side, 3, -19), P(side, 12, -25), P(side, 26, -27),
                P(side, 26, -27), P(side, 22, -21), P(side, 12, -20)), skin.Mix(Dusk, 0.5f), 0.8f);
        }

        layers.Add(Curves.Closed(P(-1, 2, -8), P(1, 2, -8), P(1, 5, -1), P(1, 0, 1.4f), P(-1, 5, -1)), skin.Mix(SKColors.White, 0.15f), 0.7f);
    }

    private static void AddCrown(Layers layers)
    {
        // It slips down over one ear.
        var stance = layers.Place;
        layers.Place = stance.PreConcat(SKMatrix.CreateRotationDegrees(11, 1, -36));
        layers.Add(Polygon.Of(
        [
            new(-30, -28), new(-36, -62), new(-18, -48), new(-9, -70), new(2, -50), new(13, -70),
            new(22, -48), new(40, -62), new(33, -28), new(16, -34), new(-13, -34),
        ]), Gold);
        layers.Cut(Curves.Open(new(-31, -34), new(1, -44), new(34, -34)), 1.2f);
        layers.Add(Curves.Oval(1, -46, 4, 4.8f), Red.Mix(SKColors.White, 0.2f), 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-36, -63), (-9, -71), (13, -71), (40, -63)])
            layers.Add(Curves.Oval(x, y, 3, 3), Gold.Mix(SKColors.White, 0.25f), 0.8f);
        layers.Place = stance;
    }

    private void AddRobe(Layers layers)
    {
        layers.Add(Curves.Closed(P(-1, 16, 18), P(1, 16, 18), P(1, 32, 34), P(1, 40, 84), P(-1, 40, 84), P(-1, 32, 34)), Red);
        layers.Add(Curves.Closed(
        [
            P(-1, 20, 14), P(1, 20, 14), .. Fur.Tufts(P(1, 32, 24), P(1, 0, 42), 5, 5), .. Fur.Tufts(P(-1, 32, 24), P(1, 0, 42), 5, -5).Reverse(),
        ]), Ermine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-20, 24), (-9, 31), (5, 32), (18, 26)])
            layers.Tint(Limb.Along((new(x, y), 1.6f), (new(x, y + 5), 0.5f)), Ink);
        // The sceptre is nearly as tall as he is.
        layers.Add(Limb.Along((new(-42, 72), 2.8f), (new(-38, -22), 2.6f)), Gold);
        layers.Add(Curves.Oval(-38, -30, 8, 8), Red.Mix(SKColors.White, 0.15f));
        layers.Add(Polygon.Of([new(-40, -44), new(-36, -44), new(-36, -38), new(-40, -38)]), Gold, 0.9f);
        AddArm(layers, new(-25, 36), new(-44, 60), new(-40, 44), new(-39.5f, 34), -88);
        AddArm(layers, new(27, 36), new(50, 54), new(36, 66), new(27, 66), 180);
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKPoint palm, float axis)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 10, 10, 8.6f, 8.6f, 8), Red.Mix(Dusk, 0.1f), joint: Limb.Towards(shoulder, new(1, 40), 0.3f));
        float across = Limb.Direction(wrist, palm) + 90;
        Fist.Add(layers, wrist, palm, axis, across - 90, 0.9f, skin);
        layers.Add(Limb.Along((Limb.From(wrist, across, 6), 4), (Limb.From(wrist, across, -6), 4)), Ermine);
    }

    /// <summary>With a candle in one hand, for the start.</summary>
    private void AddTrunk(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 12, 16), P(1, 12, 16), P(1, 22, 34), P(1, 24, 56), P(1, 16, 84),
            P(-1, 16, 84), P(-1, 24, 56), P(-1, 22, 34)), skin.Mix(Dusk, 0.06f));
        layers.Tint(Curves.Oval(1, 50, 15, 19), skin.Mix(SKColor.Parse("FFF0C0"), 0.4f));
        layers.Add(Limb.Along((new(20, 32), 5.4f), (new(36, 44), 5), (new(26, 54), 4.6f)), skin.Mix(Dusk, 0.14f));
        Fist.Add(layers, new(28, 52), new(22, 57), -130, 140, 0.7f, skin.Mix(Dusk, 0.06f));
        layers.Add(Polygon.Of([new(-50, -4), new(-40, -4), new(-39, 26), new(-51, 26)]), SKColor.Parse("F8EBD0"));
        layers.Add(Flame(), SKColor.Parse("FFA030"), 0.9f);
        layers.Add(Limb.Along((new(-19, 32), 5.4f), (new(-36, 40), 5), (new(-44, 24), 4.6f)), skin);
        Fist.Add(layers, new(-44, 25), new(-45, 17), -90, -95, 0.85f, skin.Mix(SKColors.White, 0.1f));
    }

    private static SKPath Flame() =>
        Curves.Closed(new(-44, -36), new(-44, -36), new(-35, -18), new(-37, -7), new(-45, -3), new(-53, -7), new(-54, -17));
}
