using LocalServer.Players;

namespace Game.Tests.Shop.Buying;

public sealed class BuyDialogTests : ClientTest
{
    private const string Buy = "ItemService.buyItem";
    private const int Stone = 4;
    private const int Ticket = 3;

    private static ItemProxy Items => Model<ItemProxy>()!;

    private static BuyMultiItemView Dialog => World.FindComponent<BuyMultiItemView>()!;

    [Fact]
    public void TheChosenCountIsBoughtAndAnEarlierCallerHearsNothing()
    {
        GoHome(StartingState.Rich);
        var heard = new List<string>();
        (int stones, int gems) = (Items.GetItemCount(Stone), PlayerInfoProxy.Instance!.GetResourceByName("GEMS"));
        Offer(new BuyMultiItemMessageVO(Stone) { buyEvent = _ => heard.Add("earlier") });
        Game.Key(Key.Escape);
        Game.Step();

        Offer(new BuyMultiItemMessageVO(Stone, 6) { BuySuccessEvent = () => heard.Add("bought") });
        Game.Tap(Dialog.picker.PlusButton!);
        Assert.Equal("210", Dialog.total.amount.Text);
        Game.Tap(Dialog.buyButton);
        Game.Step(1);

        Assert.Equal(["bought"], heard);
        Assert.Equal((stones + 7, gems - 210), (Items.GetItemCount(Stone), PlayerInfoProxy.Instance.GetResourceByName("gems")));
    }

    [Fact]
    public void PurchasesThatOverlapAnswerTheirOwnCallers()
    {
        GoHome(StartingState.Rich);
        var heard = new List<int>();
        Items.BuyItems(Stone, 1, ShopIndex.Items, "first", () => heard.Add(Stone));
        Items.BuyItems(Ticket, 1, ShopIndex.Items, "second", () => heard.Add(Ticket));
        Game.Step(1);

        Assert.Equal([Ticket, Stone], heard.Order());
    }

    [Fact]
    public void ATotalBeyond32BitsIsNotAffordable()
    {
        GoHome(StartingState.Rich);
        Items.FindItem(Stone)!.itemCost!.costCount = 3_000_000;
        Offer(new BuyMultiItemMessageVO(Stone, 999));
        Assert.Equal("2997000000", Dialog.total.amount.Text);
        Game.Tap(Dialog.buyButton);
        Game.Step(1);

        Assert.Empty(Sent(Buy));
        Assert.Single(Sent("PayService.payouts"));
    }

    [Fact]
    public void WhoCannotPayInGoldIsTold()
    {
        GoHome();
        var stone = Items.FindItem(Stone)!;
        stone.normalCost = "gold:3000000";
        stone.FixData();
        Offer(new BuyMultiItemMessageVO(Stone));
        Game.Tap(Dialog.buyButton);
        Game.WaitFor(DataStr.getString("error.10335"));

        Assert.Empty(Sent(Buy));
        Assert.Empty(Sent("PayService.payouts"));
    }

    [Theory]
    [InlineData(3, 2, true)]
    [InlineData(5, 1, false)]
    public void ALimitCapsTheCount(int bought, int count, bool canBuy)
    {
        GoHome();
        var stone = Items.FindItem(Stone)!;
        (stone.bought, stone.purchaselimit) = (bought, 5);
        Offer(new BuyMultiItemMessageVO(Stone, 7));

        Assert.Equal((count, canBuy), (Dialog.picker.CurrentValue, Dialog.buyButton.isEnabled));
    }

    [Fact]
    public void ThePriceRisesWhenTheDiscountEnds()
    {
        GoHome();
        var stone = Items.FindItem(Stone)!;
        (stone.discount, stone.discountCountdown) = (9, 5);
        stone.FixData();
        Offer(new BuyMultiItemMessageVO(Stone, 2));
        Assert.Superset(new HashSet<string> { "-30%", "60", "42" }, Game.Texts.ToHashSet());

        Game.WaitFor(() => !Dialog.advertisement.Object.Active);
        Assert.Equal("60", Dialog.total.amount.Text);
    }

    [Fact]
    public void AnExchangeIsLimitedByWhatThePlayerCanPayAndNeverSells()
    {
        GoHome();
        Items.FindItem(ItemProxy.BOSSTOKEN_ID)!.itemCount = 20;
        var box = MainContainer.instance!.AddView("Views/BuyItemView", isShown: false)!.Get<BuyItemView>()!;
        var counts = new List<int>();
        box.OnBuyClick += counts.Add;
        box.SetContent(RewardEntries.Of("1_3:2")[0], 1, ItemSellView.ITEM_SALE);

        var entry = new ExchangeItemVO { normalCost = "item:10037:5", purchaselimit = 10, bought = 4, item = Items.FindItem(Stone) };
        entry.FixData();
        box.SetContent(entry);
        Game.Step(1);
        Game.Tap("Max");
        Game.Tap(box.sellButton);

        Assert.Equal([4], counts);
        Assert.Empty(Sent("ItemService.sellItem"));
    }

    private void Offer(BuyMultiItemMessageVO request)
    {
        Send(ApplicationFacade.SHOW_BUY_MULTI_ITEM, request);
        Game.Step(0.5f);
    }
}
