using System.Numerics;

namespace Engine.Widgets;

public partial class ScrollPanel
{
    private const float SpringBack = 13f;
    private const float WheelStrength = 18f;

    // In virtual pixels: what is nearer than this has arrived, and what moves less in a frame stands still.
    private const float Arrived = 0.3f;

    private Vector2 glide;
    private Vector2? home;
    private bool isSettling;
    private bool wasDragged;
    private Vector2 dragged;
    private Spring? spring;

    /// <summary>The throw: how far the content moves in an ordinary frame, in units of the world.</summary>
    [NotCopied]
    public Vector3 momentum
    {
        get => glide == Vector2.Zero ? Vector3.Zero : Vector3.TransformNormal(new Vector3(glide, 0), ParentToWorld);
        set => glide = value == Vector3.Zero ? Vector2.Zero : ToParent(new Vector2(value.X, value.Y));
    }

    public bool IsMoving => momentum.LengthSquared() > 0.0001f;

    /// <summary>On the way to a position, by the wheel or by code.</summary>
    public bool IsGliding => spring != null;

    /// <summary>Whether the last press has moved the content further than a finger trembles in a tap.</summary>
    public bool PressWasDrag => dragged.LengthSquared() >= Pointer.ClickThreshold * Pointer.ClickThreshold;

    private Matrix4x4 ParentToWorld => Object.Parent?.ToWorld ?? Matrix4x4.Identity;

    /// <summary>A press stops all movement; a release lets the content glide on, back inside its bounds in the end.</summary>
    public void Press(bool pressed)
    {
        if (pressed)
        {
            if (!enableDrag)
                return;
            // Content that fits goes back to where it lay, unless it was on its way.
            if (!isSettling)
                home = new Vector2(LocalPosition.X, LocalPosition.Y);
            InvalidateBounds();
            StopSpring();
            glide = Vector2.Zero;
            wasDragged = false;
            dragged = Vector2.Zero;
            isPressDown = true;
            return;
        }

        if (!isPressDown)
            return;
        isPressDown = false;
        isSettling = true;
        if (dragEffect == DragEffect.None || !PressWasDrag)
            glide = Vector2.Zero;
        onDragFinished?.Invoke();
    }

    /// <summary>Lets the content follow a movement of the pointer, in virtual pixels.</summary>
    public void Drag(Vector2 step)
    {
        if (!enableDrag)
            return;
        Pointer.ClickNeedsStillness = true;
        var move = ToParent(PixelsToWorld(step)) * new Vector2(scale.X, scale.Y) * FreeAxes();
        wasDragged = true;
        dragged += step;
        float frames = Clock.FrameTime / Clock.NominalFrame;
        glide = Vector2.Lerp(glide, move / frames, 0.6f);
        if (IsClipping)
            move = Resist(move, Missing());
        if (move != Vector2.Zero)
            Move(new Vector3(move, 0));
        if (dragEffect != DragEffect.MomentumAndSpring && Missing() is var back && back != Vector2.Zero)
            Move(new Vector3(back, 0));
    }

    /// <summary>Scrolls by the wheel, up to the ends of the content. A panel that has nothing to scroll asks the one around it.</summary>
    public void Scroll(float notches)
    {
        InvalidateBounds();
        var box = WholeList == null ? bounds : bounds.With(WholeList());
        bool isVertical = scale.Y != 0 && box.Height > ClipSize.Y;
        if (!enableDrag || (!isVertical && (scale.X == 0 || box.Width <= ClipSize.X)))
        {
            GetAround()?.Scroll(notches);
            return;
        }

        var from = LocalPosition;
        var before = spring is { Strength: WheelStrength } ? spring.Target : from;
        var step = isVertical ? new Vector3(0, -notches * wheelStep, 0) : new Vector3(notches * wheelStep, 0, 0);
        var target = before + step;
        var there = box.Moved(new Vector2(target.X - from.X, target.Y - from.Y));
        target += new Vector3(Unlocked(this.ConstraintOf(there)), 0);
        // A list that keeps its last entry in the middle of the window isn't pulled back to the edge.
        if (onWheel != null && Vector3.Dot(target - before, step) < 0)
            return;
        SpringTo(target, WheelStrength, onWheelFinished);
        onWheel?.Invoke(target - from);
    }

    /// <summary>Glides until the panel stands at a local position; a strength of 8 is gentle, 13 brisk.</summary>
    public void SpringTo(Vector3 localPosition, float strength = SpringBack, Action? done = null)
    {
        glide = Vector2.Zero;
        isSettling = false;
        home = null;
        spring = new Spring(localPosition, strength, done);
    }

    /// <summary>Stops a glide to a position at once; nobody is told of its end.</summary>
    public void StopSpring()
    {
        spring = null;
        isSettling = false;
    }

