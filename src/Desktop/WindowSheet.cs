using SkiaSharp;

namespace Desktop;

/// <summary>What the game draws on and the window then shows.</summary>
internal abstract class WindowSheet : IDisposable
{
    private SKSurface? surface;
    private int width;
    private int height;

    public abstract bool IsOnGpu { get; }

    protected SKSurface Surface => surface!;

    /// <summary>The surface for the next picture, as large as the window at present.</summary>
    public SKSurface Open(int width, int height)
    {
        if (surface != null && width == this.width && height == this.height)
            return surface;
        surface?.Dispose();
        surface = null;
        surface = Make(width, height);
        Display.Mark();
        (this.width, this.height) = (width, height);
        return surface;
    }

    /// <summary>Draws the game on the open surface and brings that to the screen.</summary>
    public void Show()
    {
        if (surface != null)
            Show(surface.Canvas, width, height);
    }

    public virtual void Dispose() => surface?.Dispose();

    protected abstract void Show(SKCanvas canvas, int width, int height);

    protected abstract SKSurface Make(int width, int height);
}
