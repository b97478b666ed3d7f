namespace Engine.Tests.Tweens;

/// <summary>A widget that shows nothing.</summary>
public class Patch : Widget
{
    protected override void Draw(Painter painter) { }
}
