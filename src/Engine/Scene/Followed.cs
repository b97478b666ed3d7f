namespace Engine.Scene;

/// <summary>A value that a component shows, and what it has shown last.</summary>
internal sealed class Followed<T>(Func<T> value, Action<T> show, Func<bool>? isHeldBack)
{
    private bool wasShown;
    private T? shown;

    public void Look(Component host)
    {
        if (wasShown && isHeldBack?.Invoke() == true)
            return;
        var now = value();
        if (wasShown && EqualityComparer<T>.Default.Equals(now, shown))
            return;
        (wasShown, shown) = (true, now);
        show(now);
    }
}
