using System.Numerics;

namespace Game.Tests.App;

public sealed class ContainerTests : MainSceneTest
{
    private static bool CanTouch => Container.rootCamera.TakesTouches;

    private static HintStrip Hints => Container.hints!;

    [Fact]
    public void TheMaskStaysWhileAnybodyWantsIt()
    {
        var mask = Container.screenMask_2!;
        var gone = new ViewObject("gone", Container.Object).Add<ScreenFade>();

        MainContainer.ShowScreenMaskWithCounter("a", true);
        MainContainer.ShowScreenMaskWithCounter("b", true);
        MainContainer.ShowScreenMaskWithCounter(gone, true);
        gone.Object.DestroyNow();
        MainContainer.ShowScreenMaskWithCounter("a", false);
        Assert.True(mask.Object.Active);

        MainContainer.ShowScreenMaskWithCounter("b", false);
        Assert.False(mask.Object.Active);
    }

    [Fact]
    public void ATapOnTheMaskClosesItOnlyWhenAllowed()
    {
        int closed = 0;
        MainContainer.ShowScreenMask(true, OnCloseJob: () => closed++);
        Game.Tap("screenMask");
        Assert.True(Container.screenMask!.Object.Active);

        MainContainer.ShowScreenMask(true, bCloseOnTap: true, OnCloseJob: () => closed++);
        Game.Tap("screenMask");
        Assert.False(Container.screenMask.Object.Active);
        Assert.Equal(1, closed);
    }

    [Fact]
    public void TheMaskLiesBehindWhatItShouldCover()
    {
        var dialog = new ViewObject("Dialog", Container.RootPanel.Object) { LocalPosition = new Vector3(0, 0, -300) };

        MainContainer.ShowScreenMask(true, CoveredByObj: dialog);
        Assert.Equal(-290, Container.screenMask!.LocalPosition.Z, 0.01);

        MainContainer.ShowScreenMask(true, bShowMenu: true);
        Assert.Equal(-90, Container.screenMask.LocalPosition.Z);
    }

    [Fact]
    public void TouchIsLockedForAWhile()
    {
        var heard = Listen("touch");

        MainContainer.DisableTouchForAWhile(0.3f);
        Assert.False(CanTouch);
        Game.Step(0.2f);
        Assert.False(CanTouch);
        Game.Step(0.2f);
        Assert.True(CanTouch);
        Assert.Empty(heard);

        MainContainer.DisableTouch(true, 0);
        Assert.True(CanTouch);
        Game.Step();
        Assert.False(CanTouch);
    }

