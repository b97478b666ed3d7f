namespace Game.Ui.Gestures;

/// <summary>Presses, drags and the wheel on its object, as events.</summary>
public sealed class DragControl : Component
{
    public event Action<bool>? PressEvent;

    public event Action<Vector2>? DragEvent;

    public event Action<float>? ScrollEvent;

    private void OnPress(bool pressed) => PressEvent?.Invoke(pressed);

    private void OnDrag(Vector2 step) => DragEvent?.Invoke(step);

    private void OnScroll(float delta) => ScrollEvent?.Invoke(delta);
}
