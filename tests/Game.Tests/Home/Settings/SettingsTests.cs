using System.Numerics;
using LocalServer.Players;

namespace Game.Tests.Home.Settings;

public sealed class SettingsTests : ClientTest
{
    private static readonly string[] OffAtFirst = ["gvgPrepare", "monthlyCard", "newHomePage"];

    [Fact]
    public void SwitchesLastARestart()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Assert.Equal(OffAtFirst, SwitchedOff());
        Game.Tap("music/sides/checkboxOff");
        Game.Tap("apRecovery/sides/checkboxOff");
        Game.Tap("sfx/sides/checkboxOn");
        Game.Drag("music", new Vector2(0, 500));
        Game.Step(1);
        Game.Tap("gvgPrepare/sides/checkboxOn");
        Assert.False(SoundHelper.isMusicOn);

        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Assert.Equal(["apRecovery", "monthlyCard", "music", "newHomePage"], SwitchedOff());
        Game.Tap("music/sides/checkboxOn");
        Assert.True(SoundHelper.isMusicOn);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoLooksElsewhereIsReminded(bool isMinimised)
    {
        GoHome();
        HomeData!.sec2CeStart = 500 + (int)(Clock.RealTime - HomeData.fixTime);
        if (isMinimised)
            World.Pause(true);
        else
            World.TurnAway();

        Game.Time.PassTo(Game.Time.UtcNow.AddSeconds(490));
        Reminders.ShowDue();
        Assert.DoesNotContain(Game.ShownReminders, IsOfCity);
        Game.Time.PassTo(Game.Time.UtcNow.AddSeconds(20));
        Reminders.ShowDue();
        Reminders.ShowDue();
        Assert.Single(Game.ShownReminders, IsOfCity);

        static bool IsOfCity(string text) => text.StartsWith("The city is busy", StringComparison.Ordinal);
    }

    [Fact]
    public void WhereNothingCanBeShownNoReminderIsOffered()
    {
        Reminders.Shower = null;
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Drag("music", new Vector2(0, 500));
        Game.Step(1);
        Assert.DoesNotContain("Stamina is full", Game.Texts);
        Assert.Contains("Terms of service", Game.Texts);
    }

    [Fact]
    public void AFormIsFilledInAndSentByKeysAlone()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Tap("inputZenfoldId");

        Game.Type("aranel@valmoor.example");
        TextInput.Key(EditKey.Tab);
        Game.Type("a long secret");
        Assert.Equal("aranel@valmoor.example", Game.Get<TextField>("inputZenfoldId").Text);
        TextInput.Key(EditKey.Tab, shift: true);
        Assert.True(Game.Get<TextField>("inputZenfoldId").IsSelected);

        // The second comes while the first is under way.
        TextInput.Key(EditKey.Enter);
        TextInput.Key(EditKey.Enter);
        Game.Step(0.5f);
        Assert.Single(Sent("UserService.loginZenfold"));
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_SETTING)]
    [InlineData(ApplicationFacade.MODULE_HELP)]
    public void AStillScreenIsNotDrawn(string module)
    {
        GoHome(StartingState.Rich);
        Open(module);
        Game.Step(2f);
        Game.CountDrawings(20);

        Assert.Equal(0, Game.CountDrawings(70));
    }

    [Theory]
    [InlineData(30, false)]
    [InlineData(31, true)]
    public void TheNewHomePageIsForExperiencedPlayers(int level, bool isKept)
    {
        Server.Trouble.Change("UserService.signin", reply => reply["playerInfo"]!["level"] = level);
        GoHome();
        PlayerInfoProxy.GetPlayerInfo()!.level = level;
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Get<CheckBox>("newHomePage/sides/checkboxOn").IsChecked = true;
        Game.Step();
        Assert.Equal(!isKept, Game.Texts.Contains("The panorama at home opens above level 30."));
        Assert.Equal(isKept ? 1 : 0, Preferences.GetInt(PlayerSettingsProxy.USE_NEW_HOMEPAGE));
        Assert.Equal(!isKept, SwitchedOff().Contains("newHomePage"));
    }

    [Fact]
    public void AnotherLanguageIsSpokenEverywhereAfterTheRestart()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING_LANG);
        Game.Tap("Deutsch");
        Game.Key(Key.Escape);
        Open(ApplicationFacade.MODULE_SETTING_LANG);
        Game.Tap("Speak it");
        Assert.Equal("en", Preferences.GetString(PlayerSettingsProxy.APP_LANG));

        Open(ApplicationFacade.MODULE_SETTING_LANG);
        Game.Tap("Deutsch");
        Game.Tap("Speak it");
        Game.WaitFor("Das Spiel startet neu");
        Game.Tap("OK");
        WaitForHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Assert.Contains("Einstellungen", Game.Texts);
        Assert.Contains("Dein Konto", Game.Texts);

        Restart();
        WaitForHome();
        Assert.Equal([null, "1", null], Sent("GameService.upgrade").Select(form => form["forceString"]));
    }

    [Fact]
    public void ForALanguageThatTheGameLacksTheOneThatItSpeaksIsMarked()
    {
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, "fr");
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING_LANG);
        Assert.Equal(["en"], World.Root.GetAll<LangOption>().Where(option => option.IsChecked).Select(option => option.langId));

        Game.Tap("Speak it");
        Game.Step(1);
        Assert.Equal(
            ("fr", ApplicationFacade.MODULE_HOME), (Preferences.GetString(PlayerSettingsProxy.APP_LANG), Model<ModuleStackProxy>()!.PeekModule()));
    }

    [Fact]
    public void EveryLanguageOnOfferHasAllBuiltInTexts()
    {
        var texts = Json.Read<DataLocalStrVO>(Resources.Text("Lang/localStrings")!)!.root!;
        foreach (string language in AppLangVO.Load()!.lang!.Keys)
            Assert.Equal(texts["en"].Keys.Order(), texts[language].Keys.Order());
    }

    [Fact]
    public void AfterTheOfferOfAnAccountTheSettingsOpenAgain()
    {
        GoHome();
        Game.WaitFor(() => Game.CanTouch(Game.Find("Settings")!));
        Game.Tap("Settings");
        Game.Tap("New account");
        Game.WaitFor("Not now");
        Game.Tap("Not now");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME);

        Game.Tap("Settings");
        Assert.Equal(ApplicationFacade.MODULE_SETTING, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void TheBackKeyClosesOnlyTheWindowInFront()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Tap("New account");
        Game.WaitFor("Not now");
        Game.Key(Key.Escape);
        Game.Step(1);
        var settings = Game.Get<SettingView>("SettingView");
        Assert.True(settings.Object.Shown);
        Assert.DoesNotContain("Not now", Game.Texts);

        settings.relogin();
        Game.Key(Key.Escape);
        Assert.Equal((true, false), (settings.Object.Shown, settings.reloginWindow.Object.Shown));
    }

    private IEnumerable<string> SwitchedOff() =>
        Game.Find("SettingView")!.GetAll<SettingCheckbox>().Where(setting => !setting.check).Select(setting => setting.Object.Name)
            .Order(StringComparer.Ordinal);
}
