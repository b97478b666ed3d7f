namespace Game.Tests.App;

public sealed class MainMediatorTests : ClientTest
{
    [Fact]
    public void TheHeartbeatBeatsEvery31SecondsAndTheChatStartsOnce()
    {
        GoHome();
        Game.Step(0.8f);
        Assert.False(ApplicationFacade.Instance.HasProxy(ZFChatProxy.NAME));
        Game.Step(1.3f);
        Assert.True(ApplicationFacade.Instance.HasProxy(ZFChatProxy.NAME));

        Game.Step(27.5f);
        Assert.Empty(Sent("GameService.updateSeed"));
        Game.Step(1.7f);
        Assert.Single(Sent("GameService.updateSeed"));
        Assert.InRange(ApplicationProxy.GameTime - Server.Now.ToUnixTimeSeconds(), -1, 1);
    }

    [Fact]
    public void OnlyTheFirstStartUnpacksPictures()
    {
        GoHome();
        Restart();
        WaitForHome();
        Assert.Equal(["1", "0"], Sent("BIService.loadingComplete").Select(form => form["otaStart"]));
        Assert.Single(Sent("BIService.otaComplete"));
    }

    [Theory]
    [InlineData("22:00", "1 03:59", false)]
    [InlineData("22:00", "1 04:01", true)]
    [InlineData("01:00", "0 05:00", true)]
    [InlineData("10:00", "0 23:00", false)]
    [InlineData("10:00", "1 10:00", true)]
    [InlineData("03:00", "1 03:30", true)]
    [InlineData("22:00", "1 03:59", false, 60)]
    [InlineData("22:00", "1 04:01", true, 60)]
    [InlineData("22:00", "1 04:01", false, 9)]
    public void WhoComesBackOnANewDayStartsAnew(string start, string end, bool restarts, int? minutesBehindOthers = null)
    {
        DateTimeOffset today = Server.Now.Date.AddDays(1);
        Game.Time.PassTo(today + TimeSpan.Parse(start, null));
        GoHome();
        string[] resume = end.Split(' ');
        var back = today.AddDays(int.Parse(resume[0], null)) + TimeSpan.Parse(resume[1], null);
        if (minutesBehindOthers is { } minutes)
        {
            Game.Time.PassTo(back.AddMinutes(-minutes));
            World.TurnAway();
            Game.Time.PassTo(back);
            World.ComeBack();
        }
        else
        {
            World.Pause(true);
            Game.Time.PassTo(back);
            World.Pause(false);
        }

        Game.Step(0.5f);
        Assert.Equal(restarts, Game.Texts.Contains("OK"));
    }

    [Fact]
    public void TheClockIsRightAfterAPause()
    {
        GoHome();
        World.Pause(true);
        Game.Time.PassTo(Game.Time.UtcNow.AddMinutes(10));
        World.Pause(false);
        Assert.InRange(ApplicationProxy.GameTime - Game.Time.UtcNow.ToUnixTimeSeconds(), -1, 0);
    }

    [Fact]
    public void AnAnswerThatCameDuringALongPauseIsInTime()
    {
        GoHome();
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_INBOX);
        World.Pause(true);
        Game.Time.PassTo(Game.Time.UtcNow.AddMinutes(10));
        World.Pause(false);
        Game.Step(1);
        Assert.DoesNotContain(DataStr.getLocalString("common.network.retry"), Game.Texts);
        Assert.Equal(ApplicationFacade.MODULE_INBOX, Model<ModuleStackProxy>()!.PeekModule());
    }

    /// <summary>What the program does at its end, such as storing the settings, comes after this.</summary>
    [Fact]
    public void AScreenThatFailsToKeepItsWorkDoesNotStopTheProgramsEnd()
    {
        ExpectsErrors = true;
        GoHome();
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(1);
        var party = DeckProxy.cardSlots;
        DeckProxy.cardSlots = null!;
        World.Quit();
        DeckProxy.cardSlots = party;
        Assert.NotEmpty(Game.Errors);
    }

    /// <summary>A wrong clock has led the realm a year ahead of the machine.</summary>
    [Fact]
    public void TheDateIsTheServers()
    {
        Server.Skip(400 * Utils.secondsPerDay);
        GoHome();
        Assert.InRange((Server.Now - Clock.UtcNow).TotalSeconds, 0, 2);

        World.Pause(true);
        World.Pause(false);
        Game.Step(0.5f);
        Assert.DoesNotContain("OK", Game.Texts);
    }
}
