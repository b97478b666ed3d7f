using System.Globalization;

namespace Game.Tests.Data;

public sealed class PlayerSettingsTests : DataTest
{
    [Fact]
    public void AFirstStartHasSoundAndMostReminders()
    {
        var settings = Start();

        Assert.True(settings.Music && settings.Sfx && settings.PushAPRecovery && settings.PushArenaStart);
        Assert.False(settings.PushGVGPrepare || settings.PushMonthlyCard || settings.IsAgreePrivacy || settings.useNaidLogin());
        Assert.Equal(QuestMode.EQM_Normal, PlayerSettingsProxy.crtQuestMode);
    }

    [Fact]
    public void SettingsLastAndTheTokenStaysSecret()
    {
        var settings = Start();
        settings.Music = false;
        settings.PushGVGPrepare = true;
        settings.Lang = "de";
        settings.Naid = "n1";
        settings.AccessToken = "very-secret";
        settings.CastleStoryRead = true;
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        PlayerSettingsProxy.IsGuildModuleEntered = true;

        Restart();
        settings = Start();

        Assert.False(settings.Music);
        Assert.True(settings.PushGVGPrepare && settings.CastleStoryRead && PlayerSettingsProxy.IsGuildModuleEntered
            && PlayerSettingsProxy.IsNightmareQuest);
        Assert.Equal(("de", "n1", "very-secret"), (settings.Lang, settings.Naid, settings.AccessToken));
        Assert.True(settings.useNaidLogin());
        Assert.DoesNotContain(
            Directory.GetFiles(DataFolder.Path, "*", SearchOption.AllDirectories), file => File.ReadAllText(file).Contains("very-secret"));

        settings.clearNaids();
        Restart();
        Assert.Equal("", Start().AccessToken);
    }

    [Fact]
    public void ATokenInTheClearMovesIntoTheProtectedStore()
    {
        Preferences.SetString(PlayerSettingsProxy.ACCESS_TOKEN, "old-token");

        Assert.Equal("old-token", Start().AccessToken);

        Assert.False(Preferences.Has(PlayerSettingsProxy.ACCESS_TOKEN));
        Restart();
        Assert.Equal("old-token", Start().AccessToken);
    }

    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("zh-TW", "zt")]
    [InlineData("zh-CN", "zs")]
    [InlineData("pt-BR", "pt")]
    [InlineData("nl-NL", "en")]
    [InlineData("", "en")]
    public void TheFirstStartTakesTheDevicesLanguage(string device, string expected)
    {
        var before = CultureInfo.CurrentUICulture;
        try
        {
            Preferences.Delete(PlayerSettingsProxy.APP_LANG);
            CultureInfo.CurrentUICulture = new CultureInfo(device);
            Assert.Equal(expected, PlayerSettingsProxy.GetAppLanguage());

            CultureInfo.CurrentUICulture = new CultureInfo("ru");
            Assert.Equal(expected, PlayerSettingsProxy.GetAppLanguage());
        }
        finally
        {
            CultureInfo.CurrentUICulture = before;
        }
    }

    [Fact]
    public void FlagsKeepTheirOwnRules()
    {
        Preferences.SetInt(PlayerSettingsProxy.MUSIC, 2);
        Preferences.SetInt(PlayerSettingsProxy.IS_GUILD_MODULE_ENTERED, 2);
        var settings = Start();
        Assert.False(settings.Music);
        Assert.True(PlayerSettingsProxy.IsGuildModuleEntered);

        PlayerSettingsProxy.QuestModeSelectState = 2;
        PlayerSettingsProxy.QuestModeSelectState = 1;
        Assert.Equal(2, PlayerSettingsProxy.QuestModeSelectState);

        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        ApplicationVO.FeatureToggle = new() { [ApplicationVO.FEATURE_QUEST_MODE_NIGHTMARE] = 1 };
        Assert.False(PlayerSettingsProxy.IsNightmareQuest);

        settings.beginnerOfferTodayCount = 3;
        Assert.Equal(3, settings.beginnerOfferTodayCount);
        Preferences.SetString(PlayerSettingsProxy.BEGINNER_OFFER_INFO, $"{Clock.Now.AddDays(-1).DayOfYear}|3");
        Assert.Equal(0, settings.beginnerOfferTodayCount);

        settings.UseNewHomePage = true;
        var player = new PlayerInfoProxy { data = new PlayerInfo { level = 30 } };
        ApplicationFacade.Instance.RegisterProxy(player);
        Assert.False(settings.UseNewHomePage);
        player.data = new PlayerInfo { level = 31 };
        Assert.True(settings.UseNewHomePage);
    }

    [Theory]
    [InlineData("", "7", null, "7")]
    [InlineData("3|5", "7", new[] { 5, 7 }, "5|7")]
    [InlineData("3|5", "5", null, "3|5")]
    public void ReadMessagesAreForgottenWithTheMessage(string before, string id, int[]? listed, string after)
    {
        Preferences.SetString(PlayerSettingsProxy.SYSTEM_MSG_READ, before);
        var settings = Start();

        settings.SystemMsgAddRead(
            id, listed == null ? null : new SystemMessageListVO { msg = [.. listed.Select(message => new SystemMessageVO { id = message })] });

        Assert.Equal(after, Preferences.GetString(PlayerSettingsProxy.SYSTEM_MSG_READ));
        Assert.True(settings.SystemMsgReadStatus(id));
        Assert.False(settings.SystemMsgReadStatus("77"));
    }

    [Fact]
    public void AResetForgetsTheVersionsAndRestarts()
    {
        Preferences.SetString(GameDataCache.StaticDataVersionKey, "1.2.3");
        var settings = Start();
        ConfirmationVO? question = null;
        bool restarted = false;
        ZFMVC_View.Instance.RegisterObserver(ApplicationFacade.SHOW_CONFIRMATION, n => question = (ConfirmationVO)n.Body!, this);
        ZFMVC_View.Instance.RegisterObserver(ApplicationFacade.RESTART_GAME, _ => restarted = true, this);

        settings.ClearGdsAndStrWrap();
        Assert.False(restarted);

        question!.OkClickHandler!();
        Assert.True(restarted);
        Assert.False(Preferences.Has(GameDataCache.StaticDataVersionKey));
    }

    [Theory]
    [InlineData("9.5.47", "false", "9.5.47", false)]
    [InlineData("{version}", "{list}", "9.9.1", true)]
    [InlineData("9.5.47", "False", "9.5.47", true)]
    public void ABuildKnowsWhatItWasStampedWith(string version, string serverList, string expected, bool isDevelop)
    {
        var before = (Versions.auto_game_version, Versions.auto_with_serverlist);
        (Versions.auto_game_version, Versions.auto_with_serverlist) = (version, serverList);

        Assert.Equal((expected, isDevelop), (Versions.game_version, Versions.isDevelop));

        (Versions.auto_game_version, Versions.auto_with_serverlist) = before;
    }

    private static PlayerSettingsProxy Start()
    {
        var settings = new PlayerSettingsProxy();
        ApplicationFacade.Instance.RegisterProxy(settings);
        return settings;
    }
}
