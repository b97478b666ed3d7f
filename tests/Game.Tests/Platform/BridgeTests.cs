using Game.Tests.Base;
using LocalServer.Players;

namespace Game.Tests.Platform;

public sealed class BridgeTests : ClientTest
{
    private const int Day = 86_400;

    [Fact]
    public void ARestartIsALogoutAndARoleLoginButNoNewAccountLogin()
    {
        var analytics = new FakeNative(_ => null);
        NativeLayer.Register(PLUV.ClassName, analytics);
        GoHome();
        Restart();
        WaitForHome();

        Assert.Equal(["morvaLogin", "roleLogin", "roleLogout", "roleLogin"], analytics.Calls.Select(call => call.Method)
            .Where(method => method != "roleCreate"));
    }

    [Fact]
    public void FailingAnalyticsDoNotStopTheSignIn()
    {
        ExpectsErrors = true;
        NativeLayer.Register(PLUV.ClassName, new FakeNative(_ => throw new InvalidOperationException("secret")));
        GoHome();

        Assert.NotEmpty(Game.Errors);
        Assert.DoesNotContain(Game.Errors, error => error.Contains("secret"));
    }

    [Fact]
    public void TheLinkOfTheStartOpensItsScreen()
    {
        StartLink.Word = "payment";
        GoHome();
        Game.WaitFor("Purchases count towards VIP");
    }

    [Theory]
    [InlineData("Ask me later", 5)]
    [InlineData("No, thanks", 30)]
    public void TheRatingPromptKeepsQuietAfterAnAnswer(string answer, int days)
    {
        GoHome();
        AppRatingMediator.FreezeTime = 0;
        long asked = Clock.UtcNow.ToUnixTimeSeconds();
        Send(ApplicationFacade.MODULE_APP_RATING);
        Game.Step(1);
        Game.Tap(answer);
        Send(ApplicationFacade.MODULE_APP_RATING);

        Assert.DoesNotContain(answer, Game.Texts);
        Assert.Equal(asked + days * Day, AppRatingMediator.FreezeTime);
    }

    [Fact]
    public void ALinkThatOpensNothingSaysSo()
    {
        GoHome();
        Browser.Opener = _ => false;
        ReadMailView.OpenURL("https://example.org/a");
        Game.WaitFor("This page would not open. Please try again another day.");
    }

    [Fact]
    public void ASignedInPlayersValuesAreUploadedWhenTheyChange()
    {
        var service = new FakeNative(method => method == "IsSignInGameServices" ? true : null);
        NativeLayer.Register(ZGoogleService.JavaClass, service);
        GoHome(StartingState.Rich);
        service.Calls.Clear();

        foreach (int score in new[] { 0, 0, 7 })
        {
            var player = PlayerInfoProxy.GetPlayerInfo()!;
            player.leaderboard = new() { ["L"] = score };
            Send(ApplicationFacade.USER_INFO_UPDATE, player);
        }

        var scores = service.Calls
            .Where(call => call.Arguments is [ZGoogleService.CALL_SubmitScore, _])
            .Select(call => ((string[])call.Arguments[1]!)[1]);
        Assert.Equal(["0", "7"], scores);
    }

    [Fact]
    public void QuestsOfTheGameServiceAreClaimedInTheirOrder()
    {
        GoHome();
        LocalGameService.Report("10:first");
        Game.Step();
        LocalGameService.Report("10:second");
        Game.Step(1);

        Assert.Equal(["first", "second"], Sent("ThirdPartService.completeQuest").Select(form => form["questId"]));
        Assert.DoesNotContain("OK", Game.Texts);
    }

    [Theory]
    [InlineData("https://push.example/rpc", 2)]
    [InlineData("http://push.example/rpc", 0)]
    public void ActivityIsReportedEveryTwoMinutesAndOnlySafely(string address, int pings)
    {
        var line = new PushServer();
        Web.Transport = line;
        var push = ZPush.getInstance();
        push.setEndPoint(address);
        push.enabled = true;
        push.nativeCallBack(1, "token");
        foreach (float seconds in (float[])[119, 2])
        {
            Game.Time.Pass(seconds);
            push.mobileActivePing("test");
        }

        Game.Step();
        Assert.Equal(pings, line.Bodies.Count);
        Assert.All(line.Bodies, body => Assert.Matches("""^\{"id":"\d","method":"androidPing","jsonrpc":"2.0","params":\["token","2","0",""", body));
    }

    private sealed class PushServer : IWebTransport
    {
        public System.Collections.Concurrent.ConcurrentBag<string> Bodies { get; } = [];

        public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
        {
            Bodies.Add(System.Text.Encoding.UTF8.GetString(call.Body!));
            return Task.FromException<WebAnswer>(new IOException("Nobody is there"));
        }
    }
}
