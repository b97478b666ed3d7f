using System.Numerics;

namespace Engine.Widgets;

/// <summary>Lets presses, drags and the wheel on this object scroll a panel.</summary>
public class DragsPanel : Component
{
    /// <summary>By default the nearest one at or above the object.</summary>
    public ScrollPanel? Panel;

    private ScrollPanel? pressed;

    private ScrollPanel? Found => Panel.IsAlive() ? Panel : GetInParents<ScrollPanel>();

    private void OnPress(bool isPressed)
    {
        // The release goes where the press went, even if the object came to another panel meanwhile.
        if (isPressed)
            pressed = Found;
        pressed.OrNone()?.Press(isPressed);
        if (!isPressed)
            pressed = null;
    }

    private void OnDrag(Vector2 step) => (pressed ?? Found).OrNone()?.Drag(step);

    private void OnScroll(float notches) => Found?.Scroll(notches);
}
