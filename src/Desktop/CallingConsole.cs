using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// On Windows a program with a console gets one of its own when it is started from the desktop, a black window beside the game.
/// So the game has none, and what it says in words goes to the console that called it.
/// </summary>
internal static partial class CallingConsole
{
    private const int Caller = -1;
    private const int Output = -11;
    private const int Errors = -12;
    private const int File = 1;
    private const int Pipe = 3;

    /// <summary>Before anything is written.</summary>
    public static void Join()
    {
        if (!OperatingSystem.IsWindows())
            return;
        // What the caller sends elsewhere still goes there.
        (int Stream, nint Handle)[] elsewhere = [.. ((int[])[Output, Errors]).Select(static stream => (stream, Find(stream)))
            .Where(static found => TypeOf(found.Item2) is File or Pipe)];
        _ = Attach(Caller);
        foreach ((int stream, nint handle) in elsewhere)
            _ = Set(stream, handle);
    }

    [LibraryImport("kernel32", EntryPoint = "AttachConsole")]
    private static partial int Attach(int process);

    [LibraryImport("kernel32", EntryPoint = "GetStdHandle")]
    private static partial nint Find(int stream);

    [LibraryImport("kernel32", EntryPoint = "SetStdHandle")]
    private static partial int Set(int stream, nint handle);

    [LibraryImport("kernel32", EntryPoint = "GetFileType")]
    private static partial int TypeOf(nint handle);
}
