using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window and what it shows.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    public const string Title = "Valmoor";

    private const int UsualWidth = 1280;
    private const int UsualHeight = 720;
    private const SDL_WindowFlags Kind = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    private readonly SDL_Window* window;
    private readonly Sheet sheet;

    /// <param name="size">None for the usual one, or what the display has room for.</param>
    /// <param name="onCpu">Leaves the graphics card alone; without a word one is used where there is one.</param>
    public GameWindow((int Width, int Height)? size, bool? onCpu)
    {
        // The program hears these signals itself.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        // Or finished pixels would go to the window through the graphics driver, which may have no card.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        SDL_SetAppMetadata(Title, "", "valmoor");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartException($"There is no display to open a window on ({SDL_GetError()}). ./shot makes pictures without one.");

        (int width, int height) = size ?? FittingSize();
        GpuSheet.Prepare();
        Sheet? found = onCpu != true && Open(width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL, out window) ? GpuSheet.TryMake(window, evenWithoutCard: onCpu == false) : null;
        if (found == null)
        {
            SDL_DestroyWindow(window);
            if (!Open(width, height, 0, out window))
                throw new StartException($"The window can't be opened: {SDL_GetError()}");
            found = new CpuSheet(window);
        }

        sheet = found;
        SDL_SetWindowMinimumSize(window, UsualWidth / 4, UsualHeight / 4);
        Display.HasWindow = true;
    }

    public SDL_Window* Handle => window;

    public bool IsOnGpu => sheet.IsOnGpu;

    /// <summary>The player's keys go to this window.</summary>
    public bool IsInFront => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    /// <summary>Whether the system can draw the player's eyes to the window.</summary>
    public bool CanFlash => SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_CANCEL);

    /// <summary>In its own pixels, of which a fine display has more than the system counts.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>From the system's window coordinates to virtual pixels.</summary>
    public Vector2 ToScreen(float x, float y) => Letterbox.Of(Size.Width, Size.Height).ToScreen(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));

    /// <summary>From virtual pixels to the system's window coordinates.</summary>
    public Vector2 FromScreen(Vector2 point) => Letterbox.Of(Size.Width, Size.Height).ToWindow(point) / SDL_GetWindowPixelDensity(window);

    /// <summary>Shows a message in a window of the system, for a game that has none of its own, and waits until it is closed.</summary>
    public static void Tell(string message) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Title, message.Replace(". ", ".\n"), null);

    /// <summary>Draws the player's eyes to the window until they come back.</summary>
    public void Flash() => SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);

    /// <summary>False while new pictures are still being painted; the window goes on showing what it shows.</summary>
    public bool Draw()
    {
        (int width, int height) = Size;
        SKCanvas canvas = sheet.Open(width, height).Canvas;
        if (!Display.Prepare(canvas, width, height, sheet.IsOnGpu))
            return false;
        sheet.Show();
        return true;
    }

    /// <summary>Writes a picture file of what the game shows.</summary>
    public void Save(string file)
    {
        (int width, int height) = Size;
        SKSurface surface = sheet.Open(width, height);
        // What was shown may be gone from the card's memory.
        Display.Draw(surface.Canvas, width, height, sheet.IsOnGpu);
        using SKImage image = surface.Snapshot();
        using SKImage pixels = image.ToRasterImage(true);
        using SKData png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        png.SaveTo(stream);
    }

    public void SetIcon(SKImage picture)
    {
        using var pixels = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        picture.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        SDL_Surface* icon = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    public void Dispose()
    {
        sheet.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static (int Width, int Height) FittingSize()
    {
        SDL_DisplayID display = SDL_GetPrimaryDisplay();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        SDL_Rect room;
        if (SDL_GetDisplayUsableBounds(display, &room))
            scale = Math.Min(scale, Math.Min((float)room.w / UsualWidth, (float)room.h / UsualHeight));
        return ((int)(UsualWidth * scale), (int)(UsualHeight * scale));
    }

    private static bool Open(int width, int height, SDL_WindowFlags further, out SDL_Window* window)
    {
        window = SDL_CreateWindow(Title, width, height, Kind | further);
        return window != null;
    }
}
