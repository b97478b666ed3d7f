using SkiaSharp;

namespace Game.Tests;

/// <summary>
/// Draws a small picture of what a window would show. So scenes change as before a player's eyes, and touches reach only what the player
/// has seen there.
/// </summary>
internal sealed class PlayersWindow : IDisposable
{
    private const int Shrink = 8;

    private readonly GameHost game;
    private readonly SKSurface surface =
        SKSurface.Create(new SKImageInfo(Screen.Width / Shrink, Screen.Height / Shrink, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public PlayersWindow(GameHost game)
    {
        this.game = game;
        Draw();
        game.Stepped += Draw;
        Display.HasWindow = true;
    }

    public void Dispose()
    {
        Display.HasWindow = false;
        game.Stepped -= Draw;
        surface.Dispose();
    }

    private void Draw()
    {
        if (!Display.NeedsDrawing)
            return;
        SpinWait.SpinUntil(() => Display.Prepare(surface.Canvas, Screen.Width / Shrink, Screen.Height / Shrink));
        Display.Draw(surface.Canvas, Screen.Width / Shrink, Screen.Height / Shrink);
    }
}
