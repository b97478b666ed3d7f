namespace Game.Events.Festivals;

/// <summary>The flames of the burn gauge, which can grow and shrink.</summary>
public sealed class ChristmasState : Component
{
    private const float SecondsAhead = 2;
    private const float BounceSeconds = 1;
    private const float BounceScale = 0.1f;

    public Particles mainParticle = null!;
    public float minEffectScale = 0.5f;
    public float maxEffectScale = 1;

    private List<(Particles Particles, float Size, float Speed, float Spin)>? mOrigin;
    private float mScale = -1;

    /// <summary>The seconds for which a bounce still holds the scale.</summary>
    private float mBounce;

    /// <summary>Lets the flames stand at their full flow at once.</summary>
    public void Sample() => mainParticle.Simulate(SecondsAhead);

    /// <param name="lerp">The scale is a share of the way from the least to the most.</param>
    public void Scale(float scale, bool lerp)
    {
        scale = lerp ? float.Lerp(minEffectScale, maxEffectScale, scale) : scale;
        if (mBounce > 0 || scale == mScale)
            return;

        mScale = scale;
        mOrigin ??= Object.GetAll<Particles>(hiddenToo: true)
            .ConvertAll(particles => (particles, particles.StartSize, particles.Speed, particles.Spin));
        foreach ((var particles, float size, float speed, float spin) in mOrigin)
            (particles.StartSize, particles.Speed, particles.Spin) = (size * scale, speed * scale, spin * scale);
    }

    public void Bounce()
    {
        Scale(mScale + BounceScale, lerp: false);
        mBounce = BounceSeconds;
    }

    protected override void Enabled()
    {
        mBounce = 0;
        Sample();
    }

    protected override void Frame() => mBounce = Math.Max(0, mBounce - Clock.FrameTime);
}
