using Game.Tests.Home.Tutorial;

namespace Game.Tests.Cards;

/// <summary>The lesson about a card's values and combos, on the profile itself.</summary>
public sealed class StatsLessonTests : TutorialTest
{
    private const int Lesson = 6;
    private const int Rain = 102;

    [Fact]
    public void TheFirstCardWithCombosIsExplained()
    {
        BeginLesson();
        Hear("Stars, level");
        Hear("Its skill");
        Game.WaitFor("Some cards");
        TapTarget();
        Assert.Contains("Sunshower", Game.Texts);
        Hear("These are");
        Hear("Lock the");
        Game.Tap("GuideTips");
        Game.Step(1);
        AssertFree();
        Assert.True(FTEProxy.IsStageComplete(Lesson));
    }

    [Fact]
    public void AQuestionCanBeAnsweredMeanwhile()
    {
        BeginLesson();
        Game.WaitFor("Stars, level");
        Game.Key(Key.Escape);
        Game.WaitFor("Skip this lesson?");

        Game.Tap("Cancel");
        Game.Step(1);

        Assert.DoesNotContain(Game.Texts, text => text.StartsWith("Skip this lesson?", StringComparison.Ordinal));
        Assert.Contains(Game.Texts, text => text.StartsWith("Stars, level", StringComparison.Ordinal));
    }

    private void BeginLesson()
    {
        GoHome();
        Model<FTEProxy>()!.UpdateActive(~(1 << Lesson), "");
        Send(ApplicationFacade.SHOW_CARD_BROWSER, GDSProxy.Instance.gds_GetDeckItemVO(Rain));
    }

    private void Hear(string words)
    {
        Game.WaitFor(words);
        Game.Tap("GuideTips");
    }
}
