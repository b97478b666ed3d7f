namespace Game.Tests.App;

/// <summary>Screens that make their own views.</summary>
public sealed class ModuleTests : MainSceneTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-modules-").FullName;

    public ModuleTests()
    {
        Views.AddClasses(typeof(ModuleTests).Assembly);
        File.WriteAllText(Path.Combine(folder, "TavernView.xml"), """
            <TavernView at="0 0 -300">
              <panel anchor="Center" size="500 260">
                <title text="The Tavern" at="0 60"/>
                <button text="Leave" at="0 -50" click="CloseView"/>
              </panel>
            </TavernView>
            """);
        Resources.AddFolder(folder);
        ApplicationFacade.Instance.RegisterMediator(new TavernMediator());
        ApplicationFacade.Instance.RegisterMediator(new CellarMediator());
    }

    public override void Dispose()
    {
        Resources.RemoveFolder(folder);
        Directory.Delete(folder, true);
        base.Dispose();
    }

    [Fact]
    public void AModuleOpensIsCoveredComesBackAndCloses()
    {
        Send(ApplicationFacade.SIDE_BAR_CLICK, "module_tavern");
        Game.Step(0.2f);
        Assert.Contains("The Tavern", Game.Texts);
        Assert.True(Container.screenMask_2!.Object.Active);
        Assert.Equal(-300, MainContainer.GetModuleObjectByName("tavernmediator")!.LocalPosition.Z);

        new EmptyScreen("Cover").Push();
        Assert.DoesNotContain("The Tavern", Game.Texts);

        Stack.PopModule();
        Game.Tap("Leave");
        Assert.Empty(Game.Texts);
        Assert.Equal((0, false), (Stack.StackModuleCount(), Container.screenMask_2.Object.Active));
    }

    [Fact]
    public void StartUpMakesHiddenViewsAndSkipsMissingOnes()
    {
        ExpectedErrors = ["No view file Views/TavernView with a TavernView for \"module_missing\""];
        Container.Build(typeof(TavernView), new StartupViewAttribute(1, "module_flat") { Template = "TavernView" });
        Container.Build(typeof(TavernView), new StartupViewAttribute(2, "module_deep") { Template = "TavernView", KeepsDepth = true });
        Container.Build(typeof(TavernView), new StartupViewAttribute(3, "module_missing"));

        Assert.Equal((0f, false), Place("module_flat"));
        Assert.Equal((-300f, false), Place("module_deep"));
        Assert.Null(MainContainer.GetModuleObjectByName("module_missing"));

        static (float, bool) Place(string module) =>
            MainContainer.GetModuleObjectByName(module) is { } view ? (view.LocalPosition.Z, view.Active) : default;
    }

    [Fact]
    public void AClosedModuleGetsANewViewAPoppedOneKeepsIt()
    {
        var tavern = (TavernMediator)ApplicationFacade.Instance.RetrieveMediator("tavernmediator")!;
        tavern.SafePush();
        tavern.SafePush();
        var first = tavern.View!;
        Assert.Equal(1, Stack.StackModuleCount());

        tavern.SafePop();
        tavern.Push();
        Assert.Same(first, tavern.View);

        Send(ApplicationFacade.CLEAR_MODULE_STACK, true);
        Assert.False(first.IsAlive());
        Assert.Null(MainContainer.GetModuleObjectByName("tavernmediator"));
        tavern.Push();
        Assert.Same(tavern.View!.Object, MainContainer.GetModuleObjectByName("tavernmediator"));
        Assert.Equal(2, tavern.ViewsMade);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AModuleThatClosesUnderAnotherLeavesThatOneOpen(bool isSeen)
    {
        new EmptyScreen("Home").Push();
        var cellar = (CellarMediator)ApplicationFacade.Instance.RetrieveMediator("module_cellar")!;
        cellar.Push();
        new EmptyScreen("Cover").Push(needBottom: isSeen);

        cellar.View!.CloseView();
        Assert.Equal(["Cover", "Home"], Stack.moduleStack.Select(module => module.GetModuleName()));
        Assert.Equal(isSeen, Stack.PeekModule(1) is ModuleMediator { IsActive: true });

        Stack.PopModule();
        Assert.Equal("Home", Stack.PeekModule());
    }

    [Fact]
    public void AModuleThatHasClosedClosesNoOther()
    {
        EmptyScreen[] screens = [new("Home"), new("Shop")];
        screens[0].Push();
        screens[1].Push();

        screens[1].Pop();
        screens[1].Pop();
        Assert.Equal("Home", Stack.PeekModule());
    }

    [Theory]
    [InlineData(true, true, "back from Shop, in", "out", "in")]
    [InlineData(true, false, "", "out", "in")]
    [InlineData(false, true, "", "", "")]
    public void ThatEndIsTheSameAsOnTop(bool isSeen, bool showsNext, string home, string shop, string cover)
    {
        var popped = Listen(ApplicationFacade.MODULE_POPPED_NAME);
        EmptyScreen[] screens = [new("Home"), new("Shop"), new("Cover")];
        screens[0].Push();
        screens[1].Push();
        screens[2].Push(needBottom: isSeen);
        Array.ForEach(screens, screen => screen.Heard.Clear());

        screens[1].Pop(showsNext);

        Assert.Equal([home, shop, cover], screens.Select(screen => string.Join(", ", screen.Heard)));
        Assert.Equal(["module_popped_name Shop"], popped);
    }

    [Fact]
    public void ADynamicModuleMakesItsViewAndItsMenu()
    {
        var heard = Listen(ApplicationFacade.SHOW_SIDE_TOOL_BAR, ApplicationFacade.HIDE_SIDE_TOOL_BAR);
        var cellar = (CellarMediator)ApplicationFacade.Instance.RetrieveMediator("module_cellar")!;

        cellar.Push();
        Game.Step();
        Game.Tap("Leave");

        Assert.Equal(["showSideToolBar empty_all"], heard);
        Assert.Equal(0, Stack.StackModuleCount());
        Assert.DoesNotContain("The Tavern", Game.Texts);
        Assert.Null(World.FindComponent<TavernView>(hiddenToo: true));
    }
}

public sealed class TavernView : BaseView
{
    protected override bool showBlackMask => true;

    public override void ActiveAnimation(bool _active = true) => ShowView();
}

public sealed class TavernMediator : BaseMediator
{
    public int ViewsMade { get; private set; }

    public override string ViewPrefabPath => "TavernView";

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), "module_tavern"];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name == "module_tavern")
            SafePush();
    }

    protected override void InitFinished() => ViewsMade++;

    protected override void ViewEventHandler(string _msgName, object? _msgBody) => SafePop();
}

public sealed class CellarMediator : DynamicModuleMediator<TavernView>
{
    public override string ModuleMenu => "empty_all";

    protected override string ViewPrefabPath => "TavernView";

    public override string GetModuleName() => "module_cellar";

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        SafePop();
        ReleaseView();
    }
}
