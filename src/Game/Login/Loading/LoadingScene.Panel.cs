namespace Game.Login.Loading;

// In development builds a panel asks first which server to play on, and as whom.
public partial class LoadingScene
{
    private const string LastMobileId = "LAST_MOBILEID";
    private const string ServerKey = "serverSelected";
    private const string ManualKey = "input_server_manual";
    private const string PinningKey = "disablePinning";
    private const string RedirectionKey = "ForbidServerURLRedirection";
    private const string UseAccountKey = "input_naid_enable";
    private const string AccountKey = "input_naid";
    private const string ManualServer = "Manual";
    private const string ManualPath = "/cardserver/public/";

    /// <summary>Where a developer's own server is looked for at first; a deployment sets it.</summary>
    public static string DefaultManualServer = "https://localhost";

    /// <summary>The panel; players never see it.</summary>
    public ViewObject go_center = null!;

    public TextField input = null!;
    public PopupList mobileIdCachePopList = null!;
    public PopupList popList = null!;
    public PopupList languageList = null!;
    public Label labelIP = null!;
    public TextField input_server_manual = null!;
    public CheckBox SSLCheckbox = null!;
    public CheckBox RedirectionCheckbox = null!;
    public CheckBox naid_enable = null!;
    public ViewObject naid_go = null!;
    public TextField naid_text = null!;
    public TextField access_toaken_text = null!;
    public Label labelTimestamp = null!;

    private readonly LS_MobileIdInputer mobileIds = new();

    public void OnServerSelectChange(string name)
    {
        input_server_manual.SetActive(name == ManualServer);
        if (name == ManualServer)
        {
            input_server_manual.Text = Preferences.GetString(ManualKey, DefaultManualServer);
            ApplicationVO.serverDict[ManualServer] = input_server_manual.Text + ManualPath;
        }

        Keep(ServerKey, name);
        ApplicationVO.serverSelected = name;
        ShowAddress();
    }

    public void OnServerManualInput()
    {
        Keep(ManualKey, input_server_manual.Text);
        ApplicationVO.serverDict[ApplicationVO.serverSelected] = input_server_manual.Text + ManualPath;
        ShowAddress();
    }

    public void OnDisableSslPinningSelected(bool isOff)
    {
        Keep(PinningKey, isOff);
        ApplicationVO.disablePinning = isOff;
    }

    public void OnForbidServerRedirectionSelected(bool isForbidden)
    {
        Keep(RedirectionKey, isForbidden);
        ApplicationVO.ForbidServerURLRedirection = isForbidden;
    }

    public void OnUseNAID(bool usesAccount)
    {
        naid_go.Active = usesAccount;
        Keep(UseAccountKey, usesAccount);
    }

    public void OnPopupMobileIdSelected(string id) => input.Text = id;

    public void OnShowFPS(bool show) => FPSDisplay.showFPSInDebug = show;

    public void OnClearCache() => DownloadCache.ClearAll();

    /// <summary>Forgets everything but what the panel itself and the push service need.</summary>
    public void onClear()
    {
        string server = Preferences.GetString(ServerKey, ApplicationVO.serverSelected);
        string manual = Preferences.GetString(ManualKey, DefaultManualServer);
        int usesAccount = Preferences.GetInt(UseAccountKey);
        string account = Preferences.GetString(AccountKey);
        ZPreferences.backUp(["push.appKey", "push.deviceId", "push.trackingId"]);
        Preferences.DeleteAll();
        ProtectedStore.Delete(PlayerSettingsProxy.ACCESS_TOKEN);
        ZPreferences.reStore();
        Preferences.SetString(ServerKey, server);
        Preferences.SetString(ManualKey, manual);
        Preferences.SetInt(UseAccountKey, usesAccount);
        Preferences.SetString(AccountKey, account);
        Preferences.Save();
    }

    public void OnQuit() => MainContainer.JNativeQuitGame();

    public void onEnter()
    {
        if (naid_enable.IsChecked)
        {
            // The token stays in memory: whoever has it can play as this player.
            ApplicationVO.input_naid = naid_text.Text.Trim();
            ApplicationVO.input_access_naid = access_toaken_text.Text.Trim();
            Keep(AccountKey, ApplicationVO.input_naid);
        }
        else if (input.Text.Trim() is not "" and string id)
        {
            ApplicationVO.mobileId = id;
            Keep(LastMobileId, id);
        }
        else
        {
            FPSDisplay.showFPSInDebug = false;
            return;
        }

        if (ApplicationVO.serverSelected == ManualServer)
            OnServerManualInput();
        Keep(PlayerSettingsProxy.APP_LANG, PlayerSettingsProxy.languageMapping.GetValueOrDefault(languageList.Selection.ToLowerInvariant(), "en"));
        mobileIds.SaveMobileId(input.Text);
        Enter();
    }

    private static void Keep(string key, string value)
    {
        Preferences.SetString(key, value);
        Preferences.Save();
    }

    private static void Keep(string key, bool value)
    {
        Preferences.SetInt(key, value ? 1 : 0);
        Preferences.Save();
    }

    private void PreparePanel()
    {
        go_center.Active = Versions.isDevelop;
        if (!Versions.isDevelop)
            return;
        input.Text = Preferences.GetString(LastMobileId);
        mobileIdCachePopList.Items = mobileIds.LoadMobileIds(Preferences.GetString(LS_MobileIdInputer.cacheKey)) ?? [];
        labelTimestamp.Text = Versions.packageTimestamp;

        input_server_manual.Submitted += _ => OnServerManualInput();
        popList.Items = [.. ApplicationVO.serverDict.Keys];
        string server = Preferences.GetString(ServerKey, ApplicationVO.serverSelected);
        popList.Selection = popList.Items.Contains(server) ? server : popList.Items[0];
        OnServerSelectChange(popList.Selection);

        naid_enable.SetSilently(Preferences.GetInt(UseAccountKey) == 1);
        naid_go.Active = naid_enable.IsChecked;
        naid_text.Text = Preferences.GetString(AccountKey);
        SSLCheckbox.SetSilently(ApplicationVO.disablePinning = Preferences.GetInt(PinningKey, 1) == 1);
        RedirectionCheckbox.SetSilently(ApplicationVO.ForbidServerURLRedirection = Preferences.GetInt(RedirectionKey, 1) == 1);
        languageList.Items = [.. PlayerSettingsProxy.languageMapping.Keys];
        languageList.Selection =
            languageList.Items.Find(name => PlayerSettingsProxy.languageMapping[name] == PlayerSettingsProxy.GetAppLanguage()) ?? "en";
    }

    private void ShowAddress() => labelIP.Text = ApplicationVO.serverDict.GetValueOrDefault(ApplicationVO.serverSelected, "");
}
