namespace Engine.Tests.Tweens;

/// <summary>A widget that shows nothing.</summary>
public sealed class Patch : Widget
{
    protected override void Draw(Painter painter) { }
}
