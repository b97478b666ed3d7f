namespace Engine.Scene;

/// <summary>
/// Runs the hooks. Every change of the tree ends here: who lives, who is shown, and in which order they hear of it.
/// </summary>
internal static class Life
{
    private static readonly Stack<List<Component>> SpareLists = new();
    private static readonly List<ViewObject> Ending = [];

    /// <summary>The object came to another parent.</summary>
    public static void Moved(ViewObject thing)
    {
        bool isLive = thing.Parent?.IsLive ?? false;
        if (isLive && !thing.IsLive)
            Create(thing);
        else if (!isLive && thing.IsLive)
            SetLive(thing, false);
        Refresh(thing);
    }

    /// <summary>Puts the root of all that lives in place.</summary>
    public static void MakeRoot(ViewObject root)
    {
        root.IsLive = true;
        root.Shown = true;
    }

    public static void Begin(Component component)
    {
        component.wasCreated = true;
        Call(component, static c => c.Created(), nameof(Component.Created));
        Refresh(component);
    }

    /// <summary>The object's active flag or parents changed: tells those who appear or disappear by it.</summary>
    public static void Refresh(ViewObject thing)
    {
        bool shown = thing.Active && !thing.IsGone && (thing.Parent?.Shown ?? thing == World.Root);
        if (shown == thing.Shown)
            return;
        var changed = Borrow();
        SetShown(thing, shown, changed);
        Display.MarkOrder();
        Announce(changed);
        Return(changed);
    }

    /// <summary>The component was switched on or off or came to a shown object.</summary>
    public static void Refresh(Component component)
    {
        if (component.ShouldRun == component.isRunning)
            return;
        var changed = Borrow();
        changed.Add(component);
        Announce(changed);
        Return(changed);
    }

    public static void EndLater(ViewObject thing) => Ending.Add(thing);

    public static void End(ViewObject thing)
    {
        var all = Borrow();
        Gather(thing, all);
        foreach (var component in all)
            Stop(component);
        foreach (var component in all)
            Finish(component);
        Return(all);
    }

    public static void End(Component component)
    {
        component.IsGone = true;
        Stop(component);
        Finish(component);
    }

    /// <summary>Runs the last hooks of what was destroyed during the frame.</summary>
    public static void EndFrame()
    {
        for (int i = 0; i < Ending.Count; i++)
            End(Ending[i]);
        Ending.Clear();
    }

    public static void Call(Component component, Action<Component> hook, string name)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{name} of {component}");
        }
    }

    private static void Create(ViewObject thing)
    {
        SetLive(thing, true);
        var all = Borrow();
        Gather(thing, all);
        foreach (var component in all)
        {
            if (component.wasCreated || component.IsGone)
                continue;
            component.wasCreated = true;
            Call(component, static c => c.Created(), nameof(Component.Created));
        }

        Return(all);
    }

    private static void SetLive(ViewObject thing, bool live)
    {
        thing.IsLive = live;
        foreach (var child in thing.Children.Span)
            SetLive(child, live);
    }

    private static void SetShown(ViewObject thing, bool shown, List<Component> changed)
    {
        if (thing.Shown == shown)
            return;
        thing.Shown = shown;
        foreach (var child in thing.Children.Span)
            SetShown(child, shown && child.Active, changed);
        foreach (var component in thing.Components)
            changed.Add(component);
    }

    // First all that leave, then all that come, then those who come for the first time; each asks again whether it is
    // still so, since the hooks before it may have changed that.
    private static void Announce(List<Component> changed)
    {
        foreach (var component in changed)
        {
            if (component.isRunning && !component.ShouldRun)
                Stop(component);
            else if (!component.On && !component.Object.Shown)
                Routines.StopAll(component);
        }

        foreach (var component in changed)
        {
            if (component.isRunning || !component.ShouldRun)
                continue;
            component.isRunning = true;
            Steps.Add(component);
            component.Entering();
            Call(component, static c => c.Enabled(), nameof(Component.Enabled));
        }

        foreach (var component in changed)
        {
            if (component.wasShown || !component.isRunning)
                continue;
            component.wasShown = true;
            Call(component, static c => c.FirstShown(), nameof(Component.FirstShown));
        }
    }

    private static void Stop(Component component)
    {
        if (!component.isRunning)
            return;
        component.isRunning = false;
        Steps.Remove(component);
        if (!component.Object.Shown)
            Routines.StopAll(component);
        Call(component, static c => c.Disabled(), nameof(Component.Disabled));
        component.Leaving();
    }

    private static void Finish(Component component)
    {
        Routines.StopAll(component);
        DelayedCalls.Cancel(component, null, null);
        if (component.wasCreated)
            Call(component, static c => c.Destroyed(), nameof(Component.Destroyed));
    }

    private static void Gather(ViewObject thing, List<Component> into)
    {
        foreach (var child in thing.Children.Span)
            Gather(child, into);
        foreach (var component in thing.Components)
            into.Add(component);
    }

    private static List<Component> Borrow() => SpareLists.TryPop(out var list) ? list : new List<Component>(64);

    private static void Return(List<Component> list)
    {
        list.Clear();
        SpareLists.Push(list);
    }
}
