using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Keeps the game going while the player drags the window or one of its edges. Windows and macOS hold the program up for as long, and
/// only tell it in between that there is time for a picture.
/// </summary>
internal sealed unsafe class DraggedWindow : IDisposable
{
    private const int WhileDragged = 1;

    private static Action? goOn;

    /// <param name="goOn">Runs a frame if one is due.</param>
    public DraggedWindow(Action goOn)
    {
        DraggedWindow.goOn = goOn;
        SDL_AddEventWatch(&Hear, 0);
    }

    public void Dispose() => SDL_RemoveEventWatch(&Hear, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Hear(nint user, SDL_Event* happened)
    {
        try
        {
            if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == WhileDragged)
                goOn!();
        }
        catch (Exception exception)
        {
            // On its way through the system's own code it would get lost without a word.
            Log.Exception(exception, "A frame while the window is dragged");
        }

        return true;
    }
}
