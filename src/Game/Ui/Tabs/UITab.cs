namespace Game.Ui.Tabs;

/// <summary>A tab that only looks selected or not, and can be disabled.</summary>
public sealed class UITab : Component
{
    private const string DisabledSprite = "button_nest_disabled";

    public Sprite sp_normal = null!;
    public Sprite sp_selected = null!;

    private string sp_normal_name = "";

    public void MarkAsSelected(bool bSelected)
    {
        sp_normal.Alpha = bSelected ? 0 : 1;
        sp_selected.Alpha = bSelected ? 1 : 0;
    }

    /// <summary>Disabled, the tab looks so and takes no touches.</summary>
    public void SetEnabled(bool enabled)
    {
        sp_normal.SpriteName = enabled ? sp_normal_name : DisabledSprite;
        if (Get<TouchBox>() is { } box)
            box.On = enabled;
    }

    protected override void Created() => sp_normal_name = sp_normal.SpriteName;
}
