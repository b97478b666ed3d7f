namespace Game.App.Container;

public static class MainContainerUtils
{
    /// <summary>Parent of all module views; none outside the main scene.</summary>
    public static ViewObject? GetRootPanel() => MainContainer.instance?.RootPanel.Object;
}
