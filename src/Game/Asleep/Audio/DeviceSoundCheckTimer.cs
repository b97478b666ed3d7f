namespace Game.Asleep.Audio;

/// <summary>Tells once, on its first frame, that it is time to look whether music may be heard.</summary>
public sealed class DeviceSoundCheckTimer : Component
{
    public event Action? Tick;

    protected override void FirstFrame() => Tick?.Invoke();
}
