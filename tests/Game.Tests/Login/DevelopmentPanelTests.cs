namespace Game.Tests.Login;

public sealed class DevelopmentPanelTests : ClientTest
{
    public DevelopmentPanelTests()
    {
        Versions.auto_with_serverlist = "true";
        Begin();
        Game.Step(0.5f);
    }

    [Fact]
    public void ADeveloperChoosesServerAndDeviceAndEnters()
    {
        Game.Tap("Enter");
        Game.Step(1);
        Assert.False(ApplicationFacade.Instance.InMainScene);

        Game.Tap("input");
        Game.Type("tester-1");
        Game.Tap("Enter");
        WaitForHome();
        Assert.Equal("tester-1", Sent("UserService.signin")[0]["mobileId"]);
    }

    [Fact]
    public void ForgettingAllKeepsThePanelsChoicesButNoToken()
    {
        var panel = LoadingScene._instance!;
        Game.Tap("Use an account");
        (panel.naid_text.Text, panel.access_toaken_text.Text) = ("account", "secret");
        panel.onEnter();
        Preferences.SetString("serverSelected", "Delta");
        ProtectedStore.Set(PlayerSettingsProxy.ACCESS_TOKEN, "key");

        panel.onClear();

        Assert.Equal(
            ("account", "Delta", 1),
            (Preferences.GetString("input_naid"), Preferences.GetString("serverSelected"), Preferences.GetInt("input_naid_enable")));
        Assert.False(Preferences.Has(PlayerSettingsProxy.IS_AGREE_PRIVACY));
        Assert.Null(ProtectedStore.Get(PlayerSettingsProxy.ACCESS_TOKEN));
        Assert.DoesNotContain(
            Directory.GetFiles(DataFolder.Path, "*", SearchOption.AllDirectories), file => File.ReadAllText(file).Contains("secret"));
    }
}
