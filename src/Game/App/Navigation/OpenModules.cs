namespace Game.App.Navigation;

/// <summary>
/// The order of the open modules, and which of them can be seen. A screen covers everything beneath it; an overlay, such as a
/// dialog, leaves the module beneath it visible. So the visible group is the top and, downwards, each module on which an
/// overlay lies.
/// </summary>
internal sealed class OpenModules
{
    // The top stands at the end.
    private readonly List<OpenModule> modules = [];

    public int Count => modules.Count;

    public IViewModule? Top => At(0);

    /// <summary>Top first.</summary>
    public IEnumerable<IViewModule> Downwards => modules.AsEnumerable().Reverse().Select(static open => open.Module);

    /// <summary>A depth of 0 is the top; none where there is no module.</summary>
    public IViewModule? At(int depth) => Contains(depth) ? modules[PlaceOf(depth)].Module : null;

    /// <summary>How many modules lie over this one; -1 when it isn't open.</summary>
    public int DepthOf(IViewModule module)
    {
        int place = modules.FindLastIndex(open => open.Module == module);
        return place < 0 ? -1 : PlaceOf(place);
    }

    public void Put(IViewModule module, bool isOverlay) => modules.Add(new OpenModule(module, isOverlay));

    public OpenModule Take(int depth = 0)
    {
        var taken = modules[PlaceOf(depth)];
        modules.RemoveAt(PlaceOf(depth));
        return taken;
    }

    public void Clear() => modules.Clear();

    /// <summary>Turns the top into an overlay or a screen.</summary>
    public void ChangeTop(bool isOverlay) => modules[^1] = modules[^1] with { IsOverlay = isOverlay };

    /// <summary>The modules beneath this depth that can be seen as long as the one there can.</summary>
    public IViewModule[] VisibleBelow(int depth)
    {
        var group = new List<IViewModule>();
        for (int i = depth; Contains(i + 1) && modules[PlaceOf(i)].IsOverlay; i++)
            group.Add(modules[PlaceOf(i + 1)].Module);
        return group.ToArray();
    }

    private bool Contains(int depth) => depth >= 0 && depth < modules.Count;

    private int PlaceOf(int depth) => modules.Count - 1 - depth;
}

internal readonly record struct OpenModule(IViewModule Module, bool IsOverlay);
