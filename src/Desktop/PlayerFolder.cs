using System.Globalization;

namespace Desktop;

/// <summary>The data folder of this window. Two windows with one folder would be one player twice, so each claims its own.</summary>
internal sealed class PlayerFolder : IDisposable
{
    private const int MostWindows = 100;
    private const long LeastSpace = 1 << 20;

    private readonly FolderClaim claim;

    private PlayerFolder(FolderClaim claim) => this.claim = claim;

    /// <summary>Takes the folder that the player named, or else the usual one; whoever joins another window's server gets one beside that.</summary>
    public static PlayerFolder Open(Options options, string? named)
    {
        DataFolder.Path = named ?? DataFolder.Path;
        if (named != null || options.Server == null)
            return TryClaim() ?? throw new StartException(DataStr.getStartString("start.taken", DataFolder.Path));

        string usual = DataFolder.Path;
        for (int window = 2; window <= MostWindows; window++)
        {
            DataFolder.Path = Path.Combine(usual, "window-" + window.ToString(CultureInfo.InvariantCulture));
            if (TryClaim() is { } free)
                return free;
        }

        throw new StartException(DataStr.getStartString("start.windows"));
    }

    /// <summary>Says in plain words why the folder can't be used.</summary>
    public static StartException Complain(Exception cause)
    {
        if (DiskRoom.Free(DataFolder.Path) < LeastSpace)
            return new StartException(DataStr.getStartString("start.noroom", DataFolder.Path), cause);
        if (cause is not UnauthorizedAccessException)
            Log.Warning(cause.Message);
        return new StartException(DataStr.getStartString("start.closed", DataFolder.Path), cause);
    }

    public void Dispose() => claim.Dispose();

    /// <summary>Null when another program has the folder.</summary>
    private static PlayerFolder? TryClaim()
    {
        try
        {
            Directory.CreateDirectory(DataFolder.Path);
            return FolderClaim.TryTake(DataFolder.Path) is { } claim ? new PlayerFolder(claim) : null;
        }
        catch (Exception cause) when (cause is IOException or UnauthorizedAccessException)
        {
            throw Complain(cause);
        }
    }
}
