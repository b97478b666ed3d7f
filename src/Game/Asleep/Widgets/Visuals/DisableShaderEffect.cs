namespace Game.Asleep.Widgets.Visuals;

/// <summary>An effect that devices with little memory do without.</summary>
public sealed class DisableShaderEffect : Component
{
    private const long LeastMemory = 401L << 20;

    protected override void FirstShown() => SetActive(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >= LeastMemory);
}
