namespace Engine.Views;

/// <summary>A scene on its way into the world.</summary>
public sealed class SceneOperation : IOperation
{
    public bool IsDone => false;

    public float Progress => 0;

    /// <summary>The scene's object once it is done; none when there is no such scene.</summary>
    public ViewObject? Scene { get; private set; }
}
