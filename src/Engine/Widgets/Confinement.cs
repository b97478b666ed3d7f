using System.Numerics;

namespace Engine.Widgets;

/// <summary>Keeps things within a panel's window: large ones leave no gap in it, small ones stay inside.</summary>
public static class Confinement
{
    // Less is no gap, but the rounding of large numbers.
    private const float SmallestGap = 0.01f;

    /// <summary>The movement that brings a box of the panel's own space back; zero for a panel that doesn't clip.</summary>
    public static Vector2 ConstraintOf(this Panel panel, Box2 box)
    {
        if (!panel.IsClipping || box.IsEmpty)
            return Vector2.Zero;
        var window = panel.ClipBox;
        return new Vector2(Constrain(box.Left, box.Right, window.Left, window.Right), Constrain(box.Bottom, box.Top, window.Bottom, window.Top));
    }

    /// <summary>
    /// Moves an object of the panel, whose content fills the box, back at once; the box moves along. Returns whether
    /// that was needed.
    /// </summary>
    public static bool ConstrainTarget(this Panel panel, ViewObject target, ref Box2 box)
    {
        var step = panel.ConstraintOf(box);
        if (step == Vector2.Zero)
            return false;
        var from = panel.Object.ToWorldPoint(Vector3.Zero);
        var to = panel.Object.ToWorldPoint(new Vector3(step, 0));
        target.LocalPosition += target.Parent == null ? to - from : target.Parent.ToLocalPoint(to) - target.Parent.ToLocalPoint(from);
        box = box.Moved(step);
        return true;
    }

    private static float Constrain(float low, float high, float windowLow, float windowHigh)
    {
        float toLow = windowLow - low;
        float toHigh = windowHigh - high;
        // Of the two ways to an edge, a large box needs the one that closes a gap, a small box the one that brings it in.
        float least = MathF.Min(toLow, toHigh);
        float most = MathF.Max(toLow, toHigh);
        return least > SmallestGap ? least : most < -SmallestGap ? most : 0;
    }
}
