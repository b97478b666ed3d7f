using LocalServer.Inventory;
using LocalServer.Players;

namespace Game.Tests.Inventory;

public sealed class BackpackTests : ClientTest
{
    private const int Tea = 2;
    private const int Ticket = 3;
    private const int Crate = 1001;

    private static InventoryView View => World.Root.GetAll<InventoryView>().Single();

    [Fact]
    public void EntriesAreCutIntoStacksAndTheForeignUnitsLieInTheLastOnes()
    {
        OpenBackpack();
        CommonProxyProvider.ItemProxy!.GetItemConfig(Tea)!.stack = 10;
        var entries = RewardEntries.Of("1_2:25,1_3:0,2_15:300");

        Assert.Equal([10, 10, 5, 300], InventoryView.ExpandStackData(entries).Select(stack => stack.count));
        Assert.Equal([0, 2, 5, 1], InventoryView.ExpandGlobalNumbersForStack(entries, [7, 0, 1]));
        Assert.Empty(InventoryView.ExpandGlobalNumbersForStack(entries, [7]));
    }

    [Fact]
    public void FromAWorkshopTheBackpackIsAskedForOnceTheSizesOfStacksAreKnown()
    {
        const string contents = "ItemService.getPrivateInventoryEx";
        GoHome();
        Server.Trouble.Delay("ItemService.getItemConfig", TimeSpan.FromSeconds(3), times: 1);
        Open(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
        Game.Step(2);
        Assert.Empty(Sent(contents));
        Game.WaitFor(() => World.FindComponent<InventoryView>() != null);
        Assert.Single(Sent(contents));
    }

    [Fact]
    public void ThePotionThatWasAskedAboutIsTheOneThatIsDrunk()
    {
        OpenBackpack(player => player.Pay(Goods.Of(PlayerValue.Stamina, 20)));
        Select(Tea);
        Game.Tap("Use");
        Game.Step(0.5f);
        Game.Tap("UseButton");
        Game.WaitFor(() => View.CurrentSelectedData!.count == 1);

        Assert.Equal("2", Assert.Single(Sent("ItemService.useItemEx"))["itemId"]);
        Assert.False(View.UseItemTrigger.isEnabled);
        Game.WaitFor(() => View.UseItemTrigger.isEnabled, 1.1f);
    }

    [Fact]
    public void ASoldStackLeavesAGapAndItsNeighbourIsSelected()
    {
        OpenBackpack(player => player.Give(Goods.Item(Ticket), Goods.Item(Crate)));
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Select(Ticket);
        Assert.False(View.UseItemTrigger.isEnabled);
        Game.Tap("Sell");
        Game.Step(0.5f);
        Game.Tap("Confirm");
        Game.WaitFor(() => View.CurrentSelectedData?.extra?.subtype == Crate);

        Assert.Equal([1, Tea, null, Crate], View.StackData.Select(stack => stack?.extra?.subtype));
        Assert.Contains(Utils.IntToString(gold + 200), Game.Texts);
    }

    [Fact]
    public void AStackThatAnotherWindowHasUsedUpGoesWithTheRefusal()
    {
        OpenBackpack(player => player.Give(Goods.Item(Crate)));
        Select(Crate);
        ChangePlayer(player => player.Pay(Goods.Item(Crate)));
        Game.Tap("Use");
        Game.WaitFor("OK");
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.WaitFor(() => !View.StackData.Exists(stack => stack?.extra?.subtype == Crate));
    }

    [Fact]
    public void AChestAndAPurchaseLoadTheBackpackAnew()
    {
        OpenBackpack(player => player.Give(Goods.Item(Crate)));
        Select(Crate);
        Game.Tap("Use");
        Game.WaitFor("The chest is open");
        Game.Step(1);
        Game.Tap("ChestOk");
        Game.WaitFor(() => View.StackData.Count > 0);
        Assert.DoesNotContain(View.StackData, stack => stack!.extra!.subtype == Crate);

        Game.Step(1);
        int flasks = View.StackData[0]!.count;
        Game.Tap("Buy");
        Game.Step(0.5f);
        Game.Tap(World.Root.GetAll<BuyMultiItemView>().Single().buyButton);
        Game.WaitFor(() => View.StackData[0]!.count == flasks + 1);
    }

    [Fact]
    public void PagesAreBoughtUntilThereAreNoMore()
    {
        OpenBackpack(player => player.Section<BackpackPages>().Count = BackpackPages.Most - 1);
        Game.Tap("New page");
        Game.Step(0.5f);
        Game.Tap("PayGems");
        Game.WaitFor("Page 1 of 10");

        Send(ApplicationFacade.MODULE_UNLOCK_NEW_PAGE);
        Game.WaitFor("Your backpack has all the pages that it can hold.");
    }

    [Fact]
    public void AMessageLiesAboveTheQuestionForANewPage()
    {
        OpenBackpack();
        Game.Tap("New page");
        Game.Step(0.5f);
        ConfirmationExtension.Tell("game.restart.dayloop");
        Game.Step(0.5f);
        Assert.True(Game.CanTouch(World.FindComponent<ConfirmDialogView>()!.buttonOk.Object));
    }

    [Fact]
    public void AChestAmongTheGiftsIsOpenedAndLeadsBackToTheRest()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_GIFT_BOX);
        Game.WaitFor("3/50");
        Game.Tap("Open");
        Game.WaitFor("The chest is open");
        Game.Step(0.5f);
        Assert.Contains("Crate of Odds", Game.Texts);
        Game.Tap("ChestOk");
        Game.WaitFor("2/50");
        Game.Step(1);
        Game.Tap("Claim all");
        Game.WaitFor("0/50");

        Assert.Equal(2, Game.Texts.Count(text => text == "Claimed"));
        Assert.False(MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag("claimAll")!.button.isEnabled);
        Assert.Equal(2, Model<ModuleStackProxy>()!.StackModuleCount());
        ChangePlayer(player => Assert.False(player.Has(Goods.Item(Crate))));
    }

    private void OpenBackpack(Action<LocalServer.Players.Player>? change = null)
    {
        GoHome();
        ChangePlayer(change ?? (_ => { }));
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.Step(1);
        Open(ApplicationFacade.MODULE_INVENTORY);
        Game.WaitFor("Backpack");
        Game.Step(1);
    }

    private void Select(int item) => Game.Tap(View.DraggablePages.Object.GetAll<CommonReward>().First(cell => cell.Data?.extra?.subtype == item));
}
