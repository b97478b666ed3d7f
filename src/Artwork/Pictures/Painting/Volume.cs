using System.Numerics;
using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>
/// How the surface of a figure is turned: at its edges away from the viewer, in its middle towards them. Each piece bulges by
/// itself, and all of them together once more. It is worked out on a small square, for forms are broad.
/// </summary>
internal sealed class Volume
{
    /// <summary>Row by row: the slope to the right and downwards, how near the outer edge is, and the shadow of other pieces.</summary>
    private readonly Vector4[] surface;

    /// <param name="area">The square of the canvas that is looked at.</param>
    /// <param name="side">Into how many parts it is divided, a multiple of 8.</param>
    public Volume(Action<SKCanvas> drawPieces, Action<SKCanvas> drawWhole, SKRect area, int side)
    {
        Side = side;
        surface = new Vector4[side * side];
        float fit = side / area.Width;
        var toSquare = SKMatrix.CreateScale(fit, fit).PreConcat(SKMatrix.CreateTranslation(-area.Left, -area.Top));
        float[] pieces = Cover(drawPieces, toSquare), whole = Cover(drawWhole, toSquare);
        float[] height = new float[side * side], blurred = new float[side * side], spare = new float[side * side];
        // The radii are those for a side of 160.
        Add(pieces, 2, 1.0f);
        Add(pieces, 5, 1.7f);
        Add(whole, 11, 4.5f);
        // What is broad has more around it, and more light from behind on its edge: on a hand it would cover all fingers.
        for (int i = 0; i < blurred.Length; i++)
            surface[i].W = Brushwork.Smooth(0.2f, 0.42f, blurred[i]);
        Add(whole, 22, 7f);

        Blur(whole, 1);
        for (int i = 0; i < blurred.Length; i++)
            surface[i].Z = blurred[i];
        Blur(whole, 3);
        for (int i = 0; i < blurred.Length; i++)
        {
            float broad = surface[i].W * Brushwork.Smooth(0.52f, 0.78f, blurred[i]);
            surface[i].Z = Math.Clamp(2 - 2 * float.Lerp(surface[i].Z, blurred[i], broad), 0, 1);
        }

        for (int i = 0; i < whole.Length; i++)
            whole[i] = MathF.Max(0, whole[i] - pieces[i]);
        Blur(whole, 2);
        // Shadows fall down and to the right.
        int fall = (int)(side * 0.019f) * side + (int)(side * 0.0125f);
        for (int i = 0; i < blurred.Length; i++)
            surface[i].W = i < fall ? 0 : blurred[i - fall];

        float steep = side / 160f;
        for (int y = 1; y < side - 1; y++)
        {
            for (int x = 1; x < side - 1; x++)
            {
                int i = y * side + x;
                surface[i].X = (height[i - 1] - height[i + 1]) * steep;
                surface[i].Y = (height[i - side] - height[i + side]) * steep;
            }
        }

        void Add(float[] cover, int radius, float weight)
        {
            Blur(cover, radius);
            for (int i = 0; i < blurred.Length; i++)
                height[i] += MathF.Sqrt(MathF.Max(0, blurred[i])) * weight;
        }

        void Blur(float[] cover, int radius)
        {
            radius = Math.Max(1, (int)MathF.Round(radius * side / 160f));
            Average(cover, spare, side, radius);
            Average(spare, blurred, side, radius);
            Turn(blurred, spare, side);
            Average(spare, blurred, side, radius);
            Average(blurred, spare, side, radius);
            Turn(spare, blurred, side);
        }
    }

    public int Side { get; }

    /// <summary>The surface along a level line between two rows.</summary>
    public void Read(float y, Span<Vector4> line)
    {
        y = Math.Clamp(y - 0.5f, 0, Side - 1.01f);
        int row = (int)y * Side;
        for (int x = 0; x < Side; x++)
            line[x] = Vector4.Lerp(surface[row + x], surface[row + Side + x], y - (int)y);
    }

    private float[] Cover(Action<SKCanvas> draw, SKMatrix toSquare)
    {
        using var small = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(small))
        {
            canvas.Clear();
            canvas.SetMatrix(in toSquare);
            draw(canvas);
        }

        var bytes = small.GetPixelSpan();
        float[] cover = new float[Side * Side];
        for (int y = 0; y < Side; y++)
        {
            for (int x = 0; x < Side; x++)
                cover[y * Side + x] = bytes[y * small.RowBytes + x] / 255f;
        }

        return cover;
    }

    /// <summary>Each value becomes the average of those above and below it. What an edge cuts off goes on beyond it.</summary>
    private static void Average(float[] from, float[] to, int side, int radius)
    {
        float share = 1f / (2 * radius + 1);
        int width = Vector<float>.Count, last = (side - 1) * side;
        for (int x = 0; x < side; x += width)
        {
            var sum = new Vector<float>(from, x) * (radius + 1);
            for (int y = 0; y < radius; y++)
                sum += new Vector<float>(from, y * side + x);
            for (int y = 0; y < side; y++)
            {
                sum += new Vector<float>(from, Math.Min(last, (y + radius) * side) + x);
                sum -= new Vector<float>(from, Math.Max(0, y - radius - 1) * side + x);
                (sum * share).CopyTo(to, y * side + x);
            }
        }
    }

    private static void Turn(float[] from, float[] to, int side)
    {
        for (int y = 0; y < side; y++)
        {
            for (int x = 0; x < side; x++)
                to[x * side + y] = from[y * side + x];
        }
    }
}
