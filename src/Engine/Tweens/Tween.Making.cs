using System.Numerics;

namespace Engine.Tweens;

public abstract partial class Tween
{
    public static Tween To(Func<float> get, Action<float> set, float end, float seconds) =>
        new ValueTween<float>(get, set, seconds, (start, part) => float.Lerp(start, end, part));

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) =>
        new ValueTween<Vector2>(get, set, seconds, (start, part) => Vector2.Lerp(start, end, part));

    public static Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float seconds) =>
        new ValueTween<Vector3>(get, set, seconds, (start, part) => Vector3.Lerp(start, end, part));

    public static Tween To(Func<Color> get, Action<Color> set, Color end, float seconds) =>
        new ValueTween<Color>(get, set, seconds, (start, part) => Color.Lerp(start, end, part));

    /// <summary>To a place in the parent's space.</summary>
    public static Tween Move(ViewObject target, Vector3 end, float seconds) =>
        To(() => target.LocalPosition, place => target.LocalPosition = place, end, seconds).Of(target, nameof(ViewObject.Position));

    public static Tween MoveWorld(ViewObject target, Vector3 end, float seconds) =>
        To(() => target.Position, place => target.Position = place, end, seconds).Of(target, nameof(ViewObject.Position));

    public static Tween Scale(ViewObject target, Vector3 end, float seconds) =>
        To(() => target.LocalScale, scale => target.LocalScale = scale, end, seconds).Of(target, nameof(ViewObject.LocalScale));

    /// <summary>To angles in degrees, never the short way round: from 0 to 360 is a full turn.</summary>
    public static Tween Turn(ViewObject target, Vector3 end, float seconds) =>
        To(() => target.LocalAngles, angles => target.LocalAngles = angles, end, seconds).Of(target, nameof(ViewObject.LocalAngles));

    /// <summary>The alpha of the object's widget or panel, or else of all widgets below it.</summary>
    public static Tween Fade(ViewObject target, float end, float seconds)
    {
        var paint = new Paint(target);
        return To(() => paint.Alpha, alpha => paint.Alpha = alpha, end, seconds).Of(target, nameof(Paint.Alpha));
    }

    /// <summary>The colour, with its alpha, of the object's widget, or else of all widgets below it.</summary>
    public static Tween Tint(ViewObject target, Color end, float seconds)
    {
        var paint = new Paint(target);
        return To(() => paint.Color, color => paint.Color = color, end, seconds).Of(target, nameof(Paint.Color));
    }

    /// <summary>Along a smooth curve from the first point through all others, in the parent's space.</summary>
    public static Tween Path(ViewObject target, IReadOnlyList<Vector3> points, float seconds)
    {
        var path = new SmoothPath(points);
        return new ValueTween<Vector3>(() => target.LocalPosition, place => target.LocalPosition = place, seconds, (_, part) => path.At(part))
            .Of(target, nameof(ViewObject.Position));
    }

    /// <summary>The same through points in the world.</summary>
    public static Tween PathWorld(ViewObject target, IReadOnlyList<Vector3> points, float seconds)
    {
        var path = new SmoothPath(points);
        return new ValueTween<Vector3>(() => target.Position, place => target.Position = place, seconds, (_, part) => path.At(part))
            .Of(target, nameof(ViewObject.Position));
    }

    /// <summary>Swings about the place where the object stands, ever less, and ends there, also when it is stopped.</summary>
    public static Tween Shake(ViewObject target, Vector3 amplitude, float seconds)
    {
        const float swingsPerSecond = 12f;
        // The axes swing at different speeds, or the object would only run up and down a line.
        var speed = new Vector3(1f, 1.31f, 1.57f) * (seconds * swingsPerSecond * MathF.Tau);
        return new ValueTween<Vector3>(() => target.LocalPosition, place => target.LocalPosition = place, seconds, Swing)
        {
            ReturnsWhenStopped = true,
        }
            .Of(target, nameof(ViewObject.Position)).Ease(Tweens.Ease.Linear);

        Vector3 Swing(Vector3 rest, float part) =>
            rest + amplitude * (1 - part) * new Vector3(MathF.Sin(speed.X * part), MathF.Sin(speed.Y * part), MathF.Sin(speed.Z * part));
    }
}
