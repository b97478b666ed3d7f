using System.Collections;

namespace Game.App.Container;

/// <summary>
/// Root of the main scene's interface: builds the start-up views, one a frame, and offers the scene-wide services that
/// almost every screen calls. One file for each of these services.
/// </summary>
public partial class MainContainer : Component
{
    /// <summary>The live container; a destroyed one counts as none.</summary>
    public static MainContainer? _instance;

    /// <summary>Its origin is the screen's centre.</summary>
    public UiRoot uiRoot = null!;

    /// <summary>Parent of all module views. Its origin is the screen's top left corner.</summary>
    public Panel RootPanel = null!;

    public Camera mCamera = null!;

    /// <summary>Its <see cref="Camera.TakesTouches"/> follows the touch locks.</summary>
    public Camera rootCamera = null!;

    private readonly Dictionary<string, Component> panelMap = new();

    public static MainContainer? instance => _instance.OrNone();

    /// <summary>Keeps a view under its module name: hidden, below the root panel, at its own depth or at 0.</summary>
    public void initPanel(Component view, string moduleName, bool keepZ = false)
    {
        float z = keepZ ? view.LocalPosition.Z : 0;
        view.SetActive(false);
        view.Object.SetParent(RootPanel.Object);
        view.LocalPosition = new Vector3(0, 0, z);
        view.LocalScale = Vector3.One;
        if (panelMap.GetValueOrDefault(moduleName).IsAlive())
            Log.Error($"There is a view for \"{moduleName}\" already; {view.GetType().Name} has no name of its own");
        else
            panelMap[moduleName] = view;
    }

    public static ViewObject? GetModuleObjectByName(string? moduleName) => GetViewByName(moduleName)?.Object;

    /// <summary>The view component that was registered under a module name.</summary>
    public static Component? GetViewByName(string? moduleName) =>
        string.IsNullOrEmpty(moduleName) ? null : instance?.panelMap.GetValueOrDefault(moduleName).OrNone();

    /// <summary>Makes one view of the start-up.</summary>
    public void Build(Type type, StartupViewAttribute entry)
    {
        string path = entry.Template ?? "Views/" + type.Name;
        if (Resources.View(path)?.Components.FirstOrDefault(type.IsInstanceOfType) is { } view)
            initPanel(view, entry.Module, entry.KeepsDepth);
        else
            Log.Error($"No view file {path} with a {type.Name} for \"{entry.Module}\"");
    }

    protected override void Created()
    {
        ignoreConnecting = false;
        _instance = this;
        lastBGPath = null;
        ActiveApBp(false);
        FitBackground();
        World.Paused += OnPaused;
        World.Quitting += OnQuitting;
    }

    protected override void Enabled() => ZSysMgr.getInstance().setAcitionHandler(this);

    protected override void Disabled() => ZSysMgr.getInstance().setAcitionHandler(null);

    protected override void FirstFrame()
    {
        ApplicationFacade.Instance.Init();
        EscapeResponseManager.CreateInstance();
        PrefabReplaceManager.Instance.ReplaceAllPrefab();
        ShowScreenMask(false);
        DeviceLog.OrNone()?.SetActive(FPSDisplay.showFPSInDebug);
        mCamera.LayerMask = rootCamera.LayerMask = Layers.Mask("Default", WarLayer);
        StartRoutine(InitPrefabs());
    }

    protected override void Frame() => ExpireRequests();

    protected override void LateFrame()
    {
        EndOrphanedLocks();
        FollowLocks();
        ShowOverlay();
        EndOrphanedMask();
        EndOrphanedTip();
    }

    protected override void Destroyed()
    {
        World.Paused -= OnPaused;
        World.Quitting -= OnQuitting;
        ApplicationFacade.Instance.onDestroy();
    }

    /// <summary>Makes the views in steps, so that the loading screen moves on meanwhile; then the game begins.</summary>
    private IEnumerator InitPrefabs()
    {
        if (toolBarPanel != null)
            panelMap.Add(nameof(toolBarPanel), toolBarPanel);
        foreach (IGrouping<int, (Type Type, StartupViewAttribute Entry)> step in StartupTables.WantedViews.GroupBy(static view => view.Entry.Place))
        {
            foreach ((Type type, StartupViewAttribute entry) in step)
                TryBuild(type, entry);
            yield return null;
        }

        ApplicationFacade.Instance.RunMainScene(this);
    }

    // One broken screen must not keep the player from all others.
    private void TryBuild(Type type, StartupViewAttribute entry)
    {
        try
        {
            Build(type, entry);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Making the view of \"{entry.Module}\"");
        }
    }
}
