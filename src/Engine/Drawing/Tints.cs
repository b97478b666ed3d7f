using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Colour filters by their colour, since making one for each drawing would cost more than the drawing.</summary>
internal static class Tints
{
    private const int Limit = 512;
    private const int GrayBit = 1 << 24;

    private static readonly Dictionary<int, SKColorFilter> Filters = [];

    private static readonly SKColorFilter Gray = SKColorFilter.CreateColorMatrix(
    [
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>Overexposes a picture: what is dark stays so, all else goes towards white.</summary>
    public static readonly SKColorFilter LitUp = SKColorFilter.CreateColorMatrix(
    [
        2.2f, 0.5f, 0.5f, 0, 0,
        0.5f, 2.2f, 0.5f, 0, 0,
        0.5f, 0.5f, 2.2f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>Red, green and blue in one number.</summary>
    public static int Pack(Color color) => (int)(uint)color.ToSkia() & CopyKey.NoTint;

    /// <summary>Null where the picture stays as it is.</summary>
    public static SKColorFilter? Find(int tint, bool isGray)
    {
        if (tint == CopyKey.NoTint)
            return isGray ? Gray : null;
        int key = isGray ? tint | GrayBit : tint;
        if (Filters.TryGetValue(key, out var filter))
            return filter;
        // Only colours on their way to others can be so many.
        if (Filters.Count >= Limit)
            Filters.Clear();
        filter = SKColorFilter.CreateBlendMode(new SKColor((uint)tint | 0xFF000000), SKBlendMode.Modulate);
        if (isGray)
            filter = SKColorFilter.CreateCompose(filter, Gray);
        Filters.Add(key, filter);
        return filter;
    }
}
