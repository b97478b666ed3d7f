namespace Game.Tests.Server;

public sealed class SendingTests : RequestTest
{
    private const string Fine = """{"success":true,"code":0}""";

    private readonly ScriptedServer server = new();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void TellsWhoAsksInAFixedOrder()
    {
        var map = new Dictionary<string, string?> { ["action"] = "MailService.getNotification" };
        DServerConnection.instance.Post<BaseVO>("api/mail/getnotification.php", map);

        Assert.Equal("https://game.test/api/mail/getnotification.php", server.Last.Url);
        Assert.Equal("pin", server.Last.Options.PinnedKey);
        Assert.Equal(
            ["action", "fteComplete", "uid", "mobileId", "world", "loginToken", "gameVersion", "stringVersion", "gdsVersion",
                "platform", "lang", "appLang", "sysLang", "reqNo", "timeSeq"],
            server.Last.Body.Split('&').Select(field => field.Split('=')[0]));
        Assert.Single(map);
    }

    [Fact]
    public void CountsRequestsFromWhereTheServerSays()
    {
        server.AlwaysAnswers = """{"success":true,"requsettime":5000}""";
        Post("A.b");
        Post("A.b", ("reqNo", "x"), ("world", "9"));
        Post("A.b");
        Arrive();
        Post("A.b");

        Assert.Equal(["1", "x", "2", "5001"], server.Calls.Select(call => call["reqNo"]));
        Assert.Equal(["2", "9", "2", "2"], server.Calls.Select(call => call["world"]));
    }

    [Theory]
    [InlineData("MailService.getMail", 20)]
    [InlineData("WorldBossService.battle", 30)]
    [InlineData("GameService.upgrade", 120)]
    [InlineData("UserService.askTransData2NewWorld", 120)]
    public void OffersToTryAgainWhenTheServerIsSilent(string action, int patience)
    {
        var replies = new List<BaseVO>();
        Post<BaseVO>(action, replies.Add);
        Assert.False(CanTouch);

        // A retry keeps its own patience, whatever was asked in between.
        for (int attempt = 1; attempt <= 2; attempt++)
        {
            Assert.Equal(attempt, server.Calls.Count(call => call.Action == action));
            Wait(patience - 0.1f);
            Assert.Equal(attempt - 1, Dialogs.Count());
            Wait(0.2f);
            Assert.Equal(attempt, Dialogs.Count());
            Assert.False(Container.connectingObj.Active);
            Assert.True(CanTouch);

            Post("BIService.custom", ("ignoreRetry", "TRUE"));
            Dialogs.Last().confirmCallBack!(true);
        }

        foreach (var call in server.Calls.SkipLast(1))
            call.Answer("""{"success":true,"code":1}""");
        server.Last.Answer("""{"success":true,"code":2}""");
        Arrive();

        // The answers to the first two tries come too late.
        Assert.Equal(2, Assert.Single(replies).code);
        Assert.Equal(4, server.Last.Body.Split("timeSeq").Length);
    }

    [Theory]
    [InlineData("", 200, true)]
    [InlineData(Fine, 500, true)]
    [InlineData("", 200, false, "ignoreRetry")]
    [InlineData("", 200, true, "ignoreRetry", "showErrorNotice")]
    public void OffersToTryAgainWhenTheAnswerIsEmpty(string answer, int status, bool offers, params string[] marks)
    {
        Post("A.b", [.. marks.Select(mark => (mark, (string?)"True"))]);
        Assert.Equal(marks.Length == 0, !CanTouch);
        server.Last.Answer(answer, status);
        Arrive();

        Assert.Equal(offers, Dialogs.Any());
        Assert.True(CanTouch);
    }

    [Fact]
    public void TouchAndTheOverlayWaitForAllAnswers()
    {
        Post("A.slow");
        Post("A.quick");
        Assert.True(Container.connectingObj.Active);

        server.Last.Answer(Fine);
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Frames();
                return Container.TouchHolders.SequenceEqual(["A.slow"]);
            },
            TimeSpan.FromMinutes(1)));
        MainContainer.DisableTouch(false);
        Assert.False(CanTouch);
        Assert.True(Container.connectingObj.Active);

        server.Calls[0].Answer(Fine);
        Arrive();
        Assert.True(CanTouch);
        Assert.False(Container.connectingObj.Active);
    }

    [Fact]
    public void TheOfferToTryAgainCanBeAnsweredWhileOthersWait()
    {
        Post("GameService.upgrade");
        Post("A.b");
        Wait(21);
        Assert.True(CanTouch);

        Dialogs.Single().confirmCallBack!(true);
        Assert.False(CanTouch);
    }

    [Fact]
    public void OneAnswerOfThePlayerSendsAllThatFailed()
    {
        Post("A.first");
        Post("A.second");
        Wait(21);

        Dialogs.Last().confirmCallBack!(true);

        Assert.Equal(["A.first", "A.second", "A.first", "A.second"], server.Calls.Select(call => call.Action));
    }

    [Fact]
    public void ARestartEndsAllRequests()
    {
        var replies = new List<BaseVO>();
        Post<BaseVO>("A.answered", replies.Add);
        Post<BaseVO>("A.silent", replies.Add);
        DServerConnection.connectionEnabled = false;
        Post<BaseVO>("A.never", replies.Add);
        Assert.Equal(2, server.Calls.Count);

        // The restart's own message stays on the screen.
        server.Calls[0].Answer("");
        Wait(21);
        Assert.Empty(Dialogs);

        OpenMainScene();
        DServerConnection.connectionEnabled = true;
        server.Calls[1].Answer(Fine);
        Arrive();
        Wait(200);
        Assert.Empty(Dialogs);
        Assert.Empty(replies);
        Assert.True(CanTouch);

        server.AlwaysAnswers = Fine;
        Post<BaseVO>("A.b", replies.Add);
        Arrive();
        Assert.Single(replies);
    }

    [Fact]
    public void TheOverlayStaysAwayDuringTheBoot()
    {
        MainContainer.ignoreConnecting = true;
        Post("A.b");
        Assert.False(Container.connectingObj.Active);
        Assert.True(CanTouch);

        Wait(21);
        Assert.Single(Dialogs);
    }

    [Fact]
    public void OtherWaitsEndByThemselves()
    {
        ConnectingHelper.Instance.AddWatcher("slow");
        ConnectingHelper.Instance.AddWatcher("forgetful");
        ConnectingHelper.Instance.RemoveWatcher("slow");
        Assert.False(CanTouch);

        Frames(30 * ConnectingHelper.TIME_OUT_SECOND + 1);
        Assert.True(CanTouch);
        Assert.True(ConnectingHelper.Instance.IsEmpty);
    }

    [Fact]
    public void ModelsSendEachRequestWithItsOwnPath()
    {
        var old = new BaseProxy("old");
        var map = old.GenDic("UserClassService.switchToClass");
        old.Post<BaseVO>(map, _ => { });
        Assert.EndsWith("/api/userclass/switchToClass.php", server.Last.Url);
        Assert.Null(server.Last["__PHP__"]);
        old.Post<BaseVO>(new() { ["action"] = "A.b" }, _ => { });
        Assert.EndsWith("/gateway.php", server.Last.Url);

        var newer = new PrizeProxy();
        Assert.Equal("prizeproxy", newer.ProxyName);
        newer.Spin();
        newer.Spin();
        Assert.Equal("PrizeService.spin", server.Last.Action);
    }

    private sealed class PrizeProxy : BaseModuleProxy
    {
        public void Spin() => Post<BaseVO>("api/prize/spin.php", GenericParameter("PrizeService.spin"));
    }
}
