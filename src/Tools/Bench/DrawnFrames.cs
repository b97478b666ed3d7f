using SkiaSharp;

namespace Tools.Bench;

/// <summary>The frames of a game, stepped and drawn as in a window but without a GPU.</summary>
internal sealed class DrawnFrames(GameHost game) : IDisposable
{
    private readonly SKSurface surface =
        SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public void Next()
    {
        game.Step();

        // A window waits for new pictures too, and a frame without drawing would flatter the figure.
        while (!Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
            Thread.Yield();
        Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
    }

    public void Dispose() => surface.Dispose();
}
