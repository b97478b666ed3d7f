namespace Engine.Drawing;

/// <summary>
/// All shown widgets from far to near: by z, then by depth, then in the order of the tree. On the way it tells each
/// widget and panel which panel is around it.
/// </summary>
internal sealed class DrawOrder
{
    // Equal places come out equal, however the scales above them were multiplied.
    internal const float DepthSteps = Screen.Height / 2f * 128f;

    private Widget[] widgets = new Widget[256];
    private Key[] keys = new Key[256];
    private int count;
    private int lastCount;

    public ReadOnlySpan<Widget> Widgets => widgets.AsSpan(0, count);

    public void Rebuild()
    {
        count = 0;
        Gather(World.Root, null);
        Array.Sort(keys, widgets, 0, count);
        // Widgets that went must not be kept alive from here.
        if (lastCount > count)
            Array.Clear(widgets, count, lastCount - count);
        lastCount = count;
    }

    public void Clear()
    {
        Array.Clear(widgets);
        count = 0;
        lastCount = 0;
    }

    private void Gather(ViewObject place, Panel? panel)
    {
        var components = place.Components;
        // By index: an enumerator of the interface would be garbage, a thousand times over.
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Panel { IsRunning: true } own)
                continue;
            own.Around = panel;
            panel = own;
        }

        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is Widget { IsRunning: true } widget)
                Add(widget, panel);
        }

        foreach (var child in place.Children.Span)
        {
            if (child.Shown)
                Gather(child, panel);
        }
    }

    private void Add(Widget widget, Panel? panel)
    {
        widget.Panel = panel;
        if (count == widgets.Length)
        {
            Array.Resize(ref widgets, count * 2);
            Array.Resize(ref keys, count * 2);
        }

        int z = (int)MathF.Round(widget.Object.ToWorld.M43 * DepthSteps);
        widgets[count] = widget;
        keys[count] = new Key(-(long)z, widget.Depth, count);
        count++;
    }

    private readonly record struct Key(long Near, int Depth, int Order) : IComparable<Key>
    {
        public int CompareTo(Key other)
        {
            if (Near != other.Near)
                return Near < other.Near ? -1 : 1;
            return Depth != other.Depth ? Depth.CompareTo(other.Depth) : Order.CompareTo(other.Order);
        }
    }
}
