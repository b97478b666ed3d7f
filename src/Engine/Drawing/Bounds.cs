using System.Numerics;

namespace Engine.Drawing;

/// <summary>Boxes around widgets.</summary>
public static class Bounds
{
    /// <summary>
    /// The box around all widgets at and below an object, in the space of another one (by default its own). What is
    /// hidden below it doesn't count; whether the object itself is shown makes no difference.
    /// </summary>
    public static Box2 Of(ViewObject thing, ViewObject? space = null, bool hiddenToo = false)
    {
        space ??= thing;
        var toSpace = Matrix4x4.Identity;
        if (space != thing)
        {
            // Through the nearest common parent, so that a 0 in a scale above both does no harm.
            toSpace = Relative(thing, space);
        }

        var box = Box2.Empty;
        Add(thing, toSpace, hiddenToo, ref box);
        return box;
    }

    public static Box2 Of(Component component, ViewObject? space = null, bool hiddenToo = false) =>
        Of(component.Object, space, hiddenToo);

    /// <summary>The same in world space.</summary>
    public static Box2 InWorld(ViewObject thing)
    {
        var box = Box2.Empty;
        Add(thing, thing.ToWorld, false, ref box);
        return box;
    }

    /// <summary>Whether the middle of a thing with widgets lies in the windows of all lists around it.</summary>
    public static bool IsInWindow(Component thing) => !HitTesting.IsClippedAway(thing.Object, InWorld(thing.Object).Center);

    private static void Add(ViewObject thing, in Matrix4x4 toSpace, bool hiddenToo, ref Box2 box)
    {
        // By index: lists measure their content while they move.
        var components = thing.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is Widget { On: true } widget)
                box = box.With(Map(widget.Shape, toSpace));
        }

        foreach (var child in thing.Children.Span)
        {
            if (hiddenToo || child.Active)
                Add(child, child.LocalMatrix() * toSpace, hiddenToo, ref box);
        }
    }

    internal static Box2 Map(Box2 shape, in Matrix4x4 matrix)
    {
        if (shape.IsEmpty)
            return shape;
        return Box2.Empty
            .With(Vector2.Transform(new Vector2(shape.Left, shape.Top), matrix))
            .With(Vector2.Transform(new Vector2(shape.Right, shape.Top), matrix))
            .With(Vector2.Transform(new Vector2(shape.Left, shape.Bottom), matrix))
            .With(Vector2.Transform(new Vector2(shape.Right, shape.Bottom), matrix));
    }

    private static Matrix4x4 Relative(ViewObject thing, ViewObject space)
    {
        var up = Matrix4x4.Identity;
        for (var place = thing; place != null; place = place.Parent)
        {
            if (place == space)
                return up;
            if (space.IsUnder(place))
                return up * Inverse(space, place);
            up *= place.LocalMatrix();
        }

        return up * Inverse(space, null);
    }

    private static Matrix4x4 Inverse(ViewObject from, ViewObject? upTo)
    {
        var down = Matrix4x4.Identity;
        for (var place = from; place != null && place != upTo; place = place.Parent)
            down = place.InverseMatrix() * down;
        return down;
    }
}
