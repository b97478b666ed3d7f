namespace Game.App.Container;

/// <summary>The views of the screens, by the names of their modules, and how they are made.</summary>
internal sealed class ModuleViews(MainContainer container)
{
    private readonly Dictionary<string, Component> views = new();
    private readonly HashSet<string> madeModules = [];
    private readonly Dictionary<string, ViewObject> singles = new();

    public Component? Find(string? module) => string.IsNullOrEmpty(module) ? null : views.GetValueOrDefault(module).OrNone();

    /// <summary>Keeps a view under its module name: hidden, below the root panel, at its own depth or at 0.</summary>
    public void Keep(Component view, string module, bool keepsDepth)
    {
        float z = keepsDepth ? view.LocalPosition.Z : 0;
        view.SetActive(false);
        view.Object.SetParent(container.RootPanel.Object);
        view.LocalPosition = new Vector3(0, 0, z);
        view.LocalScale = Vector3.One;
        Register(view, module);
    }

    public void Register(Component view, string module)
    {
        if (Find(module) != null)
            Log.Error($"There is a view for \"{module}\" already; {view.GetType().Name} has no name of its own");
        else
            views[module] = view;
    }

    /// <summary>The same as <see cref="Make"/> for many views: a broken one mustn't keep the player from all others.</summary>
    public void TryMake(Type type, StartupViewAttribute entry)
    {
        try
        {
            Make(type, entry);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Making the view of \"{entry.Module}\"");
        }
    }

    public void Make(Type type, StartupViewAttribute entry)
    {
        string path = entry.Template ?? "Views/" + type.Name;
        if (Resources.View(path)?.Components.FirstOrDefault(type.IsInstanceOfType) is { } view)
            Keep(view, entry.Module, entry.KeepsDepth);
        else
            Log.Error($"No view file {path} with a {type.Name} for \"{entry.Module}\"");
    }

    /// <summary>Makes a hidden view with the mediator that is marked for it; later calls do nothing.</summary>
    public void MakeModule(string path)
    {
        if (madeModules.Contains(path))
            return;
        if (StartupTables.FindOnDemandMediator(path) is not { } mediator)
        {
            Log.Error($"No mediator waits for the view \"{path}\"");
            return;
        }

        if (Add(path, isShown: false) is not { } view)
            return;
        madeModules.Add(path);
        var wanted = mediator.GetConstructors()[0].GetParameters()[0].ParameterType;
        InitViewCommand.Register(mediator, view.Components.First(wanted.IsInstanceOfType));
    }

    /// <summary>The one copy of a view file at its own depth, hidden when it is first asked for.</summary>
    public ViewObject? Single(string path)
    {
        if (!singles.GetValueOrDefault(path).IsAlive() && Add(path, isShown: false, keepsDepth: true) is { } made)
            singles[path] = made;
        return singles.GetValueOrDefault(path);
    }

    /// <summary>A new copy of a view file below the root panel; none, and a log line, when there is no such file.</summary>
    public ViewObject? Add(string path, bool isShown = true, bool keepsDepth = false)
    {
        if (Resources.Template(path) is not { } template)
        {
            Log.Error($"There is no view \"{path}\"");
            return null;
        }

        // Without a parent it doesn't live yet, so that a view made hidden is never shown for a moment.
        var view = template.CopyInPlace(null);
        view.Active = isShown;
        view.LocalPosition = new Vector3(0, 0, keepsDepth ? template.LocalPosition.Z : 0);
        view.LocalScale = Vector3.One;
        view.SetParent(container.RootPanel.Object);
        return view;
    }
}
