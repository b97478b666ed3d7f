using System.Collections;
using System.Globalization;

namespace Game.Login.Loading;

/// <summary>
/// The first scene: what the player sees until the home screen can be built. It starts what lives as long as the process,
/// loads the main scene behind itself and shows how far the boot has come. A restart loads it again.
/// </summary>
public sealed partial class LoadingScene : Component, ILoadingScene
{
    private const string Background = "Bg/bg_loading";
    private const float LeastShown = 3;

    /// <summary>The part of its way that the bar goes in each frame.</summary>
    private const float Haste = 0.1f;

    /// <summary>What may lie over the loading view without being on the stack of modules.</summary>
    private static readonly string[] Questions =
        [ApplicationFacade.MODULE_CONFIRM_DIALOG, ApplicationFacade.MODULE_WARNING_DIALOG, ApplicationFacade.MODULE_USER_BAN];

    /// <summary>The live loading view.</summary>
    public static LoadingScene? _instance;

    /// <summary>The boot isn't over, so its own screens may still appear.</summary>
    public static bool IsInLoadingScreen;

    private static bool bInitVyR;

    public Slider slider_progress = null!;
    public Label progress = null!;
    public Label tipLabel = null!;
    public Picture bg = null!;
    public Picture ut_zenfold_bg = null!;
    public Picture ut_zenfold_logo = null!;

    /// <summary>Draws this scene until the main scene's camera does.</summary>
    public Camera ownCamera = null!;

    /// <summary>Its origin is the screen's top left corner.</summary>
    public ViewObject RootPanel = null!;

    public GoogleQuestToast toastPrefab = null!;

    /// <summary>The game's name.</summary>
    public ViewObject title = null!;

    /// <summary>The bar and the tip.</summary>
    public ViewObject go_loading = null!;

    private SceneOperation? load;
    private int targetPercent;
    private float curPercent;
    private bool finished;

    private static ModuleStackProxy? Modules => ProxyManager.GetProxy<ModuleStackProxy>();

    private bool IsMainSceneLoaded => load is { IsDone: true };

    /// <summary>Hides the loading view, and shows it again.</summary>
    public static new void SetActive(bool active)
    {
        if (_instance.IsAlive())
            _instance.Object.Active = active;
    }

    public void setPercent(int percent) => targetPercent = percent;

    public void finishLoading() => finished = true;

    public void ShowGoogleQuestToast(string message) => toastPrefab.Copy(RootPanel).SetContent(message);

    protected override void Created()
    {
        go_loading.Active = false;
        DServerConnection.connectionEnabled = true;
        _instance = this;
        // From here on labels find their texts.
        _ = DataStr.instance;
        PreparePanel();
    }

    protected override void Enabled()
    {
        ut_zenfold_bg.Texture = TextureManager.Instance.GetTexture("UI/loading_zenfold_bg");
        ut_zenfold_logo.Texture = TextureManager.Instance.GetTextureCurrLanguage("UI/logo/logo");
        bg.Texture = TextureManager.Instance.GetTexture(Background);
        IsInLoadingScreen = true;
        SingletonRoot.Instance.Release();
    }

    protected override void FirstFrame()
    {
        AssetPool.Instance.Release();
        SoundHelper.Init();
        StartRoutine(PlayMusic());
        if (DevelopFeatureManager.Setting.InitLuaInStartup)
            LuaManager.Instance.StartUp();
        ZSysMgr.CallNativeGAID();
        DeepLink.SetReceiveCallback(DeepLinkReceive);
        DeepLink.Initialize();
        if (!bInitVyR)
        {
            bInitVyR = true;
            Attribution.reportAppOpen();
            Attribution.SendInstallEvent("Launch", "", "");
        }

        if (!Versions.isDevelop)
            EnterAsPlayer();
    }

    protected override void Frame()
    {
        if (!IsMainSceneLoaded)
            curPercent = (load?.Progress ?? 0) * 0.5f;
        else
            FollowBoot();
        Show(Math.Max(LeastShown, curPercent));
        bool isPlayerAsked = IsPlayerAsked();
        title.Active = !isPlayerAsked && !go_center.Active;
        tipLabel.SetActive(!isPlayerAsked);
        World.IsHurried = load != null && !isPlayerAsked;
        if (finished && MathF.Abs(targetPercent - curPercent) < Haste)
            End();
    }

    protected override void Disabled()
    {
        World.IsHurried = false;
        IsInLoadingScreen = false;
        ut_zenfold_bg.Texture?.Unload();
        ut_zenfold_logo.Texture?.Unload();
        if (MainContainer.lastBGPath != Background)
            bg.Texture?.Unload();
        if (MainContainer.instance != null && Modules?.PeekModule() == ApplicationFacade.MODULE_HOME)
            Send(ChatConstants.SHOW_CHAT, true);
    }

    private static IEnumerator PlayMusic()
    {
        yield return null;
        SoundHelper.PlayBG(SoundName.BG_LOADING);
    }

    /// <summary>Somebody reads a question, terms or a message. There is no hurry then.</summary>
    private static bool IsPlayerAsked() =>
        Modules?.StackModuleCount() > 0
        || Array.Exists(Questions, module => MainContainer.GetModuleObjectByName(module) is { Active: true })
        || TOSView.IsOpen
        || RealmSelectionManager.Current != null;

    private void EnterAsPlayer()
    {
        ApplicationVO.UDID = ApplicationVO.mobileId = ZPlatform.getDeviceInfo().mobileId;
        ApplicationVO.serverSelected = "Prod";
        FPSDisplay.showFPSInDebug = false;
        ApplicationVO.ForbidServerURLRedirection = false;
        ApplicationVO.disablePinning = false;
        Enter();
    }

    private void Enter()
    {
        go_center.Active = false;
        go_loading.Active = true;
        tipLabel.Text = LoadingTip.Draw();
        VideoAdsManager.Instance.Initialized();
        load = ScenesMgr.LoadSceneAsync(ScenesMgr.SCENE_NAME_MAIN, additive: true);
    }

    private void FollowBoot()
    {
        if (ownCamera.On)
        {
            // Both scenes lie in one space, where the main scene's dialogs come before this view.
            ownCamera.On = false;
            MainContainer.loadingScene = this;
            targetPercent = GameConstant.LOAD_PERCENT_MAINSCENE;
        }

        curPercent += (targetPercent - curPercent) * Haste + Haste;
    }

    private void Show(float percent)
    {
        int whole = (int)percent;
        progress.Text = string.Create(CultureInfo.InvariantCulture, $"{whole} %");
        slider_progress.Value = percent / 100;
    }

    private void End()
    {
        finished = false;
        // The picture stays until the next screen brings its own.
        MainContainer.SetBackground(Background);
        MainContainer.loadingCleared();
        Object.Destroy();
    }
}
