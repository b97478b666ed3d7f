using Game.Tests.WildPlay;
using Tour.Home;

namespace Game.Tests.Home.Tutorial;

/// <summary>
/// New players who do as they like from the first page of the story on. VALMOOR_SEEDS=100-400 plays others than the usual seeds.
/// </summary>
public sealed class DisobedientPlayerTests : TutorialTest
{
    private const string UsualSeeds = "1-4";
    private const int MostMoves = 900;

    private static readonly int[] Lessons = [0, 1, 3, 4, 5, 7, 8, 10];

    public static IEnumerable<TheoryDataRow<int>> Seeds() => Plays.SeedsOr(UsualSeeds);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void TheyAreStillLedThroughAllLessons(int seed)
    {
        var luck = new Random(seed);
        var player = new WildPlayer(Game, luck);
        int whims = luck.Next(20, 200);
        BeginStory();
        for (int moves = 0; !Lessons.All(FTEProxy.IsStageComplete); moves++)
        {
            if (moves == MostMoves)
            {
                Assert.Fail($"Stuck at {FirstLessonStops.CurrentStep?.stepID} on {Model<ModuleStackProxy>()!.PeekModule()} "
                    + $"without {string.Join(", ", Lessons.Where(stage => !FTEProxy.IsStageComplete(stage)))}: "
                    + $"{string.Join(" | ", Game.Texts)}\n{player.Story}");
            }

            if (whims > 0 && luck.Next(2) == 0)
            {
                whims--;
                player.Move();
            }
            else
            {
                GoOn(moves);
                Game.Step(1);
            }
        }
    }

    private void GoOn(int moves)
    {
        if (World.FindComponent<ConfirmDialogView>() is { } question)
            Answer(question);
        else if (FirstLessonStops.CurrentStep is { } step)
            FirstLessonStops.Obey(Game, step);
        else if (Ways().FirstOrDefault(Game.CanTouch) is { } way)
            Game.Tap(way);
        else if (moves % 10 > 6
            && Model<ModuleStackProxy>()!.PeekModule() is not (ApplicationFacade.MODULE_HOME or ApplicationFacade.MODULE_QUESTING))
            Game.Key(Key.Escape);
        else
            FirstLessonStops.GoOn(Game);
    }

    private void Answer(ConfirmDialogView question)
    {
        foreach (var button in new[] { question.buttonCancel, question.buttonOk })
        {
            if (button == null || !Game.CanTouch(button.Object))
                continue;
            Game.Tap(button);
            return;
        }
    }

    /// <summary>Where the player would go to find the next lesson.</summary>
    private IEnumerable<ViewObject> Ways()
    {
        string module = Model<ModuleStackProxy>()!.PeekModule();
        ViewObject?[] ways =
        [
            Game.Find("Page"), Tool("stage2"), Game.Find("Clan1"),
            module == ApplicationFacade.MODULE_HOME ? Tool("questModeNormal") : null,
            module == ApplicationFacade.MODULE_VERSUS_ANIM ? Tool("battle") : null,
            .. module == ApplicationFacade.MODULE_QUEST && World.FindComponent<QuestPanelView>() is { } quests ? WaysOn(quests) : [],
        ];
        return ways.OfType<ViewObject>();
    }

    private static ViewObject?[] WaysOn(QuestPanelView quests) =>
        [quests.areaList.scrollList.itemsList.FirstOrDefault(), quests.worldMap.Items.FirstOrDefault()?.Object];

    private static ViewObject? Tool(string tag) => World.Root.GetAll<ToolBarTemplate>().Find(tool => tool.data?.tag == tag)?.button.Object;
}
