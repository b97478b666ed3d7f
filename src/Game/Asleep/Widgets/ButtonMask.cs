namespace Game.Asleep.Widgets;

/// <summary>Covers a button while it can't be used.</summary>
public sealed class ButtonMask : Component
{
    public ViewObject? go_mask;

    public void EnableButton(bool enabled)
    {
        if (!go_mask.IsAlive())
            return;
        if (Get<TouchBox>() is { } box)
            box.On = enabled;
        go_mask.Active = !enabled;
    }
}
