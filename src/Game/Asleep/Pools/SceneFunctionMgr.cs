namespace Game.Asleep.Pools;

/// <summary>The steps of a frame for those who are no components. Any thread may subscribe.</summary>
public sealed class SceneFunctionMgr : BaseSceneSingleton<SceneFunctionMgr>
{
    public event Action? UpdateEvent;

    public event Action? AfterUpdateEvent;

    public event Action? FixedStepEvent;

    protected override void Frame() => UpdateEvent?.Invoke();

    protected override void LateFrame() => AfterUpdateEvent?.Invoke();

    protected override void FixedStep() => FixedStepEvent?.Invoke();
}
