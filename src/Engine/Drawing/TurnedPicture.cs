using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Finds the colours of a turned picture for the pixels of a canvas. Each is mixed from four of the picture's pixels, all
/// channels at once; along the edge it fades out.
/// </summary>
internal readonly unsafe struct TurnedPicture
{
    // Places in the picture are counted in parts of its pixels. Colours are mixed in steps of 1 / 256.
    private const int PlaceBits = 16;
    private const int MixBits = 8;
    private const int Whole = 1 << MixBits;

    // A row of the canvas crosses many rows of the picture, and the processor would wait for each if it weren't told beforehand.
    private const int RowsAhead = 8;

    // How far from the right place the rounded steps may lead by the end of a row of 16,000 pixels.
    private const float Astray = 1 / 8f;

    private readonly uint* pixels;
    private readonly int width;
    private readonly int height;
    private readonly int stride;
    private readonly SKMatrix toPicture;

    // Half a pixel of the canvas in the picture, along either of its sides: a card that flips is squeezed along one of them only.
    private readonly SKPoint reach;
    private readonly Vector128<ushort> tint;

    private static Vector128<ushort> Half => Vector128.Create((ushort)(Whole / 2));

    /// <param name="tint">Red, green and blue in one number.</param>
    public TurnedPicture(SKPixmap picture, in SKMatrix toPicture, int tint)
    {
        pixels = (uint*)picture.GetPixels();
        width = picture.Width;
        height = picture.Height;
        stride = picture.RowBytes / sizeof(uint);
        this.toPicture = toPicture;
        reach = new SKPoint(new SKPoint(toPicture.ScaleX, toPicture.SkewX).Length / 2, new SKPoint(toPicture.SkewY, toPicture.ScaleY).Length / 2);
        var color = new SKColor((uint)tint);
        this.tint = Vector128.Create(
            (ulong)Whole << (2 * SKImageInfo.PlatformColorAlphaShift)
            | ShareOf(color.Red) << (2 * SKImageInfo.PlatformColorRedShift)
            | ShareOf(color.Green) << (2 * SKImageInfo.PlatformColorGreenShift)
            | ShareOf(color.Blue) << (2 * SKImageInfo.PlatformColorBlueShift)).AsUInt16();
    }

    /// <summary>Writes the pixels of a part of the canvas, row after row.</summary>
    // Optimised from the first call on, for the runtime takes a while to see what is hot.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Fill(nint target, SKRectI part)
    {
        // Counted from the middle of the picture's first pixel
        var first = toPicture.MapPoint(part.Left + 0.5f, part.Top + 0.5f) - new SKPoint(0.5f, 0.5f);
        for (int row = 0; row < part.Height; row++)
        {
            var start = new SKPoint(first.X + row * toPicture.SkewX, first.Y + row * toPicture.ScaleY);
            FillRow((uint*)target + row * part.Width, part.Width, start);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void FillRow(uint* row, int length, SKPoint start)
    {
        (int left, int right) = Cut(start, length, -reach.X - 0.5f, -reach.Y - 0.5f);
        (int insideLeft, int insideRight) = Cut(start, length, MathF.Max(reach.X - 0.5f, 0) + Astray, MathF.Max(reach.Y - 0.5f, 0) + Astray);
        if (insideLeft >= insideRight)
            insideLeft = insideRight = right;
        new Span<uint>(row, left).Clear();
        FillEdge(row, start, left, insideLeft);
        FillInside(row, start, insideLeft, insideRight);
        FillEdge(row, start, insideRight, right);
        new Span<uint>(row + right, length - right).Clear();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void FillInside(uint* row, SKPoint start, int from, int to)
    {
        int stepX = ToFixed(toPicture.ScaleX);
        int stepY = ToFixed(toPicture.SkewY);
        int x = ToFixed(start.X + from * toPicture.ScaleX);
        int y = ToFixed(start.Y + from * toPicture.SkewY);
        int rowsBelow = (int)(RowsAhead * toPicture.SkewX) + (int)(RowsAhead * toPicture.ScaleY) * stride;
        for (; from < to - 1; from += 2, x += 2 * stepX, y += 2 * stepY)
        {
            if (Sse.IsSupported)
                Sse.Prefetch0(At(x, y) + rowsBelow);
            *(ulong*)(row + from) = Finish(Mix(x, y), Mix(x + stepX, y + stepY), tint);
        }

        if (from < to)
            row[from] = (uint)Finish(Mix(x, y), 0, tint);
    }

    private void FillEdge(uint* row, SKPoint start, int from, int to)
    {
        for (; from < to; from++)
        {
            float x = start.X + from * toPicture.ScaleX;
            float y = start.Y + from * toPicture.SkewY;
            var seen = Vector128.Create((ushort)(SeenOf(x, width, reach.X) * SeenOf(y, height, reach.Y) * (Whole - 1)));
            row[from] = (uint)Finish(Mix(Inside(x, width), Inside(y, height)), 0, (tint * seen) >>> MixBits);
        }
    }

    /// <summary>The pixels of a row whose places in the picture are at least this far inside the middles of its outermost pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private (int Left, int Right) Cut(SKPoint start, int length, float marginX, float marginY)
    {
        float left = 0, right = length;
        Narrow(start.X, toPicture.ScaleX, marginX, width - 1 - marginX);
        Narrow(start.Y, toPicture.SkewY, marginY, height - 1 - marginY);
        int first = (int)MathF.Ceiling(left);
        return (first, Math.Max(first, (int)MathF.Ceiling(right)));

        void Narrow(float place, float step, float least, float most)
        {
            // Along the picture's own side, or it shows so little of itself that no place is far enough from both sides
            if (step == 0 || least > most)
            {
                right = place >= least && place <= most ? right : left;
                return;
            }

            float from = (least - place) / step, to = (most - place) / step;
            left = Math.Clamp(Math.Min(from, to), left, length);
            right = Math.Clamp(Math.Max(from, to), 0, right);
        }
    }

    /// <summary>How much of a pixel of the canvas lies on the picture, along one of its sides.</summary>
    private static float SeenOf(float place, int length, float reach) =>
        Math.Clamp((Math.Min(place, length - 1 - place) + 0.5f + reach) / (2 * reach), 0, 1);

    private static int Inside(float place, int length) => Math.Clamp(ToFixed(place), 0, ToFixed(length - 1) - 1);

    /// <summary>The colour between four pixels, times <see cref="Whole"/>.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ulong Mix(int x, int y)
    {
        uint* upper = At(x, y);
        var sides = (Mix(Load(upper), Load(upper + stride), y) + Half) >>> MixBits;
        var right = Vector128.Shuffle(sides.AsUInt64(), Vector128.Create(1ul)).AsUInt16();
        return Mix(sides, right, x).AsUInt64().ToScalar();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Mix(Vector128<ushort> first, Vector128<ushort> second, int place)
    {
        int part = (place >> (PlaceBits - MixBits)) & (Whole - 1);
        return (first << MixBits) + (second - first) * Vector128.Create((ushort)part);
    }

    private uint* At(int x, int y) => pixels + (y >> PlaceBits) * stride + (x >> PlaceBits);

    /// <summary>Two mixed colours as pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong Finish(ulong first, ulong second, Vector128<ushort> tint)
    {
        var colors = (Vector128.Create(first, second).AsUInt16() + Half) >>> MixBits;
        colors = (colors * tint + Half) >>> MixBits;
        return Vector128.Narrow(colors, colors).AsUInt64().ToScalar();
    }

    /// <summary>A pixel and its right neighbour.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Load(uint* pixel) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(*(ulong*)pixel).AsByte());

    private static ulong ShareOf(byte color) => (ulong)(color + (color >> 7));

    private static int ToFixed(float place) => (int)MathF.Round(place * (1 << PlaceBits));
}
