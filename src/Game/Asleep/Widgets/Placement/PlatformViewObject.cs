namespace Game.Asleep.Widgets.Placement;

/// <summary>An object that only some platforms show.</summary>
public sealed class PlatformViewObject : Component
{
    // The desktop program shows what the game shows on phones.
    private const string Platform = "Android";

    public List<string>? supportPlantform;

    protected override void Created() => Check();

    protected override void Frame() => Check();

    private void Check()
    {
        if (supportPlantform != null)
            SetActive(supportPlantform.Contains(Platform));
    }
}
