namespace Game.Asleep.Widgets.Placement;

/// <summary>Scales a background of the world so that it spans the screen.</summary>
public sealed class AutoSizeBackground : Component
{
    private const float PictureWidth = 1136f;
    private const float PictureHeight = 768f;

    protected override void Frame()
    {
        float scale = MathF.Max(2f / Screen.Height * Screen.Width / PictureWidth, 2f / PictureHeight);
        LocalScale = new Vector3(scale, scale, 1);
    }
}
