using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A scarf and a flag in the colour of a village, among people from the other one.</summary>
internal static class Partisan
{
    public static readonly Errand Errand = new(72, null, AddBefore) { AddOnChest = AddScarf, Core = (-68, 68) };

    private static readonly SKColor Theirs = SKColor.Parse("D8383C"), Ours = SKColor.Parse("3F88D8");

    /// <summary>Below the chin.</summary>
    private static void AddScarf(Layers layers, Coat coat)
    {
        layers.Add(Polygon.Of([new(8, 48), new(26, 46), new(32, 84), new(12, 87)]), Theirs);
        foreach (float y in (ReadOnlySpan<float>)[62, 76])
            layers.Tint(Polygon.Of([new(0, y), new(40, y - 3), new(40, y + 3), new(0, y + 6)]), Linen);
        layers.Add(Curves.Closed(
            new(-34, 26), new(0, 34), new(34, 26), new(39, 36), new(36, 48), new(2, 68), new(-34, 48), new(-38, 36)), Theirs);
        foreach (float x in (ReadOnlySpan<float>)[-30, -12, 8, 27])
            layers.Tint(Polygon.Of([new(x - 3, 20), new(x + 4, 20), new(x + 3, 62), new(x - 4, 62)]), Linen);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        using (layers.Transform(SKMatrix.CreateTranslation(-56, 0).PreConcat(SKMatrix.CreateScale(-1, 1))))
            Belongings.AddFlag(layers, new(0, 70), new(0, -66), Theirs);
        layers.Add(Polygon.Of(
            [new(-42, -38), new(-42, -48), new(-45, -48), new(-34, -58), new(-23, -48), new(-26, -48), new(-26, -38)]), Linen, 0.8f);
        layers.Tint(Polygon.Of([new(-37, -37), new(-37, -44), new(-32, -44), new(-32, -37)]), Theirs);
        layers.Add(Tail.Along((new(-34, 76), 11), (new(-58, 66), 11), (new(-57, 38), 8.6f)), coat.Own, joint: new(-34, 76));
        layers.Add(Curves.Closed(new(-67, 36), new(-68, 24), new(-62, 17), new(-50, 17), new(-45, 25), new(-46, 38), new(-56, 43)),
            coat.Own.Mix(Linen, 0.4f));
        foreach (float x in (ReadOnlySpan<float>)[-63.5f, -56.5f, -49.5f])
            layers.Add(Curves.Oval(x, 23, 4.4f, 6.4f), coat.Own.Mix(Linen, 0.5f), 0.9f);
        if (!layers.IsFramed)
            return;
        // All of these wear blue.
        foreach (var (x, number) in (ReadOnlySpan<(float, int)>)[(-52, 6), (-12, 18), (29, 12)])
            new Guest(layers, new(x, 120), 1.5f, number).Add(isLost: number == 18);
        layers.Add(Polygon.Of([new(-110, 118), new(110, 118), new(110, 170), new(-110, 170)]), Ours);
        layers.Trim(Curves.Open(new(-110, 122), new(110, 122)), 5, Linen);
        layers.Tint([.. new[] { -44f, 0, 44 }.Select(x => Light.Star(new(x, 139), 9, 4, 5))], Linen);
    }
}
