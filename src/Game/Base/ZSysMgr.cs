namespace Game.Base;

/// <summary>What the device reports by itself: its advertising id and the locking of its screen.</summary>
public sealed class ZSysMgr : ZBaseMgr
{
    public const string JAVA_CLASS_NAME = "lab.manager.ZSysMgr";
    public const string BEHAVIOUR_NAME = "LAB_SYS_MGR";
    public const string AC_OnScreenLock = "ac_onscreenlock";
    public const string AC_OnGetGAID = "ac_ongetgaid";

    private const int ScreenLock = 1;
    private const int AdvertisingId = 2;

    private static ZSysMgr? _instance;

    private string gaid = "";

    private ZSysMgr() : base(JAVA_CLASS_NAME, BEHAVIOUR_NAME)
    {
    }

    public static ZSysMgr getInstance() => _instance ??= new ZSysMgr();

    /// <summary>Asks for the advertising id; the answer comes later.</summary>
    public static void CallNativeGAID() => getInstance().CallNative("getGAId");

    /// <summary>The advertising id last reported, empty until then.</summary>
    public static string GetGAID() => getInstance().gaid;

    public override void nativeCallBack(int type, string content)
    {
        ZDebug.Log("native message {0}", type);
        if (type == AdvertisingId)
            gaid = content;
        else if (type == ScreenLock)
            SendActionToHandler(AC_OnScreenLock, bool.Parse(content));
    }
}
