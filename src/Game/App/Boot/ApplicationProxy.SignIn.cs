namespace Game.App.Boot;

// From the first request to the signed-in player.
public partial class ApplicationProxy
{
    private const string WorldKey = "worldID";

    /// <summary>The game server has said where content lies.</summary>
    public static event EventHandler? ReceivedCDN;

    /// <summary>Chooses the server and shows the texts of the last run until there are newer ones.</summary>
    public void initServer(string? server)
    {
        UseServer(server);
        ApplicationVO.world = Preferences.GetString(WorldKey);
        ShowKnownTexts();
    }

    /// <summary>Addresses come with escaped slashes.</summary>
    public static string? getURL(string? address) => address?.Replace("\\/", "/");

    /// <summary>Asks where the servers are. Without an answer the known ones will do.</summary>
    public void getURL() => Ask<URLVO>(
        "GameService.getUrl",
        Introduction(),
        reply =>
        {
            TakeAddresses(reply);
            getServerTime(inBackground: false);
        },
        refused: ServerErrorCode.UnlessSessionEnds(_ => getServerTime(inBackground: false)));

    public void getServerTime(bool inBackground = true) => Ask<TimeVO>(
        "GameService.getTime",
        Introduction(),
        reply =>
        {
            TakeTime(reply);
            SendNotification(ApplicationFacade.SERVER_TIME_LOADED, true);
        },
        refused: ServerErrorCode.UnlessSessionEnds(_ => SendNotification(ApplicationFacade.SERVER_TIME_LOADED, false)),
        inBackground: inBackground);

    public void signIn()
    {
        var settings = ProxyManager.GetProxy<PlayerSettingsProxy>();
        var device = ZPlatform.getDeviceInfo();
        device.gameVersion = ApplicationVO.gameVersion;
        string advertisingId = ZSysMgr.GetGAID();
        if (settings != null)
            settings.GAId = advertisingId;
        var parameters = new Dictionary<string, string?>
        {
            ["gameVersion"] = ApplicationVO.gameVersion,
            ["lang"] = PlayerSettingsProxy.GetSystemLanguage(),
            ["googleplayAdvertisingId"] = advertisingId,
            ["mobileInfo"] = device.ToString(),
        };
        AddIdentity(parameters, settings);
        Ask<UserVO>("UserService.signin", parameters, TakeReply, refused: ServerErrorCode.UnlessSessionEnds(StartAnew));

        void TakeReply(UserVO reply)
        {
            if (reply.success)
                TakePlayer(reply, settings);
            SendNotification(ApplicationFacade.SIGNIN_RESPONSE, reply);
        }
    }

    /// <summary>The boot is over: the tutorial or the home screen follows.</summary>
    public void preLoadEnd() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIGN_IN_OK, signUserVO);

    private static Dictionary<string, string?> Introduction() =>
        new() { ["gameVersion"] = ApplicationVO.gameVersion, ["mobileId"] = ApplicationVO.mobileId };

    /// <summary>A developer's choice takes precedence over the stored account, and without either the device tells who plays.</summary>
    private static void AddIdentity(Dictionary<string, string?> parameters, PlayerSettingsProxy? settings)
    {
        if (Versions.isDevelop && Preferences.GetInt("input_naid_enable") == 1)
        {
            parameters["naid"] = ApplicationVO.input_naid;
            parameters["access_token"] = ApplicationVO.input_access_naid;
            return;
        }

        parameters["mobileId"] = ApplicationVO.mobileId;
        if (settings?.useNaidLogin() != true)
            return;
        parameters["naid"] = settings.Naid;
        parameters["access_token"] = settings.AccessToken;
    }

    private void TakeAddresses(URLVO reply)
    {
        string? server = getURL(reply.serverUrl);
        if (!string.IsNullOrEmpty(server) && !ApplicationVO.ForbidServerURLRedirection)
            Redirect(server);
        // The system's browser opens it, and the player installs what lies there.
        ApplicationVO.appUrl = getURL(reply.appUrl) is { } page && IsSafe(page) ? page : null;
        ApplicationVO.cdnUrl = getURL(reply.cdnUrl);
        SendNotification(ApplicationFacade.LOADING_PERCENT, GameConstant.LOAD_PERCENT_GETURL);
        AssetBundlePathHelper.Init();
        LuaManager.Instance.StartUp();
        AssetsLoaderHelper.Instance.StartUp();
        AssetBundleManager.Init();
        ReceivedCDN?.Invoke(this, EventArgs.Empty);
    }

    /// <summary>The player's token follows to the new address, so it must be a safe one.</summary>
    private static void Redirect(string server)
    {
        if (IsSafe(server) || Versions.isDevelop)
            UseServer(server);
        else
            Log.Warning("The game stays with its server: the one that it was sent to has no safe address");
    }

    private static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps;

    private static void UseServer(string? server) =>
        ApplicationVO.rootServer = ApplicationVO.apiServer = DServerBinaryConnection.instance.apiServer = server;

    private static void TakeTime(TimeVO reply)
    {
        SetTime(reply.time);
        ZFEncrypt.setSeed(DServerBinaryConnection.ENCRYPT_CHANEL, reply.seed);
        if (getURL(reply.cdnUrl) is not { Length: > 0 } content)
            return;
        ApplicationVO.cdnUrl = content;
        AssetBundlePathHelper.Init();
    }

    private void TakePlayer(UserVO reply, PlayerSettingsProxy? settings)
    {
        string world = Utils.IntToString(reply.world);
        // Another realm may have other texts.
        if (ApplicationVO.world != world)
            preLocalDic = null;
        ApplicationVO.uid = Utils.IntToString(reply.uid);
        ApplicationVO.world = world;
        Preferences.SetString(WorldKey, world);
        Preferences.Save();
        ApplicationVO.loginToken = reply.loginToken;
        ApplicationVO.naid = reply.naid ?? "";
        ApplicationVO.FeatureToggle = Features(reply.feature_toggle) ?? ApplicationVO.FeatureToggle;
        ApplicationVO.chatInfo = reply.chat;
        PLUV.InitGCM();
        if (reply.chat != null)
            LevelFilterHelper.Instance.SetResetTime(reply.chat.countDown);
        if (settings != null)
        {
            settings.Email = reply.email ?? "";
            // Whoever chose to play as a guest may have an account on this device all the same.
            settings.isBindZenfoldId = settings.Email != "";
            settings.Naid = reply.naid ?? "";
            settings.AccessToken = reply.access_token ?? "";
        }

        signUserVO = reply;
        if (reply.userStatus == 0)
            Attribution.SendInstallEvent("signup", ApplicationVO.uid, "");
        DataStr.bUpdateKeyList = true;
        SettingSignUpMediator.loginPopUp = reply.popUpSignupZenfold;
        SettingSignUpMediator.remindLevel = reply.signupZenfoldRemindLevel;
        IBootModel.TellAll(model => model.SignedIn(reply));
    }

    void IBootModel.GameWillRestart()
    {
        ApplicationVO.chatInfo = null;
        // The next sign-in brings another. Whoever still came with this one would look like a second device.
        ApplicationVO.loginToken = null;
        DataStr.bUpdateKeyList = false;
        GameTrackCommand.optionalUpgraded = false;
    }

    /// <summary>Ids that aren't numbers belong to no feature of this version.</summary>
    private static Dictionary<int, int>? Features(Dictionary<string, int>? switches)
    {
        if (switches == null)
            return null;
        var features = new Dictionary<int, int>();
        foreach ((string id, int state) in switches)
        {
            if (Utils.NumberOf(id) is { } feature)
                features[feature] = state;
        }

        return features;
    }
}
