using System.Runtime.InteropServices;

namespace Host;

/// <summary>
/// Lets the C library give the memory of large pictures back to the system as soon as they are freed. By itself it keeps what was
/// freed for the next one, in a pool for each thread, and after many screens that is more than the pictures in use.
/// </summary>
internal static partial class FreedMemory
{
    private const int LargestKept = 1 << 20;
    private const int Pools = 2;

    // As the C library numbers them.
    private const int LargestKeptOption = -3;
    private const int PoolsOption = -8;

    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(LargestKeptOption, LargestKept);
            _ = SetOption(PoolsOption, Pools);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries give it back by themselves.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
