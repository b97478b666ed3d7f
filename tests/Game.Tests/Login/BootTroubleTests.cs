using LocalServer.Players;

namespace Game.Tests.Login;

/// <summary>Whatever goes wrong on the way home, the player can try again or starts anew, and touch is free.</summary>
public sealed class BootTroubleTests : ClientTest
{
    private const int OutOfOrder = 10331;
    private const int UnknownAction = 15;

    public static TheoryData<string> Steps =>
        ["GameService.getUrl", "GameService.getTime", "UserService.signin", "GameService.upgrade", "ItemService.getItems", "UserService.loadInfo"];

    public static MatrixTheoryData<string, int> RefusedSteps => new(Steps.Select(step => step.Data), [OutOfOrder, UnknownAction]);

    [Theory]
    [MemberData(nameof(Steps))]
    public void AServerThatIsGoneCanBeTriedAgain(string action)
    {
        Server.Trouble.Cut(action, times: 2);
        Begin();
        Game.WaitFor("Try again?");
        Game.Tap("OK");
        Game.Step();
        Game.WaitFor("Try again?");
        Game.Tap("OK");
        WaitForHome();
        Assert.True(Touch);
    }

    [Fact]
    public void WhoseServerHasNoRoomOnItsDiskStaysWhoTheyAre()
    {
        Server.Trouble.Fail("UserService.signin", ServerErrorCode.NOT_STORED, times: 2);
        Begin();
        for (int tries = 0; tries < 2; tries++)
        {
            Game.WaitFor("room on the disk");
            Game.Tap("OK");
            Game.Step();
        }

        WaitForHome();
        Assert.Single(Sent("UserService.signin").Select(form => form["naid"]).Distinct());
    }

    [Theory]
    [MemberData(nameof(RefusedSteps))]
    public void ARefusedStepDoesNotStopTheGameForGood(string action, int refusal)
    {
        ExpectsErrors = refusal == UnknownAction;
        Server.Trouble.Fail(action, refusal, times: 1);
        Begin();
        PlayOn();
        Game.WaitFor(() => CommonProxyProvider.ItemProxy!.itemList is { Count: > 0 });
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("<html>502 Bad Gateway</html>")]
    [InlineData("{\"success\":true,\"gds\":5,\"action\":{}}")]
    [InlineData("{\"success\":true,\"gds\":{\"ver")]
    public void AnAnswerThatMakesNoSenseLeadsToANewTry(string answer)
    {
        ExpectsErrors = true;
        Server.Trouble.Answer("GameService.upgrade", answer, times: 1);
        Begin();
        PlayOn();
    }

    [Fact]
    public void AServerWithoutGameDataIsAskedThreeTimesOnly()
    {
        int asked = 0;
        Server.Trouble.Change("GameService.upgrade", reply =>
        {
            asked++;
            reply["gds"] = new System.Text.Json.Nodes.JsonObject { ["version"] = "1" };
        });
        Begin();
        Game.WaitFor("LOAD GDS ERROR");
        Assert.Equal(3, asked);

        Server.Trouble.Clear();
        Game.Tap("OK");
        WaitForHome();
    }

    [Fact]
    public void WhoComesBackTheNextDayCanReadWhyTheGameStartsAnew()
    {
        Server.Trouble.Delay("UserService.signin", TimeSpan.FromSeconds(5), times: 1);
        Begin();
        Game.WaitFor(() => Sent("UserService.signin").Count > 0);
        World.Pause(true);
        Game.Time.PassTo(Game.Time.UtcNow.AddDays(1));
        World.Pause(false);
        Game.WaitFor("A new day has begun");
        Game.Tap("OK");
        WaitForHome();
    }

    [Fact]
    public void ALateAnswerIsIgnored()
    {
        int signIns = 0;
        Server.Trouble.Delay("UserService.signin", TimeSpan.FromSeconds(25), times: 1);
        Begin();
        Game.WaitFor("Try again?", 30);
        ApplicationFacade.Instance.RegisterMediator(new Ear(ApplicationFacade.SIGNIN_RESPONSE, () => signIns++));
        Game.Step(10);
        Assert.Equal(0, signIns);

        Game.Tap("OK");
        WaitForHome();
        Assert.Equal(1, signIns);
    }

    [Fact]
    public void ARestartForgetsRequestsThatAreOut()
    {
        Server.Trouble.Delay("GameService.upgrade", TimeSpan.FromSeconds(5), times: 1);
        Begin();
        Game.WaitFor(() => ApplicationVO.loginToken != null);
        Game.Step(0.2f);
        Restart();
        WaitForHome();
        Game.Step(10);
        Assert.DoesNotContain("OK", Game.Texts);
        Assert.True(Touch);
    }

