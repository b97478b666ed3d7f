using System.Diagnostics;

namespace Tools.Bench;

/// <summary>This program once more, for what a process can do only once.</summary>
internal static class AnotherRun
{
    public static Process Start(string[] arguments, bool isRead = false, VirtualScreen? screen = null)
    {
        string program = Environment.ProcessPath!;
        if (Path.GetFileNameWithoutExtension(program) == "dotnet")
            arguments = [typeof(AnotherRun).Assembly.Location, .. arguments];
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = isRead };
        screen?.Invite(start);
        return Process.Start(start)!;
    }
}
