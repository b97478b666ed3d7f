using LocalServer.World;

namespace LocalServer.Home;

/// <summary>Where players find their game, unless they have chosen another folder.</summary>
internal static class GameFolder
{
    private static readonly string Usual = OperatingSystem.IsWindows() ? @"%LocalAppData%\Valmoor"
        : OperatingSystem.IsMacOS() ? "~/Library/Application Support/Valmoor"
        : "~/.local/share/Valmoor";

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("setting.account.guest", Usual);
        texts.Fill("help.account.text", Usual);
    }
}
