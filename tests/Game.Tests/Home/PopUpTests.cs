using System.Text.Json.Nodes;
using LocalServer.Players;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Payments;

namespace Game.Tests.Home;

/// <summary>Windows that open by themselves.</summary>
public sealed class PopUpTests : ClientTest
{
    private const string Events = "The Tower Bell";

    protected override bool HasEvents => true;

    [Theory]
    [InlineData(0, typeof(BeginnerOfferView))]
    [InlineData(199, typeof(OfferToolView))]
    public void AnOfferIsSeenWhenTheEventsAreClosed(int spent, Type offer)
    {
        GoHome();
        Game.WaitFor(Events);
        ChangePlayer(player =>
        {
            player.Section<Shopper>().HasSeenAll = false;
            player.Section<Purchases>().Cents = spent;
            player.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps));
        });
        Server.Skip(LocalServer.Time.Calendar.Day);
        Game.Time.PassTo(Game.Time.UtcNow.AddDays(1));
        Restart();
        Game.WaitFor(Events);
        Game.Step(3);
        Assert.False(IsShown());

        Game.Key(Key.Escape);
        Game.WaitFor("Collect");
        Game.Step(2);
        Assert.False(IsShown());
        Game.Tap("CloseBonus");
        Game.WaitFor(IsShown);
        Game.Step(3);
        Assert.True(IsShown());

        bool IsShown() => World.Root.GetAll<Component>().Any(view => view.GetType() == offer && view.Object.Shown);
    }

    [Fact]
    public void TheBeginnerOfferOpensThriceADay()
    {
        Server.Trouble.Change("GameService.getEventCenterInfo", reply => reply["EventItems"] = new JsonArray());
        GoHome();
        ChangePlayer(player =>
        {
            player.Section<Shopper>().HasSeenAll = false;
            player.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps));
        });
        for (int start = 1; start <= 4; start++)
        {
            Restart();
            WaitForHome();
            Game.Step(2);
            Assert.Equal(start <= 3, Game.Texts.Contains("To the gem shop"));
            if (start > 3)
                break;
            Game.Key(Key.Escape);
            Open(ApplicationFacade.MODULE_HOME);
            Game.Step(2);
            Assert.DoesNotContain("To the gem shop", Game.Texts);
        }
    }

    [Fact]
    public void NoWindowOpensOverSomebodyWhoChats()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_QUEST);
        Game.Step(3);
        Send(ChatConstants.OPNE_CHAT_PANEL, true);
        Game.Step(2);
        Game.Type("Tea?");

        PopUpQueue.Add(PopUp.Survey, () => Open(ApplicationFacade.MODULE_DAILY_QUEST), PopUpQueue.CurrentScreen);
        Game.Step(2);
        Game.Type(" At five.");
        Assert.Equal("Tea? At five.", TextField.Selected?.Text);

        Send(ChatConstants.OPNE_CHAT_PANEL, false);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_DAILY_QUEST);
    }

    [Fact]
    public void ANewcomerHearsOfNoEvents()
    {
        GoHome(StartingState.New);
        Game.Step(3);
        Assert.Null(World.FindComponent<BillBoardView>());
    }
}
