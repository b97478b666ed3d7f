namespace Engine.Storage;

/// <summary>
/// Faults of the disk that the player should hear of: each once, however many files it keeps from being written. Any thread may
/// tell them; they are heard between two frames.
/// </summary>
public static class DiskTrouble
{
    private const int NoSpaceLeft = 28;
    private const int QuotaExceeded = 122;
    private const int WindowsDiskFull = unchecked((int)0x80070070);

    private static readonly Lock Held = new();
    private static readonly Dictionary<DiskFault, string> Known = [];
    private static readonly HashSet<DiskFault> Told = [];
    private static string? folder;
    private static Action<DiskFault, string>? listener;

    /// <summary>Gets each fault with the first place that had it, also those from before it was set.</summary>
    public static Action<DiskFault, string>? Listener
    {
        get => listener;
        set
        {
            listener = value;
            Web.Web.WhenDone(Task.CompletedTask, Deliver);
        }
    }

    /// <summary>Tells why nothing can be written in a folder.</summary>
    public static void Tell(Exception refusal, string folder) =>
        Tell(refusal.HResult is NoSpaceLeft or QuotaExceeded or WindowsDiskFull ? DiskFault.Full : DiskFault.Refusing, folder);

    public static void Tell(DiskFault fault, string path)
    {
        lock (Held)
        {
            ForgetOtherFolder();
            if (!Known.TryAdd(fault, path))
                return;
        }

        Web.Web.WhenDone(Task.CompletedTask, Deliver);
    }

    private static void Deliver()
    {
        if (listener == null)
            return;
        List<KeyValuePair<DiskFault, string>> news;
        lock (Held)
        {
            ForgetOtherFolder();
            news = [.. Known.Where(fault => Told.Add(fault.Key))];
        }

        foreach ((var fault, string path) in news)
            listener(fault, path);
    }

    private static void ForgetOtherFolder()
    {
        if (ReferenceEquals(folder, DataFolder.Path))
            return;
        folder = DataFolder.Path;
        Known.Clear();
        Told.Clear();
    }
}
