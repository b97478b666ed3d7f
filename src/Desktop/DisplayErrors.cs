using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What X does to a program when something is wrong with its display, unless the program says otherwise: it ends it.</summary>
internal static unsafe class DisplayErrors
{
    private static Action? farewell;

    /// <summary>A display may refuse what the game can do without, such as OpenGL over a network. To be called before it is opened.</summary>
    public static void Survive()
    {
        if (Find("XSetErrorHandler") is not 0 and var set)
            ((delegate* unmanaged<delegate* unmanaged<nint, nint, int>, nint>)set)(&Ignore);
    }

    /// <summary>On many Linux desktops logging out takes the display away from all programs. They end as soon as this has run.</summary>
    public static void HearEnd(Action farewell)
    {
        DisplayErrors.farewell = farewell;
        if (Find("XSetIOErrorHandler") is not 0 and var set)
            ((delegate* unmanaged<delegate* unmanaged<nint, int>, nint>)set)(&End);
    }

    private static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out nint library)
        && NativeLibrary.TryGetExport(library, function, out nint address) ? address : 0;

    [UnmanagedCallersOnly]
    private static int Ignore(nint display, nint error) => 0;

    [UnmanagedCallersOnly]
    private static int End(nint display)
    {
        try
        {
            farewell!();
        }
        catch (Exception exception)
        {
            // It can't pass through the system's own code.
            Log.Exception(exception, "The end of the display");
        }

        return 0;
    }
}
