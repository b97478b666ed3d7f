using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A tree with a face in its bark. A willow hides behind its branches.</summary>
internal sealed class TreantBody(Beast beast, string kind, SKColor coat) : IBeastBody
{
    private readonly SKColor bark = beast.ColourOf("dark", SKColor.Parse(kind == "willow" ? "8C9A7C" : "8A5E3C"));
    private readonly SKColor leaves = beast.ColourOf("pale", coat);
    private readonly bool isWaiting = beast.Has("waiting");
    private readonly bool isNervous = beast.Has("nervous");

    public float Foot => isWaiting ? 104 : isNervous ? 88 : 64;

    public (float Left, float Right) Core => isNervous ? (-64, 84) : IBeastBody.Uncut;

    public void Add(Layers layers)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)(kind == "pine" ? [] : [(-24, -44, 19), (25, -46, 19), (0, -56, 22)]))
            Foliage.AddClump(layers, beast.Seed, x, y, size, leaves.Mix(Dusk, 0.2f));
        if (kind == "pine")
            AddNeedles(layers, [(48, 60), (32, 50)]);
        if (isNervous)
            Nervous.AddTop(layers, bark, leaves);
        foreach (float side in isWaiting || isNervous ? [] : Sides)
            layers.Add(Tail.Along((P(side, 14, 44), 12), (P(side, 30, 58), 9), (P(side, 48, 65), 5), (P(side, 62, 68), 1.4f)), bark.Mix(Dusk, 0.2f));
        (float, float)[] foot = isWaiting ? Waiting.Trunk : [(23, 28), (31, 50), (36, 84)];
        layers.Add(Curves.Closed([.. Mirror([(11, -52), (23, -42), (24, -18), (21, 4), .. foot])]), bark);
        AddBark(layers);
        AddFace(layers);
        if (kind == "willow")
            AddBranches(layers);
        else if (kind == "pine")
            AddNeedles(layers, isNervous ? [(-21, 47), (-38, 34)] : [(-21, 47), (-38, 37), (-56, 26), (-73, 14)]);
        if (isWaiting)
            Waiting.AddBefore(layers, bark);
        else if (isNervous)
            Nervous.AddBefore(layers, bark, leaves);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        if (isNervous)
        {
            Nervous.DrawEyes(canvas, beast.Eyes);
            return;
        }

        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 10.5f + x, -7 + y), 5, -0.6f, 4.2f, beast.Eyes, 0.36f, beast.Glows);
        using var rim = Brush.Solid(Ink).Line(2);
        using var hope = Curves.Open(P(-1, 9, 21), P(1, 0, 26), P(1, 9, 21));
        canvas.DrawPath(hope, rim);
    }

    private void AddBark(Layers layers)
    {
        var chance = new Random(beast.Seed);
        using SKPathBuilder dark = new(), light = new();
        // That of a willow is furrowed down to the roots.
        var (count, deep, wide) = kind == "willow" ? (120, 200, 2.2f) : (26, 96, 1.5f);
        for (int i = 0; i < count; i++)
        {
            float
                x = chance.NextSingle() * 56 - 27, y = -50 + chance.NextSingle() * deep,
                length = 12 + 14 * chance.NextSingle(), lean = x * 0.012f * length;
            x += x * MathF.Max(y - 40, 0) * 0.006f;
            Crack(dark, x, y, length, lean, wide);
            Crack(light, x + wide + 0.1f, y + 1, length * 0.9f, lean, 0.9f);
        }

        layers.Tint(dark.Detach(), Dusk.Fade(0.5f));
        layers.Tint(light.Detach(), SKColors.White.Fade(0.22f));

        static void Crack(SKPathBuilder path, float x, float y, float length, float lean, float half)
        {
            path.MoveTo(x, y);
            path.QuadTo(x + half * 2, y + length / 2, x + lean, y + length);
            path.QuadTo(x - half * 0.6f, y + length / 2, x, y);
            path.Close();
        }
    }

    private void AddFace(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 10.5f, -6), 9, 8.6f), bark.Mix(Dusk, 0.5f));
            layers.Dent(Curves.Oval(P(side, 10.5f, -6), 9, 8.6f), 0.8f);
        }

        float lift = isWaiting ? 8 : 0;
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 3, -13 - lift), P(side, 10, -19 - lift / 2), P(side, 21, -15), P(side, 21, -15), P(side, 19, -10),
                P(side, 11, -14 - lift / 2), P(side, 3, -10 - lift)),
                bark.Mix(SKColors.White, 0.14f), 0.8f);
        // A broken branch for a nose.
        layers.Add(Tail.Along((P(1, 0, -3), 3.6f), (P(1, 1, 6), 4.6f), (P(1, 6, 13), 4)), bark.Mix(SKColors.White, 0.1f), 0.9f);
        layers.Add(Curves.Oval(P(1, 7, 14), 3.4f, 2.8f), SKColor.Parse("E0B880"), 0.7f);
        if (beast.Has("beard"))
            Fur.Hang(layers, beast.Seed + 2, 42, 19, 8, leaves.Mix(Dusk, 0.1f));
    }

    /// <summary>Long thin leaves that hang from the crown on all sides except before the face.</summary>
    private void AddBranches(Layers layers)
    {
        foreach (var (root, over, low) in (ReadOnlySpan<(float, float, float)>)[(10, 62, 30), (8, 52, 50), (8, 42, 40), (6, 33, 54), (4, 24, 12)])
        {
            foreach (float side in Sides)
            {
                var colour = leaves.Mix(Dusk, (62 - over) * 0.004f + (side > 0 ? 0.1f : 0));
                layers.Add(Curves.Closed(
                [
                    P(side, root, -62), P(side, over * 0.8f, -58), P(side, over + 3, -30),
                    .. Fur.Tufts(P(side, over + 5, -10), P(side, over, low), 5, side * 5), P(side, over - 8, low - 10), P(side, over - 9, -18),
                    P(side, over * 0.6f, -42), P(side, root, -48),
                ]), colour, 0.9f);
                layers.Tint(Enumerable.Range(0, (int)(low + 48) / 5).Select(i => Leaf(
                    P(side, over - 1, i * 5 - 48), i % 2 == 0 ? 38 : 142)), colour.Mix(SKColors.White, 0.34f));
            }
        }

        Foliage.AddClump(layers, beast.Seed, 1, -58, 17, leaves);

        static SKPath Leaf(SKPoint stalk, float way)
        {
            SKPoint middle = Limb.From(stalk, way, 4), tip = Limb.From(stalk, way, 10);
            return Curves.Closed(stalk, stalk, Limb.From(middle, way + 90, 3), tip, tip, Limb.From(middle, way - 90, 3));
        }
    }

    /// <summary>Tiers that hang over each other, from below upwards.</summary>
    private void AddNeedles(Layers layers, ReadOnlySpan<(float Y, float Half)> tiers)
    {
        foreach (var (y, half) in tiers)
        {
            layers.Add(Curves.Closed(
            [
                new(1, y - 32), new(1, y - 32), P(1, half * 0.55f, y - 14), .. Fur.Tufts(P(1, half, y + 4), P(1, 0, y + 8), 4, 7),
                .. Fur.Tufts(P(-1, half, y + 4), P(1, 0, y + 8), 4, -7).Reverse(), P(-1, half * 0.55f, y - 14),
            ]), leaves.Mix(Dusk, MathF.Max(y + 20, 0) * 0.004f));
            Fur.Lay(layers, beast.Seed + (int)half, 30, 8, chance =>
            {
                float x = chance.NextSingle() * 2 - 1;
                return (P(1, x * half * 0.8f, y - 14 + chance.NextSingle() * 16), 90 - x * 40);
            }, 2);
        }
    }
}
