using System.Globalization;
using System.Text.Json.Nodes;

namespace Game.Tests.Home.EventCentre;

/// <summary>The window with the tabs for events, news and gems.</summary>
public sealed class BillBoardTests : ClientTest
{
    private const string News = "MessageService.getMsg";
    private const int NoNews = 10331;

    protected override bool HasEvents => true;

    private static BillBoardView Board => World.Root.GetInChildren<BillBoardView>()!;

    [Fact]
    public void ATabOpensWhenItsDataArrivesAndNotBefore()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");
        Game.Step(0.5f);
        Server.Trouble.Delay(News, TimeSpan.FromSeconds(2));
        Game.Tap("NewsTab");
        Game.Step(1);
        Assert.True(Board.eventCenterToggle.IsChecked);
        Assert.Contains("The Tower Bell", Game.Texts);

        Game.WaitFor("Mind the goose");
        Assert.False(Board.eventCenterToggle.IsChecked);
        Assert.True(Board.messageToggle.IsChecked);
        Assert.DoesNotContain("The Tower Bell", Game.Texts);
        Game.Tap("NewsTab");
        Game.Tap("EventTab");
        Game.WaitFor("The Tower Bell");
        Assert.Single(Sent(News));
    }

    [Fact]
    public void ReadNewsStayReadAndAreAskedForAgainAfterAQuarterOfAnHour()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");
        OpenNews();
        Game.Tap("Mind the goose");
        Assert.Contains(Game.Texts, text => text.Contains("road works", StringComparison.Ordinal));
        Assert.Equal(2, Read());

        Game.Step(600);
        OpenNews();
        Assert.Single(Sent(News));
        Assert.Equal(2, Read());
        Game.Step(301);
        OpenNews();
        Assert.Equal(2, Sent(News).Count);

        int Read() => World.Root.GetAll<SysMessageSummary>().Count(row => !row.go_newTip.Active);
    }

    [Fact]
    public void ARefusedFetchLeavesTheLastNewsAndTheirCountDowns()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");
        Server.Trouble.Fail(News, NoNews, times: 1);
        Game.Tap("NewsTab");
        Game.Step(1);
        Assert.True(Board.messageToggle.IsChecked);
        Assert.Contains("Nothing here. The raven has the day off.", Game.Texts);

        OpenNews();
        int before = SecondsLeft();
        Game.Step(1000);
        Game.Tap("EventTab");
        Game.WaitFor("The Tower Bell");
        Server.Trouble.Fail(News, NoNews, times: 1);
        OpenNews();
        Assert.InRange(before - SecondsLeft(), 1000, 1010);
        Assert.Equal(3, Sent(News).Count);

        static int SecondsLeft() => World.FindComponent<SystemMessageCon>()!.countDown.Text.Split(':')
            .Aggregate(0, (sum, part) => sum * 60 + int.Parse(part, CultureInfo.InvariantCulture));
    }

    [Fact]
    public void NewsLeaveWithTheirEventWhileOthersAreRead()
    {
        const string Boat = "The Magic Boat has docked", Machine = "The slot machine is oiled";
        GoHomeAt("boat");
        Game.WaitFor("The Open Catalog");
        Open(ApplicationFacade.MSG_SYSMSG_GET);
        Game.WaitFor(Boat);
        Game.Drag(Boat, new(0, 300));
        Game.Step(1);
        Game.Tap("Mind the goose");

        PassEndOf(Machine);
        Assert.Contains(Boat, Titles());
        Assert.Single(Sent(News));
        PassEndOf(Boat);
        Assert.Contains("Smoke over the hut", Titles());
        Assert.Equal(2, Sent(News).Count);
        Assert.Contains(Game.Texts, text => text.Contains("road works", StringComparison.Ordinal));

        void PassEndOf(string title)
        {
            int left = World.Root.GetAll<SysMessageSummary>().Find(row => row.title.Text == title)!.messageVo!.leftTime;
            Game.Time.PassTo(Game.Time.UtcNow.AddSeconds(left - 20));
            Game.Step(30);
            Assert.DoesNotContain(title, Titles());
        }

        static List<string> Titles() => World.Root.GetAll<SysMessageSummary>().ConvertAll(row => row.title.Text);
    }

    [Fact]
    public void NewsLeadToWhatTheyTellOf()
    {
        GoHomeAt("worldBoss");
        Game.WaitFor("The Tower Bell");
        Follow("Market Days");
        Game.WaitFor(() => Board.ShowsEvents);
        Assert.Equal("Market Days", World.FindComponent<EventCenterPanel>()!.eventName.Text);

        // The nightmare's map hasn't the boss, and the usual one opens far from it.
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Follow("A monster outside the walls");
        Game.WaitFor(() => World.Root.GetAll<MapListItemView>().Count > 0);
        Game.Step(1);
        Assert.True(Game.CanTouch(World.Root.GetAll<MapListItemView>().Find(item => item.questMapVO?.mapType == MapKinds.WorldBoss)!.Object));

        void Follow(string news)
        {
            Open(ApplicationFacade.MSG_SYSMSG_GET);
            Game.WaitFor(() => Board.News != null);
            Game.Step(0.2f);
            Game.Tap(news);
            Game.Tap("Go there");
        }
    }

    [Fact]
    public void GemsReplaceTheEventsInTheSameWindow()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");
        Send(ApplicationFacade.PAYMENT_MANIFEST, new PayoutVO());
        Game.Step();
        Assert.DoesNotContain("The Tower Bell", Game.Texts);
        Assert.NotNull(World.Root.GetInChildren<PaymentPanelView>());

        Board.HideView();
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void NothingOpensByItselfWhenNothingIsOn()
    {
        Server.Trouble.Change("GameService.getEventCenterInfo", reply => reply["EventItems"] = new JsonArray());
        GoHome();
        Game.Step(2);
        Assert.Null(World.Root.GetInChildren<BillBoardView>());
    }

    [Fact]
    public void AGiftThatOpensOverTheEventsLeavesThemTheirPictures()
    {
        GoHome();
        Game.WaitFor("The Tower Bell");
        Game.WaitFor(HaveEventsPictures);
        new GiftVO([new RewardBaseVO(GDS_TYPE.T_ITEM, 2, 1)]).Show("home.event.10");
        OpenGift();
        Game.WaitFor("Tap to go on");
        Game.Tap("GiftChest");
        Game.Step(2);
        Assert.Contains("The Tower Bell", Game.Texts);
        Assert.True(HaveEventsPictures());

        static bool HaveEventsPictures() => World.Root.GetAll<EventItem>().TrueForAll(item => item.banner.texture is { Texture.IsDiscarded: false });
    }

    private void OpenNews()
    {
        Open(ApplicationFacade.MSG_SYSMSG_GET);
        Game.WaitFor("Mind the goose");
        Game.Step(0.2f);
    }
}
