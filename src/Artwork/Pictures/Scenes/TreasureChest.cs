using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Scenes;

/// <summary>A chest of planks with golden fittings, seen from in front and a little above.</summary>
internal sealed class TreasureChest : LayeredFigure
{
    /// <param name="area">Of which it fills the width or the height.</param>
    public TreasureChest(ChestPart part, SKRect area, Tone own) : base(own)
    {
        if (part is ChestPart.Emptied or ChestPart.OpenLid)
            AddOpenLid(layers, own.Base, 1);
        else if (part != ChestPart.Box)
            AddLid(layers, own.Base);
        if (part is not (ChestPart.Lid or ChestPart.OpenLid))
            AddBox(layers, own.Base, 1);
        var whole = layers.Bounds;
        Stand(area, whole, whole.MidX, MathF.Min(area.Width / whole.Width, area.Height / whole.Height), whole.Width + 6);
    }

    public static void AddBox(Layers layers, SKColor wood, int seed)
    {
        layers.Add(Polygon.Of([P(-58, 2), P(58, 2), P(52, 62), P(-52, 62)]), wood.Mix(SKColors.White, 0.06f));
        foreach (float y in (ReadOnlySpan<float>)[22, 42])
            layers.Cut(Curves.Open(P(-58, y), P(58, y)), 1);
        AddGrain(layers, seed + 1, 60, 18, new SKRect(-54, 8, 56, 58), 1.4f);
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            layers.Add(Polygon.Of([P(side * 36, 2), P(side * 49, 2), P(side * 45, 62), P(side * 33, 62)]), Gold);
            AddStuds(layers, side * 41.5f, 18, 34, 52);
        }

        layers.Add(Polygon.Of([P(-61, -4), P(61, -4), P(60, 8), P(-60, 8)]), Gold);
        layers.Polish(0.6f);
        layers.Add(Polygon.Of([P(-54, 55), P(54, 55), P(53, 63), P(-53, 63)]), Gold.Mix(Dusk, 0.15f));
        layers.Add(Curves.Closed(P(-12, -2), P(-12, -2), P(-12, 20), P(0, 32), P(12, 20), P(12, -2), P(12, -2)), Gold.Mix(SKColors.White, 0.25f));
        layers.Tint(Curves.Oval(1, 9, 3.4f, 3.4f), Dusk);
        layers.Tint(Polygon.Of([new(-0.4f, 9), new(2.4f, 9), new(4, 20), new(-2, 20)]), Dusk);
    }

    /// <summary>It leans back, and its inside is dark.</summary>
    public static void AddOpenLid(Layers layers, SKColor wood, int seed)
    {
        layers.Add(Curves.Closed(P(-56, -8), P(-56, -8), P(-60, -42), P(-44, -62), P(44, -62), P(60, -42), P(56, -8), P(56, -8)), wood);
        AddGrain(layers, seed, 40, 20, new SKRect(-50, -58, 50, -34), 1.3f);
        layers.Trim(Curves.Open(P(-54, -8), P(-57, -40), P(-43, -57), P(43, -57), P(57, -40), P(54, -8)), 5, Gold, Gold.Mix(SKColors.White, 0.5f));
        layers.Add(Curves.Closed(
            P(-50, -10), P(-50, -10), P(-52, -32), P(-38, -44), P(38, -44), P(52, -32), P(50, -10), P(50, -10)), wood.Mix(Dusk, 0.75f));
    }

    protected override void DrawFeatures(SKCanvas canvas)
    {
    }

    private static void AddLid(Layers layers, SKColor wood)
    {
        layers.Add(Curves.Closed(
            P(-59, -4), P(-59, -4), P(-59, -32), P(-46, -45), P(46, -45), P(59, -32), P(59, -4), P(59, -4)), wood.Mix(SKColors.White, 0.1f));
        foreach (float y in (ReadOnlySpan<float>)[-34, -22])
            layers.Cut(Curves.Open(P(-58, y), P(58, y)), 1);
        AddGrain(layers, 3, 50, 18, new SKRect(-54, -42, 56, -12), 1.4f);
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            layers.Add(Polygon.Of([P(side * 36, -6), P(side * 49, -6), P(side * 45, -43), P(side * 33, -45)]), Gold);
            AddStuds(layers, side * 41.5f, -34, -21);
        }

        layers.Add(Polygon.Of([P(-61, -13), P(61, -13), P(61, -3), P(-61, -3)]), Gold);
        layers.Polish(0.6f);
    }

    private static void AddStuds(Layers layers, float x, params ReadOnlySpan<float> levels)
    {
        foreach (float y in levels)
            layers.Add(Curves.Oval(P(x, 0).X, y, 2, 2), Gold.Mix(SKColors.White, 0.45f), 0.7f);
    }

    private static void AddGrain(Layers layers, int seed, int count, float length, SKRect area, float strength) =>
        Fur.Lay(layers, seed, count, length, chance =>
            (new SKPoint(area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * chance.NextSingle()), 0), strength);

    /// <summary>A place by its distance from the middle.</summary>
    private static SKPoint P(float x, float y) => new(x + 1, y);
}
