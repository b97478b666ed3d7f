namespace Game.Asleep.Widgets;

/// <summary>Darkens a button while it is pressed.</summary>
public sealed class DarkenButton : Component
{
    public Sprite? frontSprite;
    public Color darkenColor = new(0.7f, 0.7f, 0.7f);

    private void OnPress(bool pressed)
    {
        var color = pressed ? darkenColor : Color.White;
        if (Get<PictureButton>()?.target is { } target)
            target.Color = color;
        if (frontSprite.IsAlive())
            frontSprite.Color = color;
    }
}
