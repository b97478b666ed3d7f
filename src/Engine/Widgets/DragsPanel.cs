namespace Engine.Widgets;

/// <summary>Lets presses, drags and the wheel on this object scroll a panel.</summary>
public class DragsPanel : Component
{
    /// <summary>By default the nearest one above.</summary>
    public ScrollPanel? Panel;
}
