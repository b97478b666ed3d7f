namespace Game.Cards.Faces;

/// <summary>
/// Turns like a card, with a front and a back. It only gets narrower meanwhile: if it really turned, one half would sink
/// into what lies behind it.
/// </summary>
public sealed class TwoSided : Component
{
    /// <summary>Its turn about the upright axis is followed.</summary>
    public ViewObject turning = null!;

    public ViewObject front = null!;
    public ViewObject back = null!;

    protected override void Enabled() => Turn();

    protected override void LateFrame() => Turn();

    private void Turn()
    {
        float width = MathF.Cos(float.DegreesToRadians(turning.LocalAngles.Y));
        front.Active = width >= 0;
        back.Active = width < 0;
        LocalScale = LocalScale with { X = Math.Max(Math.Abs(width), 0.01f) };
    }
}
