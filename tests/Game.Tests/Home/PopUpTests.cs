namespace Game.Tests.Home;

/// <summary>Windows that open by themselves, and when they don't.</summary>
public class PopUpTests : ClientTest
{
    private const string Rating = "Rate the game";

    protected override bool HasEvents => true;

    [Fact]
    public void TheEventsOpenOnceADay()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");

        Restart();
        WaitForHome();
        Game.Step(2);
        Assert.Null(World.FindComponent<BillBoardView>());

        Server.Skip(LocalServer.Time.Calendar.Day);
        Game.Time.PassTo(Game.Time.UtcNow.AddDays(1));
        Restart();
        Game.WaitFor("The Tower Bell");
    }

    [Fact]
    public void OnAQuestNothingIsAsked()
    {
        GoHome();
        QuestProxy.Instance!.EnterQuest("0_0_0", QuestType.normal);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_QUESTING);
        Send(ApplicationFacade.MODULE_APP_RATING);
        Game.Step(2);
        Assert.DoesNotContain(Rating, Game.Texts);
    }

    [Fact]
    public void TheFirstSessionHasNoneEvenAfterTheLessons()
    {
        GoHome(LocalServer.Players.StartingState.New);
        FTEProxy.currFteFlag = -1;
        Send(ApplicationFacade.MODULE_APP_RATING);
        Assert.DoesNotContain(Rating, Game.Texts);
    }
}
