using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Players;

namespace Game.Tests.Home.EventCentre;

/// <summary>The event centre over the home screen, with the events of the server or with those that a test wants.</summary>
public sealed class EventCenterTests : ClientTest
{
    private const string Events = "GameService.getEventCenterInfo";
    private const string Claim = "SpendGemsEventService.giveRewards";

    protected override bool HasEvents => true;

    private static EventCenterPanel Panel => World.Root.GetInChildren<EventCenterPanel>()!;

    [Fact]
    public void ComingHomeTheFirstTimeThePlayerSeesWhatIsOn()
    {
        GoHome();
        Game.WaitFor("The Open Catalog");
        Game.Tap("The Open Catalog");
        Assert.Contains(Game.Texts, text => text.StartsWith("Every card that you meet", StringComparison.Ordinal));
        Assert.DoesNotContain(Game.Texts, text => text.StartsWith("@_", StringComparison.Ordinal));

        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Null(World.Root.GetInChildren<BillBoardView>());
        Assert.Contains("Zodiac", Game.Texts);
    }

    [Theory]
    [InlineData(8, 13)]
    [InlineData(12, 13)]
    [InlineData(7, 8)]
    [InlineData(2, 8)]
    public void AnEventThatWasAskedForIsSelectedAndInSight(int wanted, int count)
    {
        ServerHas([.. Enumerable.Range(0, count).Select(i => Event($"Event {i}", position: $"ProcessGacha_{i}"))]);
        GoHome();
        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(
            ApplicationFacade.MODULE_EVENT_CENTER, $"ProcessGacha_{wanted}"));
        Game.WaitFor(() => EventCenterProxy.focusPosId != "" && Sent(Events).Count >= 2);
        Game.Step(0.5f);

