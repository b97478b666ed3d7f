namespace Game.App;

public partial class MainContainer
{
    private bool enableTouch = true;

    public static void DisableTouch(bool bDisable)
    {
        if (instance is not { } container)
            return;
        container.enableTouch = !bDisable;
        container.rootCamera.TakesTouches = !bDisable;
    }
}
