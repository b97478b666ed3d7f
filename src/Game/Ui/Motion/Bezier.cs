namespace Game.Ui.Motion;

public static class Bezier
{
    /// <summary>A point of the curve that leaves the origin towards the control point and comes from there to its end.</summary>
    public static Vector2 CalculateCubicBezierPoint(float t, Vector2 origin, Vector2 control, Vector2 destination) =>
        (1 - t) * (1 - t) * origin + 2 * (1 - t) * t * control + t * t * destination;
}
