using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws without a graphics card and hands the window finished pixels, of a picture only those that changed.</summary>
internal sealed unsafe class CpuSheet(SDL_Window* window) : WindowSheet
{
    // The surface's own pixels under the name by which the window takes them.
    private SDL_Surface* pixels;

    public override bool IsOnGpu => false;

    public override void Dispose()
    {
        SDL_DestroySurface(pixels);
        base.Dispose();
    }

    protected override void Show(SKCanvas canvas, int width, int height)
    {
        // Asked for anew each time: a resized window has another one.
        var shown = SDL_GetWindowSurface(window);
        if (shown == null)
            return;
        var changed = Display.Redraw(canvas, width, height);
        var boxes = stackalloc SDL_Rect[changed.Length];
        for (int i = 0; i < changed.Length; i++)
        {
            boxes[i] = new SDL_Rect { x = changed[i].Left, y = changed[i].Top, w = changed[i].Width, h = changed[i].Height };
            SDL_BlitSurface(pixels, &boxes[i], shown, &boxes[i]);
        }

        SDL_UpdateWindowSurfaceRects(window, boxes, changed.Length);
    }

    protected override SKSurface Make(int width, int height)
    {
        SDL_DestroySurface(pixels);
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        var surface = SKSurface.Create(info);
        using var map = surface.PeekPixels();
        var format = info.ColorType == SKColorType.Bgra8888 ? SDL_PIXELFORMAT_BGRX32 : SDL_PIXELFORMAT_RGBX32;
        pixels = SDL_CreateSurfaceFrom(width, height, format, map.GetPixels(), map.RowBytes);
        return surface;
    }
}
