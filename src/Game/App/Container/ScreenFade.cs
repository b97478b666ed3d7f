namespace Game.App.Container;

/// <summary>One colour over the whole screen, in front of everything.</summary>
public sealed class ScreenFade : Widget
{
    private const float InFrontOfAll = -700;

    /// <summary>Below an object whose origin is the screen's centre.</summary>
    public static ScreenFade Make(ViewObject parent)
    {
        var thing = new ViewObject(nameof(ScreenFade)) { Layer = parent.Layer };
        thing.SetParent(parent);
        thing.LocalPosition = new Vector3(0, 0, InFrontOfAll);
        thing.LocalScale = new Vector3(Screen.Width, Screen.Height, 1);
        return thing.Add<ScreenFade>();
    }

    public void Fade(Color from, Color to, float seconds)
    {
        Tween.StopAll(Object);
        Color = seconds > 0 ? from : to;
        if (seconds > 0)
            Tween.Tint(Object, to, seconds);
    }

    protected override void Draw(Painter painter) => painter.DrawBox(Shape, painter.TintOf(this));
}
