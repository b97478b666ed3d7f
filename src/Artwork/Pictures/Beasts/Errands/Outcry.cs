using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A hydra whose upper heads shout at each other, while its hands and the lowest head agree on who is to blame.</summary>
internal static class Outcry
{
    private static readonly SKMatrix Left = Wyrm.HeadAt(new(-72, -26), -6, 1.08f), Front = Wyrm.HeadAt(new(24, 32), 12, 1.3f),
        Right = SKMatrix.CreateScale(-1, 1).PreConcat(Wyrm.HeadAt(new(-76, -34), 4, 1.08f));

    public static readonly Errand Errand = new(192, AddBody, AddBefore) { Bust = 110, Core = IBeastBody.Uncut, Heads = [Right, Left, Front] };

    private static void AddBody(Layers layers, Coat coat)
    {
        SKColor far = coat.Own.Mix(Dusk, 0.22f), near = coat.Own.Mix(SKColors.White, 0.06f), horn = coat.Own.Mix(Horn, 0.5f);
        layers.Add(Tail.Along((new(-50, 160), 24), (new(-92, 168), 16), (new(-108, 140), 9), (new(-98, 116), 3)), far);
        AddPoint(layers, new(30, 104), new(60, 112), new(82, 84), far);
        using (layers.Transform(SKMatrix.CreateScale(-1, 1)))
            Wyrm.AddNeck(layers, coat with { Own = coat.Own.Mix(Dusk, 0.1f) }, 11, horn,
                (new(-10, 120), 30), (new(-46, 70), 21), (new(-82, 38), 18), (new(-100, -2), 17), (new(-80, -34), 15));
        Wyrm.AddNeck(layers, coat with { Own = coat.Own.Mix(Dusk, 0.06f) }, 11, horn,
            (new(-14, 120), 30), (new(-52, 76), 21), (new(-82, 42), 18), (new(-96, 4), 17), (new(-76, -26), 15));
        layers.Add(Curves.Closed(
            new(-36, 84), new(-72, 116), new(-78, 156), new(-50, 178), new(0, 182), new(44, 176), new(60, 146), new(46, 110), new(20, 84)), coat.Own);
        Scales.Lay(layers, new SKRect(-80, 80, 62, 184), 8);
        Wyrm.AddNeck(layers, coat, 0, horn, (new(2, 146), 36), (new(-2, 122), 34), (new(-10, 92), 27), (new(-4, 52), 21), (new(18, 32), 17));
        foreach (var (x, colour) in (ReadOnlySpan<(float, SKColor)>)[(30, far), (-54, near)])
        {
            layers.Add(Curves.Oval(x, 150, 26, 32), colour);
            Scales.Lay(layers, new SKRect(x - 28, 116, x + 28, 184), 8);
            Wyrm.AddPaw(layers, new(x, 180), 1.3f, colour);
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddPoint(layers, new(-14, 112), new(24, 136), new(62, 112), coat.Own.Mix(SKColors.White, 0.06f));
        // From the last time.
        foreach (var (head, x) in (ReadOnlySpan<(SKMatrix, float)>)[(Left, -10), (Right, -12)])
        {
            using var moved = layers.Transform(head);
            foreach (float turn in (ReadOnlySpan<float>)[40, -40])
                Belongings.AddPlaster(layers, new(x, 4), turn, 0.9f);
        }
    }

    /// <summary>An arm with one finger stretched out.</summary>
    private static void AddPoint(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor skin)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 18, 15, 11, 10, 8), skin, joint: shoulder);
        Scales.Lay(layers, SKRect.Inflate(SKRect.Union(
            new SKRect(shoulder.X, shoulder.Y, elbow.X, elbow.Y).Standardized, new SKRect(elbow.X, elbow.Y, wrist.X, wrist.Y).Standardized), 20, 20),
            7, 0.8f);
        float way = Limb.Direction(elbow, wrist) * 0.5f;
        SKPoint joint = Limb.From(wrist, way, 16), tip = Limb.From(wrist, way, 27);
        layers.Add(Tail.Along((tip, 3.8f), (Limb.From(tip, way + 8, 8), 2.4f), (Limb.From(tip, way + 16, 15), 0.5f)), Horn, 0.9f);
        layers.Add(Limb.Along((wrist, 6.4f), (joint, 5.2f), (tip, 4.4f)), skin, 0.9f);
        layers.Add(Limb.Along((Limb.From(wrist, way + 60, 4), 8), (Limb.From(wrist, way + 40, 9), 8)), skin, 0.9f);
        for (int i = 0; i < 3; i++)
        {
            var knuckle = Limb.From(Limb.From(wrist, way, 14 - i * 2), way + 90, 6 + i * 4.6f);
            layers.Add(Limb.Along((Limb.From(knuckle, way, -7), 3.2f), (knuckle, 3.6f)), skin, 0.8f);
        }
    }
}
