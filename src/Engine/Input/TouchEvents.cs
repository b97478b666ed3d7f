using System.Numerics;

namespace Engine.Input;

/// <summary>
/// What happens to a touched object, for code. The fields hold one handler each, so setting one replaces the one
/// before; <see cref="Clicked"/> adds beside others.
/// </summary>
public sealed class TouchEvents : Component
{
    public Action<ViewObject>? Click;
    public Action<ViewObject>? DoubleClick;
    public Action<ViewObject>? Submit;
    public Action<ViewObject, bool>? Press;
    public Action<ViewObject, bool>? Select;
    public Action<ViewObject, bool>? Hover;
    public Action<ViewObject, Vector2>? Drag;
    public Action<ViewObject, float>? Scroll;

    /// <summary>Whatever the handler wants to find with the object.</summary>
    [NotCopied] public object? Parameter;

    public event Action<ViewObject>? Clicked;

    /// <summary>The events of an object, which get added when they are missing.</summary>
    public static TouchEvents Of(ViewObject thing) => thing.GetOrAdd<TouchEvents>();

    public static TouchEvents Of(Component component) => Of(component.Object);

    private void OnClick()
    {
        Click?.Invoke(Object);
        Clicked?.Invoke(Object);
    }

    private void OnDoubleClick() => DoubleClick?.Invoke(Object);

    private void OnSubmit() => Submit?.Invoke(Object);

    private void OnPress(bool pressed) => Press?.Invoke(Object, pressed);

    private void OnSelect(bool selected) => Select?.Invoke(Object, selected);

    private void OnHover(bool over) => Hover?.Invoke(Object, over);

    private void OnDrag(Vector2 step) => Drag?.Invoke(Object, step);

    private void OnScroll(float notches) => Scroll?.Invoke(Object, notches);
}
