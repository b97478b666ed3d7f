using System.Numerics;
using LocalServer.Inventory;
using LocalServer.Players;

namespace Game.Tests.Inventory;

public sealed class VaultTests : ClientTest
{
    private const int SpeedStone = 10061;

    private static InventoryGlobalView View => World.Root.GetAll<InventoryGlobalView>().Single();

    private static string Shown =>
        string.Join(' ', View.StackData.Select(stack => stack == null ? "-" : $"{stack.card?.id ?? stack.extra!.subtype}x{stack.count}"));

    [Fact]
    public void APageIsWrittenWithItsNeighboursOfOneKindAsOne()
    {
        var box = Item(15002, 1);
        box.extra!.specialType = SpecialItemType.SubscriptionBox;

        Assert.Equal(
            "1_1001:15,2_2410:1:2,2_2410:3:1,1_1001:3",
            InventoryGlobalView.ContentOf([Item(1001, 10), null, box, Item(1001, 5), Card(level: 1, 2), Card(level: 3, 1), Item(1001, 3)]));

        static QuestRewardNewVO Item(int id, int count) => QuestRewardNewVO.Of(GDS_TYPE.T_ITEM, id, count)!;
        static QuestRewardNewVO Card(int level, int count) => new() { count = count, card = new DeckItemVO { id = 2410, level = level } };
    }

    [Fact]
    public void AMultiSaleEmptiesOnlyTheStacksThatWereSold()
    {
        OpenVault("2_1:2,1_3:5,2_2:1,2_3:4");
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Send(ApplicationConstants.MODULE_GLOBAL_INVENTORY_MULTI_SELL);
        Send(ApplicationConstants.MULTI_EDITOR_SELL_PAGE);
        Game.Step(0.5f);
        Game.Tap(Cell(3));
        int promised = new[] { 0, 2 }.Sum(place => View.StackData[place]!.count * View.StackData[place]!.card!.gold);
        Send(ApplicationConstants.MULTI_EDITOR_SELL_SELECTED);
        Game.Step(0.5f);
        Game.WaitFor(DataStr.getString("inventory.review.hint", promised));
        Game.Tap("ConfirmList");
        Game.WaitFor(() => View.StackData[0] == null);

        Assert.Equal("2_1:1:2,2_2:1:1,", Assert.Single(Sent("PackService.sellCardtoDeck"))["content"]);
        Assert.Equal("- 3x5 - 3x4", Shown);
        Assert.Equal(gold + promised, PlayerInfoProxy.GetPlayerInfo()!.gold);

        Game.Key(Key.Escape);
        Game.Step(0.5f);
        Game.Tap(Cell(1));
        Assert.Equal((true, false), (View.LootTrigger.isEnabled, View.sellBoxImageButton.isEnabled));
    }

    [Fact]
    public void MarksStayWhenTheVaultIsSorted()
    {
        OpenVault("2_1:1,2_2:1,2_3:1");
        Send(ApplicationConstants.MODULE_GLOBAL_INVENTORY_MULTI_SELL);
        Send(ApplicationConstants.MULTI_EDITOR_SELL_PAGE);
        Game.Step(0.5f);
        Game.Tap("Sort");
        Game.Step(0.5f);
        Game.Tap(View.Object.GetAll<SortOption>().First(option => option.index == 2));
        Game.Step(0.5f);
        Game.Tap(Cell(0));
        Game.Step(0.5f);
        Assert.Equal([false, true, true], Enumerable.Range(0, 3).Select(index => Cell(index).highlight!.Object.Shown));
    }

    [Fact]
    public void NoMarkIsLeftOnThePageBeforeWhenTheSaleIsGivenUp()
    {
        OpenVault(string.Join(',', Enumerable.Range(1, 18).Select(id => $"2_{id}:2")));
        Send(ApplicationConstants.MODULE_GLOBAL_INVENTORY_MULTI_SELL);
        Send(ApplicationConstants.MULTI_EDITOR_SELL_PAGE);
        View.DraggablePages.SetCurrentPage(1);
        Game.Step(0.5f);
        Assert.True(Cell(3).highlight!.Object.Active);

        Game.Key(Key.Escape);
        Game.Step(0.5f);
        View.DraggablePages.SetCurrentPage(0);
        Game.Step(0.5f);
        Assert.DoesNotContain(Enumerable.Range(0, 16), index => Cell(index).highlight!.Object.Shown);
    }

    [Fact]
    public void AStackAPageAndAllTheRestAreCollected()
    {
        OpenVault(string.Join(',', Enumerable.Range(1, 18).Select(id => $"2_{id}:2")));
        int cards = PlayerInfoProxy.GetPlayerInfo()!.curCard;
        Game.Tap("Collect");
        Game.WaitFor(() => View.StackData[0]!.count == 1);
        Assert.True(View.LootTrigger.isEnabled);
        Assert.True(ItemProxy.INVENTORY_COLLETED);

        Send(ApplicationFacade.MODULE_GLOBAL_INVENTORY_COLLECT_ALL);
        Game.WaitFor(() => View.StackData[0] == null);
        Assert.EndsWith("- - 17x2 18x2", Shown);
        Assert.Equal(cards + 32, PlayerInfoProxy.GetPlayerInfo()!.curCard);

        Game.Step(0.5f);
        Game.Tap("CollectAll");
        Game.WaitFor(() => View.emptyHint.Shown);
        Assert.Equal(cards + 36, PlayerInfoProxy.GetPlayerInfo()!.curCard);
    }

