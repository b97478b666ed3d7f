using LocalServer.Players;

namespace Game.Tests.Server;

public sealed class NoAnswerTests : ClientTest
{
    private const string Action = "UserService.loadInfo";

    private readonly List<string> heard = [];

    [Theory]
    [InlineData("cut", "failed", "no answer")]
    [InlineData("late", "failed", "no answer")]
    [InlineData("refused", "failed", "refused")]
    [InlineData("slow", "reply")]
    [InlineData("tutorial", "failed", "no answer")]
    public void AQuietRequestEndsInExactlyOneWay(string trouble, params string[] expected)
    {
        GoHome();
        if (trouble == "cut")
            Server.Trouble.Cut(Action);
        else if (trouble == "refused")
            Server.Trouble.Fail(Action, ServerErrorCode.TIPS);
        else
            Server.Trouble.Delay(Action, TimeSpan.FromSeconds(trouble == "late" ? 4 : 2));
        DServerConnection.enableFTEServer = trouble == "tutorial";

        Ask(isQuiet: true, timeLimit: 3);
        Assert.Empty(heard);
        Game.Step(5f);

        Assert.Equal(expected, heard);
    }

    [Fact]
    public void AfterAnAnswerThatNeverCameTheNextOneIsThereAtOnceHoweverBusyTheMachine()
    {
        GoHome();
        Server.Trouble.Delay(Action, TimeSpan.FromHours(1));
        Ask(isQuiet: true, timeLimit: 1);
        Game.Step(1.5f);

        Server.Trouble.Change(Action, _ => Thread.Sleep(200));
        Ask(isQuiet: true, timeLimit: 1);
        Game.Step(0.1f);

        Assert.Equal(["failed", "no answer", "reply"], heard);
    }

    [Fact]
    public void ARequestWhoseOfferToRetryWasReplacedIsNeverSentAgain()
    {
        GoHome();
        int before = Sent(Action).Count;
        Server.Trouble.Cut(Action);
        Ask(isQuiet: false);
        Game.WaitFor("OK");
        Assert.Empty(heard);

        new ConfirmationVO("Something else", "", ConfirmationVO.BUTTON_OK).ShowConfirmView();
        Assert.Equal(["failed", "no answer"], heard);
        Game.Tap("OK");

        Server.Trouble.Delay(Action, TimeSpan.FromSeconds(10));
        Ask(isQuiet: false, timeLimit: 1);
        Game.Step(1.5f);
        Game.Tap("OK");
        Game.Step(0.2f);

        Assert.Equal(before + 3, Sent(Action).Count);
    }

    [Fact]
    public void WhatALostAnswerWouldHaveToldIsSoonLoaded()
    {
        const string Sale = "ItemService.sellItem";
        GoHome(StartingState.Rich);
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold, stones = Stones();
        Server.Trouble.Cut(Sale, times: 1);
        Server.Trouble.Cut(Action, times: 1);

        Proxy.Ask<BaseVO>(Sale, new() { ["itemId"] = "4", ["itemCount"] = "1" }, inBackground: true);
        Game.Step(8f);

        Assert.Equal((gold + 500, stones - 1), (PlayerInfoProxy.GetPlayerInfo()!.gold, Stones()));

        static int Stones() => CommonProxyProvider.ItemProxy!.itemList!.Single(item => item.itemId == 4).itemCount;
    }

    [Fact]
    public void AnAnswerThatOthersHaveOvertakenDoesNotTakeThePlayerBack()
    {
        const string Sale = "ItemService.sellItem";
        GoHome(StartingState.Rich);
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Server.Trouble.Delay(Sale, TimeSpan.FromSeconds(2), times: 1);

        for (int sale = 0; sale < 2; sale++)
            Proxy.Ask<BaseVO>(Sale, new() { ["itemId"] = "4", ["itemCount"] = "1" }, inBackground: true);
        Game.Step(8f);

        Assert.Equal(gold + 1000, PlayerInfoProxy.GetPlayerInfo()!.gold);
    }

    private void Ask(bool isQuiet, float? timeLimit = null) => Proxy.Ask<BaseVO>(
        Action,
        [],
        _ => heard.Add("reply"),
        failed: () => heard.Add("failed"),
        refused: _ => heard.Add("refused"),
        noAnswer: () => heard.Add("no answer"),
        timeLimit: timeLimit,
        inBackground: isQuiet);
}
