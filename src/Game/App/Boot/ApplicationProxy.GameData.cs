namespace Game.App.Boot;

// Static data and texts. They travel only when the versions in the cache are out of date.
public partial class ApplicationProxy
{
    public const string DEF_STR_VER = "0.0.0";
    public const string DEF_GDS_VER = "0.0.0";

    /// <summary>A server that leaves out what the client lacks is asked again, but not forever.</summary>
    private const int LongestPatience = 3;

    private string _strVer = DEF_STR_VER;
    private string _gdsVer = DEF_GDS_VER;
    private int askedForGameData;

    /// <summary>The texts of the last run.</summary>
    private Dictionary<string, object?>? preLocalDic;

    /// <summary>The version of the texts that the client holds.</summary>
    public string strVer { get => _strVer; private set => ApplicationVO.stringVersion = _strVer = value; }

    /// <summary>The version of the static data that the client holds.</summary>
    public string gdsVer { get => _gdsVer; private set => ApplicationVO.gdsVersion = _gdsVer = value; }

    public void getGDSAndString()
    {
        askedForGameData++;
        gdsVer = GameDataCache.HasStaticData ? Preferences.GetString(GameDataCache.StaticDataVersionKey, DEF_GDS_VER) : DEF_GDS_VER;
        strVer = GameDataCache.HasTexts ? Preferences.GetString(GameDataCache.TextsVersionKey, DEF_STR_VER) : DEF_STR_VER;
        var parameters = new Dictionary<string, string?>
        {
            ["gameVersion"] = ApplicationVO.gameVersion,
            ["stringVersion"] = strVer,
            ["gdsVersion"] = gdsVer,
        };
        if (ProxyManager.GetProxy<PlayerSettingsProxy>()?.switchAppLang == true)
            parameters["forceString"] = "1";
        Ask<UpgradeVO>("GameService.upgrade", parameters, TakeGameData, refused: ServerErrorCode.UnlessSessionEnds(_ => FailToLoad()));
    }

    private void ShowKnownTexts()
    {
        preLocalDic = GameDataCache.ReadTexts();
        if (preLocalDic != null)
            DataStr.initData(preLocalDic);
    }

    private void TakeGameData(UpgradeVO reply)
    {
        gdsVer = reply.gds?.version ?? gdsVer;
        strVer = reply.str?.version ?? strVer;
        var data = TakeStaticData(reply.gds?.context);
        var texts = TakeTexts(reply.str?.context);
        if (data != null && texts != null)
        {
            Install(data, texts);
            GoOnAfterGameData();
        }
        else if (askedForGameData < LongestPatience)
        {
            // What couldn't be read is deleted by now, so the server is asked for the whole of it.
            getGDSAndString();
        }
        else
        {
            FailToLoad();
        }
    }

    private void FailToLoad() => SendNotification(ApplicationFacade.RESTART_GAME, "LOAD GDS ERROR");

    // A version is only stored with what it belongs to: a full disk may still hold the old files, which would pass for new.
    private GDSVO? TakeStaticData(GDSVO? sent)
    {
        if (sent == null)
            return GameDataCache.ReadStaticData();
        if (!string.IsNullOrEmpty(GDSProxy.lastGdsString) && GameDataCache.WriteStaticData(GDSProxy.lastGdsString))
            Preferences.SetString(GameDataCache.StaticDataVersionKey, gdsVer);
        GDSProxy.lastGdsString = "";
        return sent;
    }

    private Dictionary<string, object?>? TakeTexts(Dictionary<string, object?>? sent)
    {
        if (sent == null)
            return preLocalDic ?? GameDataCache.ReadTexts();
        if (GameDataCache.WriteTexts(sent))
        {
            Preferences.SetString(GameDataCache.TextsVersionKey, strVer);
            if (ProxyManager.GetProxy<PlayerSettingsProxy>() is { } settings)
                settings.switchAppLang = false;
        }

        return sent;
    }

    private void Install(GDSVO data, Dictionary<string, object?> texts)
    {
        GDSProxy.Instance.gdsVO = data;
        OTASoundsManager.UpdateSoundNameMap(data.SoundNames);
        DataStr.initData(texts);
        IBootModel.TellAll(model => model.GameDataInstalled(data));
        Preferences.Save();
    }
}