    [Fact]
    public void EquipmentIsShownAndCollectedAsFarAsThereIsRoom()
    {
        const int Helmet = 18001;
        OpenVault($"4_{Helmet}:3", player => player.Give(Goods.Equipment(Helmet, 498 - player.Section<Armoury>().Pieces.Count)));
        Assert.Contains(Game.Texts, text => text.Contains(Names.OfItem(Helmet), StringComparison.Ordinal));

        Game.Tap("CollectAll");
        Game.WaitFor(() => View.StackData is [{ count: 1 }]);
        ChangePlayer(player => Assert.Equal(500, player.Section<Armoury>().Pieces.Count));
    }

    [Fact]
    public void SortingPutsItemsLastAndAFilterKeepsOnlyItsStars()
    {
        OpenVault("1_3:5,2_1:2,1_4:1,2_90:1");
        int stars = View.StackData[3]!.card!.star;
        Choose(option => option.index == 2);
        Assert.EndsWith(" 3x5 4x1", Shown);
        Assert.Same(View.StackData[0], View.CurrentSelectedData);

        Choose(option => option.index == 20 + stars);
        Assert.Equal("90x1", Shown);
        Assert.DoesNotContain(View.Object.GetAll<SortOption>(hiddenToo: true), option => option.go_desc!.Active || option.go_esc!.Active);
        Choose(option => option.index == 20);
        Assert.Equal("3x5 1x2 4x1 90x1", Shown);
    }

    [Fact]
    public void WhatAFilterHidesIsNotCollected()
    {
        OpenVault("2_1:200,2_90:2,2_2:200", player => player.Section<CardCollection>().Limit = player.Section<CardCollection>().Cards.Count + 3);
        Choose(option => option.index == 20 + View.StackData[1]!.card!.star);
        Assert.Equal("90x2", Shown);
        Game.Tap("CollectAll");
        Game.WaitFor(() => View.emptyHint.Shown);
        Assert.Equal("2_90:1:2", Assert.Single(Sent("PackService.collectCardtoDeck"))["content"]);
        Assert.False(View.collectAllButton.isEnabled);

        Choose(option => option.index == 20);
        Assert.Equal("1x200 2x200", Shown);
        Assert.True(View.collectAllButton.isEnabled);
    }

    [Fact]
    public void ACardThatWasBoughtOverTheVaultAndFoundNoRoomLiesInIt()
    {
        OpenVault("1_3:5");
        BuyOverIt(vault => vault.Catch(Goods.Card(90)));
        Game.WaitFor(() => Shown == "3x5 90x1");
    }

    [Fact]
    public void AnAmountStaysWithItsCard()
    {
        OpenVault("2_1:9,2_2:9,2_3:9");
        Game.Tap(Cell(1));
        View.NumberAdjustment.SetCurrent(4);

        LoseOverIt(3);
        Assert.Equal((2, 4), (View.CurrentSelectedData?.card?.id, View.NumberAdjustment.CurrentValue));
        LoseOverIt(2);
        Assert.Equal((1, 1), (View.CurrentSelectedData?.card?.id, View.NumberAdjustment.CurrentValue));

        void LoseOverIt(int card)
        {
            BuyOverIt(vault =>
            {
                vault.Take(Goods.Card(card, 9));
                vault.Catch(Goods.Card(90));
            });
            Game.WaitFor(() => !View.StackData.Exists(stack => stack?.card?.id == card));
        }
    }

    [Fact]
    public void TheLessonsOfVaultAndBackpackRunOnce()
    {
        GoHome();
        ChangePlayer(player => player.Section<Profile>().LaterTutorial = "111");
        foreach ((string module, int stage) in new[] { (ApplicationFacade.MODULE_GLOBAL_INVENTORY, 103), (ApplicationFacade.MODULE_INVENTORY, 104) })
        {
            Open(module);
            Game.WaitFor(FTEProxy.IsInFTEStage);
            for (int taps = 0; taps < 10 && FTEProxy.IsInFTEStage(); taps++)
            {
                Game.Step(1);
                Game.Tap(new Vector2(400, 300));
            }

            Game.WaitFor(() => FTEProxy.IsStageComplete(stage));
        }
    }

    private void Choose(Func<SortOption, bool> fits)
    {
        Game.Tap("Sort");
        Game.Step(0.5f);
        Game.Tap(View.Object.GetAll<SortOption>().First(fits));
        Game.Step(0.5f);
    }

    private static CommonReward Cell(int index) =>
        View.DraggablePages.Object.GetAll<CommonReward>().First(cell => cell.Data == View.StackData[index]);

    private void BuyOverIt(Action<CardVault> meanwhile)
    {
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(1);
        ChangePlayer(player => meanwhile(player.Section<CardVault>()));
        Model<ItemProxy>()!.BuyItems(SpeedStone, 1, ShopIndex.Items, ApplicationFacade.ITEM_LIST_UPDATED);
        Game.Step(1);
        Game.Key(Key.Escape);
    }

    private void OpenVault(string content, Action<LocalServer.Players.Player>? prepare = null)
    {
        GoHome();
        if (prepare != null)
            ChangePlayer(prepare);
        ChangePlayer(player => player.Section<CardVault>().Store(Goods.List(content)));
        Open(ApplicationFacade.MODULE_GLOBAL_INVENTORY);
        Game.WaitFor("Collect page");
        Game.Step(1);
    }
}
