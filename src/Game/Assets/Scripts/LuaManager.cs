using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// Mends the game without a new version: fetches the scripts at each start, runs them in their box and tells them what
/// they want to hear. Without scripts, or with broken ones, the game is as it was built.
/// </summary>
public sealed class LuaManager : BaseSceneSingleton<LuaManager>, IRelease
{
    public const float GCInterval = 1;

    /// <summary>Every player runs the same scripts, so their reports come in great numbers.</summary>
    private const int MostReports = 10;

    private const string ScriptBundle = "luascripts";
    private const string MainScript = "LuaMain";
    private const string LastFunction = "LuaEnvDispose";

    private readonly LuaAssetBundleProvider m_luaAbProvider = new();
    private readonly HashSet<string> reported = [];
    private ScriptEnvironment? m_luaEnv;
    private ILuaMainFunc? m_luaMainFunc;

    /// <summary>The scripts are gone, as at each restart of the game.</summary>
    public static event Action? OnLuaEnvDispose;

    public static ScriptEnvironment? GlobalLuaEnv => Instance.m_luaEnv;

    /// <summary>When the environment was cleaned last, in game time.</summary>
    public double lastGCTime { get; private set; }

    /// <summary>Fetches the scripts and runs the main one.</summary>
    public void StartUp()
    {
        if (m_luaEnv == null)
        {
            m_luaEnv = new ScriptEnvironment();
            m_luaEnv.Failed += ReportOnce;
            ScriptApi.HandTo(m_luaEnv);
            VDebug.LuaLog("lua env init");
        }

        LoadLuaAssetBundle();
    }

    public void LoadLuaAssetBundle()
    {
        if (Versions.isDevelop && DevelopFeatureManager.Setting.LoadLuaByRaw)
            InitLua();
        else
            m_luaAbProvider.RequestAssetBundle(ScriptBundle, _ => InitLua());
    }

    public void InitLua()
    {
        // The game may have begun anew while the scripts were on their way.
        if (m_luaEnv == null)
            return;
        LuaLoader.LuaAssetBundleProvider = m_luaAbProvider;
        LuaLoader.AddLuaLoader(m_luaEnv);
        if (!m_luaEnv.Run($"require '{MainScript}'", "chunk"))
            return;
        m_luaMainFunc = m_luaEnv.Bind<ILuaMainFunc>(MainScript);
        LuaProxy.LuaServReceiver = m_luaEnv.Bind<ILuaServReceiver>("DServerConnection");
        LuaModuleHelper.Instance.StartUp();
    }

    /// <summary>Makes the table that stands for a view object in a script; none without scripts.</summary>
    public static LuaTable? LuaRequireScript(ViewObject viewObject, string path)
    {
        ArgumentNullException.ThrowIfNull(viewObject);
        if (GlobalLuaEnv is not { } environment)
            return null;
        var script = Instance.m_luaMainFunc?.LuaCreateInstance(environment.IdOf(viewObject), path);
        VDebug.LuaLog($"{path}: {script}");
        return script;
    }

    public void MvcNotificationHandler(INotification notification) =>
        m_luaMainFunc?.MvcNotificationHandler(notification.Name, notification.Body, notification.Type);

    public void CallLua(string msg, object? body) => m_luaMainFunc?.LuaCallHandler(msg, body);

    public static void LuaSendNotification(string _msgName, object? body, string? type) =>
        ApplicationFacade.Instance.SendNotification(_msgName, body, type);

    /// <summary>Tells scripts of these notifications from now on, and no longer of those named before.</summary>
    public static void RegisterLuaMediator(string[] msg)
    {
        ApplicationFacade.Instance.RemoveMediator(LuaMediator.NAME);
        ApplicationFacade.Instance.RegisterMediator(new LuaMediator(msg));
    }

    /// <summary>For scripts that see no way to go on: the game begins anew.</summary>
    public void LuaExceptionHandler(Exception ex) =>
        ServerProxy.ReportClientException(ex, ClientErrorType.FATAL_ERROR_RECEIVE_DATA_HANDLE, true, true);

    /// <summary>Forgets a downloaded bundle; 0 when that went well, else 1.</summary>
    public static int ClearAllCache(string assetname) => DownloadCache.ClearVersions(assetname) ? 0 : 1;

    public void ReleaseBoundDelegate() => m_luaMainFunc = null;

    public void Release()
    {
        m_luaAbProvider.Release();
        ReleaseBoundDelegate();
        if (m_luaEnv == null)
            return;
        m_luaEnv.TryCall(m_luaEnv.Globals[LastFunction], out _);
        OnLuaEnvDispose?.Invoke();
        m_luaEnv.End();
        m_luaEnv = null;
        reported.Clear();
    }

    protected override void Created() => World.Quitting += Quit;

    protected override void Frame()
    {
        if (m_luaEnv == null || Clock.GameTime - lastGCTime <= GCInterval)
            return;
        m_luaEnv.Tick();
        lastGCTime = Clock.GameTime;
    }

    protected override void Destroyed()
    {
        World.Quitting -= Quit;
        Release();
    }

    private void Quit() => m_luaMainFunc?.ApplicationQuit();

    /// <summary>
    /// A mistake in a script must not cost the player the game, so there is no restart, which would only run it again. One
    /// that happens in every frame is reported once.
    /// </summary>
    private void ReportOnce(Exception exception)
    {
        if (reported.Count == MostReports || !reported.Add(exception.Message))
            return;
        Log.Exception(exception, "A script");
        ServerProxy.ReportClientException(exception, ClientErrorType.FATAL_ERROR_RECEIVE_DATA_HANDLE, bNeedRestart: false, bAllMsg: true);
    }
}
