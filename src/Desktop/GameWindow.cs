using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window and what it shows.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    public const string Title = "Valmoor";

    /// <summary>Where the window manager likes: it knows how large a title bar it adds.</summary>
    private const int Anywhere = (int)SDL_WINDOWPOS_UNDEFINED;

    private const SDL_WindowFlags Kind = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    /// <summary>A window that grows to the whole screen has its new size a moment before it says so.</summary>
    private const double SecondsToSettle = 0.5;

    private readonly SDL_Window* window;
    private readonly WindowSheet sheet;
    private WindowPlace place;
    private WindowPlace unsettled;
    private double unsettledSince;

    /// <param name="size">None for the one that it was left with.</param>
    /// <param name="left">Where the player left it; none for the usual size or what there is room for.</param>
    /// <param name="onCpu">Leaves the graphics card alone; without a value it is used where there is one.</param>
    public GameWindow((int Width, int Height)? size, WindowPlace? left, bool? onCpu)
    {
        // The program hears these signals itself.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        // Otherwise finished pixels would go to the window through the graphics driver, which may have no card.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        // A player who looks elsewhere for long wants the screen to dim and to lock, as with any other program.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // Otherwise a quick click counts twice on X11 where the window manager holds it back: it comes from the mouse, then again from the pointer.
        // Touch screens click and drag without this as well; wheels turn by whole notches.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        SDL_SetAppMetadata(Title, "", "valmoor");
        DisplayErrors.Survive();
        if (!OpenDisplay())
            throw new StartException($"There is no display to open a window on ({SDL_GetError()}).");

        place = size is var (width, height) ? new WindowPlace(Anywhere, Anywhere, width, height) : Fit(left) ?? UsualPlace();
        GpuSheet.Prepare();
        WindowSheet? found =
            onCpu != true && Open(SDL_WindowFlags.SDL_WINDOW_OPENGL, out window) ? GpuSheet.TryMake(window, evenWithoutCard: onCpu == false) : null;
        if (found == null)
        {
            SDL_DestroyWindow(window);
            if (!Open(0, out window))
                throw new StartException(DataStr.getStartString("start.nowindow", SDL_GetError() ?? ""));
            found = new CpuSheet(window);
        }

        sheet = found;
        SDL_SetWindowMinimumSize(window, Screen.UsualWidth / 4, Screen.Height / 4);
        SDL_ShowWindow(window);
        // Some desktops give it another size, such as a tile's.
        SDL_SyncWindow(window);
        if (size == null)
            KeepFrameInSight();
        Display.HasWindow = true;
    }

    public SDL_Window* Handle => window;

    public bool IsOnGpu => sheet.IsOnGpu;

    /// <summary>The player's keys go to this window.</summary>
    public bool IsInFront => Has(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    public bool IsMinimized => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    /// <summary>Where the player has it now. What fills the screen keeps the place that it goes back to.</summary>
    public WindowPlace Place => place;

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
    public Vector2 ToScreen(float x, float y) =>
        Letterbox.Of(Size.Width, Size.Height).ToScreen(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));

    /// <summary>From virtual pixels to the system's window coordinates.</summary>
    public Vector2 FromScreen(Vector2 point) => Letterbox.Of(Size.Width, Size.Height).ToWindow(point) / SDL_GetWindowPixelDensity(window);

    /// <summary>Shows a message in a window of the system, for a game that has none of its own, and waits until it is closed.</summary>
    public static void Tell(string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Title, message.Replace(". ", ".\n"), null);

    /// <summary>Draws the player's eyes to the window until they come back.</summary>
    public void Flash() => SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);

    public void ToggleFullScreen()
    {
        SDL_SetWindowFullscreen(window, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        // Otherwise a screen that then changes its size twice, as a virtual machine's does, makes SDL use what it has just freed.
        SDL_SyncWindow(window);
    }

    /// <summary>Once a frame: takes note of where the player moves the window.</summary>
    public void FollowPlace()
    {
        if (IsMinimized)
            return;
        place = place with { IsMaximized = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), IsFullScreen = Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) };
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        var now = place with { X = x, Y = y, Width = width, Height = height };
        if (now != unsettled)
            (unsettled, unsettledSince) = (now, Clock.RealTime);
        else if (now is { IsMaximized: false, IsFullScreen: false } && Clock.RealTime - unsettledSince > SecondsToSettle)
            place = now;
    }

    /// <summary>False while new pictures are still being painted; the window goes on showing what it shows.</summary>
    public bool Draw()
    {
        (int width, int height) = Size;
        var canvas = sheet.Open(width, height).Canvas;
        if (!Display.Prepare(canvas, width, height, sheet.IsOnGpu))
            return false;
        sheet.Show();
        return true;
    }

    /// <summary>Writes a picture file of what the game shows.</summary>
    public void Save(string file)
    {
        (int width, int height) = Size;
        var surface = sheet.Open(width, height);
        // What was shown may be gone from the card's memory.
        Display.Draw(surface.Canvas, width, height, sheet.IsOnGpu);
        using var image = surface.Snapshot();
        using var pixels = image.ToRasterImage(true);
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    public void SetIcon(SKImage picture)
    {
        using var pixels = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        picture.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var icon = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    public void Dispose()
    {
        sheet.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>
    /// Wayland desktops have a display for programs of X, too. Only there does each of them give the window a title bar, tell when it is minimized,
    /// let it return to its place, and take finished pixels without a detour through the graphics driver. But some enlarge and blur what it shows.
    /// </summary>
    private static bool OpenDisplay()
    {
        bool isOnWayland = Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };
        // A hint is refused if the player has chosen a display.
        if (!isOnWayland || !SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "wayland"u8))
            return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        // A first look needs no title bar, for which a whole toolkit may be loaded that never leaves again.
        SDL_SetHint(SDL_HINT_VIDEO_WAYLAND_ALLOW_LIBDECOR, "0"u8);
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        (int width, bool isEnlarged) = MeasureDisplays();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_ResetHint(SDL_HINT_VIDEO_WAYLAND_ALLOW_LIBDECOR);
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // Where X has no more pixels than the desktop has units, it is enlarged with them.
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) && !(isEnlarged && MeasureDisplays().Width <= width))
            return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "wayland"u8);
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>The width of all displays together in the system's coordinates, and whether one of them has finer pixels than those.</summary>
    private static (int Width, bool IsEnlarged) MeasureDisplays()
    {
        int width = 0;
        bool isEnlarged = false;
        using var displays = SDL_GetDisplays();
        for (int i = 0; i < displays?.Count; i++)
        {
            var mode = SDL_GetDesktopDisplayMode(displays[i]);
            width += mode->w;
            isEnlarged |= mode->pixel_density > 1;
        }

        return (width, isEnlarged);
    }

    private static WindowPlace UsualPlace()
    {
        var display = SDL_GetPrimaryDisplay();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        SDL_Rect room;
        if (SDL_GetDisplayUsableBounds(display, &room))
            scale = Math.Min(scale, Math.Min((float)room.w / Screen.UsualWidth, (float)room.h / Screen.Height));
        return new WindowPlace(Anywhere, Anywhere, (int)(Screen.UsualWidth * scale), (int)(Screen.Height * scale));
    }

    /// <summary>The display may be another one today, and the window mustn't lie beside it.</summary>
    private static WindowPlace? Fit(WindowPlace? left)
    {
        if (left is not { } place)
            return null;
        var middle = new SDL_Point { x = place.X + place.Width / 2, y = place.Y + place.Height / 2 };
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForPoint(&middle), &room))
            return null;
        // A title bar needs room above the window's own place.
        bool isSeen = place.X >= room.x && place.Y > room.y && place.X + place.Width <= room.x + room.w && place.Y + place.Height <= room.y + room.h;
        return isSeen ? place : place with
        {
            X = Anywhere,
            Y = Anywhere,
            Width = Math.Min(place.Width, room.w),
            Height = Math.Min(place.Height, room.h),
        };
    }

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    /// <summary>Only a window that is shown has a title bar. Nobody could move or close one whose bar lies above the screen.</summary>
    private void KeepFrameInSight()
    {
        int x, y, width, height, top, left, bottom, right;
        SDL_Rect room;
        if (Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)
            || !SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right)
            || !SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room))
            return;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        var now = new SDL_Rect { x = x, y = y, w = width, h = height };
        var fit = now with { w = Math.Min(width, room.w - left - right), h = Math.Min(height, room.h - top - bottom) };
        fit.x = Math.Clamp(x, room.x + left, room.x + room.w - right - fit.w);
        fit.y = Math.Clamp(y, room.y + top, room.y + room.h - bottom - fit.h);
        if (fit.Equals(now))
            return;
        SDL_SetWindowSize(window, fit.w, fit.h);
        SDL_SetWindowPosition(window, fit.x, fit.y);
        SDL_SyncWindow(window);
    }

    /// <summary>Hidden, for it may turn out that it has to be made in another way.</summary>
    private bool Open(SDL_WindowFlags further, out SDL_Window* opened)
    {
        if (place.IsMaximized)
            further |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        if (place.IsFullScreen)
            further |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        opened = SDL_CreateWindow(Title, place.Width, place.Height, Kind | SDL_WindowFlags.SDL_WINDOW_HIDDEN | further);
        if (opened == null)
            return false;
        if (place.X != Anywhere)
            SDL_SetWindowPosition(opened, place.X, place.Y);
        return true;
    }
}
