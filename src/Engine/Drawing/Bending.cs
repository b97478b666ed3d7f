using SkiaSharp;

namespace Engine.Drawing;

/// <summary>How a picture is bent while its foot stays where it is: the more, the higher up.</summary>
/// <param name="Foot">The share of the height, from below, that stays as it is.</param>
/// <param name="Lean">How far the top is turned to the right, in radians.</param>
/// <param name="Rise">The share by which it becomes higher.</param>
/// <param name="Swell">The share by which the top becomes wider.</param>
internal readonly record struct Bending(float Foot, float Lean, float Rise, float Swell)
{
    /// <summary>Of all triangles that a bent picture consists of.</summary>
    public const int Corners = Rows * Columns * 6;

    private const int Rows = 14;
    private const int Columns = 6;

    public bool IsNone => Lean == 0 && Rise == 0 && Swell == 0;

    /// <summary>Bends a picture that fills the box.</summary>
    /// <param name="places">Gets the corners of the triangles.</param>
    /// <param name="parts">Gets the place of the picture that each corner shows.</param>
    public void Bend(SKRect box, SKSize picture, SKPoint[] places, SKPoint[] parts)
    {
        float height = box.Height * (1 - Foot), bottom = box.Bottom - box.Height * Foot;
        var spine = new SKPoint(box.MidX, bottom);
        (SKPoint Spine, SKPoint Across, float Part) below = (new(box.MidX, box.Bottom), new(box.Width, 0), picture.Height), above;
        int count = 0;
        for (int row = 0; row < Rows; row++, below = above)
        {
            // The lowest row is the foot.
            float up = row / (Rows - 1f), middle = (row - 0.5f) / (Rows - 1);
            if (row > 0)
            {
                float step = height / (Rows - 1) * (1 + 2 * Rise * middle);
                spine += new SKPoint(MathF.Sin(Lean * middle) * step, -MathF.Cos(Lean * middle) * step);
            }

            float width = box.Width * (1 + Swell * up * up);
            above = (spine, new(MathF.Cos(Lean * up) * width, MathF.Sin(Lean * up) * width), picture.Height * (1 - Foot) * (1 - up));
            for (int column = 0; column < Columns; column++)
            {
                float left = (float)column / Columns, right = (column + 1f) / Columns;
                Add(below, left);
                Add(below, right);
                Add(above, left);
                Add(above, left);
                Add(below, right);
                Add(above, right);
            }
        }

        void Add((SKPoint Spine, SKPoint Across, float Part) line, float share)
        {
            places[count] = new(line.Spine.X + line.Across.X * (share - 0.5f), line.Spine.Y + line.Across.Y * (share - 0.5f));
            parts[count++] = new(picture.Width * share, line.Part);
        }
    }
}
