namespace Game.App.Container;

/// <summary>Who keeps the player from touching the screen.</summary>
/// <param name="changed">Runs after each change.</param>
internal sealed class TouchLocks(Action changed)
{
    private readonly HashSet<object> holders = [];

    public bool AreOpen => holders.Count == 0;

    public IEnumerable<string> Holders => holders.Select(static holder => holder as string ?? holder.GetType().Name);

    public void Take(object holder)
    {
        if (holders.Add(holder))
            changed();
    }

    public void End(object holder)
    {
        if (holders.Remove(holder))
            changed();
    }

    public void EndAll()
    {
        if (AreOpen)
            return;
        holders.Clear();
        changed();
    }

    /// <summary>The lock of a view ends when it is hidden or destroyed.</summary>
    public void EndOrphans()
    {
        if (holders.RemoveWhere(HasLeft) > 0)
            changed();
    }

    private static bool HasLeft(object holder) => holder switch
    {
        Component view => !(view.IsAlive() && view.Object.Shown),
        ViewObject view => !(view.IsAlive() && view.Shown),
        _ => false,
    };
}
