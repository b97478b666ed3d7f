using System.Numerics;
using LocalServer.Players;

namespace Game.Tests.Home.Tutorial;

/// <summary>Stages as the configuration may describe them, played at home over things that stand there.</summary>
public sealed class TutorialStageTests : TutorialTest
{
    private const string Answers = "\"serverData\": { \"1\": [\"no_events\"] }";
    private const string Step =
        "{ \"stepID\": \"9001\", \"triggerEvents\": [\"test_begin\"], \"hintMsg\": \"common.ok\", \"tipCliderFullScreen\": true }";

    private int touches;

    private FTEProxy Tutorial => Model<FTEProxy>()!;

    [Theory]
    [InlineData("finished", false)]
    [InlineData("finished", true)]
    [InlineData("broken", true)]
    [InlineData("replayed", true)]
    [InlineData("refused", true)]
    public void HoweverAStageEndsTheServerAnswersAgain(string end, bool isSaved)
    {
        GoHome();
        var stage = Add($"{{ \"stageID\": \"21\", \"save\": {(isSaved ? "true" : "false")}, {Answers}, \"steps\": [{Step}] }}");
        if (end == "refused")
            Server.Trouble.Fail("UserService.completeFTE", 10331, times: 1);

        Send(end == "replayed" ? ApplicationFacade.FTE_COMMAND_REPLAY_MSG : ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Assert.True(DServerConnection.enableFTEServer);
        if (end == "broken")
            Send(ApplicationFacade.FTE_BREAK_CURRENT_STAGE);
        else
            TapTwice("GuideTips");
        Game.Step(0.5f);

        AssertFree();
        Assert.Equal(isSaved && end is "finished" or "refused" ? 1 : 0, Sent("UserService.completeFTE").Count);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Assert.Equal(end is "broken" or "refused", stage.entered);
        if (end != "replayed")
            return;
        Send(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, "test_begin");
        Assert.True(stage.entered);
    }

    [Fact]
    public void AStageWaitsUntilTheOtherIsOver()
    {
        GoHome();
        var first = Add($"{{ \"stageID\": \"21\", \"steps\": [{Step}] }}");
        var second = Add($"{{ \"stageID\": \"22\", \"steps\": [{Step.Replace("test_begin", "test_other")}] }}");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_other");
        Assert.True(first.entered && !second.entered);

        TapTwice("GuideTips");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_other");
        Assert.True(!first.entered && second.entered);
    }

    [Fact]
    public void AStageWaitsForItsNextStepAsLongAsThePlayerTakes()
    {
        GoHome();
        string later = Step.Replace("test_begin", "test_later").Replace("9001", "9002");
        Add($"{{ \"stageID\": \"21\", \"steps\": [{Step}, {later}] }}");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        TapTwice("GuideTips");
        Game.Step(40f);

        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_later");
        Game.WaitFor(() => Speaks, seconds: 1);
    }

    [Fact]
    public void ATargetThatNeverComesIsAnErrorAndCompletesNothing()
    {
        ExpectsErrors = true;
        GoHome();
        Add("""{ "stageID": "21", "save": true, "steps": [{ "stepID": "9001", "triggerEvents": ["test_begin"], "hintObjectTag": "test_thnig" }] }""");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Game.Step(7f);

        Assert.Contains("test_thnig", Assert.Single(Game.Errors));
        Assert.Empty(Sent("UserService.completeFTE"));
        AssertFree();
    }

    [Fact]
    public void WhoReadsSlowlyIsNotInterrupted()
    {
        GoHome();
        Add("""
            { "stageID": "21", "steps": [{
              "stepID": "9001", "triggerEvents": ["test_begin"], "hintMsg": "common.ok", "hintObject": "only looked at", "forceClickMsg": true }] }
            """);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Game.Step(40f);

        Assert.True(Speaks);
    }

    [Theory]
    [InlineData("Cancel")]
    [InlineData("OK")]
    public void TheBackKeyLeadsOutOfALesson(string answer)
    {
        GoHome();
        var stage = Add($"{{ \"stageID\": \"21\", \"save\": true, \"gotoModuleWhenFinished\": \"module_inbox\", \"steps\": [{Step}] }}");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Game.Key(Key.Escape);
        Game.WaitFor("Skip this lesson?");
        Game.Tap(answer);
        Game.Step(1);

        Assert.Equal(answer == "Cancel", stage.entered);
        Assert.Equal(answer == "OK" ? 1 : 0, Sent("UserService.completeFTE").Count);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void ALessonWhoseNextScreenNeverOpenedEndsAtHome()
    {
        GoHome();
        string later = Step.Replace("test_begin", "test_later").Replace("9001", "9002");
        var stage = Add($"{{ \"stageID\": \"21\", \"steps\": [{Step}, {later}] }}");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        TapTwice("GuideTips");
        Open(ApplicationFacade.MODULE_INBOX);
        Game.Step(1);

        // Nothing is dark, so the back key closes the inbox.
        Game.Key(Key.Escape);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME);

        AssertFree();
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Assert.True(stage.entered);
    }

    /// <summary>Or its words would lie over the screen where the player has stayed.</summary>
    [Theory]
    [InlineData(27, ApplicationFacade.MODULE_EQUIPMENT, "EquipmentService.getEquips")]
    [InlineData(29, ApplicationFacade.MODULE_CARD_FOIL, "CardService.getCards")]
    public void ALessonWaitsForItsScreen(int stage, string screen, string request)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<Profile>().Tutorial &= ~(1 << stage));
        Tutorial.UpdateActive(FTEProxy.currFteFlag & ~(1 << stage), FTEProxy.curFteEx);
        Server.Trouble.Fail(request, ServerErrorCode.NOT_STORED, times: 1);
        Open(screen);
        Game.WaitFor("OK");
        Game.Tap("OK");
        Game.Step(2);
        AssertFree();

