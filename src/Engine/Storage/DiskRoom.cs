namespace Engine.Storage;

/// <summary>How much room a disk has left. Files that can be made again leave the last of it to the player's game.</summary>
public static class DiskRoom
{
    /// <summary>A saved game, its log and its copies need less for a long time.</summary>
    private const long Reserve = 100L << 20;

    /// <summary>Tells the free bytes of a folder's disk. Tests have other disks.</summary>
    public static Func<string, long> Measure { get; set; } = static folder => new DriveInfo(folder).AvailableFreeSpace;

    /// <summary>Whether a file that can be made again may go into the folder.</summary>
    public static bool HasSpare(string folder) => Free(folder) > Reserve;

    /// <summary>In bytes. Where the system doesn't tell there may be any amount.</summary>
    public static long Free(string folder)
    {
        try
        {
            return Measure(folder);
        }
        catch (Exception unknown) when (unknown is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return long.MaxValue;
        }
    }
}
