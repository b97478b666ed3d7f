using LocalServer.Players;
using LocalServer.Requests;

namespace Game.Tests.Inventory.Prompts;

public sealed class UseItemPromptTests : ClientTest
{
    private const string Use = "ItemService.useItem";
    private const int Tea = UseItemConfirmationVO.apItemID;
    private const int Ticket = UseItemConfirmationVO.arenaTicketID;

    private readonly List<string> answers = [];

    private static ItemProxy Items => Model<ItemProxy>()!;

    private static PlayerInfo Me => PlayerInfoProxy.GetPlayerInfo()!;

    [Theory]
    [InlineData(2, "Use", 1, 0)]
    [InlineData(0, "Buy and use", 0, 25)]
    public void TheStaminaBarRefillsWithATeaThatIsBoughtIfNeedBe(int held, string button, int left, int price)
    {
        BeTired(teas: held, gems: 40);

        Game.Tap(World.FindComponent<ABP>()!.objAP!);
        Game.WaitFor("Stamina Tea");
        Game.Tap(button);
        Game.WaitFor(() => Me.curAP == Me.maxAP);

        Assert.Equal((left, 40 - price), (Items.GetItemCount(Tea), Me.gems));
        Assert.Equal("module_home", Sent(Use).Single()["source"]);
        Assert.False(MainContainer.instance!.screenMask!.Object.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARequestThatCameToNothingIsNotAnsweredByALaterUse(bool isShortOfGems)
    {
        BeTired(teas: 0, gems: isShortOfGems ? 24 : 40);
        if (!isShortOfGems)
            Server.Trouble.Fail(Use, ErrorCode.Silent, times: 1);
        Request("old", Tea).Ask();
        Game.Tap("Buy and use");
        Game.Step(1);
        Assert.Equal(isShortOfGems ? 1 : 0, Sent("PayService.payouts").Count);

        ChangePlayer(player => player.Give(Goods.Item(Tea)));
        Items.UseItem(Tea, 1);
        Game.WaitFor(() => Me.curAP == Me.maxAP);
        Assert.Empty(answers);
    }

    /// <summary>The caller would begin what the server then refuses.</summary>
    [Fact]
    public void WhoCannotPayForAllUnitsGoesToTheGemShopFirst()
    {
        BeTired(teas: 0, gems: 0);
        var tickets = Request("tickets", Ticket, usesItem: false);
        tickets.ignoreHave = tickets.bForceConfirm = true;
        tickets.Ask();
        Game.Tap("Buy");
        Game.Step(1);
        Assert.Single(Sent("PayService.payouts"));
        Assert.Empty(answers);
    }

    [Fact]
    public void EachCallerHearsItsOwnAnswer()
    {
        BeTired(teas: 1, gems: 0);
        Server.Trouble.Delay(Use, TimeSpan.FromSeconds(2));
        Request("tea", Tea).Ask();
        Game.Tap("Use");

        var second = Request("ticket", Ticket, usesItem: false);
        second.bForceConfirm = true;
        second.Ask();
        Game.WaitFor(() => answers.Count > 0);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step();

        Assert.Equal(["tea True", "ticket False"], answers);
    }

    [Fact]
    public void AQuestionIsSparedWhenNothingIsMissingAndNoTeaIsWastedOnFullStamina()
    {
        GoHome();
        ChangePlayer(player => player.Give(Goods.Item(Ticket), Goods.Item(Tea)));
        Reload();

        Request("ticket", Ticket, usesItem: false).Ask();
        Assert.Equal(["ticket True"], answers);
        Assert.Null(World.FindComponent<UseItemPromptView>());

        Request("tea", Tea).Ask();
        Game.Tap("Use");
        Game.WaitFor(DataStr.getString("chrome.stamina.confirmation"));
        Assert.Equal("tea True", answers[^1]);
        Assert.Empty(Sent(Use));
    }

    private UseItemConfirmationVO Request(string caller, int item, bool usesItem = true) =>
        new("", item, 1, usesItem, yes => answers.Add($"{caller} {yes}"), UseItemType.NormalType);

    private void BeTired(int teas, int gems)
    {
        GoHome();
        ChangePlayer(player =>
        {
            player.Pay(Goods.Of(PlayerValue.Stamina, 10), Goods.Item(Tea, player.Section<Backpack>()[Tea]));
            player.Give(Goods.Item(Tea, teas));
            player.Section<Purse>().Amounts[PlayerValue.Gems] = gems;
            player.Section<Purse>().Amounts[PlayerValue.RealmGems] = 0;
        });
        Reload();
    }

    private void Reload()
    {
        Items.GetShopList();
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.Step(1);
    }
}
