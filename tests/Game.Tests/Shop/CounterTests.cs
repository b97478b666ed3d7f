using System.Globalization;
using LocalServer.Players;
using LocalServer.Shop.Counters;

namespace Game.Tests.Shop;

public sealed class CounterTests : ClientTest
{
    private const int Token = 10037, GaleStone = 10062;

    [Fact]
    public void ALinkScrollsToTheDealAndItsShownPriceIsCharged()
    {
        GoHome(StartingState.Rich);
        int deal = 0, gems = 0;
        ChangePlayer(player =>
        {
            deal = player.World.Items.Single(item => DailyDeal.DiscountOn(player, item) > 0).Id;
            gems = player.Section<Purse>()[PlayerValue.Gems];
        });
        var row = OpenAt($"0_0_{deal}", entry => entry.GetItemId() == deal);
        Game.Tap(row.numberAdjustment.PlusButton!);
        string total = row.price.amount.Text;

        Buy(row);

        Assert.True(row.shopVO is ItemVO { AtDiscount: true, itemCount: 101 });
        ChangePlayer(player => Assert.Equal(total, Utils.IntToString(gems - player.Section<Purse>()[PlayerValue.Gems])));
    }

    /// <summary>The dialog opens over many screens, which know nothing of prices.</summary>
    [Fact]
    public void ADealThatBeginsAtMidnightReachesTheOpenDialog()
    {
        GoHome(StartingState.Rich);
        Game.Time.PassTo(new DateTimeOffset(Game.Time.UtcNow.Date.AddDays(1), TimeSpan.Zero));
        int deal = 0, gems = 0;
        ChangePlayer(player =>
        {
            deal = player.World.Items.Single(item => DailyDeal.DiscountOn(player, item) > 0).Id;
            gems = player.Section<Purse>()[PlayerValue.Gems];
        });
        Send(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(deal));
        Game.Step(10);
        var dialog = World.FindComponent<BuyMultiItemView>()!;
        string total = dialog.total.amount.Text;
        Game.Tap(dialog.buyButton);
        Game.Step(1);

        ChangePlayer(player => Assert.Equal(total, Utils.IntToString(gems - player.Section<Purse>()[PlayerValue.Gems])));
    }

    [Fact]
    public void AnExchangeStopsAtWhatCanBePaidAndAtItsLimit()
    {
        GoHome();
        ChangePlayer(player => player.Give(Goods.Item(Token, 11 - player.Section<Backpack>()[Token])));
        var row = OpenAt("0_1_0", entry => entry is ExchangeItemVO { item.itemId: 2 });
        Game.Tap(row.numberAdjustment.PlusButton!);
        Game.Tap(row.numberAdjustment.PlusButton!);
        Game.WaitFor("You don't have enough to pay for that.");
        Game.Tap("OK");

        ChangePlayer(player => player.Give(Goods.Item(Token, 100)));
        Buy(row);
        Assert.Equal("3 left to buy", row.lab_purchaselimit.Text);
        for (int i = 0; i < 3; i++)
            Game.Tap(row.numberAdjustment.PlusButton!);
        Buy(row);

        Assert.Equal(["2", "3"], Sent("ItemService.buyItem").Select(form => form["itemCount"]));
        Assert.False(row.buyButton.isEnabled);
    }

    [Fact]
    public void AGuildWareNamesFeatsAsItsPriceAndTheirCounterFollows()
    {
        GoHome(StartingState.Rich);
        var row = OpenAt("0_2_0", entry => entry.GetItemId() == GaleStone);
        var owned = World.FindComponent<ShopView>()!.tokens.amount;
        Assert.Equal("100000", owned.Text);

        Game.Tap(row.buyButton);
        Game.Step(1);
        Assert.Contains(Game.Texts, text => text.Contains("Feats: 200", StringComparison.Ordinal));
        Game.Tap("OK");
        Game.WaitFor("Bought. It is yours.");
        Assert.Equal("99800", owned.Text);
    }

    [Fact]
    public void TheScreenIsDarkOnlyWhileAPurchaseIsUnderWay()
    {
        GoHome(StartingState.Rich);
        var row = OpenAt("0_0_0", entry => entry.GetItemId() == 1);
        Server.Trouble.Fail("ItemService.buyItem", 20000, times: 1);
        Send(ApplicationFacade.BUY_ITEM, new BuyItem(row.shopVO!, 1));
        Assert.True(MainContainer.instance!.screenMask!.Object.Active);
        Game.Step(1);
        Assert.False(MainContainer.instance.screenMask.Object.Active);
        Buy(row);
    }

    [Fact]
    public void ANewDayBringsNewWaresToTheTabThatIsOpen()
    {
        GoHome();
        OpenAt("0_1_0", entry => entry is ExchangeItemVO { item.itemId: 2 });
        int lists = Sent("ItemService.getItems").Count;
        Send(ApplicationFacade.NEW_DAY);
        Game.Step(1);
        Assert.Equal(lists + 1, Sent("ItemService.getItems").Count);
        Assert.True(World.FindComponent<ShopView>()!.exchangeList.Object.Active);
    }

