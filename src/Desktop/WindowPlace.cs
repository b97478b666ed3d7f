using System.Globalization;

namespace Desktop;

/// <summary>Where the player has left the window, for the next start. Without decorations, in the system's coordinates.</summary>
internal readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized = false, bool IsFullScreen = false)
{
    private const string Setting = "window";

    /// <summary>None at the first start.</summary>
    public static WindowPlace? Read()
    {
        int[] kept = [.. Preferences.GetString(Setting).Split(' ')
            .Select(static text => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0)];
        return kept is [var x, var y, > 0 and var width, > 0 and var height, var isMaximized, var isFullScreen]
            ? new WindowPlace(x, y, width, height, isMaximized == 1, isFullScreen == 1)
            : null;
    }

    public void Keep() => Preferences.SetString(
        Setting, FormattableString.Invariant($"{X} {Y} {Width} {Height} {(IsMaximized ? 1 : 0)} {(IsFullScreen ? 1 : 0)}"));
}
