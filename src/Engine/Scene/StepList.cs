namespace Engine.Scene;

/// <summary>Components that want a step each frame. They may come and go while it runs.</summary>
internal sealed class StepList(Func<Component, int> getSlot, Action<Component, int> setSlot)
{
    private Component?[] items = new Component?[256];
    private int count;
    private int gaps;

    public void Add(Component component)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        setSlot(component, count);
        items[count++] = component;
    }

    public void Remove(Component component)
    {
        int slot = getSlot(component);
        if (slot < 0)
            return;
        items[slot] = null;
        setSlot(component, -1);
        gaps++;
    }

    public void Run(Action<Component> step, string name)
    {
        CloseGaps();
        int end = count;
        for (int i = 0; i < end; i++)
        {
            if (items[i] is { IsGone: false, hadFirstFrame: true } component)
                Life.Call(component, step, name);
        }
    }

    /// <summary>The same for all that are shown, also those that come while it runs or wait for their first frame.</summary>
    public void RunWithNewcomers(Action<Component> step)
    {
        CloseGaps();
        for (int i = 0; i < count; i++)
        {
            if (items[i] is { IsGone: false } component)
                step(component);
        }
    }

    private void CloseGaps()
    {
        if (gaps == 0)
            return;
        int to = 0;
        for (int from = 0; from < count; from++)
        {
            if (items[from] is not { } component)
                continue;
            items[to] = component;
            setSlot(component, to++);
        }

        Array.Clear(items, to, count - to);
        count = to;
        gaps = 0;
    }
}
