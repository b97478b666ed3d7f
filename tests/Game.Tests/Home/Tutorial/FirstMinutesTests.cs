namespace Game.Tests.Home.Tutorial;

/// <summary>From the terms to the first free look around at home, and all that can go wrong on the way.</summary>
public sealed class FirstMinutesTests : TutorialTest
{
    [Fact]
    public void ANewPlayerReadsTheStoryJoinsAClanAndIsShownAround()
    {
        ArriveAsGuest();
        ReadStory();

        // Looks behind both doors before deciding.
        Game.Tap("Clan1");
        Game.WaitFor("Sir Aldric");
        Game.Step(0.5f);
        TapMenu("back");
        Game.Tap("Clan2");
        Game.WaitFor("Zida of the Green Door");
        Game.Step(3);
        // A tap where "Details" was chooses nothing.
        TapMenu("stage1");
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_FACTION_DESC, Model<ModuleStackProxy>()!.PeekModule());
        TapMenu("stage2");
        Game.WaitFor(() => Speaks);
        Assert.Equal(ClanType.ZIDAR, PlayerInfoProxy.GetPlayerInfo()!.clan);
        int hero = PlayerInfoProxy.GetPlayerInfo()!.leaderCard!.id;

        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
        FollowMaud();
        Game.WaitFor(() => FTEProxy.IsStageComplete(0));
        Game.WaitFor("Maud has packed for you: cards, 2000 gold and 50 gems.");
        Game.Step(3);

        AssertFree();
        Assert.Equal(hero, PlayerInfoProxy.GetPlayerInfo()!.leaderCard!.id);
        Game.WaitFor("Your Home Town");
        TapMenu("home");
        Game.WaitFor("Tower, floor 1");
        Assert.Equal("2", Assert.Single(Sent("UserService.completeFTE"))["clan"]);
        Assert.Equal(ClanType.ZIDAR, PlayerInfoProxy.GetPlayerInfo()!.clan);
        Assert.Equal(["10", "20", "30", "40", "50", "110", "120", "130", "140"], Sent("BIService.fte").Select(form => form["step"]));
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
        Assert.DoesNotContain(Game.Texts, text => text.StartsWith("@_", StringComparison.Ordinal));
    }

    [Fact]
    public void AReturningPlayerSeesNoneOfIt()
    {
        GoHome();
        Game.Step(3);
        AssertFree();
        Assert.Empty(Sent("UserService.completeFTE"));
        Assert.Empty(Sent("BIService.fte"));
    }

    [Fact]
    public void WhoLeavesInTheMiddleBeginsWithTheStoryAgain()
    {
        ComeHome();
        Listen(Welcome);
        Restart();
        AssertFree();
        // A new run of the program knows of no clan.
        FTEProxy.factionID = ClanType.VALMOOR;

        Game.WaitFor(() => Game.Find("Page") is { Shown: true });
        ReadStory();
        Join(ClanType.ZIDAR);
        Game.WaitFor(() => Speaks);
        Listen(Welcome);
        Listen(Points);
        TapTarget();
        Game.WaitFor(Quest);
        TapTarget();
        Game.WaitFor(() => FTEProxy.IsStageComplete(0));
        Assert.Equal("2", Assert.Single(Sent("UserService.completeFTE"))["clan"]);
        AssertFree();
    }

    [Fact]
    public void WhenTheServerRefusesTheEndMaudStartsOverAtTheNextVisit()
    {
        ComeHome();
        Server.Trouble.Fail("UserService.completeFTE", 10331, times: 1);
        FollowMaud();
        Game.Step(1);
        AssertFree();
        Assert.False(FTEProxy.IsStageComplete(0));
        Game.Tap("OK");

        Open(ApplicationFacade.MODULE_HOME);
        Game.WaitFor(() => Speaks);
        FollowMaud();
        Game.WaitFor(() => FTEProxy.IsStageComplete(0));
        AssertFree();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHasPlayedOnThisDeviceOnlyChoosesAClan(bool isRefused)
    {
        Preferences.SetInt(PlayerSettingsProxy.FTE_STATUS, 1);
        if (isRefused)
            Server.Trouble.Fail("UserService.completeFTE", 10331, times: 1);
        Server.Trouble.SignInAs = LocalServer.Players.StartingState.New;
        Begin();
        Game.WaitFor("I am Maud");
        Join(1);
        if (isRefused)
            WaitForHome();
        else
            Game.WaitFor("Your Home Town");
        Assert.Equal(!isRefused, FTEProxy.IsStageComplete(0));
        Game.WaitFor(() => HomeData != null);
    }

    [Fact]
    public void TheFirstCardDoesNotCoverItsStep()
    {
        ComeHome();
        Listen(Welcome);
        Listen(Points);
        Game.Step(1);

        Game.Tap("CardRoot");
        Game.Step(1);

        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void WhoSkipsTheFirstLessonLeavesNothingOfItAtHome()
    {
        ComeHome();
        Listen(Welcome);
        Listen(Points);
        Game.WaitFor(Owl);
        SkipRoad();
        Game.Key(Key.Escape);
        Game.Tap("OK");
        Game.WaitFor("Your Home Town");
        Game.Step(3);
        AssertFree();

        TapMenu("home");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME);
        Assert.Null(World.FindComponent<FTECardRewardIntroView>());
    }

    [Fact]
    public void OnlyWhatMaudPointsAtCanBeTouched()
    {
        ComeHome();
        Game.Step(2);
        AssertMailIsOutOfReach();
        Listen(Welcome);
        Listen(Points);
        AssertMailIsOutOfReach();
        TapTarget();
        Game.Step(0.1f);
        AssertMailIsOutOfReach();
        TapTarget();
        Game.WaitFor(() => FTEProxy.IsStageComplete(0));
        Game.Step(2);
        TapTarget();
        Game.WaitFor("Market Square");
    }

    private void AssertMailIsOutOfReach() =>
        Assert.Contains("in front of it", Assert.Throws<InvalidOperationException>(() => Game.Tap("Mail")).Message);
}
