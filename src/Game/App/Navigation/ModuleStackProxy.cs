namespace Game.App.Navigation;

/// <summary>
/// The open modules. A module pushed with "needBottom" lies over the one beneath it, which stays visible, as a dialog
/// does; one pushed without it covers everything below. So the visible group is the top and, downwards, each module
/// whose upper neighbour needs it.
/// </summary>
[StartupModel(15)]
public partial class ModuleStackProxy() : Proxy(NAME)
{
    public const string NAME = "ModuleStackProxy";

    // The top stands at the end.
    private readonly List<Entry> modules = [];

    private IViewModule? cachedPopModule;

    /// <summary>The open modules, top first.</summary>
    public IEnumerable<IViewModule> moduleStack => modules.AsEnumerable().Reverse().Select(static entry => entry.Module);

    public int StackModuleCount() => modules.Count;

    /// <summary>Name of the top module, empty when there is none.</summary>
    public string PeekModule() => PeekModule(0)?.GetModuleName() ?? "";

    public IViewModule? PeekModule(int indexFromTop) => Contains(indexFromTop) ? At(indexFromTop).Module : null;

    /// <summary>Name of the module that was popped, closed or covered last; empty before any was.</summary>
    public string LastPoppedModule() => cachedPopModule?.GetModuleName() ?? "";

    public void PushModule(IViewModule module, bool needbottom = false)
    {
        Log.Info($"PushModule {module.GetModuleName()}");
        if (!needbottom)
            MainContainer.ChangeScene();
        if (modules.Count > 0 && !needbottom)
        {
            // The old top hears of it twice, here and as part of its group; modules count on hearing it at least once.
            At(0).Module.HideModule();
            CloseBottomModules();
        }

        modules.Add(new Entry(module, needbottom));
        module.ShowView();
    }

    /// <summary>Closes the top and shows what it covered.</summary>
    public IViewModule? PopModule(bool bShowNext = true)
    {
        if (modules.Count == 0)
            return null;
        IViewModule popped = TakeTop().Module;
        cachedPopModule = popped;
        popped.HideModule();
        if (modules.Count == 0 || !bShowNext)
            return popped;

        // A module may answer the return by leaving or by opening another, so the top is read again after it.
        At(0).Module.ReturnFromModule(popped.GetModuleName() ?? "");
        ShowModule(true);
        ShowGroupBelow();
        return popped;
    }

    /// <summary>
    /// Closes a module under others, which stay. It is for one that closes late, when an answer or the end of a slide comes after
    /// the player has opened something else. All hear what they hear when the top is closed.
    /// </summary>
    /// <returns>Whether it lay there.</returns>
    public bool CloseCovered(ModuleMediator module, bool bShowNext = true)
    {
        int place = modules.FindLastIndex(entry => entry.Module == module);
        if (place < 0 || place == modules.Count - 1)
            return false;
        string name = module.GetModuleName() ?? "";
        SendNotification(ApplicationFacade.MODULE_POPPED_NAME, name);
        IViewModule? next = modules.ElementAtOrDefault(place - 1).Module;
        modules.RemoveAt(place);
        // Hidden by what covers it, it has ended already, and what lies beneath stays hidden too.
        if (!module.IsActive)
            return true;

        module.HideModule();
        if (bShowNext)
        {
            next?.ReturnFromModule(name);
            ShowGroupBelow();
        }

        // Last, for what closed may have taken its mask along, and the side bar is now that of the others.
        ShowModule(true);
        return true;
    }

    /// <summary>Whether something lies in the view of a module that isn't the top one.</summary>
    public bool IsCovered(ViewObject thing) =>
        modules.Count > 1 && !IsPartOf(At(0), thing) && modules.SkipLast(1).Any(module => IsPartOf(module, thing));

