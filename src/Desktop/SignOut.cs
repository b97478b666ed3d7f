using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Signing out of Windows or shutting it down ends all programs. Each window hears of it, and its program is ended as soon as it has
/// answered, so what is to be kept must be kept by then. Other systems send a signal.
/// </summary>
internal static unsafe partial class SignOut
{
    private const uint SessionEnds = 0x16;
    private const int Procedure = -4;

    private static Action? farewell;
    private static nint usual;

    public static void Hear(SDL_Window* window, Action farewell)
    {
        if (!OperatingSystem.IsWindows() || !Environment.Is64BitProcess)
            return;
        SignOut.farewell = farewell;
        delegate* unmanaged<nint, uint, nint, nint, nint> own = &Answer;
        usual = Replace(SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0), Procedure, (nint)own);
    }

    [UnmanagedCallersOnly]
    private static nint Answer(nint window, uint message, nint first, nint second)
    {
        // 0 when another program has called it off.
        if (message == SessionEnds && first != 0)
            farewell!();
        return Pass(usual, window, message, first, second);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint Replace(nint window, int what, nint with);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint Pass(nint procedure, nint window, uint message, nint first, nint second);
}
