using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A moth or a bee, seen from the front: more fur than insects have, large eyes and feelers.</summary>
internal sealed partial class BugBody(Beast beast, string kind, SKColor coat) : IBeastBody
{
    private readonly bool isMoth = kind == "moth";
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8B0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));

    public float Foot => IsLandlady ? Hem : beast.Has("supper") ? 109 : 60;

    public float Belt => IsLandlady ? 112 : Foot;

    public float Bust => IsLandlady ? 46 : Foot;

    public (float Left, float Right) Core => IsLandlady ? (-54, 54) : IBeastBody.Uncut;

    private bool IsLandlady => beast.Has("landlady");

    private float WingSize => IsLandlady ? 1.34f : 1;

    public void Add(Layers layers)
    {
        using (layers.Transform(SKMatrix.CreateScale(WingSize, WingSize, 0, 20)))
        {
            foreach (float side in Sides)
            {
                if (isMoth)
                    AddMothWings(layers, side);
                else
                    AddBeeWings(layers, side);
            }
        }

        AddTrunk(layers);
        if (beast.Has("supper"))
            AddSupper(layers);
        if (beast.Has("grudge"))
            AddGrudge(layers);
        if (IsLandlady)
            AddRent(layers);
        AddHead(layers);
        if (IsLandlady)
            AddLampshade(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 10.6f + x, -10 + y), 6.6f, isMoth ? 0.4f : 2.2f,
                isMoth ? 6.8f : 5, beast.ColourOf("eyes", SKColor.Parse("5A3A8A")), 0.6f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.3f);
        using var mouth = isMoth ? Curves.Open(P(-1, 3.4f, 0), P(1, 0, 3), P(1, 3.4f, 0)) : Curves.Open(P(-1, 4, 3), P(1, 0, 0), P(1, 4, 3));
        canvas.DrawPath(mouth, line);
        if (beast.Has("glasses"))
            BeastEye.DrawGlasses(canvas, 10.6f, -9, 9);
        if (isMoth)
            return;
        foreach (float side in Sides)
        {
            using (var brow = Curves.Closed(
                P(side, 2, -11), P(side, 2, -11), P(side, 10, -17), P(side, 19, -21), P(side, 19, -21), P(side, 9, -21), P(side, 2, -15)))
            using (var black = Brush.Solid(dark))
                canvas.DrawPath(brow, black);
        }
    }

    private void AddMothWings(Layers layers, float side)
    {
        layers.Add(Curves.Closed(
            P(side, 8, 14), P(side, 32, 10), P(side, 56, 22), P(side, 58, 44), P(side, 44, 58),
            P(side, 42, 70), P(side, 42, 70), P(side, 30, 58), P(side, 12, 44)), coat.Mix(Dusk, 0.2f));
        layers.Tint(Curves.Oval(side * 43 + 1.6f, 38, 8, 9), pale);
        layers.Tint(Curves.Oval(side * 43 + 1.6f, 38, 4.6f, 5.4f), dark);
        layers.Add(Curves.Closed(
            P(side, 8, 8), P(side, 22, -26), P(side, 50, -52), P(side, 78, -50),
            P(side, 78, -50), P(side, 76, -20), P(side, 66, 8), P(side, 46, 22), P(side, 10, 26)), coat);
        layers.Tint(Curves.Closed(P(side, 46, -60), P(side, 62, -40), P(side, 60, -12), P(side, 46, 26), P(side, 80, 26), P(side, 96, -60)), dark);
        layers.Tint(
            Curves.Closed(P(side, 60, -54), P(side, 70, -38), P(side, 66, -12), P(side, 54, 24), P(side, 80, 26), P(side, 96, -60)),
            coat.Mix(SKColors.White, 0.25f));
        layers.Tint(Curves.Oval(side * 42 + 1.6f, -18, 11, 12.5f), pale);
        layers.Tint(Curves.Oval(side * 42 + 1.6f, -18, 7.4f, 8.6f), dark);
        layers.Tint(Curves.Oval(side * 42 + 0.4f, -20, 3.4f, 4), SKColor.Parse("FFE890"));
        foreach (var tip in (ReadOnlySpan<SKPoint>)[P(side, 66, -42), P(side, 64, -14), P(side, 52, 12)])
            layers.Cut(Curves.Open(P(side, 12, 10), Limb.Towards(P(side, 12, 10), tip, 0.5f), tip), 0.6f, coat.Mix(Dusk, 0.45f));
    }

    private void AddBeeWings(Layers layers, float side)
    {
        var glass = SKColor.Parse("BFE4F4");
        layers.Add(Curves.Closed(
            P(side, 10, 24), P(side, 34, 10), P(side, 58, 14), P(side, 60, 30), P(side, 44, 40), P(side, 20, 38)), glass.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            P(side, 10, 20), P(side, 24, -20), P(side, 50, -44), P(side, 68, -36), P(side, 66, -10), P(side, 46, 14), P(side, 20, 28)), glass);
        foreach (var tip in (ReadOnlySpan<SKPoint>)[P(side, 52, -34), P(side, 60, -18), P(side, 50, 2)])
            layers.Cut(Curves.Open(P(side, 14, 18), Limb.Towards(P(side, 14, 18), tip, 0.5f), tip), 0.7f, glass.Mix(Dusk, 0.4f));
    }

    private void AddTrunk(Layers layers)
    {
        if (!isMoth)
            layers.Add(Polygon.Of([P(-1, 5, 72), P(1, 5, 72), P(1, 0, 96)]), Steel);
        layers.Add(Curves.Closed(
        [
            P(1, 12, 8), .. Fur.Tufts(P(1, 20, 14), P(1, 17, 60), 4, 4), P(1, 6, 76), P(-1, 6, 76),
            .. Fur.Tufts(P(-1, 20, 14), P(-1, 17, 60), 4, -4).Reverse(), P(-1, 12, 8),
        ]), isMoth ? pale : coat);
        if (!isMoth)
        {
            foreach (float y in (ReadOnlySpan<float>)[26, 42, 58])
                layers.Tint(
                    Curves.Closed(P(-1, 30, y - 1), P(1, 0, y + 3), P(1, 30, y - 1), P(1, 30, y + 7), P(1, 0, y + 11), P(-1, 30, y + 7)), dark);
        }

        Fur.Lay(layers, beast.Seed, 50, 8, chance => (new SKPoint(chance.NextSingle() * 36 - 18, 8 + chance.NextSingle() * 52), 90), 1.2f);
        // A collar of fur.
        layers.Add(Curves.Closed(
        [
            P(-1, 16, 2), P(1, 16, 2), .. Fur.Tufts(P(1, 24, 8), P(1, 0, 24), 4, 5), .. Fur.Tufts(P(-1, 24, 8), P(1, 0, 24), 4, -5).Reverse(),
        ]), isMoth ? pale.Mix(SKColors.White, 0.4f) : pale, 0.7f);
        Fur.Lay(layers, beast.Seed + 1, 30, 7, chance => (new SKPoint(chance.NextSingle() * 40 - 18, 4 + chance.NextSingle() * 12), 90));
    }

    private void AddHead(Layers layers)
    {
        if (!IsLandlady)
            AddFeelers(layers);
        layers.Add(Curves.Closed(
        [
            P(1, 8, -27), P(1, 18, -23), .. Fur.Tufts(P(1, 22, -14), P(1, 14, 6), 3, 3), P(1, 0, 9),
            .. Fur.Tufts(P(-1, 22, -14), P(-1, 14, 6), 3, -3).Reverse(), P(-1, 18, -23), P(-1, 8, -27),
        ]), isMoth ? pale : coat);
        Fur.Lay(layers, beast.Seed + 2, 40, 6, chance =>
        {
            var from = P(1, chance.NextSingle() * 40 - 20, -26 + chance.NextSingle() * 30);
            return (from, Limb.Direction(P(1, 0, -4), from));
        });
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(side * 10.6f + 1.6f, -10, 8, 8), 0.7f);
    }

    private void AddFeelers(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 6, -24), 1.7f), (P(side, 12, -38), 1.5f), (P(side, 24, -46), 1.3f),
                (P(side, 33, -44), isMoth ? 0.6f : 2.8f)), isMoth ? pale : dark, 0.8f);
            if (!isMoth)
                continue;
            using var comb = new SKPathBuilder();
            for (int i = 0; i < 7; i++)
            {
                var from = P(side, 10 + i * 3.4f, -35 - MathF.Sin(i * 0.45f) * 10);
                using var tooth = Limb.Along((from, 1.2f), (Limb.From(from, side > 0 ? 35 : 145, 9 - i * 0.7f), 0.5f));
                comb.AddPath(tooth);
            }

            layers.Add(comb.Detach(), pale, 0.5f);
        }
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.97f : 1.01f) + 1.6f, y);
}