    /// <summary>Closes the top and, without showing them, the modules right below it whose names are given.</summary>
    public void PopModule(HashSet<string>? ignores, bool bShowNext = true, bool bNotification = false)
    {
        if (modules.Count == 0)
            return;
        IViewModule popped = TakeTop().Module;
        while (modules.Count > 0 && ignores?.Contains(At(0).Module.GetModuleName() ?? "") == true)
            Drop(TakeTop().Module);
        popped.HideModule();
        if (modules.Count == 0 || !bShowNext)
            return;

        IViewModule next = At(0).Module;
        if (bNotification)
            next.ReturnFromModule(popped.GetModuleName() ?? "");
        if (PeekModule(0) == next || GroupBelow(0).Contains(next))
            next.ShowView();
    }

    /// <summary>Closes the visible group and forgets the rest; with force it closes every module.</summary>
    public void ClearModule(bool bForceClear = false)
    {
        bool goesOn = true;
        while (modules.Count > 0 && goesOn)
        {
            Entry top = TakeTop();
            cachedPopModule = top.Module;
            top.Module.PopupModule();
            goesOn = bForceClear || top.NeedsBottom;
        }

        modules.Clear();
    }

    /// <summary>Shows the top again after a pop left it hidden for a successor that never came.</summary>
    public void ShowHiddenTop()
    {
        if (PeekModule(0) is not ModuleMediator { IsActive: false } top)
            return;

        top.ShowView();
        ShowGroupBelow();
    }

    public void ShowModule(bool show, int indexFromTop = 0)
    {
        if (PeekModule(indexFromTop) is not { } module)
            return;
        if (show)
            module.ShowView();
        else
            module.HideModule();
    }

    /// <summary>Takes a module off the stack without telling it.</summary>
    public void DelModule(int indexFromTop = 0)
    {
        if (Contains(indexFromTop))
            modules.RemoveAt(modules.Count - 1 - indexFromTop);
    }

    /// <summary>Changes whether the top, if it has this name, needs what lies beneath; that gets hidden either way.</summary>
    public void UpdateBottomModuleState(string? modulename, bool needbottom)
    {
        if (modules.Count == 0 || modulename != PeekModule())
            return;
        modules[^1] = modules[^1] with { NeedsBottom = needbottom };
        CloseBottomModules(1);
    }

    /// <summary>Hides the visible group from a depth down.</summary>
    public void CloseBottomModules(int index = 0)
    {
        if (modules.Count == 0)
            return;
        cachedPopModule = At(0).Module;
        if (!Contains(index))
            return;
        // Found out before the first call, for modules may use the stack when they are hidden.
        IViewModule[] group = [At(index).Module, .. GroupBelow(index)];
        foreach (IViewModule module in group)
            module.HideModule();
    }

    // What was visible under the popped module would stay on screen without an owner.
    private static void Drop(IViewModule module)
    {
        if (module is ModuleMediator { IsActive: true })
            module.HideModule();
    }

    private void ShowGroupBelow()
    {
        foreach (IViewModule module in GroupBelow(0))
            module.ShowView();
        // They came later, but the back key still belongs to what lies over them.
        if (PeekModule(0) is { } top && ViewOf(top) is { } view)
            EscapeResponseManager.Prefer(view);
    }

    private static ViewObject? ViewOf(IViewModule module)
    {
        object? view = (module as ModuleMediator)?.ViewComponent;
        return view as ViewObject ?? (view as Component)?.Object;
    }

    private static bool IsPartOf(Entry module, ViewObject thing) => ViewOf(module.Module) is { } view && thing.IsUnder(view);

    /// <summary>The modules below a depth that are visible as long as the one there is.</summary>
    private IViewModule[] GroupBelow(int depth)
    {
        var group = new List<IViewModule>();
        for (int i = depth; Contains(i + 1) && At(i).NeedsBottom; i++)
            group.Add(At(i + 1).Module);
        return group.ToArray();
    }

    private bool Contains(int indexFromTop) => indexFromTop >= 0 && indexFromTop < modules.Count;

    private Entry At(int indexFromTop) => modules[modules.Count - 1 - indexFromTop];

    private Entry TakeTop()
    {
        Entry top = modules[^1];
        modules.RemoveAt(modules.Count - 1);
        if (!top.NeedsBottom)
            MainContainer.ChangeScene();
        return top;
    }

    private readonly record struct Entry(IViewModule Module, bool NeedsBottom);
}
