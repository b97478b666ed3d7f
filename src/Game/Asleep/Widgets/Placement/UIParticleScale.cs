namespace Game.Asleep.Widgets.Placement;

/// <summary>Shrinks the particles below it on screens that are narrower than they were made for.</summary>
public sealed class UIParticleScale : Component
{
    private const float WidestShape = 1.775f;

    private readonly List<(Particles Particles, Vector3 BeginScale)> scaleDatas = [];

    protected override void Created()
    {
        foreach (var particles in Object.GetAll<Particles>(hiddenToo: true))
            scaleDatas.Add((particles, particles.LocalScale));
    }

    protected override void FirstShown() => Fit();

    protected override void Frame() => Fit();

    private void Fit()
    {
        float factor = MathF.Min(Screen.Width / (float)Screen.Height / WidestShape, 1);
        foreach (var (particles, beginScale) in scaleDatas)
        {
            if (particles.IsAlive())
                particles.LocalScale = beginScale * factor;
        }
    }
}
