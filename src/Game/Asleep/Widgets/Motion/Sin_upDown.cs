namespace Game.Asleep.Widgets.Motion;

/// <summary>Lets its object float up and down.</summary>
public sealed class Sin_upDown : Component
{
    /// <summary>The fastest movement in a frame, in units of the world.</summary>
    public float scale = 0.01f;

    private float height;

    protected override void Frame()
    {
        // The sum of the single movements, so that no rest of them carries the object away.
        float now = scale / Clock.NominalFrame * (1 - MathF.Cos((float)(Clock.GameTime % MathF.Tau)));
        Position += Object.Up * (now - height);
        height = now;
    }
}
