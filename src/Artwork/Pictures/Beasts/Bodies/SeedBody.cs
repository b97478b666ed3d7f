using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An acorn that picks a quarrel, or a sprout that means to be a forest.</summary>
internal sealed class SeedBody(Beast beast, string kind, SKColor own) : IBeastBody
{
    private static readonly SKColor Cup = SKColor.Parse("7A4A34"), Leaf = SKColor.Parse("7CB840"), Earth = SKColor.Parse("5E3C2A");

    private readonly bool isAcorn = kind == "acorn";

    public float Foot => isAcorn ? 62 : 90;

    public void Add(Layers layers)
    {
        if (isAcorn)
            AddAcorn(layers);
        else
            AddSprout(layers);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 21, FaceAt + 9), 5.4f, 4), SKColor.Parse("F0604A").Fade(0.5f));
            layers.Dent(Curves.Oval(P(side, 12, FaceAt), 8, 8), 0.5f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 12 + x, FaceAt + y), 6.8f, isAcorn ? 2.2f : 0,
                isAcorn ? 4.8f : 6.8f, beast.ColourOf("eyes", SKColor.Parse("6A4026")), 0.56f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.8f);
        using var ink = Brush.Solid(Ink);
        if (!isAcorn)
        {
            // One corner of the mouth knows already how high it will be.
            using var smile = Curves.Open(P(-1, 8, FaceAt + 13), P(1, 2, FaceAt + 16.6f), P(1, 12, FaceAt + 9));
            canvas.DrawPath(smile, line);
            using var brow = Brush.Solid(Leaf.Mix(Dusk, 0.5f)).Line(3.4f);
            canvas.DrawLine(P(-1, 4, FaceAt - 8), P(-1, 19, FaceAt - 11.4f), brow);
            canvas.DrawLine(P(1, 4, FaceAt - 9), P(1, 19, FaceAt - 16), brow);
            return;
        }

        foreach (float side in Sides)
        {
            using (var brow = Curves.Closed(
                P(side, 2, FaceAt - 4), P(side, 2, FaceAt - 4), P(side, 12, FaceAt - 11), P(side, 22, FaceAt - 13),
                P(side, 22, FaceAt - 13), P(side, 12, FaceAt - 15), P(side, 2, FaceAt - 9)))
                canvas.DrawPath(brow, ink);
        }

        using var shout = Curves.Closed(
            P(-1, 10, FaceAt + 20), P(-1, 10, FaceAt + 20), P(-1, 7, FaceAt + 11),
            P(1, 7, FaceAt + 11), P(1, 10, FaceAt + 20), P(1, 10, FaceAt + 20), P(1, 0, FaceAt + 17));
        canvas.DrawPath(shout, ink);
    }

    private float FaceAt => isAcorn ? 8 : 20;

    private void AddAcorn(Layers layers)
    {
        foreach (float side in Sides)
        {
            // Fists are up.
            layers.Add(Limb.Along((P(side, 34, 26), 4), (P(side, 52, 30), 3.8f), (P(side, 56, 10), 3.6f)), Cup);
            Fist.Add(layers, P(side, 56, 11), P(side, 56, 4), 0, -90, 1, Cup.Mix(SKColors.White, 0.12f));
        }

        layers.Add(Curves.Closed(
            P(-1, 40, -14), P(1, 40, -14), P(1, 42, 20), P(1, 26, 46), P(1, 3, 62), P(1, 0, 70), P(-1, 3, 62), P(-1, 26, 46), P(-1, 42, 20)), own);
        layers.Tint(Curves.Closed(new(-34, -8), new(-24, -8), new(-30, 20), new(-20, 42), new(-32, 28)), SKColors.White.Fade(0.35f));
        Fur.Lay(layers, beast.Seed, 30, 16, chance => (new SKPoint(chance.NextSingle() * 70 - 34, -6 + chance.NextSingle() * 50), 90), 0.8f);
        AddFuse(layers);
        layers.Add(Curves.Closed(
            P(-1, 48, -10), P(-1, 46, -34), P(-1, 26, -56), P(1, 0, -60),
            P(1, 26, -56), P(1, 46, -34), P(1, 48, -10), P(1, 20, -5), P(-1, 20, -5)), Cup);
        Scales.Lay(layers, new SKRect(-50, -60, 52, -4), 10, 1.5f);
        if (layers.IsFramed)
            AddBed(layers);
    }

    /// <summary>It is lit already.</summary>
    private static void AddFuse(Layers layers)
    {
        var spark = new SKPoint(34, -72);
        layers.Add(Tail.Along((new(1, -52), 3.4f), (new(0, -68), 3), (new(14, -78), 2.8f), (new(26, -70), 2.6f), (spark, 2.2f)), Straw);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0, -60), (2, -70), (11, -77), (21, -74)])
            layers.Cut(Curves.Open(new(x - 2.4f, y - 1.6f), new(x + 2.4f, y + 1.6f)), 0.8f, Straw.Mix(Dusk, 0.5f));
        layers.Add(Light.Star(spark, 15, 6, 9), SKColor.Parse("FF9A30"), 0.9f);
        layers.Tint(Light.Star(spark, 10, 4, 9), SKColor.Parse("FFF0A0"));
        layers.AddGlow(spark, 30, SKColor.Parse("FFC050").Fade(0.7f));
    }

    /// <summary>Loose earth, with what didn't get out of the way.</summary>
    private static void AddBed(Layers layers)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-62, 50), (-46, 46), (50, 46), (66, 50)])
        {
            foreach (float lean in (ReadOnlySpan<float>)[-7, 0, 7])
                layers.Add(Limb.Along((new(x, y), 2.4f), (new(x + lean, y - 13), 0.8f)), Leaf.Mix(Dusk, 0.2f), 0.8f);
        }

        Countryside.AddHill(layers, 42, 170, Earth);
        var chance = new Random(4);
        foreach (var colour in (ReadOnlySpan<SKColor>)[Earth.Mix(Dusk, 0.5f), Earth.Mix(Straw, 0.35f)])
            layers.Tint(Enumerable.Range(0, 70).Select(_ =>
                Curves.Oval(chance.NextSingle() * 200 - 100, 48 + chance.NextSingle() * 110, 2 + 3 * chance.NextSingle(), 1.8f)), colour);
    }

    private void AddSprout(Layers layers)
    {
        // The ground that it means to own.
        layers.Add(Curves.Closed(new(-58, 90), new(-58, 90), new(-38, 64), new(2, 54), new(42, 64), new(62, 90), new(62, 90)), Earth);
        layers.Add(Tail.Along((new(1, 6), 5), (new(-2, -14), 4.6f), (new(2, -34), 4)), Leaf.Mix(Dusk, 0.1f));
        foreach (var (side, lift) in (ReadOnlySpan<(float, float)>)[(-1, 0), (1, -8)])
        {
            layers.Add(Curves.Closed(
                P(side, 0, -30), P(side, 12, -58 + lift), P(side, 40, -64 + lift), P(side, 64, -52 + lift),
                P(side, 64, -52 + lift), P(side, 52, -30 + lift), P(side, 24, -24)), Leaf.Mix(SKColors.White, side > 0 ? 0 : 0.1f));
            layers.Cut(Curves.Open(P(side, 2, -31), P(side, 26, -44 + lift), P(side, 56, -50 + lift)), 1, Leaf.Mix(Dusk, 0.5f));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(16, -39 + lift * 0.6f), (33, -46 + lift)])
                layers.Cut(Curves.Open(P(side, x + 9, y - 9), P(side, x, y), P(side, x, y), P(side, x + 12, y + 3)), 0.8f, Leaf.Mix(Dusk, 0.4f));
        }

        layers.Add(Curves.Closed([.. Mirror((12, -6), (33, 6), (38, 28), (28, 52), (10, 64))]), own.Mix(SKColor.Parse("E8B078"), 0.75f));
        layers.Tint(Curves.Closed(new(-30, 12), new(-16, 0), new(-8, 0), new(-22, 14), new(-26, 32)), SKColors.White.Fade(0.4f));
        // Everybody may see the plan.
        Belongings.AddPlan(layers, new SKRect(38, -22, 108, 32));
        layers.Add(Tail.Along((new(32, 36), 3.2f), (new(46, 46), 3), (new(60, 42), 2.8f), (new(64, 28), 2.8f)), Leaf, 0.9f);
        layers.Add(Tail.Along((new(-30, 34), 3.2f), (new(-46, 36), 3), (new(-56, 24), 2.8f), (new(-55, 6), 3.4f)), Leaf, 0.9f);
    }
}
