namespace Game.Tests.Server;

public sealed class ReplyTests : RequestTest
{
    private readonly ScriptedServer server = new();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void SpreadsWhatTheReplyCarriesBeforeTheCallback()
    {
        var order = new List<string>();
        Post<UserVO>("A.b", vo => order.Add($"{vo.uid} after {Heard.Count}"));
        server.Last.Answer("""
            {"success":true,"action":"A.b","uid":"12","playerInfo":{},"tip":[{"key":"k","est":[1]}],"track":{"upgrade":1},
             "items_changed":[{"itemId":3,"itemCount":5}]}
            """);
        Assert.Empty(order);
        Arrive();

        Assert.Equal(["12 after 5"], order);
        Assert.Equal(
            [ApplicationFacade.USER_INFO_UPDATE, ApplicationFacade.GAME_TRACK, ApplicationFacade.SERVER_MSG_TO_CLIENT,
                ApplicationFacade.ITEM_LIST_UPDATED, ApplicationFacade.SERVER_RESPONSE_OK],
            Heard.Select(notification => notification.Name));
        Assert.Equal(5, CommonProxyProvider.ItemProxy!.FindItem(3)!.itemCount);
    }

    [Theory]
    [InlineData("UserService.signin", """ "track":{},"warnings":[{"code":12000}] """, 1, ApplicationFacade.SHOW_WARNING)]
    [InlineData("A.b", """ "limitOpInfo":{},"playerInfo":{} """, 0, ApplicationFacade.MODULE_VERIFYCODE_SHOW)]
    public void SomeRepliesGoShorterWays(string action, string members, int callbacks, string notification)
    {
        var replies = new List<BaseVO>();
        Post<BaseVO>(action, replies.Add);
        server.Last.Answer($$"""{"success":true,"action":"{{action}}",{{members}} }""");
        Arrive();

        Assert.Equal(callbacks, replies.Count);
        Assert.Equal(notification, Assert.Single(Heard).Name);
    }

    [Theory]
    [InlineData("""{"success":true,"message":"half an ans""", "106")]
    [InlineData("<html>It works!</html>", "101")]
    [InlineData("\"fine\"", "101")]
    [InlineData("null", "101")]
    public void AnUnreadableAnswerLeadsToOneReportAndARestart(string answer, string type)
    {
        Post<UserVO>("MailService.getMail", _ => Assert.Fail("There is no reply."));
        server.Last.Answer(answer);
        Arrive();

        Assert.Equal("GameService.clientError", server.Last.Action);
        Assert.Equal(type, server.Last["type"]);
        Assert.StartsWith("[MailService.getMail](", server.Last["msg"]);
        Assert.Equal(ApplicationFacade.RESTART_GAME, Assert.Single(Heard).Name);
        Assert.DoesNotContain("@", (string?)Heard[0].Body);
        Assert.True(CanTouch);

        // The report fares no better, and that is the end of it.
        server.Last.Answer(answer);
        Arrive();
        Assert.Equal(2, server.Calls.Count);
    }

    [Fact]
    public void ReportsOfFailuresHoldNoSecrets()
    {
        Post<UserVO>("UserService.signin", _ => throw new InvalidOperationException("A fault in a screen"));
        server.Last.Answer("""
            {"success":true,"action":"UserService.signin","loginToken":"hush\"1","access_token" : "hush2","email":"hush3@x.org",
             "chat":{"signMsg":"hush4"},"naid":"n1","message":"
            """.TrimEnd() + new string('x', 6000) + "\"}");
        Arrive();

        Assert.Contains("A fault in a screen", Assert.Single(Errors));
        Errors.Clear();
        string text = server.Last["msg"]!;
        Assert.Equal("102", server.Last["type"]);
        Assert.StartsWith("[UserService.signin]System.InvalidOperationException: A fault in a screen", text);
        Assert.Contains("\"naid\":\"n1\"", text);
        Assert.DoesNotContain("hush", text);
        Assert.EndsWith("x[TOOLONG]", text);
        Assert.Equal(5129, text.Length);
        Assert.Equal(ApplicationFacade.RESTART_GAME, Heard[^1].Name);
    }

    [Fact]
    public void WaitsForTheArtThatAReplyNeeds()
    {
        var art = new ArtBundles();
        DServerConnection.artBundles = art;
        var replies = new List<BaseVO>();
        server.AlwaysAnswers = """{"success":true,"images":{"card":{"size0":[101]}}}""";
        art.IsDownloading = true;
        Post<BaseVO>("A.b", replies.Add);
        Arrive();
        Assert.DoesNotContain(Heard, IsDownload);

        art.IsDownloading = false;
        art.StartsWith = () => Heard.Exists(IsDownload);
        Frames(3);
        var bundle = Assert.Single((List<OTABundleVO>)Heard.Single(IsDownload).Body!);
        Assert.Equal("card/101", bundle.url);
        Assert.Empty(replies);

        art.StartsWith = () => false;
        Frames();
        Assert.Single(replies);

        static bool IsDownload(INotification notification) => notification.Name == ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE;
    }

    [Fact]
    public void ScriptsGetTheAnswerItselfWithoutThePlayer()
    {
        var answers = new List<string>();
        var receiver = new RawServerReceiver { Callback = answers.Add };
        DServerConnection.instance.PostCore("api/a.php", new() { ["action"] = "A.b" }, receiver);
        server.Last.Answer("""{"success":true,"list":[{"playerInfo":1}],"playerInfo":{"uid":"7"},"count":2}""");
        Arrive();

        Assert.Equal(["""{"success":true,"list":[{"playerInfo":1}],"count":2}"""], answers);
    }

    [Fact]
    public void TheTutorialAnswersInTheServersPlace()
    {
        DataStr.initData(new Dictionary<string, object?> { ["greeting"] = "Guten \"Tag\"" });
        DServerConnection.enableFTEServer = true;
        DServerConnection.fteServerData = new()
        {
            [$"{FTEProxy.factionID}"] = new() { ["A.known"] = """{"success":true,"code":5,"message":"@greeting"}""" },
        };
        var codes = new List<int>();
        Post<BaseVO>("A.known", vo =>
        {
            codes.Add(vo.code);
            Assert.Equal("Guten \"Tag\"", vo.message);
        });
        Post<BaseVO>("A.unknown", vo => codes.Add(vo.code));
        Post<BaseVO>("A.real", vo => codes.Add(vo.code), ("ignoreFakeServer", "True"));

        Assert.Equal([5], codes);
        Assert.Equal("A.real", Assert.Single(server.Calls).Action);
    }

    private sealed class ArtBundles : IArtBundles
    {
        private bool isDownloading;

        /// <summary>The download module begins when it hears of the bundles.</summary>
        public Func<bool> StartsWith { get; set; } = () => false;

        public bool IsDownloading { get => isDownloading || StartsWith(); set => isDownloading = value; }

        public IEnumerable<OTABundleVO> Find(OTAPreLoadVO art) =>
            art.card!.size0!.Select(id => new OTABundleVO { url = $"card/{id}", version = 5 });
    }
}
