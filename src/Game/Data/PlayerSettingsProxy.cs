namespace Game.Data;

/// <summary>The player's settings and flags on this machine. Each is on the disk as soon as it is set.</summary>
[StartupModel(13)]
public sealed partial class PlayerSettingsProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerSettingsProxy";

    public const string MUSIC = "music";
    public const string SFX = "sfx";
    public const string IS_AGREE_PRIVACY = "is_agree_privacy";
    public const string SWITCH_APP_LANG = "switch_app_language";
    public const string APP_LANG = "app_language";
    public const string FTE_STATUS = "fteComplete";
    public const string READ_CASTLE_STORY = "castleStoryRead";
    public const string HAS_POPED_GOOGLE_LOGIN = "hasPopedGoogleLogin";
    public const string EXCHANGEHOP_TIMESTEMP = "exchangeshopTimestemp";
    public const string EXCHANGEHOP_UPDATE = "isExchangeshopUpdate";
    public const string GAID = "GAID";
    public const string PUSH_AP_RECOVERY = "push_ap_recovery";
    public const string PUSH_BP_RECOVERY = "push_bp_recovery";
    public const string PUSH_BT_RECOVERY = "push_bt_recovery";
    public const string PUSH_CE_START = "push_ce_start";
    public const string PUSH_CE_RUSH_END = "push_ce_rush_end";
    public const string PUSH_WB_START = "push_wb_start";
    public const string PUSH_BOSS_END = "push_boss_end";
    public const string PUSH_GVG_PREPARE = "push_gvg_prepare";
    public const string PUSH_GVG_START = "push_gvg_start";
    public const string PUSH_GVG_REWARD = "push_gvg_reward";
    public const string PUSH_ARENA_START = "push_arena_start";
    public const string PUSH_MONTHLY_CARD = "push_monthly_card";
    public const string USE_NEW_HOMEPAGE = "use_new_homepage";

    private const int FteComplete = 1;
    public const int NewHomePageAboveLevel = 30;

    private PlayerSettingsVO settings = new();

    public bool Music { get => settings.music; set => Keep(MUSIC, settings.music = value); }

    public bool Sfx { get => settings.sfx; set => Keep(SFX, settings.sfx = value); }

    public bool IsAgreePrivacy { get => settings.isAgreePrivacy; set => Keep(IS_AGREE_PRIVACY, settings.isAgreePrivacy = value); }

    /// <summary>The code of the language that the game is shown in.</summary>
    public string Lang { get => settings.lang; set => Keep(APP_LANG, settings.lang = value); }

    /// <summary>The language was changed, so that the next request for static data asks for the texts again.</summary>
    public bool switchAppLang { get => settings.switchAppLang; set => Keep(SWITCH_APP_LANG, settings.switchAppLang = value); }

    /// <summary>The device's advertising id.</summary>
    public string GAId
    {
        get => settings.gaid != "" ? settings.gaid : Preferences.GetString(GAID);
        set => Keep(GAID, settings.gaid = value);
    }

    /// <summary>1 once the tutorial is complete.</summary>
    public int FTEStatus { get => settings.FTEStatus; set => Keep(FTE_STATUS, settings.FTEStatus = value); }

    public bool CastleStoryRead { get => settings.isReadCastleStory; set => Keep(READ_CASTLE_STORY, settings.isReadCastleStory = value); }

    public bool HasPoppedPlayGamesLogin
    {
        get => settings.hasPopedPlayGamesLogin;
        set => Keep(HAS_POPED_GOOGLE_LOGIN, settings.hasPopedPlayGamesLogin = value);
    }

    /// <summary>The time stamp of the exchange shop's last list.</summary>
    public int ExchangeshopTimestamp
    {
        get => settings.exchangeshopTimestemp;
        set => Keep(EXCHANGEHOP_TIMESTEMP, settings.exchangeshopTimestemp = value);
    }

    public bool IsExchangeshopUpdate { get => settings.isExchangeshopUpdate; set => Keep(EXCHANGEHOP_UPDATE, settings.isExchangeshopUpdate = value); }

    // Which reminders the player wants.

    public bool PushAPRecovery { get => settings.pushAPRecovery; set => Keep(PUSH_AP_RECOVERY, settings.pushAPRecovery = value); }

    public bool PushBPRecovery { get => settings.pushBPRecovery; set => Keep(PUSH_BP_RECOVERY, settings.pushBPRecovery = value); }

    public bool PushBTRecovery { get => settings.pushBTRecovery; set => Keep(PUSH_BT_RECOVERY, settings.pushBTRecovery = value); }

    public bool PushCEStart { get => settings.pushCEStart; set => Keep(PUSH_CE_START, settings.pushCEStart = value); }

    public bool PushCERushEnd { get => settings.pushCERushEnd; set => Keep(PUSH_CE_RUSH_END, settings.pushCERushEnd = value); }

    public bool PushWBStart { get => settings.pushWBStart; set => Keep(PUSH_WB_START, settings.pushWBStart = value); }

    public bool PushBossEnd { get => settings.pushBossEnd; set => Keep(PUSH_BOSS_END, settings.pushBossEnd = value); }

    public bool PushGVGPrepare { get => settings.pushGVGPrepare; set => Keep(PUSH_GVG_PREPARE, settings.pushGVGPrepare = value); }

    public bool PushGVGStart { get => settings.pushGVGStart; set => Keep(PUSH_GVG_START, settings.pushGVGStart = value); }

    public bool PushGVGReward { get => settings.pushGVGReward; set => Keep(PUSH_GVG_REWARD, settings.pushGVGReward = value); }

    public bool PushArenaStart { get => settings.pushArenaStart; set => Keep(PUSH_ARENA_START, settings.pushArenaStart = value); }

    public bool PushMonthlyCard { get => settings.pushMonthlyCard; set => Keep(PUSH_MONTHLY_CARD, settings.pushMonthlyCard = value); }

    /// <summary>The player chose the newer home page and has the level for it.</summary>
    public bool UseNewHomePage
    {
        get => settings.useNewHomePage && PlayerInfoProxy.GetPlayerInfo() is { level: > NewHomePageAboveLevel };
        set => Keep(USE_NEW_HOMEPAGE, settings.useNewHomePage = value);
    }

    public override void OnRegister() => LoadPlayerSettings();

    public bool IsFteComplete() => settings.FTEStatus == FteComplete;

    public void LoadPlayerSettings() => settings = new PlayerSettingsVO
    {
        music = IsOn(MUSIC, defaultValue: true),
        sfx = IsOn(SFX, defaultValue: true),
        isAgreePrivacy = IsOn(IS_AGREE_PRIVACY),
        naid = Preferences.GetString(NAID),
        zenfold_id = Preferences.GetString(ZENFOLD_ID),
        access_token = LoadToken(),
        isBindZenfoldId = IsOn(BIND),
        email = Preferences.GetString(EMAIL),
        switchAppLang = IsOn(SWITCH_APP_LANG),
        lang = GetAppLanguage(),
        gaid = Preferences.GetString(GAID),
        FTEStatus = Preferences.GetInt(FTE_STATUS),
        isReadCastleStory = IsOn(READ_CASTLE_STORY),
        exchangeshopTimestemp = Preferences.GetInt(EXCHANGEHOP_TIMESTEMP),
        isExchangeshopUpdate = IsOn(EXCHANGEHOP_UPDATE),
        hasPopedPlayGamesLogin = IsOn(HAS_POPED_GOOGLE_LOGIN),
        mQuestMode = (QuestMode)Preferences.GetInt(QUEST_MODE, (int)QuestMode.EQM_Normal),
        pushAPRecovery = IsOn(PUSH_AP_RECOVERY, defaultValue: true),
        pushBPRecovery = IsOn(PUSH_BP_RECOVERY, defaultValue: true),
        pushBTRecovery = IsOn(PUSH_BT_RECOVERY, defaultValue: true),
        pushCEStart = IsOn(PUSH_CE_START, defaultValue: true),
        pushCERushEnd = IsOn(PUSH_CE_RUSH_END, defaultValue: true),
        pushWBStart = IsOn(PUSH_WB_START, defaultValue: true),
        pushBossEnd = IsOn(PUSH_BOSS_END, defaultValue: true),
        pushGVGPrepare = IsOn(PUSH_GVG_PREPARE),
        pushGVGStart = IsOn(PUSH_GVG_START, defaultValue: true),
        pushGVGReward = IsOn(PUSH_GVG_REWARD, defaultValue: true),
        pushArenaStart = IsOn(PUSH_ARENA_START, defaultValue: true),
        pushMonthlyCard = IsOn(PUSH_MONTHLY_CARD),
        useNewHomePage = IsOn(USE_NEW_HOMEPAGE),
    };

    /// <summary>Asks the player whether to fetch the static data and the texts anew.</summary>
    public void ClearGdsAndStrWrap() =>
        ConfirmationExtension.GetConfirmationVO("setting.reset.description").SetOkClickHandler(ClearGdsAndStr).ShowConfirmView();

    /// <summary>Restarts the game as if it had no static data and no texts.</summary>
    public void ClearGdsAndStr()
    {
        Preferences.Delete(GameDataCache.StaticDataVersionKey);
        Preferences.Delete(GameDataCache.TextsVersionKey);
        Preferences.Save();
        SendNotification(ApplicationFacade.RESTART_GAME);
    }

    private static PlayerSettingsProxy? Current => ProxyManager.GetProxy<PlayerSettingsProxy>();

    private static bool IsOn(string key, bool defaultValue = false) => Preferences.GetInt(key, defaultValue ? 1 : 0) == 1;

    private static void Keep(string key, bool value) => Keep(key, value ? 1 : 0);

    private static void Keep(string key, int value)
    {
        Preferences.SetInt(key, value);
        Preferences.Save();
    }

    private static void Keep(string key, string value)
    {
        Preferences.SetString(key, value);
        Preferences.Save();
    }
}
