using System.Globalization;

namespace Game.App.Container;

// The developers' log on the screen.
public partial class MainContainer
{
    private const int MaxLogsNum = 20;

    /// <summary>Shown only while developers watch the game.</summary>
    public Label? DeviceLog;

    private readonly Queue<string> logs = new();

    public static void AddLog(string log) =>
        instance?.Write($"{Clock.Now.ToString("hh:mm:ss.f", CultureInfo.InvariantCulture)}: {log}");

    private void Write(string line)
    {
        if (!FPSDisplay.showFPSInDebug || DeviceLog.OrNone() is not { } label)
            return;
        if (logs.Count > MaxLogsNum)
            logs.Dequeue();
        logs.Enqueue(line);
        label.Text = string.Concat(logs.Select(static l => l + "\n"));
    }
}
