namespace Game.Tests.Assets.Downloads;

/// <summary>Lists of bundles, and the screen that covers the game meanwhile.</summary>
public sealed class OTADownloadingTests : ContentTest
{
    private readonly List<int> reports = [];

    public OTADownloadingTests()
    {
        Scenes.LoadNow("MainScene");
        Stage.WaitFor(() => ApplicationFacade.Instance.InMainScene);
        Send(ApplicationFacade.CLEAR_MODULE_STACK, true);
        ServePicture("misc/a.brix");
        ServePicture("misc/b.brix");
    }

    private static ModuleStackProxy Stack => ProxyManager.GetProxy<ModuleStackProxy>()!;

    [Theory]
    [InlineData("", "0")]
    [InlineData("a b", "1 1 0")]
    [InlineData("a missing b", "1 2 1 0")]
    [InlineData("a a", "1 1 0")]
    public void AListReportsEachBundleAndItsEnd(string names, string expected)
    {
        OTAResourceManager.Instance().BeginDownloadAndCache(ListOf(names), reports.Add, false);
        Stage.WaitFor(() => reports.LastOrDefault(-1) == 0);
        Assert.Equal(expected, string.Join(' ', reports));
        Assert.Equal(names.Contains('b'), DownloadCache.IsCached(OTA_Texture.GetMiscResURL("b"), 5));
    }

    [Fact]
    public void ADownloadThatHangsIsGivenUp()
    {
        Hold("misc/a.brix");
        OTAResourceManager.Instance().BeginDownloadAndCache(ListOf("a b"), reports.Add, false);
        double start = Clock.GameTime;
        while (reports.Count == 0 && Clock.GameTime < start + 100)
            World.Step(1);
        Assert.Equal(60, Clock.GameTime - start, 1.0);
        Stage.WaitFor(() => reports.Count == 3);
        Assert.Equal([2, 1, 0], reports);
    }

    [Theory]
    [InlineData("a missing b")]
    [InlineData("")]
    public void AtTheStartTheBootGoesOnOnce(string names)
    {
        var boot = new Boot();
        ApplicationFacade.Instance.RegisterMediator(boot);
        Send(ApplicationFacade.GAME_DOWNLOAD_LAUNCH_OTA_RESOURCE, ListOf(names));
        Assert.True(OTADownloadingMediator.IsDownloading);
        Stage.WaitFor(() => boot.Steps > 0);
        Stage.Step(0.5f);

        Assert.Equal(1, boot.Steps);
        Assert.Equal((false, 0), (OTADownloadingMediator.IsDownloading, Stack.StackModuleCount()));
    }

    [Fact]
    public void InPlayTheScreenLeavesEvenWhenNobodyOpensAnother()
    {
        Send(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE, ListOf("a"));
        Assert.Equal(1, Stack.StackModuleCount());
        Stage.WaitFor(() => !OTADownloadingMediator.IsDownloading);
        Stage.WaitFor(() => Stack.StackModuleCount() == 0);
    }

    /// <summary>The answer to an earlier request may open its screen meanwhile.</summary>
    [Theory]
    [InlineData(ApplicationFacade.GAME_DOWNLOAD_LAUNCH_OTA_RESOURCE)]
    [InlineData(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE)]
    public void BehindAnotherScreenTheDownloadEndsAllTheSame(string request)
    {
        Send(request, ListOf("a"));
        LuaModuleHelper.PushLuaModule("other", needBottom: false);

        Stage.WaitFor(() => !OTADownloadingMediator.IsDownloading);
        Assert.Equal(2, Stack.StackModuleCount());
        Send(ApplicationFacade.POP_MODULE_STACK, true);
        Assert.Equal(0, Stack.StackModuleCount());
    }

    [Fact]
    public void ARestartEndsTheWaitingForADownload()
    {
        Hold("misc/a.brix");
        Send(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE, ListOf("a"));
        Stage.Step();
        Scenes.LoadNow("MainScene");
        Assert.False(OTADownloadingMediator.IsDownloading);
    }

    [Fact]
    public void ARepliesArtIsFoundByItsAddresses()
    {
        var art = new OTAPreLoadVO
        {
            card = new OTAPreLoadCard { size0 = [7], size1 = [8] },
            boss = new OTAPreLoadBoss { size3 = [9] },
            misc = ["tree"],
            scene = ["Castle"],
        };
        Assert.Equal(
            ["card/card_s1_7", "card/card_s2_8", "boss/boss_9", "misc/tree", "scene460/Scene_Castle"],
            new ArtBundles().Find(art).Select(bundle => bundle.url![Address("").Length..].Replace(".brix", "")));
    }

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    private static List<OTABundleVO> ListOf(string names) =>
        [.. names.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(
            name => new OTABundleVO { url = OTA_Texture.GetMiscResURL(name), version = 5 })];

    /// <summary>Counts how often the boot was told to go on.</summary>
    private sealed class Boot() : Mediator("Boot")
    {
        public int Steps { get; private set; }

        public override IList<string> ListNotificationInterests() => [ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK];

        public override void HandleNotification(INotification notification) => Steps++;
    }
}
