using System.Globalization;

namespace Game.Platform.Push;

/// <summary>
/// Registers the device for messages and tells the push server when the player is active and which message brought them.
/// It is idle until somebody gives it an address and enables it.
/// </summary>
public sealed class ZPush : ZBaseMgr
{
    public const string JavaClass = "com.zenfold.lab.gcm.ZGCMMgr";
    public const string Receiver = "ZLAB_PUSH_RPC";

    /// <summary>The least seconds between two reports of activity.</summary>
    public const float ACTIVE_TIME = 120;

    private const string TokenKey = "regId";
    private const string callPrefix = "android";
    private const string ProtocolVersion = "2";
    private const int Registered = 1;
    private const int RegistrationFailed = 2;
    private const int PushArrived = 3;

    private static ZPush? instance;

    private readonly List<string> tidList = [];
    private readonly JsonRPC jsonRPC = new();
    private string? token = ProtectedStore.Get(TokenKey);
    private string _RELEASE_ENDPOINT = LabConfig.ZGlobal.PushServer;
    private string _DEBUG_ENDPOINT = LabConfig.ZGlobal.PushServer;
    private bool debugMode;
    private bool _enabled;
    private float _nextActiveTime;

    private ZPush() : base(JavaClass, Receiver) => behaviourCreated();

    public string androidSenderID { get; set; } = LabConfig.ZGlobal.GCM_SENDER_ID;

    /// <summary>A token has arrived in this run.</summary>
    public bool tokenSent { get; private set; }

    /// <summary>Chooses between the two addresses.</summary>
    public bool debugOn
    {
        get => debugMode;
        set
        {
            debugMode = value;
            setEndPoint(value ? _DEBUG_ENDPOINT : _RELEASE_ENDPOINT);
        }
    }

    public string DebugEndPoint
    {
        get => _DEBUG_ENDPOINT;
        set => (_DEBUG_ENDPOINT, debugOn) = (value, debugMode);
    }

    public string ReleaseEndPoint
    {
        get => _RELEASE_ENDPOINT;
        set => (_RELEASE_ENDPOINT, debugOn) = (value, debugMode);
    }

    public bool enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (!value)
                return;
            initGCMInJava();
            ReportArrival();
        }
    }

    public static ZPush getInstance() => instance ??= new ZPush();

    public static string? getTrackId(Dictionary<string, object?>? push) => push?.GetValueOrDefault("tid")?.ToString();

    /// <summary>The token travels there, so only a secure address is taken.</summary>
    public void setEndPoint(string url)
    {
        bool isSafe = Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps;
        jsonRPC.EndPoint = isSafe ? url : null;
        if (!isSafe)
            Log.Warning("The push server has no safe address; nothing is sent to it");
    }

    public void initGCMInJava() => CallNative("initInTesel", jsonRPC.EndPoint, androidSenderID);

    public bool mobilePing(string trackId) => jsonRPCCall(callPrefix + "Ping", trackId);

    public bool mobilePingTest() => jsonRPCCall(callPrefix + "PingTest", "");

    public bool mobilePaymentPing() => mobilePing("PAY");

    public void mobileActivePing(string reason)
    {
        Log.Info("The player is active: " + reason);
        if (Clock.RealTime >= _nextActiveTime && mobilePing(""))
            _nextActiveTime = Clock.RealTime + ACTIVE_TIME;
    }

    /// <summary>Whether the call is done with: sent, or not wanted.</summary>
    public bool jsonRPCCall(string method, string trackId) => !_enabled || jsonSend(method, createParams(trackId));

    /// <summary>Reports the messages that the player has opened, and says whether there were any.</summary>
    /// <param name="isUpdate">Only those that came while the game ran, not the one that started it.</param>
    public bool handleNotification(bool isUpdate)
    {
        if (!_enabled)
            return true;
        if (!isUpdate && CallNative<string>("getIntents") is { } opening)
            tidList.Add(opening);
        if (tidList.Count == 0)
            return false;

        foreach (string trackId in tidList)
        {
            if (trackId == "")
                mobileActivePing("a message without an id");
            else
                mobilePing(trackId);
        }

        tidList.Clear();
        return true;
    }

    public void doUpdate()
    {
        if (jsonRPC.EndPoint != null)
            handleNotification(isUpdate: true);
    }

    public void doApplicationPause(bool paused)
    {
        if (!paused)
            ReportArrival();
    }

    /// <param name="received">Null when the registration failed.</param>
    public void remoteTokenRegisted(string? received)
    {
        if (received == null)
        {
            ProtectedStore.Delete(TokenKey);
            return;
        }

        tokenSent = true;
        if (received == token)
            return;
        token = received;
        ProtectedStore.Set(TokenKey, received);
        mobileActivePing("a new registration");
    }

    public override void nativeCallBack(int type, string content)
    {
        if (type is Registered or RegistrationFailed)
            remoteTokenRegisted(type == Registered ? content : null);
        else if (type == PushArrived)
            tidList.Add(content);
    }

    public override void createBehaviour(string name) => _behaviour = createInstance<PushBehaviour>(name);

    public override void behaviourCreated() => jsonRPC.container = _behaviour as PushBehaviour;

    private void ReportArrival()
    {
        if (!handleNotification(isUpdate: false))
            mobileActivePing("the game is in front");
    }

    /// <summary>"English" or "ChineseSimplified", whatever the country.</summary>
    private static string NameOf(CultureInfo culture)
    {
        var language = culture.IsNeutralCulture ? culture : culture.Parent;
        return language.Name == "" ? "Unknown" : language.EnglishName.Replace(" (", "").Replace(")", "");
    }

    private List<string> createParams(string trackId) =>
    [
        token ?? "",
        ProtocolVersion,
        Utils.IntToString((int)Clock.Now.Offset.TotalHours),
        NameOf(CultureInfo.CurrentUICulture),
        trackId,
    ];

    private bool jsonSend(string method, List<string> parameters)
    {
        if (string.IsNullOrEmpty(token) || jsonRPC.EndPoint == null)
        {
            Log.Info("No ping without " + (jsonRPC.EndPoint == null ? "an address" : "a registration"));
            return false;
        }

        jsonRPC.jsonSend(method, parameters);
        return true;
    }
}