        Assert.Equal($"ProcessGacha_{wanted}", Panel.ActiveItem!.data!.posID);
        var window = Panel.dragPanel.ClipBox;
        float y = Panel.ActiveItem.Object.ToSpaceOf(Panel.dragPanel.Object, Vector3.Zero).Y;
        Assert.InRange(y, window.Bottom, window.Top);
    }

    [Fact]
    public void EntriesCountDownAndThoseThatAreOverAreLeftOut()
    {
        ServerHas(Event("Soon", seconds: 100), Event("Tomorrow", seconds: 90_001),
            Event("Over", seconds: 0), Event("Ever", seconds: 0, isAlways: true));
        GoHome();
        Game.WaitFor("Tomorrow");
        Game.Step(0.5f);

        EventItem[] entries = [.. Panel.Object.GetAll<EventItem>()];
        Assert.Equal(["Soon", "Tomorrow", "Ever"], entries.Select(entry => entry.text1.Text));
        Assert.Equal(["00:01:39", "1d 01:00:00", ""], entries.Select(entry => entry.text2.Text));
        Assert.NotEqual(entries[0].text2.Color, entries[1].text2.Color);

        Game.Step(101);
        Assert.False(entries[0].countDownObj.Active);
        Assert.True(entries[1].countDownObj.Active);
    }

    [Fact]
    public void AtMidnightTheNewDaysEventsAreShownAndTheChosenOneStays()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 0, TimeSpan.Zero));
        ServerHas(Event("Today"), Event("Both days"));
        GoHome();
        Game.WaitFor("Both days");
        Game.Tap("Both days");

        ServerHas(Event("Tomorrow"), Event("Both days"));
        Game.WaitFor("Tomorrow", seconds: 70);
        Assert.Equal("Both days", Panel.eventName.Text);
    }

    [Fact]
    public void AReachedRewardIsClaimedOnce()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Pay(Goods.Gems(60)));
        int stamina = Count(2);
        Game.WaitFor("Daily bonus");
        Open(ApplicationFacade.MODULE_EVENT_CENTER);
        Game.Step(1);
        Game.Tap("The Generous Week");
        Assert.Contains("60/1500", Game.Texts);

        Server.Trouble.Fail(Claim, 10872, times: 1);
        Game.Tap("claimButton");
        Game.Step(1);
        Assert.DoesNotContain("Claimed", Game.Texts);
        Game.Tap("OK");
        Game.Step(1);

        Game.Tap("claimButton");
        Assert.False(Touch);
        Game.WaitFor("Claimed");
        Game.Tap("claimButton");
        Game.Step(1);
        Assert.Equal(2, Sent(Claim).Count);
        Assert.Equal(stamina + 2, Count(2));
    }

    [Fact]
    public void AGiftThatWaitsIsMarkedAtHomeAndInTheListUntilItIsClaimed()
    {
        GoHome(StartingState.Rich);
        Game.WaitFor("Daily bonus");
        Game.Key(Key.Escape);
        Game.Step(1);
        var home = World.Root.GetInChildren<EventCenterButton>()!;
        Assert.False(home.gift.Object.Active);

        ChangePlayer(player => player.Pay(Goods.Gems(60)));
        ReceiveOnTheWay(Goods.Gems(1));
        Game.WaitFor(() => home.gift.Object.Shown);
        Open(ApplicationFacade.MODULE_EVENT_CENTER);
        Game.Step(1);
        Assert.Equal("The Generous Week", Assert.Single(Panel.Object.GetAll<EventItem>(), entry => entry.gift.Object.Active).text1.Text);

        Game.Tap("The Generous Week");
        Game.Tap("claimButton");
        Game.WaitFor("Claimed");
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.False(home.gift.Object.Active);
    }

    [Theory]
    [InlineData("", "module_help")]
    [InlineData("12", "module_help with 12")]
    public void GoNowLeadsToTheEventsScreenAndBackToTheEvents(string position, string opened)
    {
        ServerHas(Event("First"), Event("Open house", module: ApplicationFacade.MODULE_HELP, position: position));
        GoHome();
        Game.WaitFor("Open house");
        Game.Step(0.5f);
        Assert.DoesNotContain("Go there", Game.Texts);
        Game.Tap("Open house");

        string? heard = null;
        ApplicationFacade.Instance.RegisterMediator(new Ear(note => heard = note.Body == null ? note.Name : $"{note.Name} with {note.Body}"));
        Game.Tap("Go there");
        Game.WaitFor("First steps");
        Assert.Equal(opened, heard);

        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor("Open house");
        Assert.Equal("Open house", Panel.ActiveItem!.text1.Text);
    }

    [Fact]
    public void DemandsStandAboveTheDescription()
    {
        var festival = Event("Festival");
        festival["content"] = "Bring a friend.";
        festival["limit"] = new JsonArray(
            Demand("CardRarity", 4, 4), Demand("Level", 10, 20, locked: true), Demand("Gender", 0, 0), Demand("Weather", 1, 2),
            Demand("CustomBossAllowed", 0, 0, "1", "2"));
        ServerHas(festival);
        GoHome();
        Game.WaitFor("Bring a friend.");
        Game.Step(0.2f);

        Label[] lines = [.. Panel.textPanel.Object.GetAll<Label>().OrderByDescending(line => line.LocalPosition.Y)];
        string allowed = $"Only these cards: {DataStr.getString("card.name.1")},{DataStr.getString("card.name.2")}";
        Assert.Equal(["Cards of 4 stars", "Player level 10 to 20", allowed, "Bring a friend."], lines.Select(line => line.Text));
        Assert.True(lines[1].Alpha < 1);
        Assert.Equal(1, lines[0].Alpha);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void OneEventAfterTheOtherPassesOnTheHomeScreen(int count)
    {
        ServerHas([.. Enumerable.Range(0, count).Select(i => Event($"Event {i}"))]);
        GoHome();
        Game.WaitFor(() => World.Root.GetInChildren<EventCenterButton>() != null);
        var row = World.Root.GetInChildren<EventCenterButton>()!;
        Game.Step(1);

        for (int step = 0; step < 8; step++)
        {
            var shown =
                Assert.Single(row.Object.GetAll<EventCenterIcon>(), icon => MathF.Abs(icon.Object.ToSpaceOf(row.Object, Vector3.Zero).X) < 10);
            Assert.Equal($"Event {step % count}", shown.eventName.Text);
            Game.Step(5.05f);
        }
    }

    private static JsonObject Event(string name, int seconds = 1000, bool isAlways = false, string module = "", string position = "") => new()
    {
        ["id"] = name.Length,
        ["name"] = name,
        ["leftSec"] = seconds,
        ["isAlways"] = isAlways,
        ["direct"] = module,
        ["posID"] = position,
    };

    private static JsonObject Demand(string type, int min, int max, params string[] parameters) => Demand(type, min, max, false, parameters);

    private static JsonObject Demand(string type, int min, int max, bool locked, params string[] parameters) => new()
    {
        ["type"] = type,
        ["min"] = min,
        ["max"] = max,
        ["locked"] = locked,
        ["parameters"] = new JsonArray([.. parameters.Select(parameter => (JsonNode)parameter)]),
    };

    private void ServerHas(params JsonObject[] events) =>
        Server.Trouble.Change(Events, reply => reply["EventItems"] = new JsonArray([.. events.Select(e => e.DeepClone())]));

    private int Count(int item)
    {
        int count = 0;
        ChangePlayer(player => count = player.Section<Backpack>().Count(player, item));
        return count;
    }

    private sealed class Ear(Action<INotification> heard) : Mediator("ear")
    {
        public override IList<string> ListNotificationInterests() => [ApplicationFacade.MODULE_HELP];

        public override void HandleNotification(INotification notification) => heard(notification);
    }
}
