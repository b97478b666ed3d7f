using System.Diagnostics;

namespace Desktop;

/// <summary>
/// Tells a player who looks elsewhere: through the notification service of a Linux desktop, or else by a window that asks
/// for attention.
/// </summary>
internal sealed class PlayerCall
{
    private const string Service = "notify-send";

    private readonly GameWindow window;
    private readonly string? service = OperatingSystem.IsLinux() ? Find(Service) : null;
    private Task<bool>? sending;

    public PlayerCall(GameWindow window)
    {
        this.window = window;
        if (service != null || window.CanFlash)
            Reminders.Shower = Show;
    }

    /// <summary>Shows what is due while the player is away.</summary>
    public void Step()
    {
        Reminders.ShowDue();
        // The program may be there without a desktop that answers it.
        if (sending is not { IsCompleted: true })
            return;
        if (!sending.Result)
            window.Flash();
        sending = null;
    }

    private static string? Find(string program) => (Environment.GetEnvironmentVariable("PATH") ?? "")
        .Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries)
        .Select(folder => Path.Combine(folder, program))
        .FirstOrDefault(File.Exists);

    private void Show(string text)
    {
        if (service == null)
            window.Flash();
        else
            sending = Task.Run(() => Send(service, text));
    }

    private static bool Send(string service, string text)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(service, ["--app-name", GameWindow.Title, "--", GameWindow.Title, text]))!;
            process.WaitForExit();
            return process.ExitCode == 0;
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            return false;
        }
    }
}