    [Fact]
    public void TouchWaitsForAllWhoLockIt()
    {
        var view = new ViewObject("View", Container.RootPanel.Object).Add<Panel>();
        MainContainer.DisableTouchForAWhile(0.1f);
        MainContainer.DisableTouch(true, owner: view);
        MainContainer.DisableTouch(true, owner: "somebody");
        Game.Step(0.2f);
        MainContainer.DisableTouch(false, owner: "somebody");
        Assert.False(CanTouch);
        Assert.Equal(["Panel"], Container.TouchHolders);

        // Whoever doesn't say whose lock ends lets the player answer.
        MainContainer.DisableTouch(false);
        Assert.True(CanTouch);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLockAndTheMaskEndWithTheirView(bool isDestroyed)
    {
        var view = new ViewObject("View", Container.RootPanel.Object).Add<Panel>();
        MainContainer.DisableTouch(true, view);
        MainContainer.ShowScreenMask(true, owner: view);
        Game.Step();
        Assert.Equal((false, true), (CanTouch, Container.screenMask!.Object.Active));

        if (isDestroyed)
            view.Object.Destroy();
        else
            view.SetActive(false);
        Game.Step();

        Assert.Equal((true, false), (CanTouch, Container.screenMask.Object.Active));
    }

    [Fact]
    public void AViewThatLeavesDoesNotEndWhatOthersHaveTakenSince()
    {
        var view = new ViewObject("View", Container.RootPanel.Object).Add<Panel>();
        MainContainer.DisableTouch(true, view);
        MainContainer.ShowScreenMask(true, owner: view);

        MainContainer.DisableTouch(true);
        MainContainer.ShowScreenMask(true);
        view.SetActive(false);
        Game.Step();

        Assert.Equal((false, true), (CanTouch, Container.screenMask!.Object.Active));
    }

    [Fact]
    public void AFadeToBlackEndsByItself()
    {
        Container.StartRoutine("ScreenFadeIn", 0.2f);
        Game.Step(0.3f);
        var black = World.FindComponent<ScreenFade>()!;
        Assert.Equal(Color.Black, black.Color);
        Assert.False(CanTouch);

        Game.Step(0.6f);
        Assert.Null(World.FindComponent<ScreenFade>());
        Assert.True(CanTouch);
    }

    [Fact]
    public void AShortWaitIsNotSeen()
    {
        var look = Container.connectingObj.Get<WaitingOverlay>()!.look;
        MainContainer.ignoreConnecting = false;
        MainContainer.ShowConnecting(true);
        Game.Step(0.2f);
        Assert.Equal((true, false), (Container.connectingObj.Active, look.Active));
        Game.Step(0.2f);
        Assert.True(look.Active);

        // The next request of the same action, some frames later. A question may have come first, and lies before the sign.
        const float questions = -540;
        MainContainer.ShowConnecting(false);
        Game.Step();
        Assert.Equal((true, true, true), (CanTouch, look.Shown, look.LocalPosition.Z > questions));
        MainContainer.ShowConnecting(true);
        Game.Step(0.2f);
        Assert.True(look.Shown);

        MainContainer.ShowConnecting(false);
        Game.Step(0.2f);
        MainContainer.ShowConnecting(true);
        Assert.False(look.Active);
        MainContainer.ShowConnecting(false);
    }

    [Fact]
    public void HintsRiseAndTheOldestMakesRoom()
    {
        DataStr.initData(new Dictionary<string, object?> { ["hint"] = "Hint {0}" });
        foreach (int i in new[] { 1, 2, 3, 4, 5, 6 })
            Container.ShowHintMsg(new ServerTipMsg { key = "hint", est = [$"{i}"] });

        Assert.Equal(
            [("Hint 6", 0), ("Hint 5", 30), ("Hint 4", 60), ("Hint 3", 90), ("Hint 2", 120)],
            Hints.labels.Where(h => h.Object.Active).OrderBy(h => h.LocalPosition.Y).Select(h => (h.Text, (int)h.LocalPosition.Y)));

        Game.Step(4.2f);
        Assert.DoesNotContain(Hints.labels, h => h.Object.Active);
    }

    [Fact]
    public void HintsCoverNoWords()
    {
        var title = AddTitle(Screen.Height / 2 - 20);
        ShowHint();
        Assert.False(Covers(title));

        // They move once for what opens below them, and not back when it closes.
        var late = AddTitle((int)(HintBox.Center.Y * Screen.Height / 2));
        Game.Step(0.4f);
        Assert.False(Covers(title) || Covers(late));
        var place = HintBox;
        late.Object.Active = title.Object.Active = false;
        Game.Step(0.4f);
        Assert.Equal(place, HintBox);

        bool Covers(Label label) => HintBox.Overlaps(Bounds.InWorld(label.Object));
    }

    [Fact]
    public void HintsStayWhereTheyAreReadWhileOlderOnesGo()
    {
        ShowHint();
        Game.Step(1);
        ShowHint();
        var newest = Hints.labels.Single(label => label.Object.Active && label.LocalPosition.Y == 0);
        var place = newest.Position;

        Game.Step(3.5f);
        Assert.Single(Hints.labels, label => label.Object.Active);
        Assert.Equal(place.Y, newest.Position.Y, 0.001);
    }

    [Fact]
    public void HintsKeepOffTheEdgesOfFrames()
    {
        var frame = AddFrame(new Vector3(0, Screen.Height / 2 - 220, 0), new Vector3(600, 400, 1));
        ShowHint();

        var edge = Bounds.InWorld(frame.Object);
        Assert.True(edge.Contains(HintBox) || !edge.Overlaps(HintBox));
    }

    [Fact]
    public void HintsStandBesideTheMiddleWhereItIsTaken()
    {
        var frame = AddFrame(new Vector3(Screen.Width / 4f + 40, 0, 0), new Vector3(Screen.Width / 2f, Screen.Height, 1));
        ShowHint();
        Assert.False(Bounds.InWorld(frame.Object).Overlaps(HintBox));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void HintsLeaveFreeWhatCanBeTouched(bool isSeen)
    {
        var list = new ViewObject("List", Container.uiRoot.Object) { LocalPosition = new Vector3(0, Screen.Height / 2 - 20, 0) }.Add<Panel>();
        (list.Clip, list.ClipCenter, list.ClipSize) = (ClipKind.Hard, new Vector2(0, isSeen ? 0 : -100), new Vector2(400, 60));
        var row = new ViewObject("Row", list.Object) { LocalScale = new Vector3(300, 40, 1) };
        row.Add<Sprite>().SpriteName = "white";
        row.Add<TouchBox>();

        ShowHint();
        Assert.Equal(!isSeen, HintBox.Overlaps(Bounds.InWorld(row)));
    }

    [Fact]
    public void TheToolTipFitsItsText()
    {
        MainContainer.ShowTooltip("Hm", Container.uiRoot.Object, new Vector3(10, 20, 0));
        var tip = Container.tooltip!;

        var size = tip.ground.LocalScale;
        Assert.Equal((230, tip.label.PixelSize.Y + 79), (size.X, size.Y));
        Assert.Equal(new Vector2(10, 20), tip.LocalPosition.XY());
    }

    [Fact]
    public void TheToolTipGoesWithWhatItTellsOf()
    {
        var building = new ViewObject("Building", Container.RootPanel.Object);
        MainContainer.ShowTooltip("Hm", building, Vector3.Zero);
        Game.Step();
        Assert.True(Container.tooltip!.Object.Active);

        building.Active = false;
        Game.Step();
        Assert.False(Container.tooltip.Object.Active);
    }

    [Fact]
    public void ADownloadedBackgroundIsStoodInForByTheDefault()
    {
        MainContainer.SetBackground("Bg/bg_home_1");
        MainContainer.SetOTABackground("bg_home_2");
        Assert.Equal("bg_home_2", MainContainer.lastBGPath);
        Assert.Equal("Bg/bg_deck", Container.background.Texture!.Name, ignoreCase: true);

        MainContainer.SetBackground("");
        Assert.Null(MainContainer.lastBGPath);
        Assert.False(Container.background.Object.Active);
    }

    [Fact]
    public void ViewsThatAreMadeOnDemandNeedNoData()
    {
        Container.ShowToSView();
        Container.ShowQuestModeSelection(true);
        Container.loadGvGPrefabs();
        MainContainer.ShowCastleStory();
        Container.MapFocusIn();
        Game.Step(7);

        Assert.True(CanTouch);
    }

    /// <summary>Where their file places them, they would cover the screen for a frame before they begin to close.</summary>
    [Fact]
    public void TheWingsBeforeAMapStandOpenFromTheirFirstFrameOn()
    {
        Container.MapFocusIn();
        Assert.Equal(-800, World.FindComponent<Transition>()!.Object.Find("Left")!.LocalPosition.X);
    }

    [Fact]
    public void ARestartBeginsWithANewFacade()
    {
        var old = ApplicationFacade.Instance;
        var data = GDSProxy.Instance;

        OpenMainScene();

        Assert.NotSame(old, ApplicationFacade.Instance);
        Assert.NotSame(data, GDSProxy.Instance);
        Assert.NotNull(Stack);
    }

    private static Box2 HintBox => Bounds.InWorld(Hints.ground.Object);

    private void ShowHint()
    {
        DataStr.initData(new Dictionary<string, object?> { ["hint"] = "Two biscuits." });
        Container.ShowHintMsg(new ServerTipMsg { key = "hint" });
        Game.Step();
    }

    private static Label AddTitle(int level)
    {
        var title = new ViewObject("Title", Container.uiRoot.Object)
        {
            LocalPosition = new Vector3(0, level, 0), LocalScale = new Vector3(30, 30, 1),
        }.Add<Label>();
        title.Text = "Harvest";
        return title;
    }

    private static Sprite AddFrame(Vector3 place, Vector3 size)
    {
        var frame = new ViewObject("Frame", Container.uiRoot.Object) { LocalPosition = place, LocalScale = size }.Add<Sprite>();
        (frame.SpriteName, frame.Kind) = ("panel", SpriteKind.Sliced);
        return frame;
    }
}
