using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// The virtual screen. Its height is always 720; its width follows the window's shape when the game starts, also when it begins
/// anew, and stays until then, so that a later resize letterboxes the picture.
/// </summary>
public static class Screen
{
    public const int Height = 720;

    /// <summary>The shape that screens are drawn for; they fit others as well.</summary>
    public const int UsualWidth = 1280;

    /// <summary>Views are made for shapes from 4:3 on, and pictures behind them reach this far. Other windows get bars.</summary>
    private const int LeastWidth = 960, MostWidth = 1560;

    private static int nextWidth = UsualWidth;

    public static int Width { get; private set; } = nextWidth;

    /// <summary>Whether a point in virtual pixels lies on the screen, and not on a bar beside it.</summary>
    public static bool Contains(Vector2 point) => new Box2(0, 0, Width, Height).Contains(point);

    /// <summary>The screen has the shape of a window from now on, as far as the views allow. For the start of a game.</summary>
    public static void SetShape(int windowWidth, int windowHeight)
    {
        Follow(windowWidth, windowHeight);
        TakeShape();
    }

    /// <summary>The window has another size. The game takes on its shape when it begins anew.</summary>
    public static void Follow(int windowWidth, int windowHeight)
    {
        if (windowWidth > 0 && windowHeight > 0)
            nextWidth = Math.Clamp((int)((float)Height / windowHeight * windowWidth), LeastWidth, MostWidth);
    }

    internal static void TakeShape()
    {
        Width = nextWidth;
        Display.MarkOrder();
    }
}
