using System.Numerics;

namespace Engine.Widgets;

/// <summary>Lets presses, drags and the wheel on this object scroll a panel.</summary>
public class DragsPanel : Component
{
    /// <summary>By default the nearest one at or above the object.</summary>
    public ScrollPanel? Panel;

    private ScrollPanel? pressed;

    /// <summary>
    /// Lets all that can be touched in an item made by code scroll the panel around it, save for what follows the pointer
    /// itself. Elements of a view's lists have this from the start.
    /// </summary>
    public static void AddTo(ViewObject item)
    {
        foreach (var box in item.GetAll<TouchBox>(hiddenToo: true))
        {
            if (!box.Object.Components.Any(c => c is not TouchEvents { Drag: null } && ViewClasses.HearsDrags(c.GetType())))
                box.Object.Add<DragsPanel>();
        }
    }

    private ScrollPanel? Found => Panel.IsAlive() ? Panel : GetInParents<ScrollPanel>();

    /// <summary>Switched off or destroyed while held, it hears no release any more.</summary>
    internal override void Leaving()
    {
        if (!On || Object.IsGone)
            LetGo();
    }

    protected internal override void Destroyed() => LetGo();

    private void OnPress(bool isPressed)
    {
        if (!isPressed)
        {
            LetGo();
            return;
        }

        pressed = Found;
        pressed?.Press(true);
    }

    private void OnDrag(Vector2 step) => (pressed ?? Found).OrNone()?.Drag(step);

    private void OnScroll(float notches) => Found?.Scroll(notches);

    // The release goes where the press went, even if the object came to another panel meanwhile.
    private void LetGo()
    {
        var panel = pressed.OrNone();
        pressed = null;
        panel?.Press(false);
    }
}
