using LocalServer.Players;
using Tour.Home;

namespace Game.Tests.Home.Tutorial;

/// <summary>The lessons after the first stage, from the map to the party.</summary>
public class FirstLessonTests : TutorialTest
{
    private const string InTheEditor = "1004";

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
    public void ACardThatIsToBeDraggedOpensNoProfileWhenItIsTouched()
    {
        ComeHome();
        FirstLessonStops.Follow(Game, "702");

        FTEContentView card = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget)!;
        Game.Tap(card.highLightObj);
        Game.Step(2);

        Assert.True(card.IsTarget);
        FirstLessonStops.Follow(Game, InTheEditor);
    }

    [Theory]
    [InlineData("without the hero")]
    [InlineData("without candle stubs")]
    [InlineData("with candle stubs on the second page")]
    public void EnhancementIsTaughtWithWhateverCardsThereAre(string collection)
    {
        const int hero = 85;
        const int candleStub = 1001;
        ComeHome(ClanType.VALMOOR);
        FirstLessonStops.Follow(Game, "701");
        ChangePlayer(player =>
        {
            if (collection.EndsWith("page", StringComparison.Ordinal))
                player.Give(Goods.Parse($"2_{hero}:20"));
            else
                player.Section<CardCollection>().Cards.RemoveAll(card => card.Id == (collection.EndsWith("hero", StringComparison.Ordinal) ? hero : candleStub));
        });
        Restart();
        WaitForHome();

        FirstLessonStops.Follow(Game, InTheEditor);

        Assert.True(FTEProxy.IsStageComplete(7));
    }
}
