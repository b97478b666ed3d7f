using LocalServer.Inventory;
using LocalServer.Players;

namespace Tour.Inventory;

public sealed class BackpackStops
{
    private const int Crate = 1001;

    [Stop("backpack")]
    private static void Backpack(Visit visit) => visit.Tap("Bag").See<InventoryGlobalView>().Menu("inventory").See<InventoryView>();

    [Stop("backpack.box")]
    private static void Box(Visit visit)
    {
        Backpack(visit);
        visit.Tap<CommonReward>(cell => InventoryView.IsSubscriptionBox(cell.Data)).See<SubscriptionRewardView>();
    }

    [Stop("backpack.potion")]
    private static void Potion(Visit visit) => Choose(visit, 2);

    [Stop("backpack.ticket")]
    private static void Ticket(Visit visit) => Choose(visit, 3);

    [Stop("backpack.sell")]
    private static void Sell(Visit visit)
    {
        Ticket(visit);
        visit.Tap("Sell").See<ItemSellView>();
    }

    [Stop("backpack.chest", Player = StartingState.Settled)]
    private static void Chest(Visit visit)
    {
        Backpack(visit.Given(player => player.Give(Goods.Item(Crate, 12))));
        visit.Tap<CommonReward>(cell => cell.Data?.extra?.subtype == Crate).Tap("@item.count.max").Tap("Use").See<ChestRewardsDialog>();
    }

    [Stop("backpack.page")]
    private static void NewPage(Visit visit)
    {
        Backpack(visit);
        visit.Menu("page").See<GemsConfirm>();
    }

    [Stop("backpack.lesson")]
    private static void Lesson(Visit visit)
    {
        Backpack(visit);
        visit.Menu("help").Wait(4).LeaveBy(() => HearOut(visit));
    }

    [Stop("vault")]
    private static void Vault(Visit visit) => visit.Given(Fill).Tap("Bag").See<InventoryGlobalView>();

    [Stop("vault.empty", Player = StartingState.Settled)]
    private static void EmptyVault(Visit visit) => visit.Tap("Bag").WaitFor("@inventory.vault.empty");

    [Stop("vault.sort")]
    private static void Sort(Visit visit)
    {
        Vault(visit);
        visit.Tap("Sort");
    }

    [Stop("vault.marks")]
    private static void Marks(Visit visit)
    {
        Vault(visit);
        visit.Menu("sell").Tap<CommonReward>(cell => cell.Data?.card?.id == 90).Tap<CommonReward>(cell => cell.Data?.card?.id == 21);
    }

    [Stop("vault.review")]
    private static void Review(Visit visit)
    {
        Vault(visit);
        visit.Menu("sell").Menu("page").Menu("sell").See<TotalListView>();
    }

    [Stop("giftbox", Player = StartingState.Settled)]
    private static void Gifts(Visit visit) => visit.Tap("giftBox/button").Tap("@giftbox.collect").WaitFor("@giftbox.collected");

    [Stop("giftbox.chest", Player = StartingState.Settled)]
    private static void GiftChest(Visit visit) => visit.Tap("giftBox/button").Tap("@common.open").See<ChestGiftView>();

    [Stop("giftbox.empty", Player = StartingState.Settled)]
    private static void NoGifts(Visit visit) => visit.Tap("giftBox/button").Menu("claimAll").Tap("ChestOk").WaitFor("0/50");

    private static void Fill(Player player) =>
        player.Section<CardVault>().Store([.. Enumerable.Range(1, 24).Select(i => Goods.Card(i * 3, 1 + i % 4))]);

    private static void Choose(Visit visit, int item)
    {
        Backpack(visit);
        visit.Tap<CommonReward>(cell => cell.Data?.extra?.subtype == item);
    }

    private static void HearOut(Visit visit)
    {
        for (int taps = 0; taps < 10 && TutorialState.IsRunning; taps++)
            visit.Wait(1).Game.Tap(new Vector2(400, 300));
    }
}
