using LocalServer.Players;

namespace Tour.Home;

/// <summary>A new player who does just what Maud asks, from the choice of a clan to the party.</summary>
public sealed class FirstLessonStops
{
    private const int MostMoves = 300;

    [Stop("first.home", Player = StartingState.New, GoesHome = false)]
    private static void Home(Visit visit) => FollowTo(visit, "110");

    [Stop("first.map", Player = StartingState.New, GoesHome = false)]
    private static void Map(Visit visit) => FollowTo(visit, "151");

    [Stop("first.skip", Player = StartingState.New, GoesHome = false)]
    private static void Skip(Visit visit)
    {
        FollowTo(visit, "151");
        visit.Back().WaitFor("@fte.skip");
    }

    [Stop("first.walk", Player = StartingState.New, GoesHome = false)]
    private static void Walk(Visit visit) => FollowTo(visit, "153");

    [Stop("first.boss", Player = StartingState.New, GoesHome = false)]
    private static void Boss(Visit visit) => FollowTo(visit, "351");

    [Stop("first.vault", Player = StartingState.New, GoesHome = false)]
    private static void Vault(Visit visit) => FollowTo(visit, "502");

    [Stop("first.enhance", Player = StartingState.New, GoesHome = false)]
    private static void Enhance(Visit visit) => FollowTo(visit, "703");

    [Stop("first.party", Player = StartingState.New, GoesHome = false)]
    private static void Party(Visit visit) => FollowTo(visit, "1004");

    /// <summary>Plays on until a step of the tutorial is on the screen.</summary>
    public static void Follow(GameHost game, string stepID)
    {
        for (int moves = 0; CurrentStep?.stepID != stepID; moves++)
        {
            if (moves == MostMoves)
                throw new TimeoutException($"Step {stepID} never came; at {CurrentStep?.stepID} the screen shows: {string.Join(" | ", game.Texts)}");
            if (CurrentStep is { } step)
                Obey(game, step);
            else
                GoOn(game);
            game.Step(1);
        }

        game.Step(2);
    }

    /// <summary>What the tutorial asks for at the moment.</summary>
    public static FTEStepVO? CurrentStep => ProxyManager.GetProxy<FTEProxy>()?.stages
        .Where(stage => stage.entered && stage.steps[stage.currStep].active)
        .Select(stage => stage.steps[stage.currStep].stepVO)
        .FirstOrDefault();

    /// <summary>Does what a step asks for.</summary>
    public static void Obey(GameHost game, FTEStepVO step)
    {
        var target = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget);
        if (target == null)
        {
            if (step.hintObject == null || step.forceClickMsg)
                game.Tap(new Vector2(Screen.Width, Screen.Height) / 2);
        }
        else if (step.IsDraging)
        {
            game.Drag(target.TouchPoint, step.DragWayFrom(target.TouchPoint));
        }
        else
        {
            game.Tap(target.TouchPoint);
        }
    }

    /// <summary>Between two lessons: takes the obvious way on, or else touches the screen.</summary>
    public static void GoOn(GameHost game)
    {
        string[] texts = [DataStr.getString("common.ok"), DataStr.getString("battle.continue"), DataStr.getString("battle.skip")];
        var buttons = World.Root.GetAll<PictureButton>()
            .Where(button => texts.Contains(button.GetInChildren<Label>()?.Text))
            .Select(button => button.Object);
        var tools = World.Root.GetAll<ToolBarTemplate>()
            .Where(tool => tool.data?.tag is "ok" or "next" or "normal" or "boss" or "questModeNormal"
                || texts.Contains(DataStr.getString(tool.data?.context ?? "")))
            .OrderBy(tool => tool.data!.tag != "next")
            .Select(tool => tool.button.Object);
        if (buttons.Concat(tools).FirstOrDefault(game.CanTouch) is { } way)
            game.Tap(way);
        else if (World.Root.GetAll<PointDispatchView>().Count > 0)
            game.Key(Key.Escape);
        else if (TutorialState.IsFirstStageOver && !TutorialState.IsRunning)
            game.Tap(new Vector2(Screen.Width / 2, 90));
    }

    private static void FollowTo(Visit visit, string stepID)
    {
        OpeningStops.Clan(visit);
        Follow(visit.Menu("stage2").Game, stepID);
    }
}
