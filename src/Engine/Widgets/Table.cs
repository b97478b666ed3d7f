using System.Numerics;

namespace Engine.Widgets;

public enum HorizontalAlign { LEFT, RIGHT, CENTER }

public enum VerticalAlign { TOP, DOWN, CENTER }

/// <summary>
/// Places its children in rows and columns that are as wide and high as the widgets in them. A cell's content stands at
/// the left of its column and in the middle of its row.
/// </summary>
public sealed class Table : ChildLayout
{
    /// <summary>How many stand in a row; 0 for all.</summary>
    public int Columns;

    /// <summary>The space on each side of a cell.</summary>
    public Vector2 Padding;

    /// <summary>Which part of the whole lies at the table's own position.</summary>
    public HorizontalAlign HorizontalAlign;

    public VerticalAlign VerticalAlign;

    protected override void Place(List<ViewObject> children)
    {
        int columns = Columns > 0 ? Columns : children.Count;
        var boxes = new Box2[children.Count];
        float[] widths = new float[Math.Min(columns, children.Count)];
        float[] heights = new float[(children.Count - 1) / columns + 1];
        for (int i = 0; i < children.Count; i++)
        {
            boxes[i] = Measure(children[i]);
            widths[i % columns] = MathF.Max(widths[i % columns], boxes[i].Width);
            heights[i / columns] = MathF.Max(heights[i / columns], boxes[i].Height);
        }

        float left = -Share(HorizontalAlign == HorizontalAlign.RIGHT, HorizontalAlign == HorizontalAlign.CENTER) * Sum(widths, Padding.X);
        float x = left;
        float y = Share(VerticalAlign == VerticalAlign.DOWN, VerticalAlign == VerticalAlign.CENTER) * Sum(heights, Padding.Y);
        for (int i = 0; i < children.Count; i++)
        {
            int column = i % columns;
            float height = heights[i / columns];
            float top = y - Padding.Y - (height - boxes[i].Height) / 2;
            children[i].LocalPosition += new Vector3(x + Padding.X - boxes[i].Left, top - boxes[i].Top, 0);
            x += widths[column] + Padding.X * 2;
            if (column < columns - 1)
                continue;
            x = left;
            y -= height + Padding.Y * 2;
        }
    }

    private Box2 Measure(ViewObject child)
    {
        var box = Bounds.Of(child, Object);
        // A child without widgets has a place, but no size.
        return box.IsEmpty ? Box2.Empty.With(new Vector2(child.LocalPosition.X, child.LocalPosition.Y)) : box;
    }

    private static float Share(bool whole, bool half) => whole ? 1 : half ? 0.5f : 0;

    private static float Sum(float[] sizes, float padding)
    {
        float sum = 0;
        foreach (float size in sizes)
            sum += size + padding * 2;
        return sum;
    }
}
