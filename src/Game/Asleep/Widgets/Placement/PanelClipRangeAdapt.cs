namespace Game.Asleep.Widgets.Placement;

/// <summary>Lets a panel's window run from its own height down to the bottom of the screen.</summary>
public sealed class PanelClipRangeAdapt : Component
{
    protected override void FirstShown()
    {
        if (Get<Panel>() is not { } panel)
            return;
        float height = Screen.Height - MathF.Abs(LocalPosition.Y);
        panel.ClipCenter = panel.ClipCenter with { Y = -height / 2 };
        panel.ClipSize = panel.ClipSize with { Y = height };
    }
}
