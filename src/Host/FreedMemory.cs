using System.Runtime.InteropServices;
using SkiaSharp;

namespace Host;

/// <summary>
/// Gives the memory of large pictures back to the system as soon as they are freed. By itself the C library keeps it for the
/// next one, in a pool for each thread, and after many screens that is more than the pictures in use.
/// </summary>
public static partial class FreedMemory
{
    private const int LargestKept = 1 << 18;
    private const int Pools = 2;

    // Skia keeps up to 96 MB of what it made on the way to a scaled picture. The engine keeps the scaled pictures themselves.
    private const long LargestSkiaCache = 16 << 20;

    // As the C library numbers them.
    private const int LargestKeptOption = -3;
    private const int PoolsOption = -8;

    /// <summary>For the start of a program: the pool of a thread that has one already stays.</summary>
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

    internal static void LimitCaches() => SKGraphics.SetResourceCacheTotalByteLimit(LargestSkiaCache);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
