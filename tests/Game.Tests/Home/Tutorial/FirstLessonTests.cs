using System.Numerics;
using LocalServer.Events.Surveys;
using LocalServer.Players;
using Tour.Home;

namespace Game.Tests.Home.Tutorial;

/// <summary>The lessons after the first stage, from the map to the party.</summary>
public sealed class FirstLessonTests : TutorialTest
{
    private const string InTheEditor = "1004";

    /// <summary>Newcomers hear of them after the next start.</summary>
    protected override bool HasEvents => true;

    [Theory]
    [InlineData("152", ClanType.VALMOOR)]
    [InlineData("502", ClanType.ZIDAR)]
    [InlineData("704", ClanType.VALMOOR)]
    public void WhoQuitsInTheMiddleIsLedOnAfterTheNextStart(string step, int clan)
    {
        ComeHome(clan);
        FirstLessonStops.Follow(Game, step);

        Restart();
        WaitForHome();
        FirstLessonStops.Follow(Game, InTheEditor);

        Assert.All([0, 1, 3, 4, 5, 7, 8, 108], stage => Assert.True(FTEProxy.IsStageComplete(stage), $"stage {stage}"));
        Assert.Single(Sent("PVEService.battle"));
        Assert.Contains(DeckProxy.cardMap!.Values, card => card.level > 1);
    }

    [Fact]
    public void TheQuestionThatTheFirstBossBringsFollowsTheWordsOfTheGuide()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "351");
        AppRatingMediator.FreezeTime = 0;
        FirstLessonStops.Follow(Game, "402");
        Assert.DoesNotContain("Enjoying Valmoor?", Game.Texts);
        for (; FirstLessonStops.CurrentStep is { } step; Game.Step(1))
            FirstLessonStops.Obey(Game, step);
        Game.WaitFor("Enjoying Valmoor?");
        Assert.False(Speaks);

        Game.Tap("No, thanks");
        FirstLessonStops.Follow(Game, "501");
    }

    [Fact]
    public void ATouchJustBesideTheFrameOfALitButtonEndsTheStepToo()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "351");
        var button = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget)!.highLightObj.Get<TouchBox>()!.ScreenBox;

        Game.Tap(new Vector2(button.Left + 0.05f * button.Width, button.Center.Y));
        Game.Step(2);

        Assert.False(Speaks);
        Assert.Single(Sent("PVEService.battle"));
    }

    [Fact]
    public void TheGuideWaitsForTheSurveyOfWhoComesBack()
    {
        const int vaultLesson = 5;
        GoHome();
        ChangePlayer(player =>
        {
            player.Section<Profile>().Tutorial &= ~(1 << vaultLesson);
            player.Section<Survey>().Due = 1;
        });
        Restart();
        Game.WaitFor("What brought you back?");
        Game.Step(1);
        Assert.False(Speaks);

        Game.Tap("The cards");
        Game.Tap("Commit");
        Game.Step(1);
        Game.Tap("Commit");
        Game.WaitFor(() => Speaks);
    }

    [Fact]
    public void ACardThatIsToBeDraggedOpensNoProfileWhenItIsTouched()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "702");

        var card = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget)!;
        Game.Tap(card.highLightObj);
        Game.Step(2);

        Assert.True(card.IsTarget);
        FirstLessonStops.Follow(Game, InTheEditor);
    }

    [Fact]
    public void TheBestCardIsToGrowThoughItIsLocked()
    {
        const int hero = 85;
        ComeHome(ClanType.VALMOOR);
        FirstLessonStops.Follow(Game, "701");
        ChangePlayer(player => player.Section<CardCollection>().Cards.FindAll(card => card.Id == hero).ForEach(card => card.Locked = true));
        Restart();
        WaitForHome();
        FirstLessonStops.Follow(Game, "702");

        var lit = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget)!.highLightObj;
        Assert.Equal(hero, lit.Get<UICardPageItem>()!.GetInnerData()!.id);
        FirstLessonStops.Follow(Game, InTheEditor);
    }

    [Fact]
    public void ASmallCardIsFedByATapAsWell()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "703");

        Game.Tap(World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget)!.highLightObj);
        Game.WaitFor(() => FirstLessonStops.CurrentStep?.stepID == "704");
        FirstLessonStops.Follow(Game, InTheEditor);
    }

    [Fact]
    public void ACardThatIsToBeDraggedStaysOnShow()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "701");
        ChangePlayer(player => player.Give(Goods.Parse("2_16:20")));
        FirstLessonStops.Follow(Game, "702");
        var cards = World.FindComponent<EnhanceView>()!.picker;
        int page = cards.GetCurPage();

        Pointer.Feed(World.FindComponent<FTEContentView>()!.TouchPoint, false);
        Game.Step();
        Pointer.Scroll(page == 0 ? -1 : 1);
        Game.Step(0.2f);
        Assert.Equal(page, cards.GetCurPage());

        // Should it be lost all the same, Maud finds it again and repeats herself.
        Game.Tap("GuideTips");
        cards.SetCurrentPage(page == 0 ? 1 : 0);
        Game.Step(4);
        Assert.Equal(page, cards.GetCurPage());
        Assert.Contains(Game.Texts, text => text.Contains("Drag your best one", StringComparison.Ordinal));
        FirstLessonStops.Follow(Game, "703");
    }

    [Fact]
    public void WithoutGoldEnhancementIsTaughtAnotherTime()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "703");
        PlayerInfoProxy.GetPlayerInfo()!.gold = 0;
        FirstLessonStops.Obey(Game, FirstLessonStops.CurrentStep!);

        Game.WaitFor("Not enough gold");
        AssertFree();
        Assert.DoesNotContain(Sent("UserService.completeFTE"), form => form["FTEId"] == "7");
    }

    [Theory]
    [InlineData("no hero")]
    [InlineData("a hero who has learnt all")]
    [InlineData("no candle stubs")]
    [InlineData("locked candle stubs")]
    [InlineData("candle stubs on the second page")]
    public void EnhancementIsTaughtWithWhateverCardsThereAre(string collection)
    {
        const int hero = 85;
        const int candleStub = 1001;
        ComeHome(ClanType.VALMOOR);
        FirstLessonStops.Follow(Game, "701");
        ChangePlayer(player =>
        {
            var cards = player.Section<CardCollection>().Cards;
            switch (collection)
            {
                case "no hero":
                    cards.RemoveAll(card => card.Id == hero);
                    break;
                case "a hero who has learnt all":
                    cards.FindAll(card => card.Id == hero).ForEach(card => card.Level = card.Data.MaxLevel);
                    break;
                case "no candle stubs":
                    cards.RemoveAll(card => card.Id == candleStub);
                    break;
                case "locked candle stubs":
                    cards.FindAll(card => card.Id == candleStub).ForEach(card => card.Locked = true);
                    break;
                default:
                    player.Give(Goods.Parse($"2_{hero}:20"));
                    break;
            }
        });
        Restart();
        WaitForHome();

        FirstLessonStops.Follow(Game, InTheEditor);

        Assert.True(FTEProxy.IsStageComplete(7));
    }
}