        Open(screen);
        Game.WaitFor(() => Speaks);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALessonAndAQuestionNeverShareTheScreen(bool isQuestionFirst)
    {
        GoHome();
        PutThing();
        Add("""{ "stageID": "21", "steps": [{ "stepID": "9001", "triggerEvents": ["test_begin"], "hintObjectTag": "test_thing" }] }""");
        if (isQuestionFirst)
            Ask();
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Game.Step(1);
        if (!isQuestionFirst)
            Ask();
        Assert.Null(World.FindComponent<FTEContextView>());

        // The back key is for the question as well.
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.DoesNotContain("Well?", Game.Texts);
        TapTarget();
        Assert.Equal(1, touches);
        AssertFree();

        static void Ask() => new ConfirmationVO("Well?", "", ConfirmationVO.BUTTON_OK).ShowConfirmView();
    }

    [Fact]
    public void TheTouchOnAFrameReachesWhatLiesInIt()
    {
        GoHome();
        var thing = PutThing();
        float depth = thing.LocalPosition.Z;
        Add("""{ "stageID": "21", "steps": [{ "stepID": "9001", "triggerEvents": ["test_begin"], "hintObjectTag": "test_thing" }] }""");
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        TapTarget();

        Assert.Equal(1, touches);
        Assert.Equal(depth, thing.LocalPosition.Z);
        AssertFree();
    }

    [Fact]
    public void WhatIsToBeDraggedGetsTheDrag()
    {
        GoHome();
        var dragged = Vector2.Zero;
        var thing = PutThing();
        TouchEvents.Of(thing).Drag = (_, step) => dragged += step;
        Add("""
            { "stageID": "21", "steps": [{
              "stepID": "9001", "triggerEvents": ["test_begin"], "hintMsg": "common.ok", "hintObjectTag": "test_thing",
              "tipsPos": [0, 230], "IsDraging": true, "dragDeltPos": [200, 0] }] }
            """);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Game.Step(1.5f);
        Game.Drag(thing.Get<TouchBox>()!.ScreenBox.Center, new Vector2(200, 0));
        Assert.Equal(200, dragged.X, 1f);

        Send(ApplicationFacade.FTE_FINISH_DRAGING);
        AssertFree();
    }

    [Fact]
    public void WordsGiveWayToATargetThatSlidesUnderThem()
    {
        GoHome();
        var thing = PutThing();
        Add("""
            { "stageID": "21", "steps": [{
              "stepID": "9001", "triggerEvents": ["test_begin"], "hintMsg": "common.ok", "hintObjectTag": "test_thing",
              "tipsPos": [0, 230], "IsDraging": true, "dragDeltPos": [200, 0] }] }
            """);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        var words = World.FindComponent<FTEContextView>()!.guide;
        Game.Step(0.5f);
        float before = words.Position.Y;

        thing.Position = words.Position with { Z = thing.Position.Z };
        Game.Step(0.5f);
        Assert.Equal(-before, words.Position.Y, 0.01f);
    }

    [Fact]
    public void ATouchClosesHolesAndExplanations()
    {
        GoHome();
        Add("""
            { "stageID": "21", "steps": [
              { "stepID": "9001", "triggerEvents": ["test_begin"], "holemask": "test_hole" },
              { "stepID": "9002", "triggerEvents": ["fte_auto_trigger"],
                "hintcurrency": ["icon_gem-home.gifts", "CardUI/icon_coin-home.mail"], "currencytitle": "home.bag" }] }
            """);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "test_begin");
        Send(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, new Vector4(300, 500, 200, 100));
        Assert.NotNull(World.FindComponent<FTEHoleMask>());
        Game.Step();
        Game.Tap(new Vector2(50, 50));

        Game.WaitFor("Gifts");
        Assert.Null(World.FindComponent<FTEHoleMask>());
        Game.Tap("currencyItemPrefab");
        AssertFree();
    }

    private FTEStage Add(string text)
    {
        var description = Json.Read<FTEStageVO>(text)!;
        if (description.serverData != null)
            description.stageServerData = new() { ["1"] = new() { ["GameService.getEventCenterInfo"] = "{}" } };
        var stage = new FTEStage(Tutorial, description) { active = true };
        Tutorial.stages.Add(stage);
        return stage;
    }

    private ViewObject PutThing()
    {
        var thing = new ViewObject("Thing", MainContainer.instance!.RootPanel.Object)
        {
            Tag = "test_thing", LocalPosition = new Vector3(600, -400, -5), LocalScale = new Vector3(80, 80, 1),
        };
        thing.Add<Sprite>().SpriteName = "icon_gem";
        thing.Add<TouchBox>();
        TouchEvents.Of(thing).Click = _ => touches++;
        return thing;
    }

    private void TapTwice(string target)
    {
        Game.Step(3);
        Game.Tap(target);
    }
}
