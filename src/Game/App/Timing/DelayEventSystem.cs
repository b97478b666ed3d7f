namespace Game.App.Timing;

/// <summary>
/// Calls that are due at whole seconds of real time. Each belongs to an event's number; an event that is added again is
/// moved, not doubled.
/// </summary>
public sealed class DelayEventSystem
{
    /// <summary>The clock counts whole seconds.</summary>
    public const int MilliSecondCount = 1;

    private const int None = -1;

    /// <summary>When each event is due.</summary>
    public Dictionary<int, int> DelayEventChecker { get; } = [];

    /// <summary>What is due at each second.</summary>
    public SortedDictionary<int, DelayCallBackHandler?> DelayCallBackContainer { get; } = [];

    /// <summary>The earliest second at which something is due, or -1.</summary>
    public int minNearTime { get; private set; } = None;

    public bool IsNullOrEmpty => DelayCallBackContainer.Count == 0;

    /// <summary>The clock, or what it will show in some seconds.</summary>
    public static int GetCurrentTime(int second = 0) => MilliSecondCount * ((int)Clock.Source.Seconds + second);

    /// <summary>True when the event is new; otherwise it moves to its new time.</summary>
    public bool Add(int eventId, int dueTime, DelayCallBackHandler? delayCallBack)
    {
        bool isNew = !DelayEventChecker.ContainsKey(eventId);
        RemoveEvent(eventId, delayCallBack);
        DelayEventChecker[eventId] = dueTime;
        DelayCallBackContainer[dueTime] = DelayCallBackContainer.GetValueOrDefault(dueTime) + delayCallBack;
        UpdateMinTime();
        return isNew;
    }

    public void RemoveEvent(int eventId, DelayCallBackHandler? delayCallBack)
    {
        if (!DelayEventChecker.Remove(eventId, out int dueTime))
            return;
        var others = DelayCallBackContainer.GetValueOrDefault(dueTime) - delayCallBack;
        if (others == null && !DelayEventChecker.ContainsValue(dueTime))
            DelayCallBackContainer.Remove(dueTime);
        else
            DelayCallBackContainer[dueTime] = others;
        UpdateMinTime();
    }

    /// <summary>Whether something is due by now.</summary>
    public bool CheckMinTime(int curTime) => minNearTime >= 0 && curTime >= minNearTime;

    /// <summary>Runs all that is due by now, the oldest first.</summary>
    public void TriggerLostTime(int curTime)
    {
        foreach (int dueTime in DelayCallBackContainer.Keys.TakeWhile(time => time <= curTime).ToArray())
        {
            if (!DelayCallBackContainer.Remove(dueTime, out var callbacks))
                continue;
            // Forgotten before they run: a call that fails isn't repeated, and one may add its own event again.
            foreach (int eventId in DelayEventChecker.Where(entry => entry.Value == dueTime).Select(entry => entry.Key).ToArray())
                DelayEventChecker.Remove(eventId);
            UpdateMinTime();
            foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
                Run(callback);
        }
    }

    private static void Run(DelayCallBackHandler callback)
    {
        try
        {
            callback();
        }
        catch (Exception e)
        {
            Log.Exception(e, "A delay event");
        }
    }

    private void UpdateMinTime()
    {
        minNearTime = None;
        foreach (int dueTime in DelayCallBackContainer.Keys)
        {
            minNearTime = dueTime;
            break;
        }
    }
}
