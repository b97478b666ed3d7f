namespace Game.App;

/// <summary>
/// The one facade of the game. It lives from the main scene's start until a restart drops it with all its models,
/// mediators and commands; process-wide statics survive.
/// </summary>
public sealed partial class ApplicationFacade : Facade
{
    private MainContainer? mainContainer;

    private ApplicationFacade() { }

    /// <summary>Made on first use.</summary>
    public static ApplicationFacade Instance => (ApplicationFacade)(instance ??= new ApplicationFacade());

    public MainContainer? MainContainer => mainContainer;

    public bool InMainScene => mainContainer.IsAlive();

    /// <summary>Callers use it only to make sure that the facade exists.</summary>
    public void Init() { }

    public void RunMainScene(MainContainer container)
    {
        mainContainer = container;
        DServerBinaryConnection.instance.container = container;
        SendNotification(STARTUP, container);
        RegisterMediator(new MainMediator(container));
        SendNotification(LOADING_PERCENT, 55);
        SendNotification(MODULE_PRIVACY);
    }

    public void onDestroy()
    {
        ZFMVC_Controller.OnDestroy();
        ZFMVC_View.OnDestroy();
        ZFMVC_Model.OnDestroy();
        // It registers itself with the next facade.
        GDSProxy.onDestroy();
        instance = null;
    }

    protected override void InitializeModel() => Model = ZFMVC_Model.Instance;

    protected override void InitializeController()
    {
        Controller = ZFMVC_Controller.Instance;
        RegisterCommand<PreLoadCommand>(PRELOAD);
        RegisterCommand<StartupCommand>(STARTUP);
    }

    protected override void InitializeView() => View = ZFMVC_View.Instance;
}
