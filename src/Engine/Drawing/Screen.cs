namespace Engine.Drawing;

/// <summary>
/// The virtual screen. Its height is always 720; its width follows the window's shape when the main scene starts and
/// stays, so that a later resize letterboxes the picture.
/// </summary>
public static class Screen
{
    public const int Height = 720;

    public static int Width { get; private set; } = 1280;

    public static void SetShape(int windowWidth, int windowHeight)
    {
        if (windowWidth > 0 && windowHeight > 0)
            Width = (int)((float)Height / windowHeight * windowWidth);
        Display.MarkOrder();
    }
}
