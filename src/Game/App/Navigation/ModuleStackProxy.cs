namespace Game.App.Navigation;

/// <summary>Opens and closes modules, and tells each of them when it comes on screen and leaves it.</summary>
[StartupModel(15)]
public sealed class ModuleStackProxy() : Proxy(NAME)
{
    public const string NAME = "ModuleStackProxy";

    private readonly OpenModules open = new();

    /// <summary>The module that was popped, closed or covered last.</summary>
    private IViewModule? lastLeft;

    /// <summary>The open modules, top first.</summary>
    public IEnumerable<IViewModule> moduleStack => open.Downwards;

    public int StackModuleCount() => open.Count;

    /// <summary>Name of the top module, empty when there is none.</summary>
    public string PeekModule() => NameOf(open.Top);

    /// <summary>Name of the screen on which the visible overlays lie, empty when there is none.</summary>
    public string PeekScreen() => NameOf(open.VisibleBelow(0).LastOrDefault() ?? open.Top);

    public IViewModule? PeekModule(int indexFromTop) => open.At(indexFromTop);

    /// <summary>Name of the module that was popped, closed or covered last; empty before any was.</summary>
    public string LastPoppedModule() => NameOf(lastLeft);

    /// <summary>Opens a module as a screen, or with "needbottom" as an overlay.</summary>
    public void PushModule(IViewModule module, bool needbottom = false)
    {
        Log.Info($"PushModule {module.GetModuleName()}");
        if (!needbottom)
        {
            MainContainer.ChangeScene();
            // The old top hears of it twice, here and as part of its group; modules count on hearing it at least once.
            open.Top?.HideModule();
            CloseBottomModules();
        }

        open.Put(module, needbottom);
        module.ShowView();
    }

    /// <summary>Closes the top and shows what it covered.</summary>
    public IViewModule? PopModule(bool bShowNext = true)
    {
        if (open.Count == 0)
            return null;
        var popped = TakeTop().Module;
        lastLeft = popped;
        popped.HideModule();
        if (!bShowNext || open.Top is not { } next)
            return popped;

        // It may answer by leaving or by opening another, so the top is read again after it.
        next.ReturnFromModule(NameOf(popped));
        ShowModule(true);
        ShowGroupBelow();
        return popped;
    }

    /// <summary>Closes the top and, without showing them, the modules right below it whose names are given.</summary>
    public void PopModule(HashSet<string>? ignores, bool bShowNext = true, bool bNotification = false)
    {
        if (open.Count == 0)
            return;
        var popped = TakeTop().Module;
        while (open.Top is { } skipped && ignores?.Contains(NameOf(skipped)) == true)
        {
            TakeTop();
            // What was visible under the popped module would stay on screen without an owner.
            if (skipped is ModuleMediator { IsActive: true })
                skipped.HideModule();
        }

        popped.HideModule();
        if (!bShowNext || open.Top is not { } next)
            return;

        if (bNotification)
            next.ReturnFromModule(NameOf(popped));
        if (open.Top == next || open.VisibleBelow(0).Contains(next))
            next.ShowView();
    }

    /// <summary>
    /// Closes the module with this name if it is open. It is for answers: when they come, the player may have closed it or opened
    /// something else above it, which stays.
    /// </summary>
    public void Close(string name, bool bShowNext = true)
    {
        if (moduleStack.FirstOrDefault(module => NameOf(module) == name) is ModuleMediator module)
            module.Pop(bShowNext);
    }

    /// <summary>Closes a module if it lies under others, which stay. All hear what they hear when the top is closed.</summary>
    public void CloseCovered(ModuleMediator module, bool bShowNext = true)
    {
        int depth = open.DepthOf(module);
        if (depth <= 0)
            return;
        SendNotification(ApplicationFacade.MODULE_POPPED_NAME, NameOf(module));
        var next = open.At(depth + 1);
        open.Take(depth);
        // Hidden by what covers it, it has ended already, and what lies beneath stays hidden too.
        if (!module.IsActive)
            return;

        module.HideModule();
        if (bShowNext)
        {
            next?.ReturnFromModule(NameOf(module));
            ShowGroupBelow();
        }

        // Last, for what closed may have taken its mask along, and the side bar is now that of the others.
        ShowModule(true);
    }

    /// <summary>Closes the visible group and forgets the rest; with force it closes every module.</summary>
    public void ClearModule(bool bForceClear = false)
    {
        bool goesOn = true;
        while (open.Count > 0 && goesOn)
        {
            var top = TakeTop();
            lastLeft = top.Module;
            top.Module.PopupModule();
            goesOn = bForceClear || top.IsOverlay;
        }

        open.Clear();
    }

    /// <summary>Shows the top again after a pop left it hidden for a successor that never came.</summary>
    public void ShowHiddenTop()
    {
        if (open.Top is not ModuleMediator { IsActive: false } top)
            return;

        top.ShowView();
        ShowGroupBelow();
    }

    public void ShowModule(bool show, int indexFromTop = 0)
    {
        if (show)
            open.At(indexFromTop)?.ShowView();
        else
            open.At(indexFromTop)?.HideModule();
    }

    /// <summary>Takes a module off the stack without telling it.</summary>
    public void DelModule(int indexFromTop = 0)
    {
        if (open.At(indexFromTop) != null)
            open.Take(indexFromTop);
    }

    /// <summary>Turns the top, if it has this name, into a screen or an overlay. What lies beneath gets hidden either way.</summary>
    public void UpdateBottomModuleState(string? modulename, bool needbottom)
    {
        if (open.Count == 0 || modulename != PeekModule())
            return;
        open.ChangeTop(needbottom);
        CloseBottomModules(1);
    }

    /// <summary>Hides the visible group from a depth down.</summary>
    public void CloseBottomModules(int index = 0)
    {
        lastLeft = open.Top ?? lastLeft;
        if (open.At(index) is not { } first)
            return;
        // Found out before the first call, for modules may use the stack when they are hidden.
        IViewModule[] group = [first, .. open.VisibleBelow(index)];
        foreach (var module in group)
            module.HideModule();
    }

    /// <summary>Whether something lies in the view of a module that isn't the top one.</summary>
    public bool IsCovered(ViewObject thing) =>
        open.Top is { } top && !IsPartOf(top, thing) && open.Downwards.Skip(1).Any(module => IsPartOf(module, thing));

    private static string NameOf(IViewModule? module) => module?.GetModuleName() ?? "";

    private static ViewObject? ViewOf(IViewModule module)
    {
        object? view = (module as ModuleMediator)?.ViewComponent;
        return view as ViewObject ?? (view as Component)?.Object;
    }

    private static bool IsPartOf(IViewModule module, ViewObject thing) => ViewOf(module) is { } view && thing.IsUnder(view);

    /// <summary>Without a screen what it covered comes into sight; an overlay covered nothing.</summary>
    private OpenModule TakeTop()
    {
        var top = open.Take();
        if (!top.IsOverlay)
            MainContainer.ChangeScene();
        return top;
    }

    private void ShowGroupBelow()
    {
        foreach (var module in open.VisibleBelow(0))
            module.ShowView();
        // They came later, but the back key still belongs to what lies over them.
        if (open.Top is { } top && ViewOf(top) is { } view)
            EscapeResponseManager.Prefer(view);
    }
}
