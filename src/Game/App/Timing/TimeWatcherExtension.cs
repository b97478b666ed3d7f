namespace Game.App.Timing;

public static class TimeWatcherExtension
{
    /// <summary>The midnight has come, or nobody waits for one.</summary>
    public static bool IsTimesUp(this TimeWatcher? watcher) => watcher == null || watcher.watchTime <= Clock.Now.DateTime;
}
