using System.Collections;

namespace Game.App;

/// <summary>
/// Root of the main scene's interface: builds the start-up views, one a frame, and offers the scene-wide services that
/// almost every screen calls. One file for each of these services.
/// </summary>
public partial class MainContainer : Component
{
    /// <summary>The live container; a destroyed one counts as none.</summary>
    public static MainContainer? _instance;

    public Panel RootPanel = null!;
    public Camera mCamera = null!;

    /// <summary>Its <see cref="Camera.TakesTouches"/> is the touch lock.</summary>
    public Camera rootCamera = null!;

    private readonly Dictionary<string, ViewObject> panelMap = new();
    private readonly Dictionary<string, Component> views = new();

    public static MainContainer? instance => _instance.OrNone();

    /// <summary>Keeps a view under its module name: hidden, below the root panel, at its own depth or at 0.</summary>
    public void initPanel(Component view, string moduleName, bool keepZ = false)
    {
        float z = keepZ ? view.LocalPosition.Z : 0;
        view.SetActive(false);
        view.Object.SetParent(RootPanel.Object);
        view.LocalPosition = new Vector3(0, 0, z);
        view.LocalScale = Vector3.One;
        panelMap.Add(moduleName, view.Object);
        views[moduleName] = view;
    }

    public static ViewObject? GetModuleObjectByName(string? moduleName) =>
        string.IsNullOrEmpty(moduleName) ? null : instance?.panelMap.GetValueOrDefault(moduleName);

    /// <summary>The view component that was registered under a module name.</summary>
    public static Component? GetViewByName(string moduleName) =>
        instance?.views.GetValueOrDefault(moduleName).OrNone();

    protected override void Created()
    {
        _instance = this;
        ignoreConnecting = false;
    }

    protected override void FirstFrame()
    {
        ApplicationFacade.Instance.Init();
        StartRoutine(InitPrefabs());
    }

    protected override void Frame() => ExpireRequests();

    protected override void Destroyed() => ApplicationFacade.Instance.onDestroy();

    private IEnumerator InitPrefabs()
    {
        foreach ((Type type, StartupViewAttribute entry) in StartupTables.Views)
        {
            Build(type, entry);
            yield return null;
        }

        ApplicationFacade.Instance.RunMainScene(this);
    }

    private void Build(Type type, StartupViewAttribute entry)
    {
        string path = entry.Template ?? "Views/" + type.Name;
        if (Resources.Template(path)?.Components.FirstOrDefault(type.IsInstanceOfType) is { } template)
            initPanel(template.CopyInPlace(null), entry.Module, entry.KeepsDepth);
        else
            Log.Error($"No view file {path} for \"{entry.Module}\"");
    }
}
