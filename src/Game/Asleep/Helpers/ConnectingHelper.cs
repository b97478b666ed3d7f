namespace Game.Asleep.Helpers;

/// <summary>Shows the waiting overlay while something that is no request takes its time.</summary>
public sealed class ConnectingHelper
{
    /// <summary>Whoever forgets to say that it is done holds the player up no longer than this.</summary>
    public const int TIME_OUT_SECOND = 10;

    private static ConnectingHelper? instance;

    private readonly HashSet<object> watchers = [];

    private ConnectingHelper()
    {
    }

    public static ConnectingHelper Instance => instance ??= new ConnectingHelper();

    public bool IsEmpty => watchers.Count == 0;

    public void AddWatcher(object watcher)
    {
        watchers.Add(watcher);
        Update();
    }

    public void RemoveWatcher(object watcher)
    {
        watchers.Remove(watcher);
        Update();
    }

    public void ClearWatcher()
    {
        watchers.Clear();
        Update();
    }

    private void Update()
    {
        MainContainer.ShowConnecting(!IsEmpty);
        var container = MainContainer.instance;
        container?.CancelCall(ClearWatcher);
        if (!IsEmpty)
            container?.CallLater(ClearWatcher, TIME_OUT_SECOND);
    }
}
