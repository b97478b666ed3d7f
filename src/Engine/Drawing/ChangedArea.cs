using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// The part of a canvas that is drawn anew, in small squares: what moves on a resting screen is small and lies far apart, so
/// that a box around it all would be the whole screen.
/// </summary>
internal sealed class ChangedArea
{
    private const int Side = 16;

    // Above this share all of it is drawn, for many small parts cost more than they save.
    private const float Most = 0.6f;

    private readonly List<SKRectI> boxes = [];
    private SKSizeI size;
    private bool[] squares = [];
    private int columns;

    /// <summary>For clipping to the area.</summary>
    public SKRegion Region { get; } = new();

    /// <summary>The area in boxes that don't overlap, after <see cref="Close"/>.</summary>
    public ReadOnlySpan<SKRectI> Boxes => CollectionsMarshal.AsSpan(boxes);

    public void Begin(int width, int height)
    {
        size = new SKSizeI(width, height);
        columns = (width + Side - 1) / Side;
        int count = columns * ((height + Side - 1) / Side);
        if (squares.Length != count)
            squares = new bool[count];
        Array.Clear(squares);
    }

    public void Add(SKRect box)
    {
        (int left, int top, int right, int bottom) = SquaresOf(box);
        for (int row = top; row < bottom; row++)
            squares.AsSpan(row * columns + left, right - left).Fill(true);
    }

    public void AddAll() => Array.Fill(squares, true);

    public bool Meets(SKRect box)
    {
        (int left, int top, int right, int bottom) = SquaresOf(box);
        for (int row = top; row < bottom; row++)
        {
            if (squares.AsSpan(row * columns + left, right - left).Contains(true))
                return true;
        }

        return false;
    }

    /// <summary>To call when nothing more is added.</summary>
    public void Close()
    {
        if (squares.AsSpan().Count(true) > squares.Length * Most)
            AddAll();
        boxes.Clear();
        for (int start = 0; start < squares.Length; start += columns)
        {
            var row = squares.AsSpan(start, columns);
            for (int left = row.IndexOf(true); left >= 0;)
            {
                int length = row[left..].IndexOf(false) is >= 0 and int found ? found : columns - left;
                AddRun(left, left + length, start / columns);
                int next = row[(left + length)..].IndexOf(true);
                left = next < 0 ? next : left + length + next;
            }
        }

        Region.SetEmpty();
        foreach (var box in boxes)
            Region.Op(box, SKRegionOperation.Union);
    }

    // Below a run of the same squares it makes that one's box higher.
    private void AddRun(int left, int right, int row)
    {
        var run = new SKRectI(left * Side, row * Side, Math.Min(right * Side, size.Width), Math.Min((row + 1) * Side, size.Height));
        foreach (ref var box in CollectionsMarshal.AsSpan(boxes))
        {
            if (box.Bottom != run.Top || box.Left != run.Left || box.Right != run.Right)
                continue;
            box.Bottom = run.Bottom;
            return;
        }

        boxes.Add(run);
    }

    private (int Left, int Top, int Right, int Bottom) SquaresOf(SKRect box)
    {
        // Not a number, or nothing
        if (!(box.Width > 0 && box.Height > 0))
            return default;
        int rows = squares.Length / columns;
        return (
            (int)Math.Clamp(box.Left / Side, 0, columns), (int)Math.Clamp(box.Top / Side, 0, rows),
            (int)Math.Clamp(MathF.Ceiling(box.Right / Side), 0, columns), (int)Math.Clamp(MathF.Ceiling(box.Bottom / Side), 0, rows));
    }
}
