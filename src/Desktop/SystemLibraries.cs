using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// The libraries that the game takes from the system. Whoever got it without its sources may lack several, and by itself the
/// program would end at one after another.
/// </summary>
internal static class SystemLibraries
{
    // .NET takes any of these versions.
    private const int OldestIcu = 50;
    private const int NewestIcu = 100;

    private static readonly Library[] Always =
    [
        new("ICU", "libicu-dev",
            [.. Enumerable.Range(OldestIcu, NewestIcu - OldestIcu + 1).Reverse().Select(static version => $"libicuuc.so.{version}")]),
        new("OpenSSL", "openssl", "libssl.so.3", "libssl.so.1.1"),
        new("fontconfig", "libfontconfig1", "libfontconfig.so.1"),
    ];

    private static readonly Library Randr = new("libXrandr", "libxrandr2", "libXrandr.so.2");
    private static readonly Library[] ForX = [new("libXext", "libxext6", "libXext.so.6"), Randr];

    private static readonly Library[] ForWayland =
    [
        new("libEGL", "libegl1", "libEGL.so.1"),
        new("libwayland-cursor", "libwayland-cursor0", "libwayland-cursor.so.0"),
        new("libwayland-egl", "libwayland-egl1", "libwayland-egl.so.1"),
        new("libxkbcommon", "libxkbcommon0", "libxkbcommon.so.0"),
    ];

    /// <summary>Whether the system may be asked to show a message: without this library that would end the program.</summary>
    public static bool CanShowMessage => !OperatingSystem.IsLinux() || !Randr.IsMissing(Loads);

    /// <summary>What is missing here and how to get it, in one line; null when all is there.</summary>
    public static string? Complain()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        string? complaint = Complain(Loads, IsSet("DISPLAY"), IsSet("WAYLAND_DISPLAY"));
        // To say it, .NET must do without them as well.
        if (complaint != null)
            AppContext.SetSwitch("System.Globalization.Invariant", true);
        return complaint;
    }

    /// <param name="loads">Whether the system has a file.</param>
    /// <param name="hasX">The window can open on an X display.</param>
    /// <param name="hasWayland">The window can open on a Wayland display. Where there are both, one will do.</param>
    public static string? Complain(Func<string, bool> loads, bool hasX, bool hasWayland)
    {
        var forWindow = hasX == hasWayland ? [] : hasX ? ForX : ForWayland;
        Library[] missing = [.. Always.Concat(forWindow).Where(library => library.IsMissing(loads))];
        return missing.Length == 0
            ? null
            : $"This machine lacks libraries that Valmoor needs: {string.Join(", ", missing.Select(static library => library.Name))}. "
            + $"On Debian and Ubuntu: sudo apt update && sudo apt install {string.Join(' ', missing.Select(static library => library.Package))}";
    }

    private static bool Loads(string file) => NativeLibrary.TryLoad(file, out _);

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    private sealed record Library(string Name, string Package, params string[] Files)
    {
        public bool IsMissing(Func<string, bool> loads) => !Files.Any(loads);
    }
}
