using System.ComponentModel;
using System.Diagnostics;

namespace Engine.Web;

/// <summary>Shows web pages in the player's own browser.</summary>
public static class Browser
{
    private const int SoonMs = 10_000;

    /// <summary>What opens an address; tests and hosts without a desktop put their own here.</summary>
    public static Func<Uri, bool> Opener { get; set; } = OpenWithSystem;

    /// <summary>Hears that a page hasn't opened, so that the player can be told.</summary>
    public static Action? FailureListener { get; set; }

    /// <summary>
    /// Opens a web page. Addresses come from servers and from players' texts, so anything but http and https is refused:
    /// the system would run programs for some.
    /// </summary>
    public static bool Open(string url)
    {
        bool isOpen = Uri.TryCreate(url, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps)
            && Opener(address);
        if (!isOpen)
            FailureListener?.Invoke();
        return isOpen;
    }

    private static bool OpenWithSystem(Uri address)
    {
        ProcessStartInfo start = OperatingSystem.IsWindows() ? new("rundll32") { ArgumentList = { "url.dll,FileProtocolHandler" } }
            : new(OperatingSystem.IsMacOS() ? "open" : "xdg-open");
        start.ArgumentList.Add(address.AbsoluteUri);
        try
        {
            if (Process.Start(start) is not { } opener)
                return false;
            var failure = Fails(opener);
            Web.WhenDone(failure, () =>
            {
                if (failure.Result)
                    FailureListener?.Invoke();
            });
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    /// <summary>The system's opener ends soon and with an error where there is no browser. One that it has opened may run for hours.</summary>
    private static async Task<bool> Fails(Process opener)
    {
        using (opener)
        {
            using var patience = new CancellationTokenSource(SoonMs);
            try
            {
                await opener.WaitForExitAsync(patience.Token).ConfigureAwait(false);
            }
            catch (OperationCanceledException)
            {
                // On a busy machine its end may be heard of too late.
            }

            return opener.HasExited && opener.ExitCode != 0;
        }
    }
}