    [Fact]
    public void AnAmountIsKeptForItsWareAndNotForAnotherInItsPlace()
    {
        GoHome();
        OpenAt("0_0_0", entry => entry.GetItemId() == 1);
        ShopItem[] rows = [.. World.Root.GetAll<ShopItem>().Take(2)];
        Array.ForEach(rows, row => row.numberAdjustment.SetCurrent(5));
        int gone = rows[1].shopVO!.GetItemId();
        Server.Trouble.Change("ItemService.getItems", reply => reply["items"]!.AsArray().RemoveAll(item => (int)item!["itemId"]! == gone));
        Send(ApplicationFacade.NEW_DAY);
        Game.Step(1);

        Assert.NotEqual(gone, rows[1].shopVO!.GetItemId());
        Assert.Equal([5, 1], rows.Select(row => row.numberAdjustment.CurrentValue));
    }

    [Fact]
    public void AnAmountStaysInAListThatIsScrolled()
    {
        GoHome();
        OpenAt("0_0_0", entry => entry.GetItemId() == 1);
        var list = World.FindComponent<ShopView>()!.itemList.list;
        list.GotoIndex(9);
        Game.Step(2);
        var row = list.GetItemListComponents<ShopItem>()![^2];
        int ware = row.shopVO!.GetItemId();
        row.numberAdjustment.SetCurrent(5);
        Send(ApplicationFacade.NEW_DAY);
        Game.Step(1);

        Assert.Equal((ware, 5), (row.shopVO.GetItemId(), row.numberAdjustment.CurrentValue));
    }

    [Fact]
    public void WhoLacksGemsComesBackFromTheGemShopToTheirChoice()
    {
        GoHome();
        var row = OpenAt("0_0_0", entry => entry.GetItemId() == 1);
        row.numberAdjustment.SetCurrent(90);
        Game.Tap(row.buyButton);
        Game.WaitFor("Purchases count towards VIP");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);

        Assert.Equal((ApplicationFacade.MODULE_SHOP, 90), (Model<ModuleStackProxy>()!.PeekModule(), row.numberAdjustment.CurrentValue));
    }

    [Fact]
    public void ACardIsBoughtFromTheGrid()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_SHOP);
        Game.Tap("Cards");
        Game.Step(1);
        var cell = World.Root.GetAll<LatticeShopItem>()[0];
        Assert.Equal("999 / 8", cell.price.amount.Text);

        Game.Tap(cell);
        Game.Step(1);
        Game.Tap("Confirm");
        Game.WaitFor("Bought. It is yours.");

        Assert.Equal("991 / 8", cell.price.amount.Text);
    }

    [Fact]
    public void AnAmountIsBidOnceAndWhatWasPaidEarnsItsTier()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<LocalServer.Shop.Auctions.Patronage>().Paid = 60);
        Server.Reach("auction", int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture));
        Open(ApplicationFacade.MODULE_AUCTION);
        var view = World.Root.GetAll<AuctionView>()[0];
        TypeSixty();
        Game.Tap("PlaceBid");
        Game.Step(1);
        Assert.Contains(Game.Texts, text => text.StartsWith("Your bid in gems: 60", StringComparison.Ordinal));
        Game.Tap("Bid");
        Game.WaitFor("Gems paid: 60/50");
        Game.Step(1);
        Game.Tap("Claim");
        Game.WaitFor("Gems paid: 60/300");

        TypeSixty();
        Assert.Equal(("Your bids: 60", false), (view.bidView.myBids.Text, view.bidView.bidButton.isEnabled));

        void TypeSixty()
        {
            Game.Step(1);
            Game.Tap(view.cardPage.PingFirstItem()!);
            Game.Step(1);
            Game.Tap(view.bidView.keyboard.objNums[6]);
            Game.Tap(view.bidView.keyboard.objNums[0]);
            Game.Step(0.1f);
            Assert.Equal((1, false), (view.bidView.amount.CurrentValue, view.bidView.bidButton.isEnabled));
            Game.Tap(view.bidView.keyboard.objConfirm);
            Assert.Equal(60, view.bidView.amount.CurrentValue);
        }
    }

    private ShopItem OpenAt(string link, Func<ShopVO, bool> wanted)
    {
        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_SHOP, link));
        Game.Step(4);
        return World.Root.GetAll<ShopItem>().Single(row => row.shopVO != null && wanted(row.shopVO));
    }

    private void Buy(ShopItem row)
    {
        Game.Tap(row.buyButton);
        Game.Step(1);
        if (Game.Texts.Contains("Cancel"))
            Game.Tap("OK");
        Game.WaitFor("Bought. It is yours.");
        Game.Tap("OK");
        Game.Step(1);
    }
}
