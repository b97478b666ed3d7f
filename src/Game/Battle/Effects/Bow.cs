namespace Game.Battle.Effects;

/// <summary>The lunge of somebody who is rooted to the ground: they bend down to the target.</summary>
public sealed class Bow : Lunge
{
    // Further down it would fold up.
    private const float Lowest = -0.35f;

    /// <summary>How much larger the head is at the blow, since it comes nearer.</summary>
    private const float Nearer = 0.3f;

    public BendingPicture figure = null!;

    /// <summary>How far they turn aside, in degrees.</summary>
    public float furthest = 60;

    private float growth;

    /// <summary>How much larger the head is without a lunge.</summary>
    [SetByCode, NotCopied]
    public float Growth
    {
        get => growth;
        set
        {
            growth = value;
            Reach = Reach;
        }
    }

    protected override void Move(Vector3 way)
    {
        var share = new Vector2(way.X, way.Y) / (figure.LocalScale.Y * (1 - figure.Foot));
        LocalPosition = new Vector3(0, 0, way.Z);
        // The head of what bends evenly is carried aside by about half of the angle.
        figure.Lean = Math.Clamp(float.RadiansToDegrees(share.X * 2), -furthest, furthest);
        figure.Rise = MathF.Max(share.Y, Lowest) + growth / 3;
        figure.Swell = Reach * Nearer + growth;
    }
}
