using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// A display of X may refuse something that the game can do without, such as OpenGL over a network. Unless told otherwise, X then ends the program.
/// </summary>
internal static unsafe class DisplayErrors
{
    /// <summary>Before the display is opened.</summary>
    public static void Survive()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out nint library)
            && NativeLibrary.TryGetExport(library, "XSetErrorHandler", out nint setHandler))
            ((delegate* unmanaged<delegate* unmanaged<nint, nint, int>, nint>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    private static int Ignore(nint display, nint error) => 0;
}
