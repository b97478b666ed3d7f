namespace Game.Home.Tutorial;

/// <summary>Darkens all of the screen but one box. A touch anywhere closes it.</summary>
public sealed class FTEHoleMask : Component
{
    public Sprite above = null!;
    public Sprite below = null!;
    public Sprite left = null!;
    public Sprite right = null!;

    [SetByCode] public Action<ViewObject>? clickHandler;

    /// <param name="x">The hole's left edge, from the screen's left edge.</param>
    /// <param name="y">Its upper edge, from the screen's bottom.</param>
    /// <param name="z">Its width.</param>
    /// <param name="w">Its height.</param>
    public void DigASquareHole(float x, float y, float z, float w)
    {
        float top = y - Screen.Height;
        Cover(above, 0, 0, Screen.Width, top);
        Cover(below, 0, top - w, Screen.Width, -Screen.Height);
        Cover(left, 0, top, x, top - w);
        Cover(right, x + z, top, Screen.Width, top - w);
        var touch = Get<TouchBox>()!;
        touch.Size = new Vector3(Screen.Width, Screen.Height, 0);
        touch.Center = new Vector3(Screen.Width / 2f, -Screen.Height / 2f, 0);
    }

    private static void Cover(Sprite mask, float fromX, float fromY, float toX, float toY)
    {
        mask.LocalPosition = new Vector3(fromX, fromY, 0);
        mask.LocalScale = new Vector3(MathF.Max(toX - fromX, 0), MathF.Max(fromY - toY, 0), 1);
    }

    private void OnClick()
    {
        clickHandler?.Invoke(Object);
        if (this.IsAlive())
            Object.Destroy();
    }
}
