using System.Numerics;
using LocalServer.Players;
using Tour;
using Tour.Home;

namespace Game.Tests.WildPlay;

/// <summary>
/// Somebody does what a lesson asks, but slips once in five times: turns the wheel, drags things elsewhere, closes the words, presses
/// the back key. No slip may leave them in the dark, and the lesson ends.
/// </summary>
public sealed class LessonPlayTests
{
    private const int Slips = 5;

    /// <summary>With this luck the wheel also turns over a card that is to be dragged.</summary>
    private const int Luck = 5;

    private const int MostMoves = 250;

    /// <summary>Moves without a lesson on the screen, after which the player gives up and goes home.</summary>
    private const int Patience = 60;

    /// <summary>Each lesson begins at this stop of the tour.</summary>
    [Theory]
    [InlineData(0, "home.settled")]
    [InlineData(1, "quest.map.new")]
    [InlineData(2, "quest.walk")]
    [InlineData(3, "versus.boss")]
    [InlineData(4, "battle.result")]
    [InlineData(5, "quest.map")]
    [InlineData(6, "cards.profile")]
    [InlineData(7, "quest.map")]
    [InlineData(8, "quest.map")]
    [InlineData(10, "deck")]
    [InlineData(11, "deck.editor")]
    [InlineData(12, "deck.editor")]
    [InlineData(13, "deck.editor")]
    [InlineData(15, "arena.lobby")]
    [InlineData(16, "league.list")]
    [InlineData(19, "vip.levels")]
    [InlineData(22, "base")]
    [InlineData(23, "base.posts")]
    [InlineData(24, "guild.hall.war")]
    [InlineData(25, "base.move")]
    [InlineData(26, "class")]
    [InlineData(27, "equipment")]
    [InlineData(29, "foil")]
    [InlineData(102, "summon")]
    [InlineData(103, "vault")]
    [InlineData(104, "backpack")]
    [InlineData(105, "summon.target")]
    [InlineData(106, "vip.summon")]
    [InlineData(107, "vip.summon")]
    [InlineData(108, "profile.points")]
    [InlineData(114, "siege.map")]
    [InlineData(115, "siege.march")]
    [InlineData(116, "castle.walls")]
    [InlineData(119, "mail.presents")]
    public void WhoMostlyObeysComesToTheEnd(int stage, string place)
    {
        var start = Stop.Find(place)!;
        Plays.Hold(start, visit => Play(start, visit, stage));
    }

    private static void Play(Stop start, Visit visit, int stage)
    {
        start.Way(visit);
        visit.LeaveBy(() => { });
        Begin(visit, stage);
        var game = visit.Game;
        var luck = new Random(stage + Luck);
        for (int moves = 0, idle = 0; FTEProxy.IsInFTEStage(); moves++)
        {
            if (moves == MostMoves)
                throw new InvalidOperationException($"Stuck at {FirstLessonStops.CurrentStep?.stepID}: {string.Join(" | ", game.Texts)}");
            idle = FTEMediator.bIsInFTEScreen ? 0 : idle + 1;
            if (World.FindComponent<ConfirmDialogView>() is { } question)
                game.Tap(idle < Patience && question.buttonCancel.Object.Shown ? question.buttonCancel : question.buttonOk);
            else if (FirstLessonStops.CurrentStep is not { } step)
                GoOn(game, idle);
            else if (luck.Next(Slips) == 0)
                Slip(game, luck);
            else
                FirstLessonStops.Obey(game, step);
            game.Step(1);
        }

        new WayHome(visit, new WildPlayer(game, luck)).Walk();
    }

    /// <summary>Lets the player forget the lesson, and its first step begin here.</summary>
    private static void Begin(Visit visit, int stage)
    {
        const int later = 100, laterStages = 30;
        string others = new('1', laterStages);
        (int flags, string ex) = stage < later ? (~(1 << stage), others) : (~0, others.Remove(stage - later, 1).Insert(stage - later, "0"));
        visit.Server.Players.Change(visit.Uid, player => (player.Section<Profile>().Tutorial, player.Section<Profile>().LaterTutorial) = (flags, ex));
        var tutorial = ProxyManager.GetProxy<FTEProxy>()!;
        tutorial.UpdateActive(flags, ex);
        var lesson = tutorial.stages.Find(one => one.stageVO.stageID == Utils.IntToString(stage))!;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, lesson.steps[0].stepVO.triggerEvents![0]);
        Assert.True(lesson.entered);
    }

    private static void GoOn(GameHost game, int idle)
    {
        if (idle >= Patience)
            game.Key(Key.Escape);
        else if (World.FindComponent<GVGBattleFTEDialog>() is { } classes)
            game.Tap(classes.panelClass.Shown ? classes.classList[0].Object : game.Find("Next")!);
        else
            FirstLessonStops.GoOn(game);
    }

    private static void Slip(GameHost game, Random luck)
    {
        var lit = World.Root.GetAll<FTEContentView>().Find(frame => frame.IsTarget);
        var place = lit?.TouchPoint ?? new Vector2(luck.Next(Screen.Width), luck.Next(Screen.Height));
        switch (luck.Next(5))
        {
            case 0:
                Pointer.Feed(place, false);
                game.Step();
                Pointer.Scroll(luck.Next(2) == 0 ? 1 : -1);
                break;
            case 1:
                game.Drag(place, new Vector2(luck.Next(-300, 300), luck.Next(-300, 300)));
                break;
            case 2 when game.Find("GuideTips") is { } words && game.CanTouch(words):
                game.Tap(words);
                break;
            case 3:
                game.Key(Key.Escape);
                break;
            default:
                game.Tap(new Vector2(luck.Next(Screen.Width), luck.Next(Screen.Height)));
                break;
        }
    }
}
