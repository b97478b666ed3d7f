namespace Game.MiniGames.SnowballFight;

/// <summary>Moves an object between two points, straight or in a curve.</summary>
public sealed class MoveAnimation(ViewObject? mover)
{
    private const float CurveWidth = 150;

    public ViewObject? mover { get; } = mover;

    // All in the mover's own space as it lies at its place.
    public Vector2 originalPos { get; private set; }

    public Vector2 destination { get; private set; }

    public Vector2 controllerPos { get; private set; }

    /// <summary>Takes points of the world, and puts the object at the first.</summary>
    public void SetPos(Vector3 start, Vector3 end)
    {
        if (!mover.IsAlive())
            return;
        mover.LocalPosition = Vector3.Zero;
        originalPos = Flat(mover.ToLocalPoint(start));
        destination = Flat(mover.ToLocalPoint(end));
        controllerPos = CalculateControllerPos(originalPos, destination);
        ResetPos();
    }

    /// <summary>To a point of the curve, by a share of the way.</summary>
    public void Move(float t) => Put(Bezier.CalculateCubicBezierPoint(t, originalPos, controllerPos, destination));

    public void MoveDirection(float t) => Put(Vector2.Lerp(originalPos, destination, Math.Clamp(t, 0, 1)));

    public void ResetPos() => Put(originalPos);

    /// <summary>The middle of the way, or left of it.</summary>
    public static Vector2 CalculateControllerPos(Vector2 start, Vector2 end) =>
        (start + end) / 2 + new Vector2(CurveWidth * Dice.Shared.Next(-1, 1), 0);

    public float GetDistance() => mover.IsAlive() ? Vector2.Distance(Flat(mover.LocalPosition), destination) : 0;

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    private void Put(Vector2 place)
    {
        if (mover.IsAlive())
            mover.LocalPosition = new Vector3(place, 0);
    }
}
