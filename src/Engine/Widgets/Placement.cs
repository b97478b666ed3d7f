using System.Numerics;

namespace Engine.Widgets;

/// <summary>Widgets as boxes of their parent's space, whatever their pivot.</summary>
internal static class Placement
{
    public static Box2 BoxInParent(this Widget widget)
    {
        var shape = widget.Shape;
        var scale = widget.LocalScale;
        var place = widget.LocalPosition;
        return new Box2(
            place.X + shape.Left * scale.X, place.Y + shape.Bottom * scale.Y, place.X + shape.Right * scale.X, place.Y + shape.Top * scale.Y);
    }

    /// <summary>Sizes and moves a widget so that it fills a box; its depth stays.</summary>
    public static void Fill(this Widget widget, Box2 box)
    {
        var corner = widget.Pivot.Offset();
        var size = new Vector2(box.Right - box.Left, box.Top - box.Bottom);
        widget.LocalScale = new Vector3(size, widget.LocalScale.Z);
        widget.LocalPosition = new Vector3(box.Left - corner.X * size.X, box.Top - corner.Y * size.Y, widget.LocalPosition.Z);
    }

    /// <summary>A part of a box between two shares of its length: from the left or from the top on.</summary>
    public static Box2 Part(this Box2 box, Axis axis, float from, float to) => axis == Axis.Horizontal
        ? box with { Left = box.Left + box.Width * from, Right = box.Left + box.Width * to }
        : box with { Top = box.Top - box.Height * from, Bottom = box.Top - box.Height * to };

    public static float Length(this Box2 box, Axis axis) => axis == Axis.Horizontal ? box.Width : box.Height;

    /// <summary>How far a point lies along a box, as a share of its length.</summary>
    public static float ShareAt(this Box2 box, Axis axis, Vector3 point)
    {
        float length = box.Length(axis);
        if (length <= 0)
            return 0;
        return (axis == Axis.Horizontal ? point.X - box.Left : box.Top - point.Y) / length;
    }
}
