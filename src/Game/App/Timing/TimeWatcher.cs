namespace Game.App.Timing;

/// <summary>Waits for a midnight, for choices such as not to be asked again before tomorrow.</summary>
public sealed class TimeWatcher
{
    public TimeWatcher(int days = 1) => UpdateTimeWatcher(days);

    /// <summary>In the player's own time.</summary>
    public DateTime watchTime { get; private set; }

    public DateTime UpdateTimeWatcher(int days = 1) => watchTime = Clock.Now.Date.AddDays(days);
}