    protected internal override void Frame()
    {
        if (isPressDown)
        {
            // Whoever holds still before letting go doesn't throw.
            if (!wasDragged)
                glide *= 0.3f;
            wasDragged = false;
            return;
        }

        if (spring != null)
            StepSpring(spring);
        else if (isSettling || glide != Vector2.Zero)
            Settle();
    }

    private void StepSpring(Spring current)
    {
        var way = current.Target - LocalPosition;
        bool arrives = way.LengthSquared() <= Arrived * Arrived;
        if (way != Vector3.Zero)
            Move(arrives ? way : way * Share(current.Strength));
        if (!arrives || spring != current)
            return;
        spring = null;
        current.Done?.Invoke();
    }

    // Glides on, and where the content left its bounds, slows down and goes back; each axis for itself.
    private void Settle()
    {
        var back = Missing();
        var step = Glide();
        if (back.X != 0)
            PullBack(ref step.X, ref glide.X, back.X);
        if (back.Y != 0)
            PullBack(ref step.Y, ref glide.Y, back.Y);
        if (step != Vector2.Zero)
            Move(new Vector3(step, 0));
        if (dragEffect != DragEffect.MomentumAndSpring && Missing() is var rest && rest != Vector2.Zero)
        {
            glide = new Vector2(rest.X == 0 ? glide.X : 0, rest.Y == 0 ? glide.Y : 0);
            Move(new Vector3(rest, 0));
        }

        isSettling = glide != Vector2.Zero || Missing() != Vector2.Zero;
    }

    private Vector2 Glide()
    {
        float seconds = momentumAmount / 100f;
        if (glide == Vector2.Zero || seconds <= 0 || dragEffect == DragEffect.None)
        {
            glide = Vector2.Zero;
            return Vector2.Zero;
        }

        float kept = MathF.Exp(-Clock.FrameTime / seconds);
        var step = glide * (seconds / Clock.NominalFrame * (1 - kept));
        glide *= kept;
        if (MathF.Abs(glide.X) < Arrived)
            glide.X = 0;
        if (MathF.Abs(glide.Y) < Arrived)
            glide.Y = 0;
        return Unlocked(step);
    }

    private static void PullBack(ref float step, ref float glide, float back)
    {
        if (MathF.Abs(glide) < 4 || glide * back > 0)
        {
            glide = 0;
            step = MathF.Abs(back) <= Arrived ? back : back * Share(SpringBack);
            return;
        }

        glide *= 0.4f;
        step *= 0.4f;
    }

    /// <summary>The movement that the content still needs to lie where it belongs.</summary>
    private Vector2 Missing()
    {
        if (!IsClipping)
            return Vector2.Zero;
        var box = bounds;
        var back = this.ConstraintOf(box);
        if (home is { } rest)
        {
            var way = rest - new Vector2(LocalPosition.X, LocalPosition.Y);
            var inside = this.ConstraintOf(box.Moved(way));
            if (box.Width <= ClipSize.X)
                back.X = way.X + inside.X;
            if (box.Height <= ClipSize.Y)
                back.Y = way.Y + inside.Y;
            if (back.LengthSquared() < 0.0001f)
                back = Vector2.Zero;
        }

        return Unlocked(back);
    }

    // The further the content is dragged off its end, the less it follows.
    private Vector2 Resist(Vector2 move, Vector2 back)
    {
        if (dragEffect != DragEffect.MomentumAndSpring)
            return move;
        return new Vector2(Resist(move.X, back.X, ClipSize.X), Resist(move.Y, back.Y, ClipSize.Y));

        static float Resist(float move, float back, float window) =>
            move * back >= 0 ? move : move * 0.5f * MathF.Max(0, 1 - MathF.Abs(back) / window);
    }

    private Vector2 FreeAxes()
    {
        if (!disableDragIfFits || !IsClipping)
            return Vector2.One;
        var box = bounds;
        return new Vector2(box.Width > ClipSize.X ? 1 : 0, box.Height > ClipSize.Y ? 1 : 0);
    }

    private ScrollPanel? GetAround() => Object.Parent?.GetInParents<ScrollPanel>();

    private Vector2 PixelsToWorld(Vector2 pixels) =>
        HitTesting.CameraOf(Object) is { } camera ? pixels * (2f * camera.Size / Screen.Height) : pixels;

    private Vector2 ToParent(Vector2 world)
    {
        if (Object.Parent is not { } parent)
            return world;
        var place = parent.ToWorld;
        return HitTesting.TryFind(parent, new Vector2(place.M41, place.M42) + world, 0, out var local) ? local : Vector2.Zero;
    }

    /// <summary>The part of a way that a spring covers in this frame.</summary>
    private static float Share(float strength) => 1 - MathF.Exp(-strength * Clock.FrameTime);

    private sealed record Spring(Vector3 Target, float Strength, Action? Done);
}
