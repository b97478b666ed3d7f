namespace Game.Battle.Effects;

/// <summary>Shows a copy of an effect each time it is played, and removes the copy after a while.</summary>
public sealed class EffectObject : Component
{
    private const int Version = 1124;
    private const int LongLife = 5000;

    public string effectName = "";

    /// <summary>How long a copy stays, in milliseconds; below 1, a long time.</summary>
    public int tick = 1500;

    /// <summary>The colour of the effect's particles in place of their own.</summary>
    [SetByCode] public Color? Sparks;

    public float LifeSeconds => (tick < 1 ? LongLife : tick) / 1000f;

    public static EffectObject CreateEffectObj(string name, ViewObject parent)
    {
        var holder = new ViewObject(name, parent) { Layer = parent.Layer }.Add<EffectObject>();
        holder.effectName = name;
        return holder;
    }

    public void Play()
    {
        if (effectName.Length > 0)
            AssetPool.Instance.GetAsset(effectName, Version, Show, AssetObjectPoolId.DEFAULT);
    }

    // Copies begin anew when they are shown again, which would repeat the last blow of one battle in the next.
    protected override void Disabled()
    {
        foreach (var copy in Object.Children)
            copy.Destroy();
    }

    private void Show(ViewObject? template)
    {
        if (template == null || !IsRunning)
            return;

        var copy = template.Copy(Object);
        if (Sparks is { } colour)
        {
            foreach (var particles in copy.GetAll<Particles>())
                particles.StartColor = colour;
        }

        CallLater(() => AssetPool.DestroyObjectAsset(copy), LifeSeconds);
    }
}
