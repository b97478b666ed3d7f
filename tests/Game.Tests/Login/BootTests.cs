using Host;

namespace Game.Tests.Login;

/// <summary>From the first frame to the point where the home screen is asked for.</summary>
public sealed class BootTests : ClientTest
{
    [Fact]
    public void ANewPlayerAcceptsTheTermsOnceAndHearsTheStoryAsAGuest()
    {
        Game.StartGame();
        Game.WaitFor("I agree");
        Assert.Contains("app version: " + Versions.game_version, Game.Texts);
        Assert.Null(ApplicationVO.uid);
        Game.Tap("Privacy policy");
        Game.WaitFor("Your server runs on this very machine");
        Game.Tap("OK");
        Game.Tap("I agree");
        Game.WaitFor("Play as a guest");
        Game.Tap("Play as a guest");
        Game.WaitFor("The moor was dark");
        string player = ApplicationVO.uid!;

        Restart();
        Game.WaitFor("The moor was dark");

        Assert.Equal(player, ApplicationVO.uid);
        Assert.True(Touch);
    }

    [Fact]
    public void WhoRefusesTheTermsLeaves()
    {
        Game.StartGame();
        Game.WaitFor("I agree");
        Game.Tap("Leave");
        Assert.True(World.IsQuitRequested);
    }

    [Fact]
    public void AReturningPlayerDownloadsNoGameData()
    {
        var sent = new List<bool>();
        Server.Trouble.Change("GameService.upgrade", reply => sent.Add(reply["gds"]!["context"] != null || reply["str"]!["context"] != null));
        GoHome();
        Restart();
        WaitForHome();

        Assert.Equal([true, false], sent);
        Assert.NotEmpty(GDSProxy.Instance.gdsVO!.card!);
    }

    [Fact]
    public void ABrokenCacheIsFetchedAgain()
    {
        GoHome();
        foreach (string file in Directory.GetFiles(Utils.GetMobileDeviceDocumentsPath(), "*.json", SearchOption.AllDirectories))
            File.WriteAllText(file, "{\"cut");
        Restart();
        WaitForHome();

        Assert.NotEmpty(GDSProxy.Instance.gdsVO!.card!);
        Assert.False(DataStr.IsMissing(DataStr.getString("common.ok")));
    }

    /// <summary>The version is a small text, for which a full disk may still have room.</summary>
    [Fact]
    public void GameDataThatCouldNotBeKeptIsFetchedAgain()
    {
        GoHome();
        GameDataCache.WriteStaticData("""{"Flag":-1}""");
        GameDataCache.WriteTexts(new() { ["common"] = new Dictionary<string, object?> { ["ok"] = "Old" } });
        Preferences.SetString(GameDataCache.StaticDataVersionKey, "older");
        Preferences.SetString(GameDataCache.TextsVersionKey, "older");
        foreach (string file in new[] { LocalStorageProxy.CacheFilePath("gds", "gds_en_w1"), LocalStorageProxy.CacheFilePath("str", "str_en_w1") })
            Directory.CreateDirectory(file + ".new");

        for (int start = 0; start < 2; start++)
        {
            Restart();
            WaitForHome();
            Assert.True(GDSProxy.Instance.gdsVO!.Flag > 0);
            Assert.Equal("OK", DataStr.getString("common.ok"));
        }
    }

    [Fact]
    public void TermsOfTheServerHoldUpTheBootUntilAccepted()
    {
        Server.Trouble.Change("UserService.signin", reply => reply["showTOS"] = true);
        Begin();
        Game.WaitFor("The house rules");
        Game.Step(5);
        Assert.True(LoadingScene.IsInLoadingScreen);
        Game.Tap("OK");
        WaitForHome();
        Assert.Equal(1, PlayerSettingsProxy.AgreeTOS);
    }

    [Theory]
    [InlineData(TrackVO.UP_OPTIONAL, "Cancel", true)]
    [InlineData(TrackVO.UP_FORCE, "OK", false)]
    public void ANewerVersionIsOfferedOrDemanded(int upgrade, string answer, bool goesOn)
    {
        Browser.Opener = address => address.Scheme == "https";
        Server.Trouble.Change("UserService.signin", reply => reply["track"] = new System.Text.Json.Nodes.JsonObject { ["upgrade"] = upgrade });
        Begin();
        Game.WaitFor("OK");
        Game.Tap(answer);
        if (goesOn)
            WaitForHome();
        Assert.Equal(!goesOn, World.IsQuitRequested);
    }

    [Fact]
    public void AnUpgradeOfferedBeforeDoesNotHoldUpTheBoot()
    {
        GameTrackCommand.optionalUpgraded = true;
        Server.Trouble.Change(
            "UserService.signin", reply => reply["track"] = new System.Text.Json.Nodes.JsonObject { ["upgrade"] = TrackVO.UP_OPTIONAL });
        GoHome();
    }

    [Theory]
    [InlineData("https:\\/\\/other.example\\/", "https://other.example/", "https://other.example/")]
    [InlineData("http://other.example/", LocalLink.Address, null)]
    public void TheGameFollowsItsServerToSafeAddressesOnly(string address, string server, string? store)
    {
        Server.Trouble.Change("GameService.getUrl", reply => (reply["serverUrl"], reply["appUrl"]) = (address, address));
        GoHome();
        Assert.Equal(server, ApplicationVO.apiServer);
        Assert.Equal(store, ApplicationVO.appUrl);
    }

    [Fact]
    public void TheHomeScreensDataIsAskedForInFullAtFirst()
    {
        GoHome();
        var home = Model<HomeProxy>()!;
        home.loadInfo(false);
        home.loadInfo(true);
        Game.Step(0.5f);
        Assert.Equal(["1 1", "0 0", "1 0"], Sent("UserService.loadInfo").Select(form => $"{form["checkList"]} {form["firstLoad"]}"));
    }
}
