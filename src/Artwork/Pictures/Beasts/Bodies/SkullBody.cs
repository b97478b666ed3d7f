using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A skull with a light in its sockets, and with whatever it has found since: horns, a crown or a whole body.</summary>
internal sealed class SkullBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor bone = beast.ColourOf("pale", SKColor.Parse("EFE4C8"));
    private readonly SKColor dark = beast.ColourOf("dark", coat);

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 56;

    private Coat Coat => new(bone, bone, dark, beast.Seed);

    public void Add(Layers layers)
    {
        if (beast.Has("wings"))
            Wings.Add(layers, new(1, 58), 1, bone.Mix(Dusk, 0.3f), bone.Mix(Dusk, 0.6f));
        if (Errand?.AddBody is { } addBody)
            addBody(layers, Coat);
        else if (beast.Has("crown"))
            AddMantle(layers);
        if (beast.Horns != null)
            AddHorns(layers);
        AddJaw(layers);
        AddCranium(layers);
        if (beast.Has("crown"))
            AddCrown(layers);
        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F03818"));
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            var heart = P(side, 14.5f, -7);
            Light.Glow(canvas, heart, 24, colour.Fade(0.7f));
            using var socket = Socket(side, 1);
            canvas.DrawPath(socket, ink);
            using var ember = Brush.Radial(
                heart.X, heart.Y, 12, SKColors.White, colour.Mix(SKColors.White, 0.2f), colour.Mix(Ink, 0.25f), colour.Mix(Ink, 0.72f), Ink);
            canvas.DrawPath(socket, ember);
            using var rim = Brush.Solid(Ink).Line(1.8f);
            canvas.DrawPath(socket, rim);
        }

        foreach (float side in Sides)
        {
            using (var hole = Curves.Closed(P(side, 0.7f, 4), P(side, 2, 2), P(side, 6.4f, 12), P(side, 5, 15), P(side, 0.8f, 12)))
                canvas.DrawPath(hole, ink);
        }

        if (Errand is not { HidesTeeth: true })
            DrawTeeth(canvas);
    }

    private void AddHorns(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 22, -26), 10), (P(side, 44, -30), 8.6f), (P(side, 58, -46), 6.4f),
                (P(side, 56, -68), 3.6f), (P(side, 46, -84), 0.6f)), dark.Mix(Dusk, 0.3f));
            foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(38, -30, 80), (49, -37, 50), (57, -50, 10)])
                layers.Cut(Curves.Open(
                    Limb.From(P(side, x, y), side > 0 ? way : 180 - way, 8), Limb.From(P(side, x, y), side > 0 ? way : 180 - way, -8)), 0.9f);
        }
    }

    private void AddJaw(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((8, 24), (21, 14), (26, 8), (25, 28), (20, 46), (8, 54))]), bone.Mix(Dusk, 0.12f));
        layers.Tint(Curves.Closed(P(-1, 20, 18), P(1, 20, 18), P(1, 18, 34), P(-1, 18, 34)), Dusk.Fade(0.75f));
        layers.Dent(Curves.Closed(P(-1, 6, 46), P(1, 6, 46), P(1, 3, 51), P(-1, 3, 51)), 0.6f);
    }

    private void AddCranium(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((12, -52), (32, -46), (40, -24), (34, -6), (33, 8), (24, 14), (18, 22), (15, 30), (5, 31))]), bone);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Closed(P(side, 34, -24), P(side, 42, -20), P(side, 42, -2), P(side, 32, -4), P(side, 29, -14)), bone.Mix(Dusk, 0.3f));
            layers.Dent(Curves.Closed(P(side, 33, -24), P(side, 40, -20), P(side, 38, -6), P(side, 32, -6)), 0.7f);
            layers.Tint(Curves.Closed(P(side, 17, 12), P(side, 26, 9), P(side, 22, 16), P(side, 17, 26), P(side, 13, 20)), bone.Mix(Dusk, 0.34f));
            layers.Dent(Socket(side, 1.25f), 0.8f);
        }

        // Where it was hit once.
        layers.Cut(Curves.Open(new(-20, -50), new(-14, -42), new(-17, -35), new(-9, -27)), 1, bone.Mix(Dusk, 0.6f));
        layers.Cut(Curves.Open(new(-15, -39), new(-22, -34)), 0.9f, bone.Mix(Dusk, 0.6f));
        foreach (float side in Sides)
            layers.Add(beast.Mood == "fierce"
                ? Curves.Closed(
                    P(side, 1, -3), P(side, 1, -3), P(side, 8, -16), P(side, 34, -28), P(side, 34, -28), P(side, 29, -17), P(side, 13, -8.6f))
                : Curves.Closed(P(side, 4, -15), P(side, 12, -23), P(side, 26, -21), P(side, 30, -12), P(side, 22, -17), P(side, 12, -17)),
                bone.Mix(SKColors.White, 0.3f), 0.7f);
    }

    /// <summary>Ermine and red velvet, of what was once a robe.</summary>
    private void AddMantle(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 18, 24), P(1, 18, 24), P(1, 52, 34), P(1, 76, 56), P(1, 80, 90),
            P(-1, 80, 90), P(-1, 76, 56), P(-1, 52, 34)), SKColor.Parse("A02440"));
        layers.Add(Curves.Closed(
        [
            P(-1, 20, 20), P(1, 20, 20), P(1, 46, 26), .. Fur.Tufts(P(1, 62, 36), P(1, 0, 66), 6, 6),
            .. Fur.Tufts(P(-1, 62, 36), P(1, 0, 66), 6, -6).Reverse(), P(-1, 46, 26),
        ]), SKColor.Parse("F4EEE6"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(34, 34), (48, 38), (22, 50), (38, 46), (8, 58)])
        {
            foreach (float side in Sides)
                layers.Tint(Limb.Along((P(side, x, y), 1.8f), (P(side, x - 1, y + 6), 0.6f)), Ink);
        }
    }

    private static void AddCrown(Layers layers)
    {
        var gold = Gold;
        layers.Add(Polygon.Of(
        [
            new(-40, -30), new(-54, -84), new(-30, -62), new(-16, -92), new(1, -66), new(18, -92),
            new(32, -62), new(56, -84), new(42, -30), new(22, -39), new(1, -42), new(-20, -39),
        ]), gold);
        layers.Cut(Curves.Open(new(-41, -38), new(1, -52), new(43, -38)), 1.3f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-54, -85, 4), (-16, -93, 4.4f), (18, -93, 4.4f), (56, -85, 4)])
            layers.Add(Curves.Oval(x, y, size, size), gold.Mix(SKColors.White, 0.2f), 0.9f);
        layers.Add(Polygon.Of([new(1, -64), new(8, -54), new(1, -44), new(-6, -54)]), SKColor.Parse("C8303C"), 0.9f);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 25, -49), 3.6f, 3.6f), SKColor.Parse("3F78C4"), 0.9f);
    }

    /// <summary>Worn ones of all sizes, which narrow towards their roots. One is missing.</summary>
    private static void DrawTeeth(SKCanvas canvas)
    {
        using (var gap = Curves.Closed(P(-1, 17, 25), P(1, 0, 28), P(1, 17, 25), P(1, 16, 40), P(1, 0, 44), P(-1, 16, 40)))
        using (var dark = Brush.Solid(Ink))
            canvas.DrawPath(gap, dark);
        using var edge = Brush.Solid(Ink).Line(1.1f);
        using var white = Brush.Down(22, 45, SKColor.Parse("C9AE7E"), SKColor.Parse("FFF4DA"), SKColor.Parse("F2E0B8"), SKColor.Parse("B89A6C"));
        foreach (var (x, half, low) in (ReadOnlySpan<(float, float, float)>)[
            (-15, 1.8f, 31), (-11.4f, 2, 32.4f), (-7.4f, 2.1f, 36.4f), (-2.6f, 2.6f, 34),
            (3.2f, 2.9f, 34.6f), (8.6f, 2.1f, 37), (12.8f, 2, 32.6f), (16.4f, 1.7f, 31),
        ])
            Draw(x, half, 23.5f + (16 - MathF.Abs(x)) * 0.14f, low, isPointed: low > 36);
        foreach (var (x, half, top) in (ReadOnlySpan<(float, float, float)>)[
            (-13, 1.9f, 34.6f), (-9.2f, 1.6f, 37.4f), (-5.2f, 2, 37), (-0.8f, 2, 36.2f), (10.6f, 1.8f, 37.6f), (14.6f, 1.8f, 34.4f),
        ])
            Draw(x, half, 44 - MathF.Abs(x) * 0.2f, top, isPointed: false);

        void Draw(float x, float half, float root, float end, bool isPointed)
        {
            float crown = float.Lerp(root, end, 0.6f);
            using var tooth = isPointed
                ? Curves.Closed(
                    new(x - half * 0.7f, root), new(x + half * 0.7f, root), new(x + half, crown), new(x, end), new(x, end), new(x - half, crown))
                : Curves.Closed(
                    new(x - half * 0.7f, root), new(x + half * 0.7f, root), new(x + half * 1.15f, crown), new(x + half, end),
                    new(x + half * 0.6f, end),
                    new(x - half * 0.8f, end), new(x - half, end), new(x - half * 1.15f, crown));
            canvas.DrawPath(tooth, edge);
            canvas.DrawPath(tooth, white);
        }
    }

    private SKPath Socket(float side, float size)
    {
        SKPoint S(float x, float y) => P(side, 14.5f + (x - 14.5f) * size, -7 + (y + 7) * size);
        return beast.Mood == "fierce"
            ? Curves.Closed(S(3, -1), S(3, -1), S(13, -9), S(29, -19), S(29, -19), S(28, -3), S(18, 4.5f), S(8, 4))
            : Curves.Closed(S(4, -4), S(8, -17), S(22, -18), S(27, -6), S(20, 5), S(8, 4));
    }
}