    /// <summary>What the game asks by itself after a lost answer may not carry the token of the session that has ended.</summary>
    [Fact]
    public void WhoStartsAnewOnABadLineIsNoSecondDevice()
    {
        GoHome();
        Server.Trouble.Cut("GameService.getUrl", times: 1);
        Server.Trouble.Delay("UserService.signin", TimeSpan.FromSeconds(5), times: 1);
        Restart();
        Game.WaitFor("Try again?");
        Game.Tap("OK");
        Game.Step();
        WaitForHome();
        Game.Step(5);
        Assert.DoesNotContain(DataStr.getString("game.restart.kickoff"), Game.Texts);
        Assert.True(Touch);
    }

    [Fact]
    public void AMaintenanceIsCountedDownAndEndsInANewStart()
    {
        Server.Trouble.Maintain(Server.Now.AddSeconds(20));
        Begin();
        Game.WaitFor("Doors open again in 0:00:1");
        Game.WaitFor(() => HomeData != null && Touch, 60);
    }

    [Fact]
    public void ABanStaysAndASuspensionEnds()
    {
        Server.Trouble.SignInAs = StartingState.Banned;
        Begin();
        Game.WaitFor("This account is closed");
        Game.Step(5);
        Assert.Null(HomeData);

        Server.Trouble.SignInAs = StartingState.Suspended;
        Restart();
        Game.WaitFor("forced rest");
    }

    [Theory]
    [InlineData(90061, "1", "1:01:01")]
    [InlineData(3, "0", "0:00:03")]
    [InlineData(0, "0", "0:00:00")]
    public void ASuspensionIsCountedDown(int seconds, string days, string time)
    {
        Server.Trouble.Answer("UserService.signin", $$$"""{"success":false,"code":3002,"extra":{"banDownCount":{{{seconds}}}}}""", times: 1);
        Begin();
        Game.WaitFor("forced rest");
        Assert.Contains(time, Game.Texts);
        Assert.Contains(days, Game.Texts);
        if (seconds < 60)
            WaitForHome();
    }

    [Fact]
    public void WhoIsShutOutWhilePlayingReachesNothingAnyMore()
    {
        GoHome();
        Server.Trouble.Fail("CardService.getCardHandbook", 3001);
        Open(ApplicationFacade.MODULE_CATALOG);
        Game.WaitFor("This account");
        foreach (string button in new[] { "Mail", "Quest" })
            Assert.Contains("in front of it", Assert.Throws<InvalidOperationException>(() => Game.Tap(button)).Message);
    }

    [Fact]
    public void AMessageBeforeARestartCanBeAnsweredOnALockedScreen()
    {
        GoHome();
        MainContainer.DisableTouch(true);
        Send(ApplicationFacade.RESTART_GAME, "Something happened");
        Game.WaitFor("Something happened");
        Game.Tap("OK");
        WaitForHome();
    }

    [Fact]
    public void ARestartFollowsAlsoWhenAnotherDialogTakesItsMessagesPlace()
    {
        GoHome();
        Send(ApplicationFacade.RESTART_GAME, "Something happened");
        Send(ApplicationFacade.RESTART_GAME, "Something else happened");
        Game.WaitFor("Something happened");
        ConfirmationExtension.Tell("common.ok");
        WaitForHome();
    }

    [Fact]
    public void ARestartEndsTheTutorialsOwnServer()
    {
        GoHome();
        DServerConnection.enableFTEServer = true;
        FTEProxy.curStageID = "3";
        FTEMediator.bIsInFTEScreen = true;
        Restart();
        WaitForHome();
        Assert.False(FTEProxy.IsInFTEStage() || FTEMediator.bIsInFTEScreen);
    }

    /// <summary>Taps away what the game says until the home screen comes.</summary>
    private void PlayOn()
    {
        Game.WaitFor(() =>
        {
            foreach (string answer in new[] { "OK", "Play as a guest" })
            {
                if (Game.Texts.Contains(answer))
                    Game.Tap(answer);
            }

            return HomeData != null && Touch;
        });
    }

    private sealed class Ear(string notification, Action heard) : Mediator("ear")
    {
        public override IList<string> ListNotificationInterests() => [notification];

        public override void HandleNotification(INotification notification) => heard();
    }
}
