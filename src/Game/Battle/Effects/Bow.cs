namespace Game.Battle.Effects;

/// <summary>The lunge of somebody who is rooted to the ground: they bend down to the target.</summary>
public class Bow : Lunge
{
    // Further down it would fold up.
    private const float Furthest = 60;
    private const float Lowest = -0.45f;

    /// <summary>How much larger the head is at the blow, since it comes nearer.</summary>
    private const float Nearer = 0.3f;

    public BendingPicture figure = null!;

    protected override void Move(Vector3 way)
    {
        Vector2 share = new Vector2(way.X, way.Y) / (figure.LocalScale.Y * (1 - figure.Foot));
        LocalPosition = new Vector3(0, 0, way.Z);
        // The head of what bends evenly is carried aside by about half of the angle.
        figure.Lean = Math.Clamp(float.RadiansToDegrees(share.X * 2), -Furthest, Furthest);
        figure.Rise = MathF.Max(share.Y, Lowest);
        figure.Swell = Reach * Nearer;
    }
}
