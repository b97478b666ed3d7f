using System.Collections;

namespace Game.App.Container;

/// <summary>
/// Root of the main scene's interface: makes the start-up views, one step a frame, and has the services that almost every
/// screen calls. Each is a class of its own; the other files are the ways to them.
/// </summary>
public partial class MainContainer : Component
{
    private const string WarLayer = "GvGBattle";

    /// <summary>The live container; a destroyed one counts as none.</summary>
    public static MainContainer? _instance;

    /// <summary>Its origin is the screen's centre.</summary>
    public UiRoot uiRoot = null!;

    /// <summary>Parent of all module views. Its origin is the screen's top left corner.</summary>
    public Panel RootPanel = null!;

    public Camera mCamera = null!;

    /// <summary>Its <see cref="Camera.TakesTouches"/> follows the touch locks.</summary>
    public Camera rootCamera = null!;

    private readonly ModuleViews views;
    private readonly TouchLocks locks;
    private readonly ServerWaits waits = new();
    private readonly Blackout blackout;
    private readonly MapLoading mapLoading;
    private ScreenMasks masks = null!;
    private Backdrop backdrop = null!;

    public MainContainer()
    {
        views = new ModuleViews(this);
        locks = new TouchLocks(TellOfLocks);
        blackout = new Blackout(this);
        mapLoading = new MapLoading(this);
    }

    public static MainContainer? instance => _instance.OrNone();

    protected override void Created()
    {
        masks = new ScreenMasks(screenMask, screenMask_2);
        backdrop = new Backdrop(background, fixedBackground);
        ignoreConnecting = false;
        _instance = this;
        lastBGPath = null;
        ActiveApBp(false);
        backdrop.Fit();
        World.Paused += OnPaused;
        World.TurnedAway += OnTurnedAway;
        World.CameBack += OnCameBack;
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
        screenLog.OrNone()?.SetActive(FPSDisplay.showFPSInDebug);
        mCamera.LayerMask = rootCamera.LayerMask = Layers.Mask("Default", WarLayer);
        StartRoutine(InitPrefabs());
    }

    protected override void LateFrame()
    {
        // After the answers, for those that came while the window was minimised are in time.
        waits.Expire();
        locks.EndOrphans();
        FollowLocks();
        masks.EndOrphan();
    }

    protected override void Destroyed()
    {
        World.Paused -= OnPaused;
        World.TurnedAway -= OnTurnedAway;
        World.CameBack -= OnCameBack;
        World.Quitting -= OnQuitting;
        backdrop.ForgetCapture();
        ApplicationFacade.Instance.onDestroy();
    }

    /// <summary>Makes the views in steps, so that the loading screen moves on meanwhile; then the game begins.</summary>
    private IEnumerator InitPrefabs()
    {
        if (toolBarPanel != null)
            views.Register(toolBarPanel, nameof(toolBarPanel));
        foreach (var step in StartupTables.WantedViews.GroupBy(static view => view.Entry.Place))
        {
            foreach (var (type, entry) in step)
                views.TryMake(type, entry);
            yield return null;
        }

        ApplicationFacade.Instance.RunMainScene(this);
    }
}
